import type { OperatingSystem } from '@tarvo/platform/device/types';
import type { OperationId } from '@tarvo/sandbox/frame/service';

/** An operation of the backend, or one of the services beside it. */
export type Callee = OperationId | 'loyalty' | 'rewards-api';

/** Something that a returning user does, from the start of the app on. */
export interface Scene {
  /** A member, unless set. */
  isGuest?: boolean;
  /** The app has never run before, so nothing but the accepted terms is stored. */
  isFirstRun?: boolean;
  os?: OperatingSystem;
  /** Fail in turn. The scene may or may not get to its end without them. */
  uses?: Callee[];
  /** Fail in turn. Without them the scene must not get to its end, which is the news of a success. */
  needs?: Callee[];
  /** A guest has none of what it shows, and may be told so once the login has ended. */
  isEmptyForGuests?: boolean;
  /** Gets to its end whatever fails. */
  isCertain?: boolean;
  /** Without this one's answer the screen keeps its loading view, by design. */
  waitsFor?: Callee;
  /** Writes that follow from a read for which the user still waits when the phone is online again. */
  resumes?: Callee[];
  /** Of use only at that moment, so a failure is no reason to ask again. */
  passing?: Callee[];
  /** What is stored, and may go in this scene. */
  forgets?: string[];
  play(): Promise<unknown>;
}

export type Scenes = Record<string, Scene>;
