/*
 * Checks the valet rules on stay times, charges, form fields, enquiries, timelines and texts with
 * fixed inputs. Dates are written with a +08:00 offset while the device zone is set elsewhere, so
 * a result that depended on the device's own clock would show up as a wrong day or hour. Earliest
 * times are passed in rather than read from the clock, which keeps the expected values constant.
 */
import { withDeviceZone } from '@tarvo/testing/deviceZone';
import { discountOf, isCarWashAllowed } from './charges';
import { errorOf, initialTextsOf, type TextFieldName } from './detailsForm';
import { enquiryBodyOf, enquiryChoicesOf } from './enquiry';
import { timelineOf } from './management';
import { amendParagraphsOf, noteParagraphsOf, pointNameOf } from './paragraphs';
import {
  getLatestDropOff,
  initialAmendedStay,
  withAmendedDropOff,
  withDropOff,
  withPickUp,
} from './stayWindow';

// Noon on 5 January at +08:00 is still 20:00 on 4 January in this zone.
withDeviceZone('America/Los_Angeles');

/**
 * Takes "MM-DD HH:mm" and completes it to an ISO text such as "2027-02-10T12:00+08:00".
 */
const at = (text: string) => new Date(`2027-${text.replace(' ', 'T')}+08:00`);
const stay = (from: string, to: string) => ({ entryDate: at(from), exitDate: at(to) });

describe('the times of a stay', () => {
  const current = stay('02-10 12:00', '02-12 12:00');
  const earliest = at('01-05 12:15');

  // The latest drop-off is 60 days, 2 hours and 15 minutes after the earliest, which gives 14:30
  // on 6 March. In the third case an hour after 11:15 is 12:15, past the 12:00 pick-up, so the
  // pick-up is pushed on. The fourth keeps its pick-up although the stay grows to 37 days.
  test.each([
    ['before the earliest', '01-05 09:00', stay('01-05 12:15', '01-05 13:15')],
    ['after the latest', '03-06 20:00', stay('03-06 14:30', '03-06 15:30')],
    ['within an hour of the pick-up', '02-12 11:15', stay('02-12 11:15', '02-12 12:15')],
    ['over 30 days before the pick-up', '01-06 12:00', stay('01-06 12:00', '02-12 12:00')],
  ])('a drop-off %s', (_case, picked, expected) => {
    expect(withDropOff(current, at(picked), earliest, getLatestDropOff(earliest))).toEqual(expected);
  });

  // The window runs from one hour to 30 days after the drop-off: 12:30 is raised to 13:00, and 13
  // March is cut to 12 March. Moving the drop-off to 6 January pulls the pick-up back to 5
  // February.
  test('a pick-up stays in its window, in an amendment also when the drop-off moves', () => {
    expect(withPickUp(current, at('02-10 12:30')).exitDate).toEqual(at('02-10 13:00'));
    expect(withPickUp(current, at('03-13 12:00')).exitDate).toEqual(at('03-12 12:00'));
    expect(withAmendedDropOff(current, at('01-06 12:00')).exitDate).toEqual(at('02-05 12:00'));
  });

  test('an amendment starts from the booked times while they are far enough ahead', () => {
    expect(initialAmendedStay(current, earliest)).toEqual(current);
    // The booked pick-up is exactly three hours after the earliest drop-off. It has to be later
    // than that to be kept, so it falls back to one hour after 12:15.
    expect(initialAmendedStay(stay('01-05 10:00', '01-05 15:15'), earliest)).toEqual(
      stay('01-05 12:15', '01-05 13:15'),
    );
  });

  // Exactly 72 hours is enough; 71 hours and 45 minutes is not.
  test('the car wash needs 72 hours', () => {
    expect(isCarWashAllowed(at('01-01 10:00'), at('01-04 10:00'))).toBe(true);
    expect(isCarWashAllowed(at('01-01 10:00'), at('01-04 09:45'))).toBe(false);
  });
});

// The result is positive whichever sign the row has. A row counts by its flag, whatever its
// description, or by a description equal to the second argument.
test.each([
  [{ unitDescription: '折扣', unitPrice: -50, isDiscount: true }, 50],
  [{ unitDescription: 'Offer', unitPrice: 50, isDiscount: true }, 50],
  [{ unitDescription: 'Discount', unitPrice: -30 }, 30],
  [{ unitDescription: 'Valet', unitPrice: 250 }, 0],
])('the discount of %j is %d', (row, discount) => {
  expect(discountOf([{ ...row, unitAmount: row.unitPrice }], 'Discount')).toBe(discount);
});

// A lone space passes as a name because only the length is tested. The confirmations are compared
// with the prefilled "9123 4567".
test.each<[TextFieldName, string, boolean]>([
  ['name', ' ', true],
  ['name', '', false],
  ['licensePlateNo', 'ab1234', true],
  ['licensePlateNo', 'AB 12', false],
  ['licensePlateNo', 'IO1', false],
  ['contactNumber', '31234567', false],
  ['confirmContactNumber', '91234567', true],
  ['confirmContactNumber', '91234568', false],
  ['email', "Zoë.o'neil@mail.example", true],
  ['email', 'kim@mail', false],
])('%s "%s" passes: %s', (field, text, passes) => {
  // The field under test comes last so that it replaces the prefilled value. The empty arrival
  // date has no effect, as errorOf applies only the rule of the named field.
  const values = { ...initialTextsOf({ contactNo: '9123 4567' }, false), arrivalDate: '', [field]: text };
  expect(errorOf(field, values) === undefined).toBe(passes);
});

// The middle entry is the latest although it is not the last, and the third shares its day with
// the first, so it shows no date.
test('the timeline keeps its order, dates each day once and marks the latest entry', () => {
  const entries = timelineOf([
    { status: 'VALID', time: '20270105090000' },
    { status: 'NO_SHOW', time: '20270106100000' },
    { status: 'UPDATE_BOOKING', time: '20270105180000' },
  ]);
  expect(entries.map(({ showsDate, isLatest, text }) => [showsDate, isLatest, !!text])).toEqual([
    [true, false, true],
    [true, true, false],
    [false, false, true],
  ]);
});

test('an enquiry offers and sends what suits the booking', () => {
  const times = stay('01-05 12:15', '01-06 13:15');
  expect(enquiryChoicesOf('CHECKED_IN')[0]).toBe('AMEND_PICKUP_TIME');
  expect(enquiryChoicesOf('CANCELLED')).toEqual(['CANCEL_BOOKING', 'OTHER']);
  // toEqual also proves that the typed message and the drop-off time are absent.
  expect(enquiryBodyOf('AMEND_PICKUP_TIME', 'typed', times)).toEqual({
    messageType: 'AMEND_TIME',
    amendExitDate: '202701061315',
  });
  expect(enquiryBodyOf('AMEND_DROPOFF_OR_PICKUP_TIME', '안녕 Café', times)).toMatchObject({
    message: '안녕 Café',
    amendEnterDate: '202701051215',
  });
});

test('texts are cut at their written-out line breaks', () => {
  // In these literals "\\n" is a written-out break and "\n" a real one. The piece holding only a
  // space is dropped.
  expect(noteParagraphsOf('A\\nB\\n\\n \\n\\n C')).toEqual(['A\nB', 'C']);
  expect(amendParagraphsOf('Mind:\n1.\nOnce\\n2.\nFee\\n\\nEnd')).toEqual(['Mind: 1. Once\n2. Fee', 'End']);
  expect(['Point: Zone 4', '地點：4 區', 'Zone 4'].map(pointNameOf)).toEqual(['Zone 4', '4 區', 'Zone 4']);
});
