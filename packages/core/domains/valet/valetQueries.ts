import {
  valetParkingControllerCancelHoldSpace,
  valetParkingControllerCheckAvailability,
  valetParkingControllerFullBookList,
  valetParkingControllerGetBooking,
  valetParkingControllerHoldSpace,
  valetParkingControllerLeaveMessage,
  valetParkingControllerParkingInfo,
  valetParkingControllerProcessCoupon,
  valetParkingControllerStoreDetail,
} from '@tarvo/api/operations';
import {
  valetParkingControllerCancelBookingMutation,
  valetParkingControllerGetBookingOptions,
  valetParkingControllerGetBookingsOptions,
} from '@tarvo/api/queries';
import { useOperationQuery, usePayloadMutation, usePayloadQuery } from '../../http/payloadHooks';
import { useWrite } from '../../http/useWrite';
import type { LanguageCode } from '../../language/languages';
import { useLanguage } from '../../language/useLanguage';
import { CHANGES_BOOKINGS } from '../booking/bookingAnswers';
import type { ParkingBookingRecord } from '../booking/bookingRecords';
import { FAIL_WHEN_OFFLINE } from '../booking/failures';

type Operation = (options: never) => unknown;

/** What a caller gives of an operation's body. */
type Fields<Send extends Operation> = Parameters<Send>[0] extends { body: infer Body }
  ? Omit<Body, 'lang'>
  : never;

/** The trigger resolves with the HTTP response. */
function useValetMutation<Given, Result extends { data?: { data?: unknown } }>(
  mutationKey: string[],
  send: (fields: Given, lang: LanguageCode) => Promise<Result>,
  options?: typeof CHANGES_BOOKINGS,
) {
  const lang = useLanguage();
  const mutation = useWrite({
    mutationKey,
    mutationFn: (fields: Given) => send(fields, lang),
    ...options,
  });
  const payload: NonNullable<Result['data']>['data'] | undefined = mutation.data?.data?.data;
  return [payload, mutation] as const;
}

export function useParkingValetParkingParkingInfoQuery() {
  const lang = useLanguage();
  return useOperationQuery({
    queryKey: ['valetParkingControllerParkingInfo'],
    queryFn: () => valetParkingControllerParkingInfo({ body: { lang } }),
  });
}

export function useParkingValetParkingGetBookingLazyQuery(bookRefNo: string, emailAddress: string) {
  const body = { lang: useLanguage(), bookRefNo, emailAddress };
  return usePayloadQuery({
    ...valetParkingControllerGetBookingOptions({ body }),
    ...FAIL_WHEN_OFFLINE,
    enabled: false,
  });
}

export function useParkingValetParkingGetBookingsQuery(bookings: ParkingBookingRecord[]) {
  return usePayloadQuery(
    valetParkingControllerGetBookingsOptions({ body: { lang: useLanguage(), bookings } }),
  );
}

export const useParkingValetParkingCheckAvailabilityMutation = () =>
  useValetMutation(
    ['valetParkingControllerCheckAvailability', useLanguage()],
    (fields: Fields<typeof valetParkingControllerCheckAvailability>, lang) =>
      valetParkingControllerCheckAvailability({ body: { ...fields, lang } }),
  );

export const useParkingValetParkingFullBookListMutation = () =>
  useValetMutation(
    ['valetParkingControllerFullBookList'],
    (body: Fields<typeof valetParkingControllerFullBookList>) => valetParkingControllerFullBookList({ body }),
  );

export const useParkingValetParkingHoldSpaceMutation = () =>
  useValetMutation(
    ['valetParkingControllerHoldSpace'],
    (fields: Fields<typeof valetParkingControllerHoldSpace>, lang) =>
      valetParkingControllerHoldSpace({ body: { ...fields, lang } }),
  );

export const useParkingValetParkingCancelHoldSpaceMutation = () =>
  useValetMutation(
    ['valetParkingControllerCancelHoldSpace'],
    (fields: Fields<typeof valetParkingControllerCancelHoldSpace>, lang) =>
      valetParkingControllerCancelHoldSpace({ body: { ...fields, lang } }),
  );

export const useParkingValetParkingStoreBookingDetailMutation = () =>
  useValetMutation(
    ['valetParkingControllerStoreDetail'],
    (fields: Fields<typeof valetParkingControllerStoreDetail>, lang) =>
      valetParkingControllerStoreDetail({ body: { ...fields, lang } }),
    CHANGES_BOOKINGS,
  );

/** Without a `couponCode` the coupon is taken off. */
export const useParkingValetParkingProccessCouponMutation = () =>
  useValetMutation(
    ['valetParkingControllerProcessCoupon'],
    (fields: Fields<typeof valetParkingControllerProcessCoupon>, lang) =>
      valetParkingControllerProcessCoupon({ body: { ...fields, lang } }),
  );

export const useParkingValetParkingGetBookingMutation = () =>
  useValetMutation(['valetParkingControllerGetBooking'], (fields: ParkingBookingRecord, lang) =>
    valetParkingControllerGetBooking({ body: { ...fields, lang } }),
  );

export const useParkingValetParkingLeaveMessageMutation = () =>
  useValetMutation(
    ['valetParkingControllerLeaveMessage'],
    (fields: Fields<typeof valetParkingControllerLeaveMessage>, lang) =>
      valetParkingControllerLeaveMessage({ body: { ...fields, lang } }),
  );

/** Unlike the others, it takes the whole request and resolves with the envelope. */
export const useParkingValetParkingCancelBookingMutation = () =>
  usePayloadMutation({ ...valetParkingControllerCancelBookingMutation(), ...CHANGES_BOOKINGS });
