import { type DateInput, inHomeZone } from '../../../dates/zones';
import { openingHoursOn } from './openingHours';
import { OPENING_HOURS_STATUS } from './openingStatus';

/** What the content gives as the hours of a store that is closed for a while. */
const TEMPORARILY_CLOSED_MAPPER = { en: 'temporarily closed', 'zh-Hant': '暫停服務', 'zh-Hans': '暂停服务' };

const RANGE = /\d\d:\d\d\s*[-–]\s*\d\d:\d\d/g;
const SUNDAY = 0;
const SATURDAY = 6;

/** Of several ranges the second is the weekend's, by the airport's calendar. Last night's may still run. */
function statusOf(text: string, now: DateInput) {
  const [weekdays, weekend = weekdays] = text.match(RANGE) ?? [];
  const time = inHomeZone(now);
  const [lastNight, today] = [time.add(-1, 'day'), time].map((day) => {
    const isWeekend = [SATURDAY, SUNDAY].includes(day.day());
    return openingHoursOn(isWeekend ? weekend : weekdays, day.valueOf());
  });
  if (!today) return OPENING_HOURS_STATUS.UNMATCHED;
  const isRunning = [lastNight, today].some(
    (hours) =>
      hours && time.valueOf() >= hours.openingDate.getTime() && time.valueOf() < hours.closingDate.getTime(),
  );
  return isRunning ? OPENING_HOURS_STATUS.OPEN : OPENING_HOURS_STATUS.CLOSED;
}

/** Takes the hours of each of a brand's stores. Hours that cannot be read count as open. */
export function isBrandOpen(
  texts: readonly (string | null | undefined)[] | null | undefined,
  now: DateInput,
) {
  return (texts ?? []).some((text) => {
    if (!text || Object.values(TEMPORARILY_CLOSED_MAPPER).includes(text.toLowerCase())) return false;
    return statusOf(text, now) !== OPENING_HOURS_STATUS.CLOSED;
  });
}
