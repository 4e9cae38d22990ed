import { memoize } from 'es-toolkit';
import { DAY_MS, MINUTE_MS } from './units';

/** "Etc/GMT-8" is eight hours ahead of UTC: these names count the other way. */
const FIXED_OFFSET = /^Etc\/(?:UTC|GMT([+-]\d+)?)$/;

function createOffsetReader(timeZone: string) {
  // iOS knows cities but refuses these, which need no platform.
  const fixedOffset = timeZone.match(FIXED_OFFSET);
  if (fixedOffset) return () => 0 - Number(fixedOffset[1] ?? 0) * 60;

  const clock = new Intl.DateTimeFormat('en-US', {
    timeZone,
    hourCycle: 'h23',
    year: 'numeric',
    month: 'numeric',
    day: 'numeric',
    hour: 'numeric',
    minute: 'numeric',
  });

  function offsetAt(time: number) {
    const fields = clock.format(time).match(/\d+/g)?.map(Number) ?? [];
    const [month = 1, day, year = 0, hour, minute] = fields;
    return Date.UTC(year, month - 1, day, hour, minute) / MINUTE_MS - Math.floor(time / MINUTE_MS);
  }

  // Asking the platform is slow and lists ask thousands of times, so it is asked once for each day.
  const offsetAtStartOf = memoize((day: number) => offsetAt(day * DAY_MS));
  return (time: number) => {
    const day = Math.floor(time / DAY_MS);
    return offsetAtStartOf(day) === offsetAtStartOf(day + 1) ? offsetAtStartOf(day) : offsetAt(time);
  };
}

const offsetReaderOf = memoize(createOffsetReader);

/** Minutes ahead of UTC. NaN for an invalid time or an unknown zone, which makes the date invalid. */
export function zoneOffset(zone: string, time: number) {
  try {
    return offsetReaderOf(zone)(time);
  } catch {
    return Number.NaN;
  }
}
