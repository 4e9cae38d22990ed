/*
 * Turns a parking booking into the finished texts of its receipt: labelled rows, the stay with its
 * car park, the price rows and the total. receiptOf calls no hooks; the translator and the
 * language are handed in, so it must be called again when the language changes.
 */
import type { ParkingBooking } from '@tarvo/api/records';
import type { TranslationKey } from '@tarvo/i18n/keys';
import type { LanguageCode } from '../../language/languages';
import type { Translate } from '../../language/useSprintfTranslation';
import type { Stay } from '../booking/bookingWindow';
import {
  dateAndParkOf,
  generateFlightValue,
  type ParkingBookingDateAndPark,
  type ParkingBookingPriceBreakdownRow,
  type ParkingBookingPriceSummary,
  type ParkingBookingTitleValue,
  priceText,
} from '../booking/receiptParts';

/**
 * Every part is optional here, though receiptOf fills them all.
 */
export interface ParkingBookingConfirmationInfo {
  titleValues?: ParkingBookingTitleValue[];
  dateAndPark?: ParkingBookingDateAndPark;
  breakdownRows?: ParkingBookingPriceBreakdownRow[];
  priceSummary?: ParkingBookingPriceSummary;
}

/**
 * The stay and the flight days are passed beside the booking, and are used in place of the
 * booking's own flight days. The flight numbers still come from the booking.
 */
interface ReceiptSources {
  booking: ParkingBooking;
  stay: Stay;
  /** Days at the airport, as "YYYY-MM-DD". */
  flightDates: { departure: string; arrival: string };
  t: Translate;
  language: LanguageCode;
}

export function receiptOf({
  booking,
  stay,
  flightDates,
  t,
  language,
}: ReceiptSources): ParkingBookingConfirmationInfo {
  // One translated label serves all the price rows and the total. The booking's own currency is
  // not read.
  const currency = t('generic_currency_vmc');
  // The placeholder stands in only for null or undefined; an empty text would be shown as it is.
  const flight = (date: string, number?: string) =>
    generateFlightValue(date, language, number) ?? t('generic_empty_value_placeholder');
  // Translates the label alone, so a value that needs translating must arrive translated.
  const row = (key: TranslationKey, value: string) => ({ title: t(key), value });

  // Without a breakdownList there are no price rows, and an item without a quantity counts as one.
  return {
    titleValues: [
      row('payment_result_label_booking_reference', booking.bookRefNo),
      row('payment_result_label_payment_reference', booking.paymentRefNo),
      row('payment_result_label_email', booking.emailAddress),
      row('payment_result_label_booking_entry_method', t('payment_intro_license_plate_title')),
      row(
        'parking_personal_details_departure_flight',
        flight(flightDates.departure, booking.departureFlightNo),
      ),
      row('parking_personal_details_arrival_flight', flight(flightDates.arrival, booking.arrivalFlightNo)),
    ],
    dateAndPark: dateAndParkOf(booking, stay, t),
    breakdownRows: (booking.breakdownList ?? []).map(({ quantity = 1, unitDescription, unitAmount }) => ({
      quantity: t('payment_result_label_price_breakdown_quantity', quantity),
      productName: unitDescription,
      currency,
      price: priceText(t, unitAmount),
    })),
    priceSummary: {
      title: t('payment_result_label_total_price'),
      currency,
      price: priceText(t, booking.amt),
    },
  };
}
