import { atom } from 'jotai';
import { globalStore } from '../../storage/globalStore';
import { requestPermission } from './fcmService';
import {
  INITIAL_NOTIFICATION_STATE,
  type NotificationAction,
  notificationReducer,
} from './notificationState';
import type { PushBackend } from './usePushBackend';

/** One provider's state and flags. Handlers outlive the render that installed them, so they read from here. */
export class PushSession {
  readonly stateAtom = atom(INITIAL_NOTIFICATION_STATE);
  readonly handlersSetUp = { current: false };
  setupInProgress = false;
  isClosed = false;
  unsubscribeFcmHandlers?: () => void;
  unsubscribeJPush?: () => void;
  private permissionRequested = false;

  constructor(public backend: PushBackend) {}

  get state() {
    return globalStore.get(this.stateAtom);
  }

  dispatch(action: NotificationAction) {
    globalStore.set(this.stateAtom, (state) => notificationReducer(state, action));
  }

  storeError(error: unknown, fallbackMessage: string) {
    this.dispatch({
      type: 'SET_ERROR',
      payload: error instanceof Error ? error : new Error(fallbackMessage),
    });
  }

  /** Prompts once at most; later calls only read the status. */
  async requestPermission(skipIfDeniedOrBlocked: boolean) {
    const isGranted = await requestPermission(this.permissionRequested, skipIfDeniedOrBlocked);
    this.permissionRequested = true;
    return isGranted;
  }

  setBackend(backend: PushBackend) {
    this.backend = backend;
  }

  /** Returns what ends the session again. */
  open() {
    this.isClosed = false;
    return () => {
      this.isClosed = true;
      this.setupInProgress = false;
      this.unsubscribeFcmHandlers?.();
      this.unsubscribeJPush?.();
      this.unsubscribeJPush = undefined;
    };
  }
}
