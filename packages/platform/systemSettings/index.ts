/*
 * Hands the request to React Native, which opens the app's settings page.
 */
import { Linking } from 'react-native';
import type { SystemSettingsPort } from './types';

export const systemSettings: SystemSettingsPort = {
  open: () => Linking.openSettings(),
};
