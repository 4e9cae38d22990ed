/*
 * Simulates the trip to the settings with two shared values: opening shows the settings and sends
 * the app to the background, and returning reverses both.
 */
import { simulatedAppState } from '../appState/index.web';
import { simulateCall } from '../simulator/deviceLog';
import { simulatedValue } from '../simulator/simulatedValue';
import type { SystemSettingsPort } from './types';

export const areSettingsOpen = simulatedValue(false);

export function returnFromSettings() {
  areSettingsOpen.set(false);
  simulatedAppState.set('active');
}

export const systemSettings: SystemSettingsPort = {
  async open() {
    simulateCall('systemSettings.open');
    areSettingsOpen.set(true);
    simulatedAppState.set('background');
  },
};
