/*
 * Adds the flight to the traveller's bookmarks or removes it. toggle is the entry for a press: it
 * takes the lock, then asks about untracking, refuses, or sends the request. The removal itself is
 * in untrack, apart from toggle, which only opens the sheet that asks. After either succeeds, the
 * bookmark list and the flight are both fetched again, as the tracked flag comes from the flight
 * and not from local state.
 */
import { useAuth } from '@tarvo/core/auth/authContext';
import { useBookmarkApi } from '@tarvo/core/domains/bookmarks/useBookmarkApi';
import { useFlightLiveActivity } from '@tarvo/core/domains/flights/useFlightLiveActivity';
import { usePersonaData } from '@tarvo/core/domains/home/personas/usePersonaData';
import { useEnableMapSdk } from '@tarvo/core/domains/map/useEnableMapSdk';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { rememberPage } from '@tarvo/core/navigation/front';
import { useIsWorthWaiting } from '@tarvo/core/startup/unlessStalled';
import type { TranslationKey } from '@tarvo/i18n/keys';
import { IndoorMapModule } from '@tarvo/platform/indoorMap';
import { network } from '@tarvo/platform/network';
import { useSnackbar } from '@tarvo/ui/providers/snackbar/snackbarContext';
import { useState } from 'react';
import type { AfterTracking } from './useAfterTracking';
import type { FlightEvents } from './useFlightEvents';
import type { FlightTags } from './useFlightTags';
import type { Overlays } from './useOverlays';
import { usePressLock } from './usePressLock';
import type { ShownFlight } from './useShownFlight';

const MAX_TRACKED_FLIGHTS = 35;
const LIMIT_MESSAGE = "You've reached the maximum number of flights that can be tracked";
const MAP_TRIGGER = 'trigger2b_trackedFlight_whileAtAirport';

interface Collaborators {
  overlays: Overlays;
  events: FlightEvents;
  tags: FlightTags;
  next: AfterTracking;
}

/** Tracks and untracks the flight. Whether it is tracked is always read from its stored record. */
export function useFlightTracking(shown: ShownFlight, { overlays, events, tags, next }: Collaborators) {
  const { flight } = shown;
  const { t } = useSprintfTranslation();
  const { showSnackbar } = useSnackbar();
  // Empty while there is no profile. isAwaitingProfile is built on that, and makes the plain track
  // button show as loading.
  const userId = useAuth().userProfile?.id ?? '';
  const isAwaitingProfile = useIsWorthWaiting(!userId);
  const bookmarks = useBookmarkApi('flight');
  const isAwaitingList = useIsWorthWaiting(bookmarks.bookmarkQuery.isFetching);
  const { getPushToStartToken } = useFlightLiveActivity();
  const { enableMapSdkIfNeeded } = useEnableMapSdk();
  const { setIsUserLastAction } = usePersonaData();
  const { isLocked, takeLock } = usePressLock();
  // Tells which button the last track request came from, so that the sending state is shown on
  // that one.
  const [isWithBag, setIsWithBag] = useState(false);

  const showFailure = (key: TranslationKey) => showSnackbar({ type: 'error', message: t(key) });

  async function sendTrack(id: string, withBag: boolean) {
    // Taken before the first await, while this page is surely the one in front. Taken later, it
    // could remember a page the traveller has since moved to.
    const isStillThere = rememberPage();
    function onTracked() {
      // The refetches and the map monitoring run even when the traveller has left the page. Only
      // the follow-up sheets and screens depend on isStillThere.
      setIsUserLastAction(false);
      void bookmarks.bookmarkQuery.refetch();
      // A slow answer must not pull back a traveller who has moved on.
      if (isStillThere()) next.onTracked(withBag);
      shown.refetch();
      IndoorMapModule.setEnableMonitoring(true, id, userId);
      void enableMapSdkIfNeeded(MAP_TRIGGER);
    }
    function onFailure() {
      showFailure('flight_details_track_flight_failed_error_message');
      next.askForPushIfNeeded();
    }

    setIsWithBag(withBag);
    // addBookmark sends this token along, so it has to be awaited first. Without one, undefined is
    // passed and the flight is still tracked.
    const liveActivity = await getPushToStartToken();
    bookmarks.addBookmark(id, onTracked, onFailure, liveActivity?.token);
    events.logPageTap(withBag ? 'trackFlightAndBag' : 'track');
  }

  function toggle({ withBag = false } = {}) {
    // The flight is tested before the lock, so a press with no flight does not use the lock up.
    // Past this point the lock is held whichever branch follows, even one that only shows a
    // message.
    if (!flight || !takeLock()) return;
    // A tracked flight is handled before the limit, so that a traveller with a full list can still
    // remove one. With 34 bookmarks another is sent, with 35 the limit message shows, and a list
    // not yet loaded counts as 0.
    if (flight.isTracked) overlays.open('untrack');
    else if ((bookmarks.bookmarkRes?.bookmarkList?.length ?? 0) >= MAX_TRACKED_FLIGHTS)
      overlays.setError(LIMIT_MESSAGE);
    else if (!network.isConnected()) showFailure('flight_details_track_flight_failed_error_message');
    else void sendTrack(flight.id, withBag);
  }

  function untrack() {
    if (!flight?.id) return;
    const { id } = flight;
    const reportFailure = () => showFailure('flight_details_untrack_flight_failed_error_message');
    // Tested before anything is sent, so offline neither the bookmark nor the tag links are
    // touched and no tap is logged.
    if (!network.isConnected()) return reportFailure();

    // The flight is fetched again only after the map step has finished, while the bookmark list is
    // not waited for.
    async function onUntracked() {
      void bookmarks.bookmarkQuery.refetch();
      await enableMapSdkIfNeeded(MAP_TRIGGER);
      shown.refetch();
    }

    bookmarks.deleteBookMark(id, onUntracked, reportFailure);
    events.logPageTap('untrack');
    tags.unlink();
  }

  // Covers adding and removing. During a track with bag, isBusy leaves sending out and
  // isBusyWithBag takes it up, and the latter also lasts while the bookmark list is being fetched.
  const isSending = bookmarks.addBookmarkMutate.isPending || bookmarks.deleteBookmarkMutate.isPending;
  return {
    toggle,
    untrack,
    isLocked,
    isBusy: (!isWithBag && isSending) || isAwaitingProfile || next.isAwaitingOffers,
    isBusyWithBag: isWithBag && (isSending || isAwaitingList),
  };
}
