/*
 * Splits a length in minutes into hours, minutes and seconds and joins the non-zero parts with the
 * language's unit signs.
 */
import type { LanguageCode } from '../language/languages';

const UNITS: Record<LanguageCode, [hours: string, minutes: string, seconds: string]> = {
  en: ['h', 'm', 's'],
  'zh-Hant': ['小時', '分鐘', '秒'],
  'zh-Hans': ['小时', '分钟', '秒'],
  ja: ['時間', '分', '秒'],
  ko: ['시간', '분', '초'],
};

export type DurationVisibility = Partial<Record<'hours' | 'minutes' | 'seconds', boolean>>;

/** Such as "2h 15m". Parts that are zero are left out. */
export function durationText(length: number, language: LanguageCode, visibility: DurationVisibility = {}) {
  const { hours = true, minutes = true, seconds = false } = visibility;
  // Whole seconds first: 1.5 minutes become 90.
  const total = Math.round(length * 60);
  // A hidden part is not carried over: 135 minutes without hours read "15m". The order must match
  // `UNITS`.
  const amounts = [
    hours ? Math.floor(total / 3600) : 0,
    minutes ? Math.floor((total % 3600) / 60) : 0,
    seconds ? total % 60 : 0,
  ];
  return amounts.flatMap((amount, part) => (amount > 0 ? `${amount}${UNITS[language][part]}` : [])).join(' ');
}
