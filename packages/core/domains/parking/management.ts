/*
 * Tells which changes a parking booking still allows, depending on whether its entry is near.
 */
import type { ParkingBooking } from '@tarvo/api/records';
import { isDateWithinHours } from '../../dates/comparisons';
import { convertDateStringToDate } from '../../dates/parsing';
import { allowedChangesOf } from '../booking/changes';

const NOTICE_HOURS = 24;

/**
 * An entry 23 hours ahead is within the notice, so allowedChangesOf is passed false.
 */
export const allowedParkingChangesOf = (booking: ParkingBooking) =>
  allowedChangesOf(booking, !isDateWithinHours(convertDateStringToDate(booking.entryDateTime), NOTICE_HOURS));
