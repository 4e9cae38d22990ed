/*
 * Joins the shared schedule logic to the list view for one transport type. The configuration goes
 * into the shared hook, which returns the header's settings, the refreshing flag and the refetch;
 * the header hook takes the first and the list view the other two.
 */
import { useLogPageEvent } from '@tarvo/core/analytics/useTrackingHelper';
import type { TransportListConfig } from '@tarvo/core/domains/schedules/listConfig';
import { useChatbotEnabled } from '@tarvo/ui/hooks/useChatbotEnabled';
import { useHeaderNavigationV2 } from '@tarvo/ui/hooks/useHeaderNavigationV2';
import { useSharedTransportLogic } from '../hooks/useSharedTransportLogic';
import { TransportListView } from './listView/TransportListView';

/** The whole of a coach or ferry list screen, given its configuration. */
export function TimetableList({ config }: { config: TransportListConfig }) {
  const { headerConfig, isRefreshing, refetch } = useSharedTransportLogic(config);
  const isChatbotEnabled = useChatbotEnabled();
  useHeaderNavigationV2(headerConfig);
  // The transport type doubles as the page name in analytics.
  useLogPageEvent({ pageName: config.type, firebase: { eventType: 'screen' } });

  return (
    <TransportListView
      type={config.type}
      isRefreshing={isRefreshing}
      onRefresh={refetch}
      isChatbotEnabled={isChatbotEnabled}
    />
  );
}
