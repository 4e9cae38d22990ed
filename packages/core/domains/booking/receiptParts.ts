/*
 * Shapes the texts that a receipt shows, with labels translated and missing values already
 * handled. The types describe its rows and sections, and the functions fill them from a booking,
 * its stay and the translator. The stay's dates are passed on as dates, not as text.
 */
import { convertTimestampToLocaleDate } from '../../dates/displayTexts';
import type { LanguageCode } from '../../language/languages';
import type { Translate } from '../../language/useSprintfTranslation';
import type { Stay } from './bookingWindow';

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

/**
 * Only a missing amount gets the placeholder; an amount of 0 is shown as 0.
 */
export const priceText = (t: Translate, amount?: number) =>
  t('generic_vmc_currency_symbol_with_price', String(amount ?? t('generic_empty_value_placeholder')));

/**
 * Joins what is present, as in "QV1 | 20 Dec 2026". An empty flight number is dropped with its
 * separator, and with no part left the result is undefined and not an empty string.
 */
export const generateFlightValue = (
  date: Date | string | undefined,
  language: LanguageCode,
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
