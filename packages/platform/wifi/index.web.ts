/*
 * Simulates the Wi-Fi port in a browser: calls go to the device log, and their results come from
 * values that the simulator's controls can change.
 */
import { simulateCall } from '../simulator/deviceLog';
import { simulatedValue } from '../simulator/simulatedValue';
import type { WifiPort } from './types';

export const JOIN_OUTCOMES = [
  'success',
  'alreadyAssociated',
  'invalidSSID',
  'didNotFindNetwork',
  'invalidPassphrase',
  'timeoutOccurred',
] as const;

export const simulatedWifi = {
  isEnabled: simulatedValue(true, 'wifi.isEnabled'),
  joinOutcome: simulatedValue<(typeof JOIN_OUTCOMES)[number]>('success', 'wifi.joinOutcome'),
};

export const wifi: WifiPort = {
  isEnabled: async () => simulatedWifi.isEnabled.get(),
  enable: async () => simulateCall('wifi.enable'),
  async join({ name, isWep, isHidden }) {
    // The passphrase stays out of the log, which the panel shows.
    simulateCall('wifi.join', { name, isWep, isHidden });
    const code = simulatedWifi.joinOutcome.get();
    // Carries the outcome as `code`, as the port's contract asks, so callers can tell
    // "invalidPassphrase" from "alreadyAssociated" without reading the message.
    if (code !== 'success') throw Object.assign(new Error(`Could not join ${name}`), { code });
  },
};
