/*
 * Turns the codes, dates and names of a profile into texts for display. A title or residence code
 * without a mapping gives an empty text.
 */
import type { UserProfile } from '@tarvo/api/records';
import type { TranslationKey } from '@tarvo/i18n/keys';
import { formatDate } from '../../dates/namedFormats';
import type { LanguageCode } from '../../language/languages';
import type { Translate } from '../../language/useSprintfTranslation';
import { RESIDENCECONTRY_MAPPING } from './residenceAreas';

const TITLE_MAPPING: Record<string, TranslationKey> = {
  MISS: 'profile_field_title_miss',
  MR: 'profile_field_title_mr',
  MRS: 'profile_field_title_mrs',
  MS: 'profile_field_title_ms',
};

const translated = (t: Translate, key: TranslationKey | undefined) => (key ? t(key) : '');

export const titleText = (t: Translate, code: string) => translated(t, TITLE_MAPPING[code]);

export const residenceText = (t: Translate, code: string) => translated(t, RESIDENCECONTRY_MAPPING[code]);

/**
 * '44_GB' becomes '+44'. 'GB_44' does not begin with digits and stays as it is.
 */
export const formatPhoneCountryCode = (code: string) => code.replace(/^(\d+)_[\s\S]*/, '+$1');

/**
 * Months count from 1 here but from 0 in Date.UTC, so November comes in as 11 and goes on as 10.
 */
export function birthdayText(month: number | string, year: number | string, language: LanguageCode) {
  // The middle of the month is in that month in every zone.
  const time = Date.UTC(Number.parseInt(String(year), 10), Number(month) - 1, 15);
  return formatDate(time, 'monthFullYear', language);
}

export function memberNameOf(
  { title, firstname, lastname }: UserProfile,
  t: Translate,
  language: LanguageCode,
) {
  const parts = [titleText(t, title ?? ''), firstname, lastname];
  // Every language but English gets the order last name, first name, title.
  return (language === 'en' ? parts : parts.reverse()).join(' ');
}
