/*
 * Exposes the valet operations, plus controls and sample values for trying them out. Bookings and
 * holds are handled in the booking and ledger modules, while sold-out hours come from the quota
 * state. The `/full` control changes that state directly, so availability, the list of full hours
 * and new holds all follow it at once.
 */
import { Hono } from 'hono';
import { z } from 'zod';
import { defineService } from '../../frame/service';
import { SAMPLE_EMAIL } from '../parking/ledger';
import { refusal } from '../parking/refusals';
import { cancelBooking, holdSpace, processCoupon, storeDetail } from './booking';
import {
  findBooking,
  findBookings,
  ledger,
  recordOf,
  releaseHold,
  requireBooking,
  SAMPLE_BOOKINGS,
} from './ledger';
import { COUPONS, locationFor, parkingInfo } from './offer';
import { fullBookList, fullHours, hasRoom } from './quota';

/**
 * A list left out of the request becomes empty, so posting `{}` to `/full` opens up every hour.
 */
const hours = z.array(z.string()).default([]);

export default defineService({
  operations: {
    valetParkingControllerParkingInfo: ({ body }) => parkingInfo(body.lang),
    // An empty list means no room. The length and start of the stay aren't checked until a space
    // is held.
    valetParkingControllerCheckAvailability: ({ body }) => ({
      availableParkingLocations: hasRoom(body) ? [locationFor(body, body.lang)] : [],
    }),
    valetParkingControllerFullBookList: ({ body }) => fullBookList(body),
    valetParkingControllerHoldSpace: ({ body }) => holdSpace(body),
    // Finds the booking first, so a lookup that fails leaves the hold in place. The booking itself
    // isn't changed.
    valetParkingControllerCancelHoldSpace({ body }) {
      releaseHold(requireBooking(body).bookRefNo);
    },
    valetParkingControllerProcessCoupon: ({ body }) => processCoupon(body),
    valetParkingControllerStoreDetail: ({ body }) => storeDetail(body),
    // An empty answer for a wrong pair, as for the car park.
    valetParkingControllerGetBooking({ body }) {
      const booking = findBooking(body);
      return booking && recordOf(booking, body.lang);
    },
    valetParkingControllerGetBookings: ({ body: { bookings, lang } }) => ({
      bookings: findBookings(bookings).map((booking) => recordOf(booking, lang)),
    }),
    valetParkingControllerLeaveMessage({ body }) {
      // Only the reference is checked here, unlike the other lookups, which also take the e-mail
      // address.
      if (!ledger().bookings.has(body.bookRefNo)) throw refusal('unknown', body.lang);
      ledger().enquiries.push(body);
    },
    valetParkingControllerCancelBooking: ({ body }) => cancelBooking(body),
  },
  controls: new Hono()
    .post('/full', async (context) => {
      const full = z.object({ dropOff: hours, pickUp: hours }).parse(await context.req.json());
      // Writes into the existing state object, so the quota checks see the new hours.
      return context.json(Object.assign(fullHours(), full));
    })
    .get('/enquiries', (context) => context.json(ledger().enquiries)),
  sampleTopic: 'Valet',
  // A function rather than a fixed list, so the last two entries show the hours that are full at
  // the time of the call.
  samples: () => [
    { label: 'E-mail', value: SAMPLE_EMAIL },
    ...SAMPLE_BOOKINGS.map(({ bookRefNo, label }) => ({
      label: `Booking: ${label}`,
      value: bookRefNo,
    })),
    ...COUPONS.map(({ code, label }) => ({ label: `Coupon: ${label}`, value: code })),
    { label: 'Full for drop-off', value: fullHours().dropOff.join(', ') },
    { label: 'Full for pick-up', value: fullHours().pickUp.join(', ') },
  ],
});
