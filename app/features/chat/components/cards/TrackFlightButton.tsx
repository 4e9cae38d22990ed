/*
 * Lets the user start or stop tracking a flight. Title, icon and the effect of a press all follow
 * `isTracked` of the record passed in, and no copy is kept here, so the button changes only when
 * its owner supplies a new record. `onChanged` is the owner's cue to do that, and it is passed on
 * within `refresh` to either bookmark call.
 */
import type { OperatingFlightSegment } from '@tarvo/api/records';
import { useBookmarkApi } from '@tarvo/core/domains/bookmarks/useBookmarkApi';
import { UNBOOKMARKABLE_STATUSES } from '@tarvo/core/domains/flights/trackButton';
import { useFlightLiveActivity } from '@tarvo/core/domains/flights/useFlightLiveActivity';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { debugLogger } from '@tarvo/core/logging/debugLogger';
import { useIsFirstPress } from '@tarvo/ui/hooks/useIsFirstPress';
import { GenericActionButton } from './GenericActionButton';

const debug = debugLogger('tarvo:app:screens:ChatRoomScreen:GenericFlightCard');

export function TrackFlightButton({
  flight,
  onChanged,
}: {
  flight: OperatingFlightSegment;
  onChanged(): void;
}) {
  const { t } = useSprintfTranslation();
  const { addBookmark, deleteBookMark, bookmarkQuery } = useBookmarkApi('flight');
  const { getPushToStartToken } = useFlightLiveActivity();
  const isFirstPress = useIsFirstPress();
  const { id, isTracked, statusLabel } = flight;

  // The bot is told the tracked flights with the next message, so their list is fetched too.
  function refresh() {
    onChanged();
    void bookmarkQuery.refetch();
  }

  async function toggle() {
    // The order matters: a flight without an id returns before it can use up the first press. The
    // guard also comes ahead of the token's `await`, so a second press during that wait is turned
    // away.
    if (!id || !isFirstPress()) return;
    if (isTracked) return deleteBookMark(id, refresh, (error) => debug('deleteBookMark error: %O', error));
    // Needed for adding alone, so untracking returns before it. If no token comes back, the
    // bookmark is still added, with undefined in its place.
    const startToken = (await getPushToStartToken())?.token;
    addBookmark(id, refresh, (error) => debug('addBookmark error: %O', error), startToken);
  }

  // The status label is put into lower case before the lookup, so an entry of
  // `UNBOOKMARKABLE_STATUSES` can match only if it is in lower case itself.
  return (
    <GenericActionButton
      title={t(isTracked ? 'chatbot_tracked_flight' : 'chatbot_track_flight')}
      rightIconUri={
        isTracked ? 'icTackButtonSelected/icTackButtonSelected' : 'icTackButtonNormal/icTackButtonNormal'
      }
      rightIconSize={18}
      isDisabled={UNBOOKMARKABLE_STATUSES.includes(statusLabel?.toLowerCase() ?? '')}
      onPress={toggle}
    />
  );
}
