/*
 * Checks that a switch reaches the texts, the live activities, the wallet and the storage, and
 * that a failed one leaves the last three untouched. A single mock plays the wallet throughout.
 */
import { simulatedDevice } from '@tarvo/platform/device/index.web';
import { deviceLog } from '@tarvo/platform/simulator/deviceLog';
import { deviceDetails } from '@tarvo/testing/deviceDetails';
import { mmkvStorage } from '../storage/mmkvStorage';
import { i18n, translate } from './engine';
import { setLanguage } from './setLanguage';
import { onWalletLocaleChange } from './walletLocale';

const setLocale = jest.fn();
beforeAll(() => void onWalletLocaleChange(setLocale));
beforeEach(() => simulatedDevice.os.set('ios'));
// A reset also drops the rejection set by a test, which clearing the calls alone would leave for
// the next one.
afterEach(() => setLocale.mockReset());

test.each([
  ['zh-Hans', 'zh-Hans-CN'],
  ['zh-Hant', 'zh-Hant-TW'],
  ['ko', 'en'],
] as const)('switches everything to %s and saves it, even if the wallet fails', async (language, locale) => {
  // The rejection is settled inside `changeDigitalWalletLocale`, so it cannot keep the language
  // from being saved.
  setLocale.mockRejectedValue(new Error('not started'));
  await setLanguage(language);

  expect(translate('language_key')).toBe(language);
  expect(deviceDetails('liveActivities')).toEqual([language]);
  expect(setLocale.mock.calls).toEqual([[locale]]);
  expect(mmkvStorage.getItem('LANGUAGE_SETTING')).toBe(language);
});

test('changes nothing else when the engine fails to switch', async () => {
  const error = new Error('broken');
  // The engine switches first, so its failure skips all the later steps.
  jest.spyOn(i18n, 'changeLanguage').mockRejectedValue(error);
  const report = jest.spyOn(console, 'error').mockImplementation();
  await setLanguage('ja');

  expect(report).toHaveBeenCalledWith('[i18n] Error setting language:', error);
  expect(deviceLog('liveActivities')).toEqual([]);
  expect(setLocale).not.toHaveBeenCalled();
  expect(mmkvStorage.getItem('LANGUAGE_SETTING')).toBeNull();
});
