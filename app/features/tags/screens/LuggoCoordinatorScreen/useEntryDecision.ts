import { useIsFocused } from '@react-navigation/native';
import { useAuth } from '@tarvo/core/auth/authContext';
import { useIsConnected } from '@tarvo/core/device/useIsConnected';
import {
  isTransferPending,
  luggoAccountTransferTimestampAtom,
} from '@tarvo/core/domains/tags/accountTransfer';
import { getActiveTags } from '@tarvo/core/domains/tags/tagModel';
import { useLuggoGetTagsLazyQuery } from '@tarvo/core/domains/tags/tagQueries';
import { useTypedNavigation } from '@tarvo/core/navigation/useTypedNavigation';
import { useAtom } from 'jotai';
import { useEffect, useEffectEvent, useRef, useState } from 'react';

type Destination =
  'LuggoAccountPendingTransferScreen' | 'LuggoCenterLandingScreen' | 'LuggoTrackMyBaggageScreen';

export function useEntryDecision() {
  const navigation = useTypedNavigation();
  const isFocused = useIsFocused();
  const isConnected = useIsConnected();
  const { isFetchingUserProfile, loadUserProfile } = useAuth();
  const [, tagsQuery] = useLuggoGetTagsLazyQuery();
  const [transferredAt, setTransferredAt] = useAtom(luggoAccountTransferTimestampAtom);
  const [destination, setDestination] = useState<Destination>();
  // The decision's own fetches raise and drop the flags that it waits for.
  const hasAttempted = useRef(false);

  async function decide(): Promise<Destination> {
    if (isTransferPending(transferredAt)) return 'LuggoAccountPendingTransferScreen';
    if (!isConnected) return 'LuggoTrackMyBaggageScreen';

    const profile = await loadUserProfile();
    const answer = await tagsQuery.refetch();
    if (answer.isSuccess) setTransferredAt((latest) => (isTransferPending(latest) ? latest : 0));
    const hasTags = getActiveTags(answer.data?.data?.data?.tags).length > 0;
    return hasTags && profile?.isLuggoEmailVerified
      ? 'LuggoCenterLandingScreen'
      : 'LuggoTrackMyBaggageScreen';
  }

  const isBusy = isFetchingUserProfile || tagsQuery.isFetching;
  const isReady = isFocused && isConnected !== null && (isTransferPending(transferredAt) || !isBusy);

  const attempt = useEffectEvent(() => {
    if (hasAttempted.current) return;
    hasAttempted.current = true;
    void decide().then(setDestination);
  });
  useEffect(() => {
    if (isReady) attempt();
  }, [isReady]);

  // A link can lead here while the destination is already open. Over another screen the decision waits.
  useEffect(() => {
    if (isFocused && destination) navigation.popTo(destination);
  }, [isFocused, destination, navigation]);
}
