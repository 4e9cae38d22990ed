/*
 * Keeps the entries in a simulated value, and logs each call with its service. A service listed in
 * `refusedServices` makes `set` resolve false and leaves its earlier entry as it was.
 */
import { simulateCall } from '../simulator/deviceLog';
import { simulatedValue } from '../simulator/simulatedValue';
import type { KeychainPort } from './types';

export const simulatedKeychain = {
  entries: simulatedValue<Record<string, string>>({}, 'keychain'),
  refusedServices: simulatedValue<string[]>([], 'keychainRefusedServices'),
};

const { entries, refusedServices } = simulatedKeychain;

export const keychain: KeychainPort = {
  async get(service) {
    simulateCall('keychain.get', { service });
    return entries.get()[service];
  },
  async set(service, value, accessibility) {
    // The value stays out of the log.
    simulateCall('keychain.set', { service, accessibility });
    if (refusedServices.get().includes(service)) return false;
    entries.set({ ...entries.get(), [service]: value });
    return true;
  },
  async remove(service) {
    simulateCall('keychain.remove', { service });
    // Copies the other entries instead of changing the object in place. An absent service leaves
    // them as they are.
    const { [service]: _removed, ...others } = entries.get();
    entries.set(others);
  },
};
