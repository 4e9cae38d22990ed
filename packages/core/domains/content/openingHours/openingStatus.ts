/*
 * Works out the status of one range of hours at a given moment, then the translation key and the
 * time that word it. The status from `getOpeningStatus` goes into `getOpeningStatusParams`
 * together with the same range.
 */
import type { TranslationKey } from '@tarvo/i18n/keys';
import { HOUR_MS } from '../../../dates/units';
import { type DateInput, inHomeZone } from '../../../dates/zones';
import type { OpeningHours } from './openingHours';

export const OPENING_HOURS_STATUS = {
  OPEN: 'OPEN',
  ALWAYS_OPEN: 'ALWAYS_OPEN',
  CLOSING: 'CLOSING',
  CLOSED: 'CLOSED',
  /** No status could be read. */
  UNMATCHED: 'UNMATCHED',
} as const;

/**
 * Taken from the keys, so it fits the values only as long as each value equals its key.
 */
export type OpeningStatus = Exclude<keyof typeof OPENING_HOURS_STATUS, 'UNMATCHED'>;

const STATUS_KEY_MAP: Record<OpeningStatus, TranslationKey> = {
  OPEN: 'shop_and_dine_poi_opening_status_open',
  ALWAYS_OPEN: 'shop_and_dine_poi_opening_status_open',
  CLOSING: 'shop_and_dine_poi_opening_status_closing',
  CLOSED: 'shop_and_dine_poi_opening_status_closed',
};

const CLOSING_SOON_MS = HOUR_MS;

const timeOfDay = (date: Date) => inHomeZone(date).format('HH:mm');

export function getOpeningStatus({ openingDate, closingDate }: OpeningHours, now: DateInput): OpeningStatus {
  // 00:00 - 24:00 reads 00:00 at both ends. This has to come first: 08:00 - 08:00 at 07:30 would
  // otherwise read as closing.
  if (timeOfDay(openingDate) === timeOfDay(closingDate)) return OPENING_HOURS_STATUS.ALWAYS_OPEN;
  const time = inHomeZone(now).valueOf();
  const timeLeft = closingDate.getTime() - time;
  // The opening moment counts as open, the closing moment as closed.
  if (time < openingDate.getTime() || timeLeft <= 0) return OPENING_HOURS_STATUS.CLOSED;
  return timeLeft <= CLOSING_SOON_MS ? OPENING_HOURS_STATUS.CLOSING : OPENING_HOURS_STATUS.OPEN;
}

export function getOpeningStatusParams(status: OpeningStatus, { openingDate, closingDate }: OpeningHours) {
  // A closed store names its opening time, even when that has passed: at 22:00 the text is 'Open
  // at 10:00'.
  const next = status === OPENING_HOURS_STATUS.CLOSING ? closingDate : openingDate;
  return { key: STATUS_KEY_MAP[status], params: [timeOfDay(next)] };
}
