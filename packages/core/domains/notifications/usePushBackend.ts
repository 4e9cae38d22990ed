import { useTrackingHelper } from '../../analytics/useTrackingHelper';
import { useInbox } from '../inbox/useInbox';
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

/** Everything that the push flows need from hooks. */
export function usePushBackend() {
  return {
    readEndpoints: useProfileEndPointsLazyQuery()[1].refetch,
    createEndpoint: useProfileCreateEndPointsMutation()[1].mutateAsync,
    updateEndpoint: useProfileUpdateEndPointsMutation()[1].mutateAsync,
    deleteEndpoint: useProfileDeleteEndPointsMutation()[1].mutateAsync,
    readSettings: usePushSubscriptionSettingsOptionsQuery()[1].refetch,
    storeSettings: usePushSubscriptionSettingsMutation()[1].mutateAsync,
    postStatus: usePushNotificationHistoryStatusMutation()[1].mutate,
    fetchMessages: useInbox().fetchMessages,
    logButtonClick: useTrackingHelper().logButtonClick,
  };
}

export type PushBackend = ReturnType<typeof usePushBackend>;
