/*
 * Builds the request body that stores the details of a parking booking, out of the form and what
 * the details belong to. The form gives the driver's data, with the card number and the phone
 * number brought into the form that is sent, while subjectOf adds the reference, the currency and
 * the amount.
 */
import type { ParkingBooking, ParkingDetails, ParkingHoldSpace } from '@tarvo/api/records';
import { compactDay } from '../../dates/homeTexts';
import type { BackendLanguage } from '../../language/languages';
import { normalizeVelmoraPhoneNumber } from '../../text/validators';
import type { ParkingDetailsFormState } from './detailsForm';
import { ENTRY_METHODS } from './entryMethods';

/** What the details belong to: a held space, or a booking whose times and car park stay as they are. */
function subjectOf(subject: ParkingHoldSpace | ParkingBooking) {
  const { bookRefNo, currency } = subject;
  // The key 'resultCode' marks a held space, whose fee becomes totalAmt and whose car park is sent
  // along. A booking gives its amt and no parkingLocation.
  return 'resultCode' in subject
    ? { bookRefNo, currency, totalAmt: subject.parkingFee, parkingLocation: subject.parkingLocation }
    : { bookRefNo, currency, totalAmt: subject.amt };
}

/** The body of store-details. Nothing while no entry method is chosen. */
export function storedDetailsOf(
  form: ParkingDetailsFormState,
  subject: ParkingHoldSpace | ParkingBooking,
  lang: BackendLanguage,
): ParkingDetails | undefined {
  // The method decides how the card number is written, so no body can be built without one.
  if (!form.entryMethodOption) return undefined;
  const [entryMethod, card] = form.entryMethodOption;
  const { emailAddress, licensePlateNumber, localContactNumber, departureFlight, arrivalFlight } =
    form.formValues;

  // A flight without a number leaves out its date too, since the form always has a date, even for
  // a driver who names no flight. For a credit card the kept digits "1234567890" are sent as
  // "123456*7890".
  return {
    lang,
    emailAddress: emailAddress.value,
    entryMethod,
    cardNo: ENTRY_METHODS[entryMethod].toWire(card.value),
    carPlateNo: licensePlateNumber.value,
    contactNo: normalizeVelmoraPhoneNumber(localContactNumber.value),
    ...(departureFlight.value && {
      departureDate: compactDay(departureFlight.date),
      departureFlightNo: departureFlight.value,
    }),
    ...(arrivalFlight.value && {
      arrivalDate: compactDay(arrivalFlight.date),
      arrivalFlightNo: arrivalFlight.value,
    }),
    acceptDataCollection: form.isAcceptPersonalInfoUsageForMarketing,
    ...subjectOf(subject),
  };
}
