/*
 * Picks out of the texts seen in a run those that deny something, such as an empty list or an
 * invalid code, which nobody can know while the operation behind it fails. DENIALS ties
 * translation keys to operations. On loading it is turned into a map by English text, because a
 * test sees texts and not keys. denialsOf looks up each seen text there, and tries a pattern as
 * well. A text found in the map for the operation counts even if it is usual; one that only fits
 * the pattern counts unless a sound run showed it too, digits aside.
 */
import texts from '@tarvo/i18n/generated/en.json';
import type { TranslationKey } from '@tarvo/i18n/keys';
import type { Callee } from './scene';
import { withoutDigits } from './seen';

/**
 * The lists here are shared by several entries of DENIALS, or joined where one text serves several
 * features, as generic_no_results_found does. With more than one operation in a list, the text is
 * a denial as soon as any one of them is at fault.
 */
const SEARCHES: Callee[] = [
  'operatingFlightSegmentControllerSearchFlightsList',
  'transportControllerSearchCoachAndFerryTransportList',
];
const SHOPS: Callee[] = [
  'shopAndDineControllerGetShopAndDineData',
  'artAndCultureControllerGetArtAndCultureData',
];
const VALET_QUOTA: Callee[] = ['valetParkingControllerCheckAvailability'];
const COUPON: Callee[] = ['valetParkingControllerProcessCoupon'];
const FAVOURITES: Callee[] = ['bookmarkControllerGetBookmarks'];
/**
 * A tag can be refused on looking it up or on registering it, so a failure of either makes these
 * texts unfounded.
 */
const TAG: Callee[] = ['luggoControllerGetTagByUserIdAndTagId', 'luggoControllerRegisterTag'];

/** The texts that say no, and the operations without whose answers nobody can know it. */
const DENIALS: Partial<Record<TranslationKey, Callee[]>> = {
  baggage_history_empty_message: ['luggoControllerGetBaggageHistory'],
  bookmarks_empty_message_all: FAVOURITES,
  bookmarks_empty_message_art_culture: FAVOURITES,
  bookmarks_empty_message_dine: FAVOURITES,
  bookmarks_empty_message_entertainment: FAVOURITES,
  bookmarks_empty_message_shop: FAVOURITES,
  car_park_availability_status_full: ['parkingControllerGetCarParkInfo'],
  coach_list_empty_header: ['coachControllerGetCoachByFilter', 'operatingFerryControllerGetFerriesByFilter'],
  flight_list_empty_header: ['operatingFlightSegmentControllerGetFlightListByFilter'],
  generic_no_results_found: [...SEARCHES, ...SHOPS],
  inbox_list_message_empty_view_title: ['inboxControllerGetMessages', 'announcementsControllerGetMessages'],
  luggo_pro_already_registered: ['luggoControllerGetAllTagsByDeviceName'],
  luggo_pro_no_pro_devices_found_title: ['luggoControllerGetAllTagsByDeviceName'],
  luggo_pro_software_update_no_devices_message: ['luggoControllerGetAllTagsByUserId'],
  luggo_register_email_already_in_use_error: ['luggoControllerSendEmailValidation'],
  luggo_register_otp_invalid_code: ['luggoControllerVerifyEmailValidation'],
  luggo_register_scanning_error_duplicate: TAG,
  luggo_register_scanning_error_not_found: TAG,
  luggo_register_scanning_error_taken: TAG,
  my_rewards_gift_verify_invalid_code_msg: ['issControllerManualRedeemPromoCode'],
  parking_add_existing_booking_no_results_pop_up_subtitle: [
    'parkingControllerGetBooking',
    'valetParkingControllerGetBooking',
  ],
  parking_booking_list_empty_title: ['parkingControllerGetBookings'],
  parking_options_list_empty_header: ['parkingControllerCheckAvailability'],
  parking_personal_details_unavailable_message_subtitle: [
    'parkingControllerHoldSpace',
    'valetParkingControllerHoldSpace',
  ],
  payment_result_title_failure: ['parkingControllerGetBooking', 'valetParkingControllerGetBooking'],
  receipt_register_already_dialog_title: ['issControllerCreatePurchase'],
  receipt_register_expired_dialog_title: ['issControllerCreatePurchase'],
  receipt_register_invalid_dialog_title: ['issControllerCreatePurchase'],
  redeem_coupon_failed_dialog_title: ['issControllerRedeemMemberStoresOffer'],
  redeem_coupon_no_coupon_msg: ['issControllerGetMemberStoresOffer'],
  reward_code_request_failed_msg: ['issControllerRedeemPromoCode'],
  scanning_generic_error: ['operatingFlightSegmentControllerGetFlightListByFilter'],
  shop_and_dine_nearby_location_no_results_found_title: [
    'contentfulControllerFindNearbyShopDineCarouselGroup',
  ],
  valet_parking_booking_list_empty_title: ['valetParkingControllerGetBookings'],
  valet_parking_check_availability_drop_off_full_quota: VALET_QUOTA,
  valet_parking_check_availability_drop_off_pick_up_full_quota: VALET_QUOTA,
  valet_parking_check_availability_pick_up_full_quota: VALET_QUOTA,
  valet_parking_continue_booking_failed_dialog_desc: ['valetParkingControllerHoldSpace'],
  valet_parking_personal_info_discount_expired: COUPON,
  valet_parking_personal_info_discount_lose_effectiveness: COUPON,
  valet_parking_personal_info_discount_record_not_found: COUPON,
  verify_email_invalid_email_error_message: ['luggoControllerSendEmailValidation'],
};

/**
 * Brings a translation into the form in which it is seen: a line break written as a backslash and
 * an n becomes a real one. The ends are trimmed because denialsOf trims the seen text too, and the
 * lookup needs the whole text to be equal.
 */
const asDrawn = (text: string) => text.replaceAll('\\n', '\n').trim();

/**
 * From the text as drawn to the operations that it depends on.
 */
const OPERATIONS_BY_TEXT = new Map<string, string[]>();
for (const [key, text] of Object.entries<string>(texts)) {
  // A key that is not in DENIALS gives an empty list here, and its text stays out of the map.
  const operations: string[] = Object.entries(DENIALS).find(([denial]) => denial === key)?.[1] ?? [];
  // Different keys may read the same in English, so their operations are added up. If one key with
  // operation A and another with operation B both read "Nothing here", the map holds A and B under
  // that text. Setting it afresh would lose A.
  const known = OPERATIONS_BY_TEXT.get(asDrawn(text)) ?? [];
  if (operations.length > 0) OPERATIONS_BY_TEXT.set(asDrawn(text), [...known, ...operations]);
}

/** What sounds like this and shows only under a fault denies something too. The missing line may be told. */
const SAYS_NO = /^No (?!internet)\w|\b(there (is|are) no|you have no|not found|invalid)\b/i;

/** Those of the texts that deny what an operation was asked for. The usual ones are seen without a fault too. */
export const denialsOf = (operation: string, seen: Iterable<string>, usual: ReadonlySet<string>) =>
  [...seen].filter(
    (text) =>
      OPERATIONS_BY_TEXT.get(text.trim())?.includes(operation) ||
      (SAYS_NO.test(text) && !usual.has(withoutDigits(text))),
  );
