/*
 * Copies text with expo-clipboard and drops the boolean it resolves to.
 */
import { setStringAsync } from 'expo-clipboard';
import type { ClipboardPort } from './types';

export const clipboard: ClipboardPort = {
  async copy(text) {
    await setStringAsync(text);
  },
};
