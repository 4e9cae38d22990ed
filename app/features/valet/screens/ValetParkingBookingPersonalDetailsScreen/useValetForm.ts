/*
 * Holds the state of the valet details form and hands the screen one object with its values,
 * errors, validity and handlers. Typed text goes through a per-field tidier before it is stored,
 * and typing clears that field's error until the field is left and checked again. The arrival is
 * kept twice, as a date and as the text that counts for validation, so picking a day has to set
 * both while clearing empties just the text.
 */
import type { ValetNamePrefix, ValetParkingBooking } from '@tarvo/api/records';
import { useAuth } from '@tarvo/core/auth/authContext';
import { convertTimestampToLocaleDate, formatDateToDDMMMYYYY } from '@tarvo/core/dates/displayTexts';
import { type Consents, NO_CONSENTS } from '@tarvo/core/domains/booking/consents';
import {
  areValuesValid,
  errorOf,
  getArrivalBounds,
  initialArrivalOf,
  initialTextsOf,
  type TextFieldName,
} from '@tarvo/core/domains/valet/detailsForm';
import { clampDate } from '@tarvo/core/domains/valet/stayWindow';
import { useLanguage } from '@tarvo/core/language/useLanguage';
import { readCode } from '@tarvo/core/text/codes';
import type { TranslationKey } from '@tarvo/i18n/keys';
import { useState } from 'react';

/**
 * Fields without an entry here are stored exactly as typed, because type() falls back to the raw
 * text.
 */
const TIDIERS: Partial<Record<TextFieldName, (text: string) => string>> = {
  licensePlateNo: (text) => readCode(text).toUpperCase(),
  email: readCode,
  arrivalFlightNumber: readCode,
};

export function useValetForm(pickUpDate: Date, booking?: ValetParkingBooking) {
  const language = useLanguage();
  const { userProfile } = useAuth();
  const member = {
    contactNo: userProfile?.decryptedProfilePhoneNumber,
    emailAddress: userProfile?.decryptedProfileEmail,
  };
  // Seeded on the first render alone, from the booking if there is one and otherwise from the
  // profile, so later profile changes do not overwrite typed text.
  const [texts, setTexts] = useState(() => initialTextsOf(booking ?? member, !!booking));
  const [errors, setErrors] = useState<Partial<Record<TextFieldName, TranslationKey>>>({});
  const [arrival, setArrival] = useState(() => initialArrivalOf(pickUpDate, booking));
  const [arrivalDate, setArrivalDate] = useState(() => convertTimestampToLocaleDate(arrival, language));
  const [namePrefix, setNamePrefix] = useState<ValetNamePrefix | undefined>(userProfile?.title);
  const [consents, setConsents] = useState(NO_CONSENTS);
  const values = { ...texts, arrivalDate };
  const arrivalBounds = getArrivalBounds(pickUpDate);

  // Validity needs two of the consents; the marketing consent and the name prefix have no say in
  // it.
  return {
    values,
    errors,
    isValid:
      areValuesValid(values, !!booking) &&
      consents.isAcceptTermsAndConditions &&
      consents.isAcceptPersonalInformationCollection,
    type(name: TextFieldName, text: string) {
      setTexts((all) => ({ ...all, [name]: TIDIERS[name]?.(text) ?? text }));
      setErrors((all) => ({ ...all, [name]: undefined }));
    },
    leave: (name: TextFieldName) => setErrors((all) => ({ ...all, [name]: errorOf(name, values) })),

    arrival,
    arrivalBounds,
    pickArrival(day: string) {
      // The clamped day feeds both states, so the date and its text cannot disagree when the
      // picked day lies outside the bounds.
      const allowed = clampDate(day, arrivalBounds);
      setArrival(allowed);
      setArrivalDate(formatDateToDDMMMYYYY(allowed, language));
    },
    handleInputClear: () => setArrivalDate(''),

    namePrefix,
    setNamePrefix,
    consents,
    acceptsMarketing: consents.isAcceptPersonalInfoUsageForMarketing,
    setConsent: (name: keyof Consents, isGiven: boolean) =>
      setConsents((all) => ({ ...all, [name]: isGiven })),
  };
}

export type ValetFormState = ReturnType<typeof useValetForm>;
