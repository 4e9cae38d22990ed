import { isAlreadyChanged } from './changes';

const asked = {
  bookRefNo: 'CP1',
  emailAddress: 'Ida@example.test',
  carPlateNo: 'AB 1234',
  contactNo: '91234567',
};

test.each([
  [{ change: 1, emailAddress: 'ida@example.test', carPlateNo: 'AB1234', contactNo: '' }, true],
  [{ change: 1, contactNo: '61234567' }, false],
  [{ change: 0 }, false],
  [undefined, false],
])('a booking that reads %j has been changed as asked: %s', async (current, isDone) => {
  expect(await isAlreadyChanged({ change: 0 }, asked, async () => current)).toBe(isDone);
});
