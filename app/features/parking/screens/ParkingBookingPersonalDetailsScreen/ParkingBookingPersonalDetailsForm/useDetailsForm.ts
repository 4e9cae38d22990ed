/*
 * Holds the state behind the parking details form: the field values, the repeated plate, the entry
 * method with its card numbers, and the consents. They start from an existing booking or from the
 * profile's email address, and change through the setters returned here. After the first render
 * and after each change, an effect gathers them into one form state and reports it with its
 * validity to onChange.
 */
import type { EntryMethod, ParkingBooking } from '@tarvo/api/records';
import { isKeyOf } from '@tarvo/core/analytics/lookUp';
import { useAuth } from '@tarvo/core/auth/authContext';
import type { Stay } from '@tarvo/core/domains/booking/bookingWindow';
import { type Consents, NO_CONSENTS } from '@tarvo/core/domains/booking/consents';
import {
  type FlightFieldName,
  type FormFieldName,
  type FormValues,
  initialFormValues,
  isFormComplete,
  isSamePlate,
  type ParkingDetailsFormState,
  untouchedField,
} from '@tarvo/core/domains/parking/detailsForm';
import {
  ENTRY_METHODS,
  entryMethodFieldFactory,
  mapEntryMethodValue,
} from '@tarvo/core/domains/parking/entryMethods';
import { readCode } from '@tarvo/core/text/codes';
import { useEffect, useEffectEvent, useState } from 'react';

export interface DetailsFormOptions extends Stay {
  /** Read once, for the prefill. */
  originalParkingBooking?: ParkingBooking;
  canEdit: boolean;
  onChange(form: ParkingDetailsFormState, isValid: boolean): void;
}

export function useDetailsForm({
  originalParkingBooking: booking,
  canEdit,
  onChange,
  ...stay
}: DetailsFormOptions) {
  const emailAddress = useAuth().userProfile?.decryptedProfileEmail;
  // The initializer runs on the first render alone, so a later change of profile, stay or booking
  // leaves what was typed untouched.
  const [formValues, setFormValues] = useState(() =>
    initialFormValues(booking ?? { emailAddress }, stay, canEdit),
  );
  const [plateConfirmation, setPlateConfirmation] = useState(() => untouchedField());
  const [consents, setConsents] = useState(NO_CONSENTS);
  // A stored method that is not a key of ENTRY_METHODS counts as no choice.
  const [entryMethod, setEntryMethod] = useState(() =>
    isKeyOf(ENTRY_METHODS, booking?.entryMethod) ? booking.entryMethod : undefined,
  );
  // Each method keeps its own card field, so switching between them loses no number. The booking's
  // card replaces the blank field of its method, which is why entryMethod has to be initialised
  // first.
  const [cards, setCards] = useState(() => ({
    CREDIT_CARD: entryMethodFieldFactory(),
    OCTOPUS: entryMethodFieldFactory(),
    ...(booking && entryMethod && { [entryMethod]: mapEntryMethodValue(entryMethod, booking.cardNo) }),
  }));
  // The repeated plate is not part of the reported form. It affects validity alone, and is not
  // asked for when canEdit is false.
  const isPlateConfirmed =
    !canEdit || isSamePlate(plateConfirmation.value, formValues.licensePlateNumber.value);

  // The effect event calls the latest onChange without making it a dependency, so a parent that
  // passes a new function on each render sets off no extra report.
  const report = useEffectEvent(onChange);
  useEffect(() => {
    const form: ParkingDetailsFormState = {
      formValues,
      entryMethodOption: entryMethod && [entryMethod, cards[entryMethod]],
      ...consents,
    };
    report(form, isPlateConfirmed && isFormComplete(form));
  }, [formValues, entryMethod, cards, consents, isPlateConfirmed]);

  // Merges into the latest state, so two changes in one batch both count: { isDirty: true } keeps
  // the value, and { date } keeps both.
  const changeField = (name: FormFieldName, change: Partial<FormValues[FlightFieldName]>) =>
    setFormValues((values) => ({ ...values, [name]: { ...values[name], ...change } }));

  return {
    formValues,
    changeField,
    handleFormFieldTextChange: (name: FormFieldName, text: string) =>
      changeField(name, {
        value: name === 'licensePlateNumber' ? readCode(text).toUpperCase() : readCode(text),
      }),

    plateConfirmation,
    isPlateConfirmed,
    // Typing puts a fresh field in place of the old one, so a dirty mark from an earlier blur is
    // not carried over.
    typePlateConfirmation: (text: string) =>
      setPlateConfirmation(untouchedField(readCode(text).toUpperCase())),
    leavePlateConfirmation: () => setPlateConfirmation((field) => ({ ...field, isDirty: true })),

    entryMethod,
    setEntryMethod,
    cards,
    handleEntryMethodCardNumberTextChange: (method: EntryMethod, text: string) =>
      setCards((all) => ({ ...all, [method]: mapEntryMethodValue(method, text) })),
    leaveCardNumber: (method: EntryMethod) =>
      setCards((all) => ({ ...all, [method]: { ...all[method], isDirty: true } })),

    consents,
    setConsent: (name: keyof Consents, isGiven: boolean) =>
      setConsents((all) => ({ ...all, [name]: isGiven })),
  };
}

export type DetailsForm = ReturnType<typeof useDetailsForm>;
