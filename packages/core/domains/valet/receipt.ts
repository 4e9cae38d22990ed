/*
 * Assembles the sections of a valet booking confirmation, with titles already translated, from the
 * booking and the hold, stay and location around it. valetReceiptOf lays out the sections and
 * leaves the price lines to getBreakdownRows, which also adds the lines for a refund after an
 * edit. Signs are treated differently in the two places: a price line moves its minus in front of
 * the currency, while the total prints the booking's amount as it stands.
 */
import type { ValetParkingBooking, ValetParkingHoldSpace, ValetParkingLocation } from '@tarvo/api/records';
import type { TranslationKey } from '@tarvo/i18n/keys';
import { formatDate } from '../../dates/namedFormats';
import { parseStringToDate } from '../../dates/parsing';
import type { LanguageCode } from '../../language/languages';
import type { Translate } from '../../language/useSprintfTranslation';
import type { Stay } from '../booking/bookingWindow';
import {
  dateAndParkOf,
  type ParkingBookingDateAndPark,
  type ParkingBookingPriceSummary,
  type ParkingBookingTitleValue,
} from '../booking/receiptParts';
import { HoldSpaceResultCode } from '../booking/statuses';
import { addOnText } from './charges';

export interface ValetLicenseAndService {
  licencePlateTitle: string;
  licencePlateNumber: string;
  serviceTitle: string;
  service: string;
  droppOffLocationTitle: string;
  pickUpLocationTitle: string;
  parkingLocation: ValetParkingLocation;
}

/**
 * The type makes each section optional, though valetReceiptOf fills them all.
 */
export interface ValetParkingBookingConfirmationInfo {
  isEditBooking?: boolean;
  infoTitleValues?: ParkingBookingTitleValue[];
  dateAndPark?: ParkingBookingDateAndPark & { qrCode: string };
  licenseAndService?: ValetLicenseAndService;
  paymentTitleValues?: ParkingBookingTitleValue[];
  services?: ParkingBookingPriceSummary[];
  totalSummary?: ParkingBookingPriceSummary & { remider: string };
}

export interface ValetReceiptSources {
  hold: ValetParkingHoldSpace;
  stay: Stay;
  parkingLocation: ValetParkingLocation;
  isEditBooking: boolean;
  t: Translate;
  language: LanguageCode;
}

/**
 * A booking without a breakdown list gives no rows of its own, but refund rows can still be added.
 */
function getBreakdownRows(
  { breakdownList = [], currency = '' }: ValetParkingBooking,
  { hold, isEditBooking, t }: ValetReceiptSources,
) {
  // An amount of -50 in "HKD" becomes price "50" with currency "- HKD". Zero has no sign, and a
  // missing amount shows the placeholder beside the plain currency.
  const row = (title: string, amount?: number) => ({
    title,
    price: amount === undefined ? t('generic_empty_value_placeholder') : String(Math.abs(amount)),
    currency: amount && amount < 0 ? `- ${currency}` : currency,
  });
  const rows = breakdownList.map(({ unitDescription, unitAmount }) => row(unitDescription, unitAmount));
  // The hold's totalParkingFee is read as a refund only for an edit whose result code says so. A
  // fee of 200 then adds a car wash row of 200 and a refund row of -200. The two cancel out, so
  // the sum of the rows stays the same.
  const refund = isEditBooking && hold.resultCode === HoldSpaceResultCode.Refund ? hold.totalParkingFee : 0;
  return refund > 0
    ? [...rows, row(t('valet_parking_carwash'), refund), row(t('valet_parking_refund_amount'), -refund)]
    : rows;
}

export function valetReceiptOf(
  booking: ValetParkingBooking,
  sources: ValetReceiptSources,
): ValetParkingBookingConfirmationInfo {
  const { stay, parkingLocation, isEditBooking, t, language } = sources;
  // A missing value leaves the row in place with an empty text.
  const row = (key: TranslationKey, value = '') => ({ title: t(key), value });
  // `||` rather than `??`, so that an empty text also shows the placeholder.
  const optionalRow = (key: TranslationKey, value?: string) =>
    row(key, value || t('generic_empty_value_placeholder'));
  // If this yields nothing, the arrival row below stays but is blank.
  const arrival = parseStringToDate(booking.arrivalDate, 'YYYYMMDD');

  return {
    isEditBooking,
    infoTitleValues: [
      row('payment_result_label_booking_reference', booking.bookRefNo),
      optionalRow('payment_result_label_payment_reference', booking.paymentRefNo),
      row('payment_result_label_email', booking.emailAddress),
      row('valet_parking_caontact_number', booking.contactNo),
      row(
        'valet_parking_arrival_date',
        arrival ? formatDate(arrival, 'valetParkingReceiptDate', language) : '',
      ),
      optionalRow('valet_parking_arrival_flight_number', booking.arrivalFlightNo),
    ],
    dateAndPark: { ...dateAndParkOf(booking, stay, t), qrCode: booking.bookRefNo },
    licenseAndService: {
      licencePlateTitle: t('valet_parking_licence_plate_number'),
      licencePlateNumber: booking.carPlateNo,
      serviceTitle: t('valet_parking_add_on_service'),
      service: addOnText(t, booking.carWash),
      droppOffLocationTitle: t('valet_parking_location_info_drop_off_location'),
      pickUpLocationTitle: t('valet_parking_location_info_pick_up_location'),
      parkingLocation,
    },
    paymentTitleValues: [
      optionalRow('valet_parking_payment_reference_number', booking.paymentRefNo),
      optionalRow('valet_parking_payment_method', booking.payMethod),
    ],
    services: getBreakdownRows(booking, sources),
    totalSummary: {
      title: t('valet_parking_payment_amount'),
      price: String(booking.amt ?? ''),
      currency: booking.currency,
      remider: t('valet_parking_not_include_parking_fee'),
    },
  };
}
