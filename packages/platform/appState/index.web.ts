/*
 * Keeps the simulated app state, which starts as active, and serves it as the port.
 */
import { simulatedValue } from '../simulator/simulatedValue';
import type { AppActivity, AppStatePort } from './types';

export const simulatedAppState = simulatedValue<AppActivity>('active');

export const appState: AppStatePort = {
  current: simulatedAppState.get,
  subscribe: simulatedAppState.subscribe,
};
