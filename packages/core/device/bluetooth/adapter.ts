import { bluetooth } from '@tarvo/platform/bluetooth';
import type { AdapterState } from '@tarvo/platform/bluetooth/types';
import { debugLogger } from '../../logging/debugLogger';

const debug = debugLogger('tarvo:core:hooks:useBluetooth');

export type BluetoothAdapterOutcome =
  'PoweredOn' | 'PoweredOff' | 'Unauthorized' | 'Unsupported' | 'Indeterminate';

const OUTCOMES: Partial<Record<AdapterState, BluetoothAdapterOutcome>> = {
  poweredOn: 'PoweredOn',
  poweredOff: 'PoweredOff',
  unauthorized: 'Unauthorized',
  unsupported: 'Unsupported',
};

export function startBluetooth() {
  debug('Initializing bleManager');
  bluetooth.start().catch((error) => debug('Bluetooth did not start', error));
}

export async function isBluetoothPoweredOn() {
  // A central that has only just been made answers "unknown" at first.
  await bluetooth.state();
  const state = await bluetooth.state();
  debug('bluetoothState', state);
  return state === 'poweredOn';
}

/** Gives the first outcome but the one to sit out, or "Indeterminate" when the signal ends the wait. */
function waitForOutcome(signal: AbortSignal, satOut?: BluetoothAdapterOutcome) {
  return new Promise<BluetoothAdapterOutcome>((resolve) => {
    if (signal.aborted) return resolve('Indeterminate');
    const abandon = () => finish('Indeterminate');
    const unsubscribe = bluetooth.onStateChange(
      (state) => {
        const outcome = OUTCOMES[state];
        if (outcome && outcome !== satOut) finish(outcome);
      },
      { reportsCurrent: true },
    );
    function finish(outcome: BluetoothAdapterOutcome) {
      unsubscribe();
      signal.removeEventListener('abort', abandon);
      resolve(outcome);
    }
    signal.addEventListener('abort', abandon);
  });
}

export function waitForStableBluetoothState(timeLimitMs = 3000) {
  const wait = new AbortController();
  const timer = setTimeout(() => wait.abort(), timeLimitMs);
  return waitForOutcome(wait.signal).finally(() => clearTimeout(timer));
}

/**
 * Waits without a time limit for Bluetooth to be turned on. False when the signal ends the wait, or when the app may not
 * use Bluetooth, which iOS only lets the user change by ending the app.
 */
export const waitForPower = async (signal: AbortSignal) =>
  (await waitForOutcome(signal, 'PoweredOff')) === 'PoweredOn';
