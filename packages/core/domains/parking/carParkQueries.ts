import { parkingControllerGetBooking } from '@tarvo/api/operations';
import {
  parkingControllerCancelBookingMutation,
  parkingControllerCancelHoldSpaceMutation,
  parkingControllerCheckAvailabilityOptions,
  parkingControllerGetBookingOptions,
  parkingControllerGetBookingsOptions,
  parkingControllerGetCarParkInfoOptions,
  parkingControllerHoldSpaceMutation,
  parkingControllerStoreDetailsMutation,
} from '@tarvo/api/queries';
import { usePayloadMutation, usePayloadQuery } from '../../http/payloadHooks';
import { getResolvedLanguage } from '../../language/engine';
import { useLanguage } from '../../language/useLanguage';
import { CHANGES_BOOKINGS } from '../booking/bookingAnswers';
import type { ParkingBookingRecord } from '../booking/bookingRecords';
import { FAIL_WHEN_OFFLINE } from '../booking/failures';

export function useParkingGetCarParkInfoQuery() {
  return usePayloadQuery(parkingControllerGetCarParkInfoOptions({ query: { lang: useLanguage() } }));
}

export function useParkingParkingCheckAvailabilityQuery(newEntryDateTime: string, newExitDateTime: string) {
  const body = { lang: useLanguage(), newEntryDateTime, newExitDateTime };
  return usePayloadQuery(parkingControllerCheckAvailabilityOptions({ body }));
}

export function useParkingParkingGetBookingLazyQuery(bookRefNo: string, emailAddress: string) {
  const body = { lang: useLanguage(), bookRefNo, emailAddress };
  return usePayloadQuery({
    ...parkingControllerGetBookingOptions({ body }),
    ...FAIL_WHEN_OFFLINE,
    enabled: false,
  });
}

export function useParkingParkingGetBookingsQuery(bookings: ParkingBookingRecord[]) {
  return usePayloadQuery(parkingControllerGetBookingsOptions({ body: { lang: useLanguage(), bookings } }));
}

/** Past the cache, where a modified booking's old "VALID" would pass for a payment. Nothing when it fails. */
export async function readFreshParkingBooking(record: ParkingBookingRecord) {
  const body = { lang: getResolvedLanguage(), ...record };
  const answer = await parkingControllerGetBooking({ body }).catch(() => undefined);
  return answer?.data.data;
}

export const useParkingParkingHoldSpaceMutation = () =>
  usePayloadMutation(parkingControllerHoldSpaceMutation());

export const useParkingParkingCancelHoldSpaceMutation = () =>
  usePayloadMutation(parkingControllerCancelHoldSpaceMutation());

export const useParkingParkingStoreDetailsMutation = () =>
  usePayloadMutation({ ...parkingControllerStoreDetailsMutation(), ...CHANGES_BOOKINGS });

export const useParkingParkingCancelBookingMutation = () =>
  usePayloadMutation({ ...parkingControllerCancelBookingMutation(), ...CHANGES_BOOKINGS });
