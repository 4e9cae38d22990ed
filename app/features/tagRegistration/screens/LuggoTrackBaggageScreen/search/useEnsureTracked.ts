import { useBookmarkApi } from '@tarvo/core/domains/bookmarks/useBookmarkApi';
import { useFlightLiveActivity } from '@tarvo/core/domains/flights/useFlightLiveActivity';
import { logError } from '@tarvo/core/logging/crashLog';

/** A flight with a tag on it is tracked too. The link stands even if that fails. */
export function useEnsureTracked() {
  const { bookmarkQuery, addBookmark } = useBookmarkApi('flight');
  const { getPushToStartToken } = useFlightLiveActivity();

  return async (flightId: string) => {
    const answer = await bookmarkQuery.refetch();
    if (answer.isSuccess && answer.data?.bookmarkList?.some(({ id }) => id === flightId)) return;
    const start = await getPushToStartToken();
    addBookmark(flightId, undefined, logError, start?.token);
  };
}
