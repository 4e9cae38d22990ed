import { localNotifications } from '@tarvo/platform/localNotifications';
import { debugLogger } from '../../../logging/debugLogger';
import { globalStore } from '../../../storage/globalStore';
import { persistedAtom } from '../../../storage/persistedAtom';
import {
  clearParkingBookingRecords,
  knownBookings,
  type ParkingBookingRecord,
} from '../../booking/bookingRecords';
import { bookmarksAtom, tagsAtom } from '../../bookmarks/bookmarkAtoms';
import { untrackStoredFlights } from '../../flights/trackingChanges';

const debug = debugLogger('tarvo:core:utils:app');

/**
 * Whose bookings the phone holds. They wait for a member whose login has expired, since no one but this phone can tell
 * which they are, and are not for the next member, even when the keychain has lost the first one.
 */
export const bookingOwnerIdAtom = persistedAtom<string | null>('expiredMemberId', null);

/** What was theirs when the login expired. What the phone has booked since is a guest's, whoever logs in next. */
const expiredBookingsAtom = persistedAtom<ParkingBookingRecord[] | null>('expiredMemberBookings', null);

export function giveBookingsTo(memberId: string | null) {
  globalStore.set(bookingOwnerIdAtom, memberId);
  globalStore.set(expiredBookingsAtom, null);
}

export function keepBookingsOf(expiredMemberId: string | null) {
  globalStore.set(bookingOwnerIdAtom, expiredMemberId);
  globalStore.set(expiredBookingsAtom, knownBookings('park'));
}

/** What only a member's own logout or another member's login forgets. Valet bookings, chats and settings stay. */
export async function clearLocalUserData() {
  debug('clearLocalUserData');
  clearParkingBookingRecords(globalStore.get(expiredBookingsAtom) ?? undefined);
  giveBookingsTo(null);
  await localNotifications.cancelAll();
}

/** The next user's own list comes only once the backend has answered, which offline is never. */
export function forgetTrackedFlights() {
  globalStore.set(bookmarksAtom, []);
  globalStore.set(tagsAtom, []);
  untrackStoredFlights();
}
