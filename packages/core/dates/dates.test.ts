/*
 * Runs the date helpers under six phone zones and a frozen clock, so that a result leaning on the
 * phone's zone where the airport's is meant shows up as a mismatch. Expected airport times are
 * built with an explicit +08:00 offset, and expected phone times with the local `Date`
 * constructor, which keeps the two clocks apart. The tests after the zone block set no zone
 * themselves and cover wording, parsing and counting. Where a result depends on the present
 * moment, the clock has to be set before the helper is called.
 */
import { withDeviceZone } from '@tarvo/testing/deviceZone';
import { switchLanguage } from '@tarvo/testing/language';
import dayjs from 'dayjs';
import { LANGUAGES_CODES } from '../language/languages';
import * as arithmetic from './arithmetic';
import * as is from './comparisons';
import * as device from './deviceTexts';
import * as display from './displayTexts';
import { formatDuration } from './formatDuration';
import { getDropOffAndPickUpDates } from './getDropOffAndPickUpDates';
import * as home from './homeTexts';
import { formatDate, getDateInContentfulDate } from './namedFormats';
import { convertDateStringToDate, convertDaysToDate, parseStringToDate } from './parsing';
import * as platform from './platformTexts';
import * as ranges from './ranges';
import { inHomeZone, inZone } from './zones';

/**
 * The offset in the text fixes the instant, so the expected value is the same under every phone
 * zone.
 */
const atHome = (time: string) => new Date(`${time}+08:00`);
const unix = (time: string) => atHome(time).getTime() / 1000;
const setClock = (now: Date) => jest.useFakeTimers({ now });
/**
 * Month 11 is December. The fields are read on the phone's clock, so the instant differs from zone
 * to zone.
 */
const onPhone = (hour: number, minute: number, second = 0) => new Date(2026, 11, 17, hour, minute, second);
const AFTERNOON = atHome('2026-12-17T15:30:00');

// Offsets are minutes ahead of UTC in December. `Etc/GMT-8` has its sign reversed by convention
// and lies eight hours ahead, level with the airport. Kathmandu adds an offset that is not a whole
// hour.
describe.each([
  ['UTC', 0],
  ['Etc/GMT-8', 480],
  ['America/Los_Angeles', -480],
  ['Europe/Berlin', 60],
  ['Asia/Kathmandu', 345],
  ['Pacific/Kiritimati', 840],
])('on a phone set to %s', (zone, offset) => {
  withDeviceZone(zone);
  // This is 20:00 UTC on the 17th. Phones in UTC, Los Angeles and Berlin still show the 17th while
  // the airport has the 18th, so a mix-up of the two days cannot pass.
  beforeEach(() => setClock(atHome('2026-12-18T04:00:00')));

  test('the phone really is in that zone', () => {
    // `getTimezoneOffset` counts the other way round, so the sum is zero. Comparing with `-offset`
    // would fail for UTC, because `toBe` tells -0 from 0.
    expect(new Date().getTimezoneOffset() + offset).toBe(0);
  });

  test("today is the airport's, in every language", () => {
    for (const language of LANGUAGES_CODES) {
      switchLanguage(language);
      expect(getDateInContentfulDate(dayjs())).toBe('2026-12-18');
    }
    expect([home.getQvxToday(), home.getCurrentTimestamp()]).toEqual(['2026-12-18', '04:00']);
    expect(['2026-12-17', '2026-12-18', '2026-12-19', ''].map(is.isToday)).toEqual([
      false,
      true,
      false,
      false,
    ]);
    // 16:00 UTC is already midnight of the 19th at the airport, hence the `true`. The text without
    // an offset is read on the airport's clock and is still today.
    expect(['2026-12-18T23:59', '2026-12-18T16:00:00Z', ''].map(is.isAfterToday)).toEqual([
      false,
      true,
      false,
    ]);
    expect(['03:59', '04:00', '04:01'].map((time) => is.isFlightInFuture('2026-12-18', time))).toEqual([
      false,
      false,
      true,
    ]);
    // On another day the date alone decides, although "00:00" sorts before the current "04:00".
    expect(is.isFlightInFuture('2026-12-19', '00:00')).toBe(true);
  });

  test("ranges span the airport's days, or the phone's where they say so", () => {
    expect(ranges.getSingleDayRange('2026-12-17')).toEqual({
      startTime: unix('2026-12-17T00:00:00'),
      endTime: unix('2026-12-17T23:59:59'),
    });
    // The clock stands on the 18th, so the default runs from the start of yesterday to the last
    // second of tomorrow.
    expect(ranges.getDefaultTimeRange()).toEqual({
      startTime: unix('2026-12-17T00:00:00'),
      endTime: unix('2026-12-19T23:59:59'),
    });
    expect(ranges.getSingleDayRange('')).toBeNull();
    // From here on the expected bounds come from `onPhone`: these two helpers take the day on the
    // phone's clock.
    expect(ranges.getTimeRange('2026-12-17')).toEqual({
      startTime: +onPhone(6, 0) / 1000,
      endTime: +onPhone(23, 30) / 1000,
    });
    expect(ranges.parseDateToTimestampRange(onPhone(9, 0))).toEqual([
      +onPhone(0, 0) / 1000,
      +onPhone(23, 59, 59) / 1000,
    ]);
  });

  test("the backend's texts are shown unshifted, and written back the same", () => {
    expect(display.formatTimeStringToHHMM('20261217140500', 'en')).toBe('14:05 pm');
    expect(display.formatTimeStringToHHMM('20261217140500', 'zh-Hans')).toBe('下午 14:05');
    expect(display.formatTimeStringToHHMM('20261217140500', 'ja')).toBe('14:05');
    expect(display.formatTimeStringToDDMMMYYYY('20261217140500', 'en')).toBe('17 Dec 2026');
    expect(display.formatCompactDateToDDMMMYYYY('20261217', 'ko')).toBe('2026년 12월 17일');
    expect(convertDateStringToDate('202612171530')).toEqual(AFTERNOON);
    expect(home.formatDateToCompactDateWithTime(AFTERNOON)).toBe('202612171530');
    expect(home.formatTime(AFTERNOON)).toBe('15:00');
    // From 15:30 to 04:00 the next day is 12.5 hours, and the half hour is cut off.
    expect(arithmetic.diffHoursToNowFormDateString('202612171530', 'YYYYMMDDHHmm')).toBe(12);
  });

  test("the phone's own clock changes never move an airport time", () => {
    // The days on which clocks change in 2026: 8 March and 1 November in Los Angeles, 29 March and
    // 25 October in Berlin.
    for (const day of ['2026-03-08', '2026-03-29', '2026-10-25', '2026-11-01']) {
      for (let hour = 0; hour < 24; hour++) {
        const time = `${day}T${String(hour).padStart(2, '0')}:30:00`;
        expect(inHomeZone(atHome(time)).format()).toBe(`${time}+08:00`);
        expect(inHomeZone(time).toDate()).toEqual(atHome(time));
        // Walks from the airport's midnight by whole hours. A lost or repeated hour on the phone
        // would shift this sum even where direct parsing came out right.
        expect(inHomeZone(time).startOf('day').add(hour, 'hour').minute(30).toISOString()).toBe(
          atHome(time).toISOString(),
        );
      }
    }
  });

  test("a value with another city's zone keeps it, across that city's clock change", () => {
    // `formatDate` keeps the zone of a value that carries one, so these texts are Berlin's and not
    // the airport's.
    const inBerlin = (time: string) => formatDate(inZone(time, 'Europe/Berlin'), 'hourTime24', 'zh-Hant');
    expect(['2026-03-29T00:59:00Z', '2026-03-29T01:00:00Z'].map(inBerlin)).toEqual(['01:59', '03:00']);
    // An unknown zone name gives an invalid value and does not throw.
    expect(inZone(AFTERNOON, 'Nowhere/Atlantis').isValid()).toBe(false);
  });

  test("the parking choosers work on the airport's clock", () => {
    // Five past midnight checks that the hour is written as "00" and not as "24".
    const midnight = atHome('2026-12-17T00:05:00');
    expect(platform.formatDisplayDateTime(midnight, 'en')).toBe('Thu, Dec 17, 2026, 00:05 VMT');
    // Only the zone level with the airport drops the suffix, since the offsets are compared and
    // not the zone names.
    expect(platform.formatModalDisplayDateTime('2026-12-17', 'ja')).toBe(
      offset === 480 ? '2026年12月17日' : '2026年12月17日 VMT',
    );
    expect(platform.formatDisplayDateTimeWithoutVMT(onPhone(15, 30), 'en')).toBe('12-17-2026, 15:30');
  });

  // Minute 7 goes up to 15, and 15:45 stays at 15 because seconds are dropped. Minute 50 goes to
  // 60 and so into the next day. The 30-minute row also tells the clocks apart: 10:31 is 08:16 in
  // Kathmandu, and rounding that minute would end at 10:45 airport time.
  test.each([
    ['10:07:45', 15, '2026-12-17T10:15:00'],
    ['10:15:45', 15, '2026-12-17T10:15:00'],
    ['10:31:00', 30, '2026-12-17T11:00:00'],
    ['23:50:00', 15, '2026-12-18T00:00:00'],
  ])('%s, rounded up to %i minutes, is %s', (time, step, rounded) => {
    expect(arithmetic.roundToNearestMin(atHome(`2026-12-17T${time}`), step)).toEqual(atHome(rounded));
  });

  // `earliest` is 12:15. At minute 14, between two steps, a time equal to it still counts as in
  // time. At minute 15 it has to be later, so 12:15 moves on to 12:30 and takes the pick-up along,
  // while a drop-off of 13:00 stays and just the minimum moves.
  test.each([
    [14, '12:15', ['12:15', '18:00', '12:15']],
    [15, '12:15', ['12:30', '18:15', '12:30']],
    [15, '13:00', ['13:00', '18:00', '12:30']],
  ])('at minute %i a drop-off of %s, its pick-up and the minimum become %j', (minute, dropOff, expected) => {
    // Set on the phone's clock. Each listed zone is a multiple of 15 minutes from the airport, so
    // both clocks agree on whether a step has just been reached.
    setClock(onPhone(10, minute));
    const earliest = onPhone(12, 15);
    const dates = getDropOffAndPickUpDates(
      new Date(`2026-12-17T${dropOff}`),
      onPhone(18, 0),
      earliest,
      earliest,
      15,
    );
    expect(dates.map(device.convertTimestampToTime)).toEqual(expected);
  });
});

// The texts follow the order of `LANGUAGES_CODES`: English, the two Chinese ones, Japanese,
// Korean. `as const` keeps the names literal, as `formatDate` accepts known names only.
test.each([
  [
    'couponExpiryDate',
    ['17 Dec 2026', '2026年12月17日', '2026年12月17日', '2026年12月17日', '2026년 12월 17일'],
  ],
  [
    'fullDateAndTime',
    [
      '17 Dec 2026 at 15:30',
      '2026年12月17日 15:30',
      '2026年12月17日 15:30',
      '2026年12月17日 15:30',
      '2026년 12월 17일 15:30',
    ],
  ],
  [
    'monthDayAndTimeWithGMT8',
    [
      '17 Dec at 15:30 GMT+8',
      '12月17日 GMT+8 15:30',
      '12月17日 GMT+8 15:30',
      '12月17日 15:30 GMT+8',
      '12월 17일 15:30 GMT+8',
    ],
  ],
  [
    'votaFlightUpdateDate',
    [
      'Dec 17, 2026, 15:30',
      '2026年12月17日, 15:30',
      '2026年12月17日, 15:30',
      '2026年12月17日, 15:30',
      '2026년 12월 17일, 15:30',
    ],
  ],
  ['monthFullYear', ['Dec 2026', '2026年12月', '2026年12月', '2026年12月', '2026년 12월']],
] as const)('%s in the five languages', (name, texts) => {
  expect(LANGUAGES_CODES.map((language) => formatDate(AFTERNOON, name, language))).toEqual(texts);
});

test('dates and durations in words', () => {
  expect(LANGUAGES_CODES.map((language) => display.formatShortDisplayDateTime(AFTERNOON, language))).toEqual([
    '17 Dec 2026 at 15:30 VMT',
    '2026年 12月 17日 15:30 VMT',
    '2026年 12月 17日 15:30 VMT',
    '2026年12月17日 15:30 VMT',
    '2026년 12월 17일 15:30 VMT',
  ]);
  // Zero counts as no value, not as the start of 1970.
  expect(display.convertTimestampToLocaleDate(0)).toBe('');
  expect(formatDuration(120)).toBe('2 hours');
  // `formatDuration` takes no language and reads the current one, so the language has to be
  // switched before the call.
  switchLanguage('ja');
  expect(formatDuration(120)).toBe('2時間');
});

// Month 13 rolls over to 2027-01-01 and 30 February to 2 March. Written back, their digits no
// longer match the text, which is how both end as null.
test.each([
  ['2026/12/17 and more', undefined, atHome('2026-12-17T00:00:00')],
  ['2026-12-17T07:30+00:00', 'YYYY-MM-DD[T]HH:mmZ', AFTERNOON],
  ['2026-13-01', undefined, null],
  ['2026-02-30', undefined, null],
  ['soon', undefined, null],
  ['', undefined, null],
])('parsing "%s"', (text, pattern, expected) => {
  expect(parseStringToDate(text, pattern)).toEqual(expected);
});

// The year changes only within 14 days of New Year. 18 December 2026 is day 352, past 365 - 14 =
// 351, so day 14 belongs to 2027 and day 15 to 2026. In the leap year 2028, 17 December is day 352
// as well, but the limit is 352 and the year stays.
test.each([
  ['2026-12-20', 5, '2027-01-05'],
  ['2026-12-20', 353, '2026-12-19'],
  ['2026-12-17', 5, '2026-01-05'],
  ['2026-12-18', 14, '2027-01-14'],
  ['2026-12-18', 15, '2026-01-15'],
  ['2028-12-17', 5, '2028-01-05'],
  ['2027-01-01', 365, '2026-12-31'],
  ['2027-01-01', 200, '2027-07-19'],
  ['2029-01-01', 366, '2028-12-31'],
  ['2027-01-02', 364, '2026-12-30'],
  ['2027-01-15', 365, '2027-12-31'],
  ['2027-01-01', Number.NaN, ''],
])("on %s a boarding pass's day %d is %s", (today, day, date) => {
  // 01:00 at the airport is still the day before in UTC, so the rows at the limits also check
  // whose day is used.
  setClock(atHome(`${today}T01:00:00`));
  expect(convertDaysToDate(day)).toBe(date);
});

test('a date that cannot be read is blank, and never far ahead', () => {
  // An invalid `Date` is an object and therefore truthy, so it passes checks for a missing value
  // and has to be caught when it is formatted.
  const unreadable = convertDateStringToDate('');
  expect([
    display.formatShortDisplayDateTime(unreadable),
    platform.formatDisplayDateTime(unreadable),
  ]).toEqual(['', '']);
  // The difference is NaN, and no comparison with NaN holds, so the negated test gives true.
  expect(is.isDateWithinHours(unreadable, 24)).toBe(true);
});

test('spans count whole units', () => {
  setClock(AFTERNOON);
  const minutesOn = (minutes: number) => Date.now() + minutes * 60_000;
  // 24 h 59 min counts as 24 whole hours and is within; 25 h is not.
  expect(
    [-5000, 24 * 60 + 59, 25 * 60].map((minutes) => is.isDateWithinHours(minutesOn(minutes), 24)),
  ).toEqual([true, true, false]);
  expect(arithmetic.getTrackedFlightElapsedDuration(minutesOn(-125.9))).toEqual({ hours: 2, minutes: 5 });
  // A start in the future is held at zero.
  expect(arithmetic.getTrackedFlightElapsedDuration(minutesOn(5))).toEqual({ hours: 0, minutes: 0 });
  // 47 hours back is 1.96 days, cut towards zero to -1.
  expect(arithmetic.getDaysDifference(inHomeZone(), minutesOn(-47 * 60))).toBe(-1);
  expect(arithmetic.getDaysDifference(inHomeZone(), minutesOn(48 * 60))).toBe(2);
});
