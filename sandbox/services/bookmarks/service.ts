/*
 * Lists, adds and removes the bookmarks of the caller, who is known by the request headers. The
 * handlers work on the live set, so no step is needed to store a change.
 */
import type { BookmarkItem } from '@tarvo/api/records';
import { ApiFailure } from '../../frame/envelope';
import { defineService } from '../../frame/service';
import { findFlight } from '../flights/timetable';
import { bookmarksOf } from './bookmarks';

export default defineService({
  operations: {
    bookmarkControllerGetBookmarks({ path: { type }, headers }) {
      const bookmarkList = [...bookmarksOf(headers, type)].flatMap((id): BookmarkItem[] => {
        const item = { id, type: type.toUpperCase() };
        if (type !== 'flight') return [item];
        const flight = findFlight(id);
        // A flight that the timetable no longer has is left out of the answer, though its id stays
        // in the set.
        return flight ? [{ ...item, flight: { ...flight, isTracked: true } }] : [];
      });
      // Also reached when ids are stored but none of their flights can be found.
      if (bookmarkList.length === 0) throw new ApiFailure(404, 'No bookmarks');
      return { bookmarkList };
    },
    bookmarkControllerAddBookmark({ path: { type, id }, headers }) {
      // Only flights are looked up before they are added. Deleting looks nothing up, so a bookmark
      // can outlive its flight and still be removed.
      if (type === 'flight' && !findFlight(id)) throw new ApiFailure(404, 'No such flight');
      bookmarksOf(headers, type).add(id);
    },
    bookmarkControllerDeleteBookmark({ path: { type, id }, headers }) {
      bookmarksOf(headers, type).delete(id);
    },
  },
});
