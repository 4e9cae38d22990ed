import { useIsFocused } from '@react-navigation/native';
import { getQvxToday } from '@tarvo/core/dates/homeTexts';
import { useLanguage } from '@tarvo/core/language/useLanguage';
import { generateDaysList, useVelmoraCalendarDay } from '@tarvo/core/transport/calendarDays';
import { useEffect, useEffectEvent, useRef } from 'react';

/** Gives the strip's days, starts it on today, and keeps the selection on today across midnight. */
export function useDaySelection(
  selectedDate: string,
  setSelectedDate: (date: string) => void,
  scrollToDay: (index: number, newMonthIndex: number) => void,
) {
  const language = useLanguage();
  const today = useVelmoraCalendarDay();
  const isFocused = useIsFocused();
  const days = generateDaysList(language, today);
  const newMonthIndex = days.findIndex((day) => day.isFirstDayOfMonth);
  const previousToday = useRef(today);

  function reveal(date: string) {
    const index = days.findIndex((day) => day.fullDate === date);
    scrollToDay(Math.max(index - 1, 0), newMonthIndex);
  }

  // The strip stays put under the traveller's own presses, but follows a date chosen on another screen.
  const dateWhileAway = isFocused ? null : selectedDate;
  const revealSelection = useEffectEvent((date: string | null) => reveal(date ?? selectedDate));
  useEffect(() => revealSelection(dateWhileAway), [dateWhileAway]);

  const startOnToday = useEffectEvent((_language: string) => {
    setSelectedDate(getQvxToday());
    reveal(today);
  });
  useEffect(() => startOnToday(language), [language]);

  const followMidnight = useEffectEvent((newToday: string) => {
    if (newToday !== previousToday.current && selectedDate === previousToday.current)
      setSelectedDate(newToday);
    previousToday.current = newToday;
  });
  useEffect(() => followMidnight(today), [today]);

  return { days, newMonthIndex };
}
