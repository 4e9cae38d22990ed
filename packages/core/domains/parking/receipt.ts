import type { ParkingBooking } from '@tarvo/api/records';
import type { TranslationKey } from '@tarvo/i18n/keys';
import { convertTimestampToLocaleDate } from '../../dates/displayTexts';
import type { Translate } from '../../language/useSprintfTranslation';
import type { Stay } from '../booking/bookingWindow';

// Every text of a receipt is final: translated and formatted.

export interface ParkingBookingTitleValue {
  title: string;
  value: string;
}

export interface ParkingBookingDateAndPark extends Stay {
  carParkTitle: string;
  carPark: string;
  licencePlateTitle: string;
  licencePlateNumber: string;
}

export interface ParkingBookingPriceBreakdownRow {
  quantity: string;
  productName: string;
  currency: string;
  price: string;
}

export interface ParkingBookingPriceSummary {
  title: string;
  currency: string;
  price: string;
}

export interface ParkingBookingConfirmationInfo {
  titleValues?: ParkingBookingTitleValue[];
  dateAndPark?: ParkingBookingDateAndPark;
  breakdownRows?: ParkingBookingPriceBreakdownRow[];
  priceSummary?: ParkingBookingPriceSummary;
}

export const priceText = (t: Translate, amount?: number) =>
  t('generic_vmc_currency_symbol_with_price', String(amount ?? t('generic_empty_value_placeholder')));

export const generateFlightValue = (
  date: Date | string | undefined,
  language: string,
  flightNumber?: string,
) => [flightNumber, convertTimestampToLocaleDate(date, language)].filter(Boolean).join(' | ') || undefined;

export const dateAndParkOf = (
  booking: { parkingName: string; carPlateNo: string },
  stay: Stay,
  t: Translate,
): ParkingBookingDateAndPark => ({
  ...stay,
  carParkTitle: t('parking_booking_label_carpark'),
  carPark: booking.parkingName,
  licencePlateTitle: t('parking_booking_label_licenseplate'),
  licencePlateNumber: booking.carPlateNo,
});

interface ReceiptSources {
  booking: ParkingBooking;
  stay: Stay;
  /** Days at the airport, as "YYYY-MM-DD". */
  flightDates: { departure: string; arrival: string };
  t: Translate;
  language: string;
}

export function receiptOf({
  booking,
  stay,
  flightDates,
  t,
  language,
}: ReceiptSources): ParkingBookingConfirmationInfo {
  const currency = t('generic_currency_vmc');
  const flight = (date: string, number?: string) =>
    generateFlightValue(date, language, number) ?? t('generic_empty_value_placeholder');
  const row = (key: TranslationKey, value: string) => ({ title: t(key), value });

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
