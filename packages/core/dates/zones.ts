import { settings } from '@tarvo/settings';
import dayjs, { type Dayjs } from 'dayjs';
import utc from 'dayjs/plugin/utc';
import { fixedOffsetPlugin } from './fixedOffsetPlugin';
import { MINUTE_MS } from './units';
import { zoneOffset } from './zoneOffset';

dayjs.extend(utc);
dayjs.extend(fixedOffsetPlugin);

/** The airport's time zone. */
export const timezone = settings.homeTimeZone;

/** An instant (numbers are epoch milliseconds), or a text. A text without an offset is a wall-clock time. */
export type DateInput = Dayjs | Date | number | string;

const ENDS_WITH_OFFSET = /\d:\d\d.*(Z|GMT|[+-]\d\d(:?\d\d)?)$/i;

/** The moment at which the zone's clocks show the fields of a UTC value. */
export function fromWallClock(fields: Dayjs, zone = timezone) {
  const roughTime = fields.valueOf() - zoneOffset(zone, fields.valueOf()) * MINUTE_MS;
  return fields.withFixedOffset(zoneOffset(zone, roughTime));
}

/** The value with the zone's clock fields. It keeps that moment's offset through any arithmetic. */
export function inZone(value: DateInput, zone: string): Dayjs {
  if (typeof value === 'string' && !ENDS_WITH_OFFSET.test(value))
    return fromWallClock(dayjs.utc(value), zone);
  const time = typeof value === 'string' ? Date.parse(value) : value.valueOf();
  const offset = zoneOffset(zone, time);
  return dayjs.utc(time + offset * MINUTE_MS).withFixedOffset(offset);
}

/** Now, unless a value is given. */
export const inHomeZone = (value: DateInput = Date.now()) => inZone(value, timezone);

/** The value with the phone's clock fields, unless it carries a zone of its own. */
export const inDeviceZone = (value: DateInput = Date.now()) => dayjs(value);

export const carriesZone = (value: Dayjs) => value.isUTC() || '$offset' in value;
