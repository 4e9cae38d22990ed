/*
 * Words the line that shows a day in the chat: today, yesterday or a formatted date.
 */
import { getQvxToday } from '../../../dates/homeTexts';
import { formatDate } from '../../../dates/namedFormats';
import { inHomeZone } from '../../../dates/zones';
import type { LanguageCode } from '../../../language/languages';
import type { Translate } from '../../../language/useSprintfTranslation';

/** Days are the airport's, whatever zone the phone is in. */
export function dayLineText(t: Translate, day: string, language: LanguageCode) {
  if (day === getQvxToday()) return t('generic_today');
  // The subtraction is done in the airport's zone, and both sides are "YYYY-MM-DD", so comparing
  // the strings is enough.
  if (day === inHomeZone().subtract(1, 'day').format('YYYY-MM-DD')) return t('generic_yesterday');
  return formatDate(day, 'chatMessageDate', language);
}
