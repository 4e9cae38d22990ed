/*
 * Answers the app's car park requests and lets a tester choose which car parks are full. Prices
 * and vacancies are worked out here from the products, lookups go to the ledger, and holding,
 * storing details and cancelling are passed on to the booking module. Stored bookings leave
 * through recordOf, which puts them in the language of the request.
 */
import type { ParkingLocation } from '@tarvo/api/records';
import { Hono } from 'hono';
import { z } from 'zod';
import { inLanguage } from '../../frame/languages';
import { defineService } from '../../frame/service';
import { cancelBooking, holdSpace, storeDetails } from './booking';
import {
  findBooking,
  findBookings,
  recordOf,
  releaseHold,
  requireBooking,
  SAMPLE_BOOKINGS,
  SAMPLE_EMAIL,
} from './ledger';
import { CURRENCY, feeOf, fullProducts, PRODUCTS } from './products';
import { carParkInfo } from './vacancies';

export default defineService({
  operations: {
    parkingControllerGetCarParkInfo: ({ query }) => carParkInfo(query.lang),
    // Full car parks are priced too, since the answer lists them beside the available ones.
    parkingControllerCheckAvailability({ body: { lang, newEntryDateTime, newExitDateTime } }) {
      const offers = PRODUCTS.map(({ code, name }) => ({
        parkingLocation: code,
        parkingName: inLanguage(name, lang),
        currency: CURRENCY,
        parkingFee: feeOf({
          entryDateTime: newEntryDateTime,
          exitDateTime: newExitDateTime,
          parkingLocation: code,
        }),
      }));
      // The same test splits the offers both ways, so each car park lands in exactly one list.
      const isFull = ({ parkingLocation }: ParkingLocation) => fullProducts().codes.includes(parkingLocation);
      return {
        availableParkingLocations: offers.filter((offer) => !isFull(offer)),
        unavailableParkingLocations: offers.filter(isFull),
      };
    },
    parkingControllerHoldSpace: ({ body }) => holdSpace(body),
    parkingControllerCancelHoldSpace({ body }) {
      // Finding the booking first checks the email address and gives the reference as it is
      // stored. Holds are looked up by exact key, so one typed in lower case would miss. The
      // booking itself stays.
      releaseHold(requireBooking(body).bookRefNo);
    },
    parkingControllerStoreDetails: ({ body }) => storeDetails(body),
    // An empty answer, not a failure, which the app would retry for seconds before it says "No results found".
    parkingControllerGetBooking({ body }) {
      const booking = findBooking(body);
      return booking && recordOf(booking, body.lang);
    },
    // References that match nothing are left out, so the list may be shorter than the request, or
    // empty.
    parkingControllerGetBookings: ({ body }) => ({
      bookings: findBookings(body.bookings).map((booking) => recordOf(booking, body.lang)),
    }),
    parkingControllerCancelBooking: ({ body }) => cancelBooking(body),
  },
  controls: new Hono().post('/full', async (context) => {
    // Replaces the whole list, so an empty one makes every car park available. A malformed body
    // throws in parse, before anything is assigned.
    fullProducts().codes = z.object({ codes: z.array(z.string()) }).parse(await context.req.json()).codes;
    return context.json(fullProducts());
  }),
  sampleTopic: 'Car park bookings',
  samples: () => [
    { label: 'E-mail', value: SAMPLE_EMAIL },
    ...SAMPLE_BOOKINGS.map(([bookRefNo, label]) => ({
      label: `Booking: ${label}`,
      value: bookRefNo,
    })),
  ],
});
