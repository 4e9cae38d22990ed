/*
 * Validates the details a driver types for a valet booking, supplies the form's starting values
 * and turns a finished form into the record that is stored. One table of rules serves both the
 * message for a single field and the check of the whole form. Texts are judged as they were typed;
 * the phone number, email and plate take their stored spelling only in the last step. The arrival
 * day is held twice, as shown text among the values and as a plain day beside them, and the plain
 * day is the one stored.
 */
import type { ValetNamePrefix, ValetParkingBooking, ValetParkingHoldSpace } from '@tarvo/api/records';
import type { TranslationKey } from '@tarvo/i18n/keys';
import { shiftDay } from '../../dates/arithmetic';
import { compactDay, formatDate } from '../../dates/homeTexts';
import { parseStringToDate } from '../../dates/parsing';
import {
  normalizeVelmoraPhoneNumber,
  validateLicensePlateNumber,
  validateVelmoraPhoneNumber,
} from '../../text/validators';
import { clampDate } from './stayWindow';

export interface ValetPersonalDetailsFormValues {
  name: string;
  licensePlateNo: string;
  contactNumber: string;
  confirmContactNumber: string;
  email: string;
  /** The date as it is shown. Empty once the driver has cleared it. */
  arrivalDate: string;
  arrivalFlightNumber: string;
}

/**
 * The arrival date is left out: it is picked within bounds and has no entry in the rules, so an
 * empty one is caught in areValuesValid instead.
 */
export type TextFieldName = Exclude<keyof ValetPersonalDetailsFormValues, 'arrivalDate'>;

/** Looser than the app's usual rule. Whatever looks a valet booking up must accept the same addresses. */
export const isValetEmail = (text: string) => /^[^\s@]+@[^\s@]+\.[^\s@]+$/.test(text);

/**
 * Each test receives all the values because the confirmation is compared with the other number.
 * Both are normalised first, so "9123 4567" and "91234567" match. arrivalFlightNumber has no
 * entry, so it passes with any text, including none.
 */
const RULES: [TextFieldName, accepts: (values: ValetPersonalDetailsFormValues) => boolean, TranslationKey][] =
  [
    ['name', ({ name }) => name.length > 0, 'valet_parking_personal_info_name_error_invalid'],
    [
      'licensePlateNo',
      ({ licensePlateNo }) =>
        validateLicensePlateNumber(licensePlateNo.toUpperCase()) && !licensePlateNo.includes(' '),
      'parking_license_plate_error_empty',
    ],
    [
      'contactNumber',
      ({ contactNumber }) => validateVelmoraPhoneNumber(contactNumber),
      'valet_parking_personal_info_local_contact_number_error_invalid',
    ],
    [
      'confirmContactNumber',
      ({ contactNumber, confirmContactNumber }) =>
        normalizeVelmoraPhoneNumber(contactNumber) === normalizeVelmoraPhoneNumber(confirmContactNumber),
      'valet_parking_personal_info_contact_number_confirmation_error_no_match',
    ],
    ['email', ({ email }) => isValetEmail(email), 'locate_and_pay_summary_email_error'],
  ];

/**
 * Gives undefined both for a field that passes and for one without a rule.
 */
export const errorOf = (field: TextFieldName, values: ValetPersonalDetailsFormValues) =>
  RULES.find(([name, accepts]) => name === field && !accepts(values))?.[2];

/** An amendment cannot change the plate, which may have been booked under another rule. */
export const areValuesValid = (values: ValetPersonalDetailsFormValues, isAmendment: boolean) =>
  values.arrivalDate !== '' &&
  RULES.every(([name, accepts]) => (isAmendment && name === 'licensePlateNo') || accepts(values));

/**
 * The confirmation is copied from the booking only when isConfirmed is true. Otherwise it starts
 * empty, even if the contact number beside it is filled in.
 */
export const initialTextsOf = (
  prefill: Partial<ValetParkingBooking>,
  isConfirmed: boolean,
): Record<TextFieldName, string> => ({
  name: prefill.name ?? '',
  licensePlateNo: prefill.carPlateNo ?? '',
  contactNumber: prefill.contactNo ?? '',
  confirmContactNumber: (isConfirmed && prefill.contactNo) || '',
  email: prefill.emailAddress ?? '',
  arrivalFlightNumber: prefill.arrivalFlightNo ?? '',
});

/**
 * Counted from the pick-up day, which is itself allowed: a pick-up on 2027-01-05 takes arrivals up
 * to 2027-02-04.
 */
const FURTHEST_ARRIVAL_DAYS = 30;

/** Days at the airport, as "YYYY-MM-DD". */
export const getArrivalBounds = (pickUp: Date) => ({
  minDate: formatDate(pickUp),
  maxDate: shiftDay(formatDate(pickUp), FURTHEST_ARRIVAL_DAYS),
});

/**
 * Falls back to the pick-up day when no booked arrival can be read. If the pick-up has moved past
 * the booked arrival, the clamp lifts the arrival to the pick-up day. Both sides are "YYYY-MM-DD"
 * texts, which order like dates.
 */
export const initialArrivalOf = (pickUp: Date, booking?: ValetParkingBooking) =>
  clampDate(
    formatDate(parseStringToDate(booking?.arrivalDate, 'YYYYMMDD') ?? pickUp),
    getArrivalBounds(pickUp),
  );

export interface ValetForm {
  values: ValetPersonalDetailsFormValues;
  /** A day at the airport, as "YYYY-MM-DD". */
  arrival: string;
  namePrefix?: ValetNamePrefix;
  acceptsMarketing: boolean;
}

/**
 * The reference and coupon come from the hold, not from the form. The day comes from `arrival`,
 * since `values.arrivalDate` is only display text.
 */
export const storedDetailOf = (
  { values, arrival, namePrefix, acceptsMarketing }: ValetForm,
  hold: ValetParkingHoldSpace,
) => ({
  bookRefNo: hold.bookRefNo,
  name: values.name,
  gender: namePrefix,
  contactNo: normalizeVelmoraPhoneNumber(values.contactNumber),
  emailAddress: values.email.toLowerCase(),
  carPlateNo: values.licensePlateNo.toUpperCase(),
  arrivalDate: compactDay(arrival),
  arrivalFlightNo: values.arrivalFlightNumber,
  couponCode: hold.couponCode ?? undefined,
  acceptDataCollection: acceptsMarketing,
});
