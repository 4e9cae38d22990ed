/*
 * Connects the parking operations of the backend to hooks. Reads go through usePayloadQuery or
 * useBookingList and changes through usePayloadMutation, with the language taken from the app's
 * setting where a body is built here. readFreshParkingBooking is no hook, so it can also run in
 * the middle of a mutation, as the cancellation does to learn how it ended.
 */
import {
  parkingControllerGetBooking,
  parkingControllerGetBookings,
  parkingControllerHoldSpace,
} from '@tarvo/api/operations';
import {
  parkingControllerCancelBookingMutation,
  parkingControllerCancelHoldSpaceMutation,
  parkingControllerCheckAvailabilityOptions,
  parkingControllerGetBookingOptions,
  parkingControllerGetCarParkInfoOptions,
  parkingControllerStoreDetailsMutation,
} from '@tarvo/api/queries';
import { DONE, usePayloadMutation, usePayloadQuery } from '../../http/payloadHooks';
import { getBackendLanguage } from '../../language/engine';
import { useBackendLanguage } from '../../language/useBackendLanguage';
import { CHANGES_BOOKING, withAskedAddress } from '../booking/bookingAnswers';
import type { ParkingBookingRecord } from '../booking/bookingRecords';
import { FAIL_WHEN_OFFLINE } from '../booking/failures';
import { withUsableHold } from '../booking/holds';
import { useBookingList } from '../booking/useBookingList';

export function useParkingGetCarParkInfoQuery() {
  return usePayloadQuery(parkingControllerGetCarParkInfoOptions({ query: { lang: useBackendLanguage() } }));
}

/** Whoever is choosing keeps the offer until they ask for another, or come again. */
export function useParkingParkingCheckAvailabilityQuery(newEntryDateTime: string, newExitDateTime: string) {
  const body = { lang: useBackendLanguage(), newEntryDateTime, newExitDateTime };
  const offer = parkingControllerCheckAvailabilityOptions({ body });
  // With 'static' the offer is not fetched again on mount, on focus or even when invalidated, and
  // a gcTime of 0 drops it once no component uses it. Other times make another body, and so
  // another offer.
  return usePayloadQuery({ ...offer, staleTime: 'static', gcTime: 0 });
}

export function useParkingParkingGetBookingLazyQuery(bookRefNo: string, emailAddress: string) {
  const body = { lang: useBackendLanguage(), bookRefNo, emailAddress };
  // Disabled, so nothing is fetched until the caller uses refetch of the returned query.
  const [booking, query] = usePayloadQuery({
    ...parkingControllerGetBookingOptions({ body }),
    ...FAIL_WHEN_OFFLINE,
    enabled: false,
  });
  // While there is no booking the first item stays empty, and withAskedAddress is not called.
  return [booking && withAskedAddress(booking, body), query] as const;
}

export const useParkingParkingGetBookingsQuery = () => useBookingList('park', parkingControllerGetBookings);

/** Past the cache, where a modified booking's old "VALID" would pass for a payment. Nothing for an unknown pair. */
export async function readFreshParkingBooking(record: ParkingBookingRecord) {
  // Reads the language directly, since hooks cannot be called here.
  const body = { lang: getBackendLanguage(), ...record };
  const { data } = await parkingControllerGetBooking({ body });
  // An answer without a booking is passed on as it is, so callers must expect an empty result.
  return data.data && withAskedAddress(data.data, record);
}

/**
 * Only the body, since the mutation passes nothing else on.
 */
type HoldRequest = Pick<Parameters<typeof parkingControllerHoldSpace>[0], 'body'>;

export const useParkingParkingHoldSpaceMutation = () =>
  usePayloadMutation({
    // Written out by hand so that withUsableHold sees the answer inside the mutation: whatever it
    // throws fails the mutation just as a failed request does.
    async mutationFn({ body }: HoldRequest) {
      const { data } = await parkingControllerHoldSpace({ body });
      return withUsableHold(data);
    },
  });

export const useParkingParkingCancelHoldSpaceMutation = () =>
  usePayloadMutation(parkingControllerCancelHoldSpaceMutation());

export const useParkingParkingStoreDetailsMutation = () =>
  usePayloadMutation(parkingControllerStoreDetailsMutation());

export const useParkingParkingCancelBookingMutation = () =>
  usePayloadMutation({
    ...parkingControllerCancelBookingMutation(),
    // Only a booking that now reads 'CANCELLED' gives DONE. Any other status, or no booking at
    // all, gives undefined, so a cancellation is not taken for done without proof.
    findOut: async ({ body }) =>
      (await readFreshParkingBooking(body))?.status === 'CANCELLED' ? DONE : undefined,
    ...CHANGES_BOOKING,
  });
