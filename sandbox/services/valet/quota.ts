/*
 * Decides whether the valet can take a car at the requested hours, and lists the free and full
 * hours for a span of days. Both answers read the same `fullHours` state, so the list agrees with
 * what a booking is allowed.
 */
import type { ValetFullBookList } from '@tarvo/api/records';
import { range } from 'es-toolkit';
import { atAirport, datesBetween } from '../../frame/airportClock';
import { defineState } from '../../frame/state';
import { momentOf } from '../parking/wireTime';
import type { Period } from './offer';

/** The hours that are sold out, on every day alike. */
export const fullHours = defineState(() => ({ dropOff: ['07:00', '08:00'], pickUp: ['22:00'] }));

const HOURS = range(24).map((hour) => `${String(hour).padStart(2, '0')}:00`);

/**
 * Takes the hour from a wire time and drops the minutes: "203105100745" gives "07:00".
 */
const hourOf = (wireTime: string) => `${wireTime.slice(8, 10)}:00`;

/**
 * Only the hours of drop-off and pick-up count, not those between. Entering at 07:45 is refused,
 * at 09:00 it isn't.
 */
export const hasRoom = ({ entryDateTime, exitDateTime }: Period) =>
  !fullHours().dropOff.includes(hourOf(entryDateTime)) && !fullHours().pickUp.includes(hourOf(exitDateTime));

export function fullBookList({
  entryDate,
  exitDate,
}: {
  entryDate: string;
  exitDate: string;
}): ValetFullBookList {
  // The request has dates without a time, so midnight is added to make a full wire time.
  const dayOf = (compact: string) => atAirport(momentOf(`${compact}0000`)).date;
  const days = datesBetween(dayOf(entryDate), dayOf(exitDate));
  const slotsOf = (full: string[]) =>
    HOURS.map((timeslot) => ({ timeslot, avaliable: !full.includes(timeslot) }));
  return {
    dropOffList: days.map((dropOffDate) => ({ dropOffDate, timeslots: slotsOf(fullHours().dropOff) })),
    pickUpList: days.map((pickUpDate) => ({ pickUpDate, timeslots: slotsOf(fullHours().pickUp) })),
  };
}
