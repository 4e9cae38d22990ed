/*
 * Builds the 16 days of a date picker, from yesterday to 14 days ahead, with their texts in the
 * given language. Days are counted in the airport's time zone, whatever the phone's own.
 */
import { range } from 'es-toolkit';
import { getQvxToday } from '../../dates/homeTexts';
import { formatDate } from '../../dates/namedFormats';
import { useClock } from '../../dates/useClock';
import { inHomeZone } from '../../dates/zones';
import type { LanguageCode } from '../../language/languages';

const DAY_COUNT = 16;

/** The days start with yesterday. */
export const TODAY_INDEX = 1;

export type DayEntry = ReturnType<typeof generateDaysList>[number];

export const generateDaysList = (language: LanguageCode, today = getQvxToday()) =>
  range(DAY_COUNT).map((index) => {
    const date = inHomeZone(today).add(index - TODAY_INDEX, 'day');
    // Yesterday is never marked as the start of a month: if today is 2 March, the entry for 1
    // March has the mark off.
    return {
      day: date.date(),
      weekday: formatDate(date, 'dayAbbreviated', language),
      month: formatDate(date, 'monthAbbreviated', language),
      fullDate: formatDate(date, 'contentfulDate', language),
      isFirstDayOfMonth: date.date() === 1 && index > 0,
    };
  });

/** Today at the airport, as "YYYY-MM-DD". It moves on at the airport's midnight. */
export const useVelmoraCalendarDay = () => useClock(getQvxToday);
