/*
 * Gives the lists a function that deletes a flight's bookmark and, on request, first sets off the
 * unlinking of its baggage tags. Without a connection it shows the failure message and sends
 * nothing. A failed deletion shows the same message, and a successful one fetches the bookmarks
 * again.
 */
import { useBookmarkApi } from '@tarvo/core/domains/bookmarks/useBookmarkApi';
import { tagsLinkedTo } from '@tarvo/core/domains/tags/linkedTags';
import { linkOf, useLuggoBatchDeleteFlightLinksMutation } from '@tarvo/core/domains/tags/linkMutations';
import { useLuggoGetTagsQuery } from '@tarvo/core/domains/tags/useLuggoGetTagsQuery';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { network } from '@tarvo/platform/network';
import { useSnackbar } from '@tarvo/ui/providers/snackbar/snackbarContext';

/** Stops tracking a flight from a list. */
export function useUntrackFlight() {
  const { t } = useSprintfTranslation();
  const { showSnackbar } = useSnackbar();
  const { bookmarkQuery, deleteBookMark } = useBookmarkApi('flight');
  const [tagList] = useLuggoGetTagsQuery({ enabled: false });
  const [, unlinking] = useLuggoBatchDeleteFlightLinksMutation();

  const showFailure = () =>
    showSnackbar({ type: 'error', message: t('flight_details_untrack_flight_failed_error_message') });

  function unlinkTags(flightId: string) {
    const tags = tagsLinkedTo(flightId, tagList?.tags);
    // A flight without linked tags sends no batch at all.
    if (tags.length > 0) unlinking.mutate(tags.map(linkOf));
  }

  return (flightId: string, shouldUnlinkTags: boolean) => {
    if (!network.isConnected()) {
      showFailure();
      return;
    }
    // unlinkTags returns no promise, so the deletion below does not wait for the links to be gone.
    if (shouldUnlinkTags) unlinkTags(flightId);
    deleteBookMark(flightId, () => void bookmarkQuery.refetch(), showFailure);
  };
}
