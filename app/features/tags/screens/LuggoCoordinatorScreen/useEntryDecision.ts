import { useIsFocused } from '@react-navigation/native';
import type { LuggoTag, UserProfile } from '@tarvo/api/records';
import { useAuth } from '@tarvo/core/auth/authContext';
import { useIsConnected } from '@tarvo/core/device/useIsConnected';
import { tagsAtom } from '@tarvo/core/domains/bookmarks/bookmarkAtoms';
import {
  isTransferPending,
  luggoAccountTransferTimestampAtom,
} from '@tarvo/core/domains/tags/accountTransfer';
import { getActiveTags } from '@tarvo/core/domains/tags/tagModel';
import { useLuggoGetTagsQuery } from '@tarvo/core/domains/tags/useLuggoGetTagsQuery';
import { isUnanswered } from '@tarvo/core/http/question';
import { useTypedNavigation } from '@tarvo/core/navigation/useTypedNavigation';
import { unlessStalled, useIsWorthWaiting } from '@tarvo/core/startup/unlessStalled';
import { useLastHeard } from '@tarvo/core/storage/useLastHeard';
import { useAtom } from 'jotai';
import { useEffect, useEffectEvent, useRef, useState } from 'react';

type Destination =
  'LuggoAccountPendingTransferScreen' | 'LuggoCenterLandingScreen' | 'LuggoTrackMyBaggageScreen';

const pageFor = (tags?: LuggoTag[]): Destination =>
  getActiveTags(tags).length > 0 ? 'LuggoCenterLandingScreen' : 'LuggoTrackMyBaggageScreen';

/** The profile, loaded afresh: undefined until then, and null when nobody tells it. */
function useFreshProfile(isWanted: boolean) {
  const { isFetchingUserProfile, loadUserProfile, userProfile } = useAuth();
  const isOnItsWay = useIsWorthWaiting(isFetchingUserProfile);
  const [fresh, setFresh] = useState<UserProfile | null>();
  // Its own request raises and drops the flag that it waits for.
  const hasAsked = useRef(false);

  const load = useEffectEvent(async () => {
    if (hasAsked.current) return;
    hasAsked.current = true;
    setFresh((await unlessStalled(loadUserProfile())) ?? null);
  });
  const isReady = isWanted && !isOnItsWay;
  useEffect(() => {
    if (isReady) void load();
  }, [isReady]);

  return fresh === null ? userProfile : fresh;
}

/** Moves on as soon as it is known where to. Gives the question that this depends on. */
export function useEntryDecision() {
  const navigation = useTypedNavigation();
  const isFocused = useIsFocused();
  const isConnected = useIsConnected();
  const [transferredAt, setTransferredAt] = useAtom(luggoAccountTransferTimestampAtom);
  const isInTransfer = isTransferPending(transferredAt);
  const canAsk = isFocused && isConnected === true && !isInTransfer;
  const profile = useFreshProfile(canAsk);
  const [payload, tagsQuery] = useLuggoGetTagsQuery({ enabled: canAsk && profile !== undefined });
  const lastTags = useLastHeard(tagsAtom, payload?.tags);

  function chooseDestination(): Destination | undefined {
    if (isInTransfer) return 'LuggoAccountPendingTransferScreen';
    if (isConnected === false) return pageFor(lastTags);
    if (profile === undefined) return undefined;
    // Only a verified address can have tags, so they tell enough when the profile is not to be had.
    if (profile && !profile.isLuggoEmailVerified) return 'LuggoTrackMyBaggageScreen';
    if (tagsQuery.isPending || tagsQuery.isFetching || isUnanswered(tagsQuery)) return undefined;
    return pageFor(payload?.tags);
  }
  const answer = chooseDestination();

  // Nobody waits for a silent service to get to tags that the phone knows.
  const isAnswerComing = useIsWorthWaiting(canAsk && !answer && !isUnanswered(tagsQuery));
  const hasKnownTags = getActiveTags(lastTags).length > 0;
  const destination =
    answer ?? (canAsk && !isAnswerComing && hasKnownTags ? 'LuggoCenterLandingScreen' : undefined);

  useEffect(() => {
    if (tagsQuery.isSuccess) setTransferredAt((latest) => (isTransferPending(latest) ? latest : 0));
  }, [tagsQuery.isSuccess, setTransferredAt]);

  // A link can lead here while the destination is already open. Over another screen the decision waits.
  useEffect(() => {
    if (isFocused && destination) navigation.popTo(destination);
  }, [isFocused, destination, navigation]);

  return tagsQuery;
}
