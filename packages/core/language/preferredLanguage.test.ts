/*
 * Checks how the phone's tags become a language. Only the first tag counts: French before Japanese
 * gives English.
 */
import { simulatedDevice } from '@tarvo/platform/device/index.web';
import { mmkvStorage } from '../storage/mmkvStorage';
import { getPreferredLanguage } from './preferredLanguage';

// Simplified Chinese needs one of three exact tags, so even `zh-Hans-SG` gives `zh-Hant`.
test.each([
  [['fr-FR', 'ja-JP'], 'en'],
  [['ja-JP'], 'ja'],
  [['KO-kr'], 'ko'],
  [['zh-CN'], 'zh-Hans'],
  [['zh-Hans-CN'], 'zh-Hans'],
  [['zh-TW'], 'zh-Hant'],
  [['zh-Hans-SG'], 'zh-Hant'],
  [['zh'], 'zh-Hant'],
  [[], 'en'],
])('a phone set to %j starts in %s', (tags, language) => {
  simulatedDevice.languageTags.set(tags);
  expect(getPreferredLanguage()).toBe(language);
});

test('the saved language wins over the phone’s', () => {
  mmkvStorage.setItem('LANGUAGE_SETTING', 'ko');
  expect(getPreferredLanguage()).toBe('ko');
});
