import { REQUEST_TIMEOUT_MS } from '@tarvo/core/http/openApiClient';
import { navigationRef } from '@tarvo/core/navigation/navigationRef';
import { simulatedAppState } from '@tarvo/platform/appState/index.web';
import { simulatedDevice } from '@tarvo/platform/device/index.web';
import { simulatedNetwork } from '@tarvo/platform/network/index.web';
import { simulatedPull } from '@tarvo/platform/pullToRefresh/index.web';
import { simulatedDialogs } from '@tarvo/platform/simulator/dialogs';
import { DROPPED } from '@tarvo/sandbox/frame/faults';
import { act } from '@testing-library/react-native';
import { sandbox } from '../sandbox';
import { openSheets, openWindows, uncover } from './covers';
import { beginScene, Left } from './interruptions';
import { ONCE } from './operations';
import type { Callee, Scene } from './scene';
import { seenTexts, withoutDigits } from './seen';
import { open, Stuck } from './steps';
import { launch, pass } from './wholeApp';

/** What a service that the scene can do without may cost the traveller. */
const PATIENCE_MS = 10_000;
/** The steps of the stopped clock decide when a text is noticed. */
const NOTICING_MS = 10_000;
const LATE_MS = 20_000;

/** How a scene goes when nothing fails. */
export interface SoundRun {
  tookMs: number;
  texts: ReadonlySet<string>;
}

/** What the traveller pressed again because the first answer was lost has been done once all the same. */
export function doneAgain(operation: Callee) {
  const done = sandbox.requests(operation).filter(({ status = 0 }) => status === DROPPED || status < 400);
  return ONCE.includes(operation) && done.length > 1 ? `it was done ${done.length} times` : undefined;
}

export const soundTexts = () => new Set([...seenTexts().keys()].map(withoutDigits));

/** A silent service that the scene can do without holds it up for a moment at most. */
export function heldUp(tookMs: number, sound: SoundRun) {
  const moreMs = tookMs - sound.tookMs;
  return moreMs > PATIENCE_MS ? `it took ${moreMs / 1000} s more` : undefined;
}

/** When one that it needs is silent, the traveller reads something about it after one time-out. */
export function leftWaiting(operation: string, startedAt: number, sound: SoundRun) {
  const asked = sandbox.requests(operation).find(({ time }) => time >= startedAt);
  if (!asked) return undefined;
  const news = [...seenTexts()].filter(
    ([text, time]) => time > asked.time && /[a-z]/.test(text) && !sound.texts.has(withoutDigits(text)),
  );
  const [text, time] = news[0] ?? [];
  const waitedMs = (time ?? Infinity) - asked.time;
  if (waitedMs <= REQUEST_TIMEOUT_MS + NOTICING_MS) return undefined;
  return text ? `the first news, "${text}", came after ${waitedMs / 1000} s` : 'the traveller hears nothing';
}

/** The fault goes, and the traveller does what people do. */
export async function tryAgain() {
  sandbox.clearFaults();
  await act(() => simulatedNetwork.set(true));
  await uncover();
  await pass(60_000);
  await act(() => simulatedPull.emit(undefined));
  await pass(1000);
  await act(() => simulatedAppState.set('background'));
  await pass(1000);
  await act(() => simulatedAppState.set('active'));
  await pass(10_000);
}

/** Whoever opens the settings while an answer is awaited is still there when it has come, with nothing over them. */
export async function moved(scene: Scene, from: number, operations: readonly string[]) {
  simulatedDevice.os.set(scene.os ?? 'android');
  await beginScene({ late: { from, operations, byMs: LATE_MS } });
  try {
    await launch();
    await scene.play();
  } catch (error) {
    if (!(error instanceof Left || error instanceof Stuck)) throw error;
  }
  await beginScene();
  await open('SettingsScreen');
  // One late answer may lead to the next request.
  await pass(3 * LATE_MS);
  // The app loads only so many at a time, and what is still under way would hold up the next test.
  sandbox.clearFaults();
  await pass(LATE_MS);

  const route = navigationRef.getCurrentRoute()?.name;
  if (route !== 'SettingsScreen') return `the late answer led to ${route}`;
  const dialog = simulatedDialogs.front();
  if (dialog) return `a dialog over the settings: ${dialog.title}`;
  if (openSheets().length > 0) return 'a sheet over the settings';
  return openWindows().length > 0 ? 'a window over the settings' : undefined;
}
