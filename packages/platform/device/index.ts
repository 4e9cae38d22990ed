/*
 * Answers questions about the phone from React Native and two device libraries, asking them afresh
 * at each call.
 */
import { getLocales } from 'expo-localization';
import { Platform } from 'react-native';
import DeviceInfo from 'react-native-device-info';
import type { DevicePort } from './types';

export const device: DevicePort = {
  os: () => (Platform.OS === 'ios' ? 'ios' : 'android'),
  // Platform.Version is a number on Android and a string on iOS.
  osVersion: () => String(Platform.Version),
  hasFontPadding: () => Platform.OS === 'android',
  isEmulator: () => DeviceInfo.isEmulatorSync(),
  uniqueId: () => DeviceInfo.getUniqueId(),
  appVersion: () => DeviceInfo.getVersion(),
  buildNumber: () => DeviceInfo.getBuildNumber(),
  userAgent: () => DeviceInfo.getUserAgent(),
  hasGoogleServices: () => DeviceInfo.hasGms(),
  // A locale without a language code gets an empty one, never null.
  locales: () =>
    getLocales().map(({ languageCode, languageTag }) => ({ languageCode: languageCode ?? '', languageTag })),
  // The preferred locale decides; where it names no unit, Celsius is used.
  temperatureUnit: () => getLocales()[0].temperatureUnit ?? 'celsius',
};
