/*
 * Covers zones whose offset is read from the name alone, with the platform's formatter made to
 * throw.
 */
import { zoneOffset } from './zoneOffset';

test('a fixed offset asks nothing of the platform, which may not know its name', () => {
  jest.spyOn(Intl, 'DateTimeFormat').mockImplementation(() => {
    throw new RangeError('Invalid time zone');
  });
  const offsets = ['Etc/GMT-8', 'Etc/GMT+3', 'Etc/GMT', 'Etc/UTC'].map((zone) => zoneOffset(zone, 0));
  expect(offsets).toEqual([480, -180, 0, 0]);
  // Tokyo is no fixed name, so it reaches the throwing formatter and the catch gives NaN.
  expect(zoneOffset('Asia/Tokyo', 0)).toBeNaN();
});
