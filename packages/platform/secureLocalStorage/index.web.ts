/*
 * Simulates the native store as one record of strings that outlives a reload, beside a list of
 * keys whose reading fails. Each operation is logged first, so a call told to fail throws before
 * it touches the entries.
 */
import { simulateCall } from '../simulator/deviceLog';
import { simulatedValue } from '../simulator/simulatedValue';
import type { SecureLocalStoragePort } from './types';

export const simulatedSecureLocalStorage = {
  isPresent: simulatedValue(true),
  entries: simulatedValue<Record<string, string>>({}, 'secureLocalStorage'),
  unreadableKeys: simulatedValue<string[]>([], 'secureLocalStorageUnreadableKeys'),
};

const { isPresent, entries, unreadableKeys } = simulatedSecureLocalStorage;

export const secureLocalStorage: SecureLocalStoragePort = {
  isPresent: isPresent.get,
  async getItem(key) {
    simulateCall('secureLocalStorage.getItem', { key });
    if (unreadableKeys.get().includes(key)) throw new Error('The entry cannot be read');
    return entries.get()[key];
  },
  async setItem(key, value) {
    simulateCall('secureLocalStorage.setItem', { key });
    // A new object each time, because a simulated value ignores a set with the object it already
    // holds.
    entries.set({ ...entries.get(), [key]: value });
  },
  async removeItem(key) {
    simulateCall('secureLocalStorage.removeItem', { key });
    const { [key]: _removed, ...others } = entries.get();
    entries.set(others);
  },
};
