/*
 * Looks up drop-off and pick-up hours in the quota list, to tell which side is full and to show
 * one day's slots.
 */
import type { ValetFullBookList } from '@tarvo/api/records';
import { formatDate, formatTime } from '../../dates/homeTexts';
import { compareTexts } from '../../lists/alphabeticalSorter';

type Side = 'ENTRY' | 'EXIT';

/**
 * Gives both sides the same shape. A missing list, side or set of slots becomes an empty array,
 * and the days keep the order of the list.
 */
const daysOf = (list: ValetFullBookList | undefined, side: Side) =>
  (side === 'ENTRY'
    ? list?.dropOffList?.map(({ dropOffDate, timeslots = [] }) => ({ date: dropOffDate, timeslots }))
    : list?.pickUpList?.map(({ pickUpDate, timeslots = [] }) => ({ date: pickUpDate, timeslots }))) ?? [];

const hasRoom = (list: ValetFullBookList, side: Side, time: Date) =>
  daysOf(list, side).some(
    ({ date, timeslots }) =>
      date === formatDate(time) &&
      timeslots.some((slot) => slot.timeslot === formatTime(time) && slot.avaliable),
  );

/** Which side of a valet booking is full, if any. A day that the list lacks counts as full. */
export function checkDateAvailability(dropOff: Date, pickUp: Date, list?: ValetFullBookList) {
  // Without a list nothing is reported as full, unlike a list that lacks the day.
  if (!list) return null;
  const canPickUp = hasRoom(list, 'EXIT', pickUp);
  if (hasRoom(list, 'ENTRY', dropOff)) return canPickUp ? null : 'PICK_UP';
  return canPickUp ? 'DROP_OFF' : 'BOTH';
}

/** Takes a day at the airport, as "YYYY-MM-DD". */
export function getSelectedDateTimeslots(list: ValetFullBookList | undefined, day: string, side: Side) {
  const days = daysOf(list, side);
  // -1 for an unlisted day: it has no slots and no previous day, but a next one if the list has
  // any days.
  const position = days.findIndex(({ date }) => date === day);
  // Sorting a copy leaves the caller's list in its own order.
  return {
    timeslots: [...(days[position]?.timeslots ?? [])].sort((a, b) => compareTexts(a.timeslot, b.timeslot)),
    canGoNext: position < days.length - 1,
    canGoPrevious: position > 0,
  };
}
