/*
 * Decides the language the app starts in: the saved choice, or else the phone's first locale
 * mapped to a supported language. `saveLanguage` writes the same key that `getPreferredLanguage`
 * reads, so a choice lasts into later runs.
 */
import { device } from '@tarvo/platform/device';
import type { DeviceLocale } from '@tarvo/platform/device/types';
import { debugLogger } from '../logging/debugLogger';
import { mmkvStorage } from '../storage/mmkvStorage';
import { ASYNC_STORAGE_KEYS } from '../storage/storageKeys';
import { FALLBACK_LANGUAGE, isLanguageCode, type LanguageCode } from './languages';

const debug = debugLogger('tarvo:core:i18n:i18n');

/** Every other Chinese tag gets Traditional Chinese, the home region's script. */
const SIMPLIFIED_CHINESE_TAGS = ['zh-hans', 'zh-hans-cn', 'zh-cn'];

function parseToSupportedLanguage({ languageCode, languageTag }: DeviceLocale): LanguageCode {
  if (isLanguageCode(languageCode)) return languageCode;
  // Drops the region and the capitals, so that `KO-kr` is matched as `ko`.
  const base = languageCode.split('-')[0]?.toLowerCase();
  if (base === 'zh')
    return SIMPLIFIED_CHINESE_TAGS.includes(languageTag.toLowerCase()) ? 'zh-Hans' : 'zh-Hant';
  return isLanguageCode(base) ? base : FALLBACK_LANGUAGE;
}

function getSystemLanguage(): LanguageCode {
  try {
    const [locale] = device.locales();
    debug('getSystemLanguage: locale=%O', locale);
    return locale ? parseToSupportedLanguage(locale) : FALLBACK_LANGUAGE;
  } catch {
    // A device call that throws must not stop the start, so it counts like a phone without
    // locales.
    return FALLBACK_LANGUAGE;
  }
}

const getSavedLanguage = () => mmkvStorage.getItem(ASYNC_STORAGE_KEYS.LANGUAGE_SETTING);

export function saveLanguage(language: LanguageCode) {
  debug('saveLanguage: %s', language);
  mmkvStorage.setItem(ASYNC_STORAGE_KEYS.LANGUAGE_SETTING, language);
}

/** The app follows the phone's language until the user picks one. */
export function getPreferredLanguage(): string {
  const systemLanguage = getSystemLanguage();
  const savedLanguage = getSavedLanguage();
  debug('getPreferredLanguage: systemLanguage=%s, savedLanguage=%s', systemLanguage, savedLanguage);
  // Only a missing value lets the phone's language through. What was saved is returned as it
  // stands, hence `string` and not `LanguageCode`.
  return savedLanguage ?? systemLanguage;
}
