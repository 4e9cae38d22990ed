/*
 * Poses as a phone whose properties are mostly simulated values, read live so that a change in the
 * panel shows at the next call. While the module loads, an `os` in the page's query replaces the
 * simulated system.
 */
import { hasDom } from '../simulator/browserStorage';
import { simulatedValue } from '../simulator/simulatedValue';
import type { DevicePort, OperatingSystem } from './types';

export const simulatedDevice = {
  os: simulatedValue<OperatingSystem>('android', 'os'),
  uniqueId: simulatedValue('', 'uniqueId'),
  appVersion: simulatedValue('2.2.0', 'appVersion'),
  hasGoogleServices: simulatedValue(true, 'hasGoogleServices'),
  languageTags: simulatedValue<readonly string[]>(hasDom ? navigator.languages : ['en-GB']),
  temperatureUnit: simulatedValue<'celsius' | 'fahrenheit'>('celsius', 'temperatureUnit'),
};

/**
 * False without a DOM and null without the parameter. Both fail the test below, as does an unknown
 * name, and the simulated system then stays as it was.
 */
const askedOs = hasDom && new URLSearchParams(location.search).get('os');
if (askedOs === 'android' || askedOs === 'ios') simulatedDevice.os.set(askedOs);

/**
 * Eight random bytes as 16 hex digits. The padding keeps a byte such as 10 two digits wide, as
 * "0a".
 */
const randomId = () =>
  Array.from(crypto.getRandomValues(new Uint8Array(8)), (byte) => byte.toString(16).padStart(2, '0')).join(
    '',
  );

export const device: DevicePort = {
  os: simulatedDevice.os.get,
  osVersion: () => (device.os() === 'ios' ? '18.0' : '35'),
  hasFontPadding: () => false,
  isEmulator: () => false,
  // Makes an id only when none is held, and stores it so that later calls give the same one.
  async uniqueId() {
    if (!simulatedDevice.uniqueId.get()) simulatedDevice.uniqueId.set(randomId());
    return simulatedDevice.uniqueId.get();
  },
  appVersion: simulatedDevice.appVersion.get,
  buildNumber: () => '1',
  // A browser sends its own, and reports an error when a page tries to set one.
  userAgent: async () => (hasDom ? '' : 'Simulated phone'),
  // On a simulated iPhone this is false, whatever the switch says.
  hasGoogleServices: async () => device.os() === 'android' && simulatedDevice.hasGoogleServices.get(),
  // The code is the tag up to its first hyphen: "en-GB" gives "en".
  locales: () =>
    simulatedDevice.languageTags
      .get()
      .map((languageTag) => ({ languageTag, languageCode: languageTag.replace(/-.*/, '') })),
  temperatureUnit: simulatedDevice.temperatureUnit.get,
};
