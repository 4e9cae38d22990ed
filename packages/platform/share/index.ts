/*
 * Opens the system's share sheet and drops the result it reports.
 */
import { Share } from 'react-native';
import type { SharePort } from './types';

export const shareSheet: SharePort = {
  async share(content) {
    await Share.share(content);
  },
};
