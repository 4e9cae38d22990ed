/*
 * Describes the state of the parking details form and judges it. One ordered table of rules serves
 * the error shown at a field, the error for analytics and the check for completeness, so the three
 * agree on what is wrong. initialFormValues fills the form from a booking or from nothing, and
 * flightDateBounds keeps the two flight days in order within the stay.
 */
import type { EntryMethod, ParkingBooking } from '@tarvo/api/records';
import type { TranslationKey } from '@tarvo/i18n/keys';
import { isEqual } from 'es-toolkit';
import { formatDate } from '../../dates/homeTexts';
import { parseStringToDate } from '../../dates/parsing';
import { validateEmail, validateLicensePlateNumber, validateVelmoraPhoneNumber } from '../../text/validators';
import { type Stay, wireTimesOf } from '../booking/bookingWindow';
import type { Consents } from '../booking/consents';
import { ENTRY_METHODS, type EntryMethodValue } from './entryMethods';

export interface FormFieldValue {
  value: string;
  /** The driver has left the field at least once. */
  isDirty: boolean;
}

/**
 * The value is the flight number and may stay empty, while the date is always filled in.
 */
interface FlightValue extends FormFieldValue {
  /** A day at the airport, as "YYYY-MM-DD". */
  date: string;
}

export interface FormValues {
  licensePlateNumber: FormFieldValue;
  emailAddress: FormFieldValue;
  /** Absent while the address cannot be edited. */
  confirmEmailAddress?: FormFieldValue;
  localContactNumber: FormFieldValue;
  departureFlight: FlightValue;
  arrivalFlight: FlightValue;
}

export type FormFieldName = keyof FormValues;

export type FlightFieldName = 'departureFlight' | 'arrivalFlight';

export interface ParkingDetailsFormState extends Consents {
  formValues: FormValues;
  /**
   * The method and its value travel as a pair, so that a value is not read by the rules of another
   * method. Absent until one is chosen.
   */
  entryMethodOption?: [EntryMethod, EntryMethodValue];
}

interface FieldRule {
  name: FormFieldName;
  /**
   * Gets all the values as well, because the confirmation is judged against another field.
   */
  accepts(value: string, values: FormValues): boolean;
  error: TranslationKey;
}

/** In the form's order. The flights are always right. */
const RULES: FieldRule[] = [
  {
    name: 'licensePlateNumber',
    accepts: validateLicensePlateNumber,
    error: 'parking_license_plate_error_empty',
  },
  { name: 'emailAddress', accepts: validateEmail, error: 'parking_email_error_invalid' },
  {
    name: 'confirmEmailAddress',
    // Case does not count, so "Ann@mail" confirms "ann@MAIL".
    accepts: (value, { emailAddress }) => value.toLowerCase() === emailAddress.value.toLowerCase(),
    error: 'parking_personal_details_email_confirmation_error_no_match',
  },
  {
    name: 'localContactNumber',
    accepts: validateVelmoraPhoneNumber,
    error: 'parking_personal_details_local_contact_number_error_invalid',
  },
];

/**
 * An absent field is not broken. Otherwise a form without confirmEmailAddress could never be
 * complete.
 */
function isBroken({ name, accepts }: FieldRule, values: FormValues) {
  const field = values[name];
  return field !== undefined && !accepts(field.value, values);
}

/**
 * Stays silent until the driver has left the field, even when its value already breaks the rule.
 */
export const shownErrorOf = (name: FormFieldName, values: FormValues) =>
  RULES.find((rule) => rule.name === name && values[name]?.isDirty && isBroken(rule, values))?.error;

/** The error that analytics hears of: that of the first field left empty or wrong. */
export const firstErrorOf = (values: FormValues) =>
  RULES.find((rule) => values[rule.name]?.isDirty && (!values[rule.name]?.value || isBroken(rule, values)))
    ?.error;

/**
 * Does not look at isDirty, so a form can be incomplete while no error shows. Of the consents only
 * the terms and the collection of personal information are required; the one for marketing is not.
 */
export function isFormComplete({ formValues, entryMethodOption, ...consents }: ParkingDetailsFormState) {
  if (!entryMethodOption || RULES.some((rule) => isBroken(rule, formValues))) return false;
  const [method, card] = entryMethodOption;
  return (
    ENTRY_METHODS[method].isValid(card.value) &&
    consents.isAcceptTermsAndConditions &&
    consents.isAcceptPersonalInformationCollection
  );
}

/** Fields trim what is typed, so a blank inside a booked plate cannot be typed again. */
export const isSamePlate = (plate: string, other: string) =>
  plate.replaceAll(' ', '') === other.replaceAll(' ', '');

/**
 * Booked values start untouched as well, so one that breaks a rule holds up the form before its
 * error is shown.
 */
export const untouchedField = (value = ''): FormFieldValue => ({ value, isDirty: false });

export function initialFormValues(
  prefill: Partial<ParkingBooking>,
  stay: Stay,
  canEdit: boolean,
): FormValues {
  // Missing times become empty texts, which do not match the times of a real stay, so a new
  // booking takes its flight days from the stay.
  const { entryDateTime = '', exitDateTime = '' } = prefill;
  // Compared by content, as the two objects are never the same one.
  const isSameStay = isEqual(wireTimesOf(stay), { entryDateTime, exitDateTime });
  // The booked day counts only for an unchanged stay, since it might lie outside a new one. A
  // booked day that is missing or gives no date also falls back to the day of the stay.
  const flight = (number: string | undefined, bookedDay: string | undefined, day: Date) => ({
    ...untouchedField(number),
    date: formatDate((isSameStay && parseStringToDate(bookedDay, 'YYYYMMDD')) || day),
  });

  // When canEdit is false the spread adds nothing, so the key confirmEmailAddress is absent and
  // its rule is passed over.
  return {
    licensePlateNumber: untouchedField(prefill.carPlateNo),
    emailAddress: untouchedField(prefill.emailAddress),
    ...(canEdit && { confirmEmailAddress: untouchedField() }),
    localContactNumber: untouchedField(prefill.contactNo),
    departureFlight: flight(prefill.departureFlightNo, prefill.departureDate, stay.entryDate),
    arrivalFlight: flight(prefill.arrivalFlightNo, prefill.arrivalDate, stay.exitDate),
  };
}

/**
 * Each flight limits the other. For a stay from the 20th to the 26th with flights on the 21st and
 * 25th, the departure may move between the 20th and the 25th, and the arrival between the 21st and
 * the 26th.
 */
export function flightDateBounds(
  name: FlightFieldName,
  { departureFlight, arrivalFlight }: FormValues,
  { entryDate, exitDate }: Stay,
) {
  return name === 'departureFlight'
    ? { minDate: formatDate(entryDate), maxDate: arrivalFlight.date }
    : { minDate: departureFlight.date, maxDate: formatDate(exitDate) };
}
