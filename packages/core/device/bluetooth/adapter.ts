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

/** Gives the first outcome that is wanted, or "Indeterminate" when the signal ends the wait. */
function waitForOutcome(signal: AbortSignal, wanted?: BluetoothAdapterOutcome) {
  return new Promise<BluetoothAdapterOutcome>((resolve) => {
    if (signal.aborted) return resolve('Indeterminate');
    const abandon = () => finish('Indeterminate');
    const unsubscribe = bluetooth.onStateChange(
      (state) => {
        const outcome = OUTCOMES[state];
        if (outcome && outcome === (wanted ?? outcome)) finish(outcome);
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

/** Waits without a time limit. False when the signal ends the wait. */
export const waitForPower = async (signal: AbortSignal) =>
  (await waitForOutcome(signal, 'PoweredOn')) === 'PoweredOn';
