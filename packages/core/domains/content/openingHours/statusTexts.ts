import type { DateInput } from '../../../dates/zones';
import { TERMIANL_KEYS_MAPPER } from '../../../language/terminalKeys';
import type { Translate } from '../../../language/useSprintfTranslation';
import { mapToOpeningHours } from './openingHours';
import { getOpeningStatus, getOpeningStatusParams } from './openingStatus';

/** The status and its wording, or nothing when the hours cannot be read. */
export function describeOpeningStatus(t: Translate, text: string | undefined, now: DateInput) {
  const hours = mapToOpeningHours(text, now);
  if (!hours) return undefined;
  const status = getOpeningStatus(hours, now);
  const { key, params } = getOpeningStatusParams(status, hours);
  return { status, statusText: t(key, ...params) };
}

/** "Closing at 22:00 • 10:00 - 22:00 • Terminal 1" */
export function generateOpeningStatusString(t: Translate, now: DateInput, text: string, terminal?: string) {
  const terminalKey = terminal && TERMIANL_KEYS_MAPPER[terminal];
  const parts = [
    describeOpeningStatus(t, text, now)?.statusText,
    text,
    terminalKey ? t(terminalKey) : terminal,
  ];
  return parts.filter(Boolean).join(' • ');
}

/** One line for all of a brand's stores: their hours if they share them, else their number. */
export function describeStores(
  t: Translate,
  now: DateInput,
  stores: readonly { openHours?: string; terminal?: string }[],
) {
  const [first] = stores;
  if (first?.openHours && stores.every(({ openHours }) => openHours === first.openHours))
    return generateOpeningStatusString(t, now, first.openHours, first.terminal);
  return stores.length > 1 ? t('shop_and_dine_row_locations', stores.length) : '';
}
