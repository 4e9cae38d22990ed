/*
 * Checks how a booking's change count tells whether a change went through or is still awaited. A
 * request that failed counts as done only if the count has risen and no field contradicts what was
 * asked.
 */
import { addDays } from '../../dates/arithmetic';
import { wireTimesOf } from './bookingWindow';
import { isAlreadyChanged, isChangeAwaited, rememberPaidChange } from './changes';

const asked = {
  bookRefNo: 'CP1',
  emailAddress: 'Ida@example.test',
  carPlateNo: 'AB 1234',
  contactNo: '91234567',
};

// The first row passes although case and spaces differ and the contact number is empty, since an
// empty field is no contradiction.
test.each([
  [{ change: 1, emailAddress: 'ida@example.test', carPlateNo: 'AB1234', contactNo: '' }, true],
  [{ change: 1, contactNo: '61234567' }, false],
  [{ change: 0 }, false],
  [undefined, false],
])('a booking that reads %j has been changed as asked: %s', async (current, isDone) => {
  expect(await isAlreadyChanged({ change: 0 }, asked, async () => current)).toBe(isDone);
});

test.each([
  [{ change: 0, status: 'VALID' }, 0, true],
  [{ change: 0, status: 'PAYMENT_PENDING' }, 0, true],
  [{ change: 1, status: 'VALID' }, 0, false],
  [{ change: 0, status: 'CANCELLED' }, 0, false],
  [{ change: 0, status: 'VALID' }, 8, false],
])(
  'the paid change of a booking that reads %j, %i days after its exit, is awaited: %s',
  (booking, days, isAwaited) => {
    const exitDate = addDays(Date.now(), -days);
    // Marked as paid in each row, so a false result comes from the count, the status or the age.
    rememberPaidChange('CP1');
    const stay = wireTimesOf({ entryDate: addDays(exitDate, -3), exitDate });
    expect(isChangeAwaited({ bookRefNo: 'CP1', ...stay, ...booking })).toBe(isAwaited);
  },
);
