import { debugLogger } from '../logging/debugLogger';
import { clearParkingBookingRecords } from '../parking/bookingRecords';

const debug = debugLogger('tarvo:core:utils:app');

/** What a logout forgets. Valet bookings, tracked flights, chats and settings stay on the phone. */
export async function clearLocalUserData() {
  debug('clearLocalUserData');
  clearParkingBookingRecords();
}
