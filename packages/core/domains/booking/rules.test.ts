/*
 * Checks the rules of booking that need no screen: the entry and exit limits, the payment form and
 * its return addresses, the flight text and the server's message. Times are built at a fixed
 * offset and the clock is faked where a rule depends on the present.
 */
import { withDeviceZone } from '@tarvo/testing/deviceZone';
import {
  getParkingEntryMaxDate,
  getParkingEntryMinDate,
  isParkingBookingOutdate,
  withAllowedExit,
  withModifiedEntry,
} from './bookingWindow';
import { serverMessageOf } from './failures';
import {
  generatePaymentParams,
  getPostPaymentParamString,
  PAYMENT_FORM_URL,
  paymentStatusOf,
} from './payment';
import { generateFlightValue } from './receiptParts';

const at = (text: string) => new Date(`${text}+08:00`);
const december = (day: number) => at(`2026-12-${String(day).padStart(2, '0')}T12:00`);
const stay = (entry: number, exit: number) => ({ entryDate: december(entry), exitDate: december(exit) });

describe('the booking window', () => {
  // A device zone far from +08:00 exposes any day reckoned by the device: 10:00 on the 17th is
  // still 18:00 on the 16th there.
  withDeviceZone('America/Los_Angeles');

  test.each([
    ['10:00:59', '2026-12-17T12:00'],
    ['10:01:00', '2026-12-17T12:30'],
    ['23:50:00', '2026-12-18T02:00'],
  ])('at %s the earliest entry is %s, and the latest lies 60 days on', (time, earliest) => {
    jest.useFakeTimers({ now: at(`2026-12-17T${time}`) });
    expect(getParkingEntryMinDate()).toEqual(at(earliest));
    expect(getParkingEntryMaxDate()).toEqual(at('2027-02-15T23:30'));
  });

  // The two exits lie half an hour apart but on different calendar days, and only the day counts.
  test('a booking is too old from the eighth day after its exit', () => {
    jest.useFakeTimers({ now: at('2026-12-17T23:00') });
    expect(isParkingBookingOutdate(at('2026-12-10T00:00'))).toBe(false);
    expect(isParkingBookingOutdate(at('2026-12-09T23:30'))).toBe(true);
  });

  test('an exit is pulled to between 3 and 30 days after the entry', () => {
    expect(withAllowedExit(stay(10, 11))).toEqual(stay(10, 13));
    expect(withAllowedExit(stay(10, 20))).toEqual(stay(10, 20));
    expect(withAllowedExit({ ...stay(1, 1), exitDate: at('2027-02-01T00:00') })).toEqual(stay(1, 31));
  });

  // In turn: an entry before the booked one, one that leaves the extended stay long enough, and
  // one that leaves it under 3 days.
  test.each([
    [9, stay(9, 15)],
    [12, stay(12, 20)],
    [18, stay(18, 21)],
  ])(
    'a booking of the 10th to the 15th, extended to the 20th, with its entry moved to day %i',
    (day, moved) => {
      expect(withModifiedEntry(december(day), stay(10, 20), stay(10, 15))).toEqual(moved);
    },
  );
});

describe('the payment form', () => {
  const returnUrl = `${PAYMENT_FORM_URL}/payment?`;

  // The rounded amount of 121 keeps its second place, because overriding a spread property does
  // not move it.
  test('sends its twelve fields in order, unencoded, with a whole amount', () => {
    const params = generatePaymentParams({ amount: 120.5, orderRef: 'R1', secureHash: 'h' }, 'C');
    expect(getPostPaymentParamString(params)).toBe(
      'merchantId=40172635&amount=121&orderRef=R1&currCode=999&mpsMode=NIL' +
        `&successUrl=${returnUrl}status=success&failUrl=${returnUrl}status=failed&cancelUrl=${returnUrl}status=canceled` +
        '&payType=N&lang=C&payMethod=CC|UPOP&secureHash=h',
    );
  });

  // A second question mark ends the query, and a malformed percent sign leaves its own pair
  // undecoded without spoiling the next. A fragment stays part of the value. The host may come in
  // capitals, but another host yields nothing even with a status.
  test.each([
    [`${returnUrl}status=success?Ref=1`, 'success'],
    [`${returnUrl}note=100%&status=succ%65ss`, 'success'],
    [`${returnUrl}status=success#top`, 'success#top'],
    [`${returnUrl}status=`, undefined],
    [`${returnUrl.replace(/\/\/.*?\//, (host) => host.toUpperCase())}status=success`, 'success'],
    ['https://bank.example/check?status=failed', undefined],
  ])('%s carries the status %s', (url, status) => expect(paymentStatusOf(url)).toBe(status));
});

test('a flight text joins what there is of number and date', () => {
  expect(generateFlightValue(december(20), 'en', 'QV1')).toBe('QV1 | 20 Dec 2026');
  expect(generateFlightValue(december(20), 'en', '')).toBe('20 Dec 2026');
  expect(generateFlightValue(undefined, 'en', '')).toBeUndefined();
});

// A network error carries no response, so the lookup ends in undefined and does not throw.
test.each([
  [{ status: 400, response: { data: { status: { message: 'Full' } } } }, 'Full'],
  [new Error('Network Error'), undefined],
])('the server message of %j is %s', (failure, message) => expect(serverMessageOf(failure)).toBe(message));
