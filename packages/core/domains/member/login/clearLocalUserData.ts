import { debugLogger } from '../../../logging/debugLogger';
import { globalStore } from '../../../storage/globalStore';
import { clearParkingBookingRecords } from '../../booking/bookingRecords';
import { bookmarksAtom } from '../../bookmarks/bookmarkAtoms';

const debug = debugLogger('tarvo:core:utils:app');

/** What a logout forgets. Valet bookings, chats and settings stay on the phone. */
export async function clearLocalUserData() {
  debug('clearLocalUserData');
  clearParkingBookingRecords();
  // The guest's own list replaces the member's only once the backend has answered, which offline is never.
  globalStore.set(bookmarksAtom, []);
}
