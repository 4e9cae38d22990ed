/*
 * Gathers the requests and the tracking call of the push flows into one object, so that code
 * outside React components can use them without calling hooks. The hooks return pairs, of which
 * the second item holds the query or mutation whose functions are handed on.
 */
import { useQueryClient } from '@tanstack/react-query';
import { useTrackingHelper } from '../../analytics/useTrackingHelper';
import { renewOperations } from '../../http/renewal';
import { useInbox } from '../inbox/useInbox';
import { renewTags } from '../tags/tagCache';
import {
  useProfileCreateEndPointsMutation,
  useProfileDeleteEndPointsMutation,
  useProfileEndPointsLazyQuery,
  useProfileUpdateEndPointsMutation,
} from './endPointQueries';
import {
  usePushNotificationHistoryStatusMutation,
  usePushSubscriptionSettingsMutation,
  usePushSubscriptionSettingsOptionsQuery,
} from './subscriptionSettings';

/** Fetches the message, and what it tells of. */
function useFetchNews() {
  const queryClient = useQueryClient();
  const { fetchMessages } = useInbox();
  // The messages are fetched for any type, even none. The type only decides what is renewed
  // besides.
  return (type?: string) => {
    void fetchMessages();
    // The "$" belongs to the first alternative alone: 'bookmarkQuery' must match in full, while
    // 'operatingFlightSegmentController' is enough as a beginning.
    if (type === 'flight') renewOperations(queryClient, /^(bookmarkQuery$|operatingFlightSegmentController)/);
    if (type?.startsWith('luggo')) renewTags(queryClient);
  };
}

/** Everything that the push flows need from hooks. */
export function usePushBackend() {
  // The mutateAsync functions give a promise that rejects on failure, so their callers must handle
  // it. postStatus is a plain mutate, which returns nothing and does not throw.
  return {
    readEndpoints: useProfileEndPointsLazyQuery()[1].refetch,
    createEndpoint: useProfileCreateEndPointsMutation()[1].mutateAsync,
    updateEndpoint: useProfileUpdateEndPointsMutation()[1].mutateAsync,
    deleteEndpoint: useProfileDeleteEndPointsMutation()[1].mutateAsync,
    readSettings: usePushSubscriptionSettingsOptionsQuery()[1].refetch,
    storeSettings: usePushSubscriptionSettingsMutation()[1].mutateAsync,
    postStatus: usePushNotificationHistoryStatusMutation()[1].mutate,
    fetchNews: useFetchNews(),
    logButtonClick: useTrackingHelper().logButtonClick,
  };
}

/**
 * Derived from the hook, so a function added there is part of the type at once.
 */
export type PushBackend = ReturnType<typeof usePushBackend>;
