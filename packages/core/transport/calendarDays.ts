/*
 * Lists sixteen consecutive days with their texts in a given language, and keeps a component on
 * the current day of the home zone. For that, a timer runs to the next midnight there, updates the
 * day and sets its successor.
 */
import { range } from 'es-toolkit';
import { useEffect, useState } from 'react';
import { getQvxToday } from '../dates/homeTexts';
import { formatDate } from '../dates/namedFormats';
import { inHomeZone } from '../dates/zones';

const DAY_COUNT = 16;
const MIDNIGHT_MARGIN_MS = 100;

/** The days start with yesterday. */
export const TODAY_INDEX = 1;

export type DayEntry = ReturnType<typeof generateDaysList>[number];

/**
 * The first entry is never marked as the start of a month, even on the 1st.
 */
export const generateDaysList = (language: string, today = getQvxToday()) =>
  range(DAY_COUNT).map((index) => {
    // Index 0 is one day back, index 15 is 14 days ahead.
    const date = inHomeZone(today).add(index - TODAY_INDEX, 'day');
    return {
      day: date.date(),
      weekday: formatDate(date, 'dayAbbreviated', language),
      month: formatDate(date, 'monthAbbreviated', language),
      fullDate: formatDate(date, 'contentfulDate', language),
      isFirstDayOfMonth: date.date() === 1 && index > 0,
    };
  });

function getMsUntilNextVlMidnight() {
  const tomorrow = inHomeZone().add(1, 'day').format('YYYY-MM-DD');
  // The margin puts the timer past midnight; firing a little early would read the old day again.
  return Math.max(inHomeZone(tomorrow).valueOf() - Date.now(), 0) + MIDNIGHT_MARGIN_MS;
}

/** Today at the airport, as "YYYY-MM-DD". It moves on at the airport's midnight. */
export function useVelmoraCalendarDay() {
  const [today, setToday] = useState(getQvxToday);

  useEffect(() => {
    let timer: ReturnType<typeof setTimeout>;
    function refresh() {
      setToday(getQvxToday());
      timer = setTimeout(refresh, getMsUntilNextVlMidnight());
    }
    // Runs at once as well, since midnight may pass between the first render and this effect.
    refresh();
    return () => clearTimeout(timer);
  }, []);

  return today;
}
