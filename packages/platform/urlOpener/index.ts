/*
 * Leaves both the question and the opening to React Native's `Linking`.
 */
import { Linking } from 'react-native';
import type { UrlOpenerPort } from './types';

export const urlOpener: UrlOpenerPort = {
  canOpen: (url) => Linking.canOpenURL(url),
  async open(url) {
    await Linking.openURL(url);
  },
};
