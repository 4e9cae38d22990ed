/*
 * Reads, adds and deletes the bookmarks of one type and keeps the copies held elsewhere in step. A
 * change notes its sender before the request leaves; the outcome then goes to the caller's
 * callbacks and, on success, makes the cached lists stale. For flights the tracked mark follows
 * too, and a deletion also updates the stored list and ends the live activity and the map's
 * monitoring.
 */
import { type UseQueryOptions, useQueryClient } from '@tanstack/react-query';
import {
  bookmarkControllerAddBookmark,
  bookmarkControllerDeleteBookmark,
  bookmarkControllerGetBookmarks,
} from '@tarvo/api/operations';
import type { BookmarkItem, BookmarkList, BookmarkType } from '@tarvo/api/records';
import { IndoorMapModule } from '@tarvo/platform/indoorMap';
import { useAuth } from '../../auth/authContext';
import { currentIdentity } from '../../auth/credentials';
import { useMemberId } from '../../auth/useMemberId';
import { flightLiveActivityBridge } from '../../device/flightLiveActivityBridge';
import { refusalOf } from '../../http/failure';
import { DONE } from '../../http/payloadHooks';
import { useScreenQuery } from '../../http/useScreenQuery';
import { useWrite } from '../../http/useWrite';
import { getBackendLanguage } from '../../language/engine';
import { logError } from '../../logging/crashLog';
import { globalStore } from '../../storage/globalStore';
import { setFlightTracked } from '../flights/trackingChanges';
import { bookmarksAtom } from './bookmarkAtoms';

type OnSuccess = () => unknown;
type OnFailure = (error: Error) => unknown;

/**
 * The callbacks travel with the change itself, so the shared handlers can call those that belong
 * to it.
 */
interface Change {
  id: string;
  onSuccess?: OnSuccess;
  onFailure?: OnFailure;
  startToken?: string;
}

/**
 * Only the start of a list's key. The query adds whether the user is a member, so a match on this
 * part reaches the lists of guests and members alike.
 */
export const bookmarkListsKey = (type: BookmarkType) => ['bookmarkQuery', type];

async function fetchBookmarks(type: BookmarkType): Promise<BookmarkList | null> {
  try {
    return (await bookmarkControllerGetBookmarks({ path: { type } })).data.data ?? null;
  } catch (error) {
    // A 404 stands for having no bookmarks. That differs from null, an answer without data, from
    // which nothing can be concluded.
    if (refusalOf(error)?.httpStatus === 404) return { bookmarkList: [] };
    throw error;
  }
}

/** The list is fetched only on an explicit refetch, unless `enabled` is passed. */
export function useBookmarkApi(
  type: BookmarkType,
  options?: Pick<UseQueryOptions<BookmarkList | null>, 'enabled' | 'placeholderData'>,
) {
  const isMember = useMemberId() !== undefined;
  const userId = useAuth().userProfile?.id ?? '';
  const queryClient = useQueryClient();

  // The key depends on the member id and not on the profile. A list fetched before the profile
  // arrives thus stays in place afterwards.
  const bookmarkQuery = useScreenQuery({
    queryKey: [...bookmarkListsKey(type), isMember],
    queryFn: () => fetchBookmarks(type),
    enabled: false,
    staleTime: 0,
    ...options,
  });

  // A query that is not enabled is merely marked stale by this; its screen has to refetch it.
  const invalidateLists = () => void queryClient.invalidateQueries({ queryKey: bookmarkListsKey(type) });
  /** An answer that comes after a login or logout tells of what the last user tracked. */
  const markTracked = (id: string, isTracked: boolean, sender = currentIdentity()) => {
    // Without a given sender the check compares the present identity with itself and passes.
    if (type === 'flight' && sender === currentIdentity()) setFlightTracked(id, isTracked);
  };
  /** A list that cannot be fetched again now must not bring the bookmark back. */
  function dropFromLists(id: string) {
    const without = (list: BookmarkItem[] = []) => list.filter((item) => item.id !== id);
    if (type === 'flight') globalStore.set(bookmarksAtom, without);
    // Entries that hold null or nothing yet stay as they are.
    queryClient.setQueriesData<BookmarkList | null>(
      { queryKey: bookmarkListsKey(type) },
      (held) => held && { ...held, bookmarkList: without(held.bookmarkList) },
    );
  }

  /** The lock screen and the map would go on following the flight. */
  async function stopFollowing(id: string, onSuccess?: OnSuccess) {
    if (type === 'flight') flightLiveActivityBridge.endLiveActivityForFlight(id);
    // It may have to start the map first.
    await onSuccess?.();
    if (type === 'flight') IndoorMapModule.setEnableMonitoring(false, id, userId);
  }
  // Settles a change whose own answer is missing by reading the list. After deleting "a", a list
  // with only "b" gives false for isThere, which equals isWanted, so the change is done. Undefined
  // means that this could not be confirmed.
  async function findOut(id: string, isWanted: boolean) {
    const list = await fetchBookmarks(type);
    if (!list) return undefined;
    const isThere = (list.bookmarkList ?? []).some((item) => item.id === id);
    return isThere === isWanted ? DONE : undefined;
  }

  const addBookmarkMutate = useWrite({
    mutationFn: async ({ id, startToken }: Change) => {
      const body = { startToken, lang: getBackendLanguage() };
      return (await bookmarkControllerAddBookmark({ path: { type, id }, body })).data;
    },
    findOut: ({ id }) => findOut(id, true),
    onMutate: currentIdentity,
    // Unlike a deletion, an addition is not written into the held lists; it appears there with the
    // next fetch.
    onSuccess(_, { id, onSuccess }, sender) {
      markTracked(id, true, sender);
      onSuccess?.();
      invalidateLists();
    },
    onError: (error, { onFailure }) => onFailure?.(error),
  });

  const deleteBookmarkMutate = useWrite({
    mutationFn: async ({ id }: Change) =>
      (await bookmarkControllerDeleteBookmark({ path: { type, id } })).data,
    findOut: ({ id }) => findOut(id, false),
    // The mark goes before the server answers. The returned identity reaches the handlers below as
    // the sender.
    onMutate({ id }) {
      markTracked(id, false);
      return currentIdentity();
    },
    onSuccess(_, { id, onSuccess }, sender) {
      markTracked(id, false, sender);
      dropFromLists(id);
      // Not awaited, since the caller's callback may take long. If that callback fails, the error
      // is logged and the monitoring is not switched off.
      void stopFollowing(id, onSuccess).catch(logError);
      invalidateLists();
    },
    onError(error, { id, onFailure }, sender) {
      // Puts back the mark that onMutate removed early, but only for the same user.
      markTracked(id, true, sender);
      onFailure?.(error);
    },
  });

  return {
    bookmarkQuery,
    bookmarkRes: bookmarkQuery.data ?? null,
    addBookmark: (id: string, onSuccess?: OnSuccess, onFailure?: OnFailure, startToken?: string) =>
      addBookmarkMutate.mutate({ id, onSuccess, onFailure, startToken }),
    addBookmarkMutate,
    deleteBookMark: (id: string, onSuccess?: OnSuccess, onFailure?: OnFailure) =>
      deleteBookmarkMutate.mutate({ id, onSuccess, onFailure }),
    deleteBookmarkMutate,
  };
}
