/*
 * Offers the valet parking operations as hooks, along with one plain function that reads a
 * booking. Most of the mutations go through useValetMutation, which supplies the language and
 * returns a pair of the unwrapped payload and the mutation itself. A booking can be read through
 * the query cache, to keep a page current, or by a direct request, which the cancellation also
 * relies on to see whether it took effect. Both routes pass the booking they find through
 * withAskedAddress together with the pair that was asked for.
 */
import {
  valetParkingControllerCancelHoldSpace,
  valetParkingControllerCheckAvailability,
  valetParkingControllerFullBookList,
  valetParkingControllerGetBooking,
  valetParkingControllerGetBookings,
  valetParkingControllerHoldSpace,
  valetParkingControllerLeaveMessage,
  valetParkingControllerParkingInfo,
  valetParkingControllerProcessCoupon,
  valetParkingControllerStoreDetail,
} from '@tarvo/api/operations';
import {
  valetParkingControllerCancelBookingMutation,
  valetParkingControllerGetBookingOptions,
} from '@tarvo/api/queries';
import type { ValetParkingBooking } from '@tarvo/api/records';
import { DONE, useOperationQuery, usePayloadMutation, usePayloadQuery } from '../../http/payloadHooks';
import { useWrite } from '../../http/useWrite';
import { getBackendLanguage } from '../../language/engine';
import type { BackendLanguage } from '../../language/languages';
import { useBackendLanguage } from '../../language/useBackendLanguage';
import { CHANGES_BOOKING, withAskedAddress } from '../booking/bookingAnswers';
import type { ParkingBookingRecord } from '../booking/bookingRecords';
import { withUsableHold } from '../booking/holds';
import { useBookingList } from '../booking/useBookingList';

/**
 * A parameter of type `never` lets functions with differing option types satisfy the constraint,
 * so Fields can read the body type from each.
 */
type Operation = (options: never) => unknown;

/** What a caller gives of an operation's body. */
type Fields<Send extends Operation> = Parameters<Send>[0] extends { body: infer Body }
  ? Omit<Body, 'lang'>
  : never;

/** The trigger resolves with the HTTP response. */
function useValetMutation<Given, Result extends { data?: { data?: unknown } }>(
  mutationKey: string[],
  send: (fields: Given, lang: BackendLanguage) => Promise<Result>,
  options?: typeof CHANGES_BOOKING,
) {
  // Passed on to `send`, so callers never give a language; Fields removes it from what they must
  // supply.
  const lang = useBackendLanguage();
  const mutation = useWrite({
    mutationKey,
    mutationFn: (fields: Given) => send(fields, lang),
    ...options,
  });
  // The outer `data` is the HTTP response, the next its body and the last the payload inside. It
  // is undefined until a call has succeeded.
  const payload: NonNullable<Result['data']>['data'] | undefined = mutation.data?.data?.data;
  // `as const` makes this a tuple, so each half keeps its own type when it is destructured.
  return [payload, mutation] as const;
}

export function useParkingValetParkingParkingInfoQuery() {
  const lang = useBackendLanguage();
  return useOperationQuery({
    queryKey: ['valetParkingControllerParkingInfo'],
    queryFn: () => valetParkingControllerParkingInfo({ body: { lang } }),
  });
}

export const useParkingValetParkingGetBookingsQuery = () =>
  useBookingList('valetPark', valetParkingControllerGetBookings);

export const useParkingValetParkingCheckAvailabilityMutation = () =>
  useValetMutation(
    ['valetParkingControllerCheckAvailability', useBackendLanguage()],
    (fields: Fields<typeof valetParkingControllerCheckAvailability>, lang) =>
      valetParkingControllerCheckAvailability({ body: { ...fields, lang } }),
  );

/**
 * Fields takes `lang` out of the type and `send` ignores its second argument, so the given fields
 * go out as the whole body.
 */
export const useParkingValetParkingFullBookListMutation = () =>
  useValetMutation(
    ['valetParkingControllerFullBookList'],
    (body: Fields<typeof valetParkingControllerFullBookList>) => valetParkingControllerFullBookList({ body }),
  );

/**
 * The response is rebuilt around the result of withUsableHold, so the trigger and the payload both
 * see that result. Only `data` survives, which is all useValetMutation reads. If withUsableHold
 * throws, the mutation fails.
 */
export const useParkingValetParkingHoldSpaceMutation = () =>
  useValetMutation(
    ['valetParkingControllerHoldSpace'],
    (fields: Fields<typeof valetParkingControllerHoldSpace>, lang) =>
      valetParkingControllerHoldSpace({ body: { ...fields, lang } }).then(({ data }) => ({
        data: withUsableHold(data),
      })),
  );

export const useParkingValetParkingCancelHoldSpaceMutation = () =>
  useValetMutation(
    ['valetParkingControllerCancelHoldSpace'],
    (fields: Fields<typeof valetParkingControllerCancelHoldSpace>, lang) =>
      valetParkingControllerCancelHoldSpace({ body: { ...fields, lang } }),
  );

/**
 * Storing the details and cancelling are given CHANGES_BOOKING; the hold and coupon steps are not.
 */
export const useParkingValetParkingStoreBookingDetailMutation = () =>
  useValetMutation(
    ['valetParkingControllerStoreDetail'],
    (fields: Fields<typeof valetParkingControllerStoreDetail>, lang) =>
      valetParkingControllerStoreDetail({ body: { ...fields, lang } }),
    CHANGES_BOOKING,
  );

/** Without a `couponCode` the coupon is taken off. */
export const useParkingValetParkingProccessCouponMutation = () =>
  useValetMutation(
    ['valetParkingControllerProcessCoupon'],
    (fields: Fields<typeof valetParkingControllerProcessCoupon>, lang) =>
      valetParkingControllerProcessCoupon({ body: { ...fields, lang } }),
  );

/** Past any cache. Nothing for an unknown pair. */
export async function readFreshValetBooking(record: ParkingBookingRecord) {
  // The language comes from the engine rather than a hook because this also runs outside
  // rendering, in `findOut` below. The record is spread last, so a `lang` of its own would win.
  const body = { lang: getBackendLanguage(), ...record };
  const { data } = await valetParkingControllerGetBooking({ body });
  // An empty payload is returned as it is, before withAskedAddress could touch it.
  return data.data && withAskedAddress(data.data, record);
}

/**
 * Returns the mutation alone, not a pair, and its data is the booking itself rather than an HTTP
 * response.
 */
export const useParkingValetParkingGetBookingMutation = () =>
  useWrite({ mutationKey: ['valetParkingControllerGetBooking'], mutationFn: readFreshValetBooking });

/** As it stands now. Until that is known it shows as it was handed over. */
export function useCurrentValetBooking(handed: ValetParkingBooking) {
  const { bookRefNo, emailAddress } = handed;
  // Serves twice: as the request and, further down, as the asked address for the booking that
  // comes back.
  const body = { lang: useBackendLanguage(), bookRefNo, emailAddress };
  // With a gcTime of 0 the result is dropped once no component uses it, so a later visit does not
  // begin with an old copy.
  const [booking] = usePayloadQuery({ ...valetParkingControllerGetBookingOptions({ body }), gcTime: 0 });
  return booking ? withAskedAddress(booking, body) : handed;
}

export const useParkingValetParkingLeaveMessageMutation = () =>
  useValetMutation(
    ['valetParkingControllerLeaveMessage'],
    (fields: Fields<typeof valetParkingControllerLeaveMessage>, lang) =>
      valetParkingControllerLeaveMessage({ body: { ...fields, lang } }),
  );

/** Unlike the others, it takes the whole request and resolves with the envelope. */
export const useParkingValetParkingCancelBookingMutation = () =>
  usePayloadMutation({
    ...valetParkingControllerCancelBookingMutation(),
    // The cancel request's own body identifies the booking to read. Any status other than
    // CANCELLED, or no booking at all, gives undefined rather than DONE.
    findOut: async ({ body }) =>
      (await readFreshValetBooking(body))?.status === 'CANCELLED' ? DONE : undefined,
    ...CHANGES_BOOKING,
  });
