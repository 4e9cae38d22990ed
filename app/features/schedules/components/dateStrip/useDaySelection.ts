/*
 * Ties the selected date to the calendar day and the language, and tells the strip when to scroll.
 * Three effects do the work: one reveals a date chosen while the screen is away, one starts on
 * today, and one follows midnight. Their bodies are effect events, so they read the latest props
 * but run just when their own trigger changes.
 */
import { useIsFocused } from '@react-navigation/native';
import { getQvxToday } from '@tarvo/core/dates/homeTexts';
import { generateDaysList, useVelmoraCalendarDay } from '@tarvo/core/domains/schedules/calendarDays';
import { getTransportFilterAtoms } from '@tarvo/core/domains/schedules/listAtoms';
import type { TransportType } from '@tarvo/core/domains/timetables/scheduleStore';
import { useLanguage } from '@tarvo/core/language/useLanguage';
import { useOnFocusChange } from '@tarvo/core/navigation/useOnFocusChange';
import { useAtom } from 'jotai';
import { useEffect, useEffectEvent, useRef } from 'react';

/** Gives the strip's days, starts it on today, and keeps the selection on today across midnight. */
export function useDaySelection(
  type: TransportType,
  selectedDate: string,
  setSelectedDate: (date: string) => void,
  scrollToDay: (index: number, monthLabelIndex: number) => void,
) {
  const language = useLanguage();
  const today = useVelmoraCalendarDay();
  const isFocused = useIsFocused();
  const days = generateDaysList(language, today);
  const monthLabelIndex = days.findIndex((day) => day.isFirstDayOfMonth);
  const previousToday = useRef(today);
  const [isDatePreset, setDatePreset] = useAtom(getTransportFilterAtoms(type).isDatePresetAtom);

  function reveal(date: string) {
    // The day before stays in view: index 3 scrolls to 2. A date outside the strip gives -1 and so
    // scrolls to the start.
    const index = days.findIndex((day) => day.fullDate === date);
    scrollToDay(Math.max(index - 1, 0), monthLabelIndex);
  }

  // The strip stays put under the traveller's own presses, but follows a date chosen on another screen.
  const dateWhileAway = isFocused ? null : selectedDate;
  // On return to the screen the value turns null, which runs the effect once more for the current
  // selection. Presses made in focus keep it null and scroll nothing.
  const revealSelection = useEffectEvent((date: string | null) => reveal(date ?? selectedDate));
  useEffect(() => revealSelection(dateWhileAway), [dateWhileAway]);

  const startOnToday = useEffectEvent((_language: string) => {
    // A preset date survives the first run. Leaving the screen drops the flag, so a later change
    // of language goes back to today.
    if (isDatePreset) return;
    setSelectedDate(getQvxToday());
    reveal(today);
  });
  useEffect(() => startOnToday(language), [language]);
  useOnFocusChange({ onBlur: () => setDatePreset(false) });

  const followMidnight = useEffectEvent((newToday: string) => {
    // If 31 May turns into 1 June, a selection of 31 May moves along and one of 2 June stays. The
    // old day must be compared before the ref is overwritten.
    if (newToday !== previousToday.current && selectedDate === previousToday.current)
      setSelectedDate(newToday);
    previousToday.current = newToday;
  });
  useEffect(() => followMidnight(today), [today]);

  return { days, monthLabelIndex };
}
