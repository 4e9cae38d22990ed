import { isMatch, isNil, omitBy, pick } from 'es-toolkit/compat';
import type { ParkingBookingRecord } from './bookingRecords';

interface Changeable {
  change?: number;
}

/**
 * Whether a booking is already as asked, although the request failed: its answer was lost, or it is the second one. A
 * booking can be changed only once, and a change that costs nothing is complete as soon as its details are stored.
 */
export async function isAlreadyChanged<Asked extends ParkingBookingRecord>(
  booked: Changeable,
  asked: Asked,
  read: (record: ParkingBookingRecord) => Promise<Changeable | undefined>,
) {
  const { bookRefNo, emailAddress } = asked;
  const current = await read({ bookRefNo, emailAddress }).catch(() => undefined);
  if (!current || (current.change ?? 0) <= (booked.change ?? 0)) return false;
  return isMatch(current, pick(omitBy(asked, isNil), Object.keys(current)));
}
