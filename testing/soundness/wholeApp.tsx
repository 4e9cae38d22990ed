import { globalStore } from '@tarvo/core/storage/globalStore';
import { keyValueStore, storedKeys } from '@tarvo/platform/keyValueStore/index.web';
import { simulatedPermissions } from '@tarvo/platform/permissions/index.web';
import { PERMISSION_NAMES } from '@tarvo/platform/permissions/types';
import { deviceLog } from '@tarvo/platform/simulator/deviceLog';
import { act, cleanup, render } from '@testing-library/react-native';
import { createStore } from 'jotai';
import type { TestInstance } from 'test-renderer';
import { App } from '../../app/shell/App';
import '../socketClient';

jest.mock('socket.io-client', () => require('../socketClient'));
// The first test of a file loads, and on a cold cache compiles, the whole app.
jest.setTimeout(300_000);

export type Stored = Record<string, string>;

const NOW = new Date('2026-12-17T10:00:00+08:00');
/** The animation library's springs move on by at most so much in a frame. */
const FRAME_MS = 64;

/** The terms are accepted, and the home tab's prompts and rating sheet are out of the way. */
const PAST_FIRST_RUN: Stored = {
  tnc: JSON.stringify({ tc_main: '2099-01-01T00:00:00.000Z' }),
  permissionCheck: 'true',
  lastFeedbackRequestDate: String(Date.UTC(2099, 0)),
};

let frameMs = FRAME_MS;

/** Stops the clock, and gives the phone every permission and what earlier runs have stored. */
export function setUpPhone(stored = PAST_FIRST_RUN) {
  jest.useFakeTimers({ now: NOW, doNotFake: ['nextTick', 'queueMicrotask'] });
  // The animation library's stand-in draws a thousand frames a second.
  globalThis.requestAnimationFrame = (draw) => Number(setTimeout(() => draw(performance.now()), frameMs));
  for (const name of PERMISSION_NAMES) simulatedPermissions[name].set('granted');
  for (const [key, text] of Object.entries(stored)) keyValueStore.set(key, text);
}

/** The phones' layout engine, where a test has it. */
export const layoutEngine = { settle: async () => {}, reachFor: async (_element: TestInstance) => {} };

/** In slices, because the app draws, and so goes on with its work, only between them. */
export async function pass(ms: number) {
  frameMs = Math.max(FRAME_MS, ms / 4);
  for (let slice = 0; slice < 4; slice++) await act(() => jest.advanceTimersByTimeAsync(ms / 4));
  frameMs = FRAME_MS;
  await layoutEngine.settle();
}

export async function launch() {
  await render(<App />);
  await pass(1000);
}

/** Ends the run: only what the phone has stored is left. */
export async function quit() {
  await cleanup();
  const now = Date.now();
  // This turns the clock back to where it began.
  jest.clearAllTimers();
  jest.advanceTimersByTime(now - Date.now());
  Object.assign(globalStore, createStore());
}

export const stored = (): Stored =>
  Object.fromEntries(storedKeys().map((key) => [key, keyValueStore.get(key) ?? '']));

/** The error boundary recovers from these, so they fail no test by themselves. */
export const renderErrors = () =>
  deviceLog('crashLog.log')
    .map(({ detail }) => String(detail))
    .filter((line) => line.startsWith('ErrorBoundary:'));
