/*
 * Fetches the traffic statuses of the routes and maps each condition to the key of its text.
 */
import { trafficControllerGetTrafficRouteStatuses } from '@tarvo/api/operations';
import type { TrafficCondition } from '@tarvo/api/records';
import type { TranslationKey } from '@tarvo/i18n/keys';
import { useOperationQuery } from '../../http/payloadHooks';

/**
 * The Record type demands a key for every condition, so a new condition in the API type fails to
 * compile until it has a text here.
 */
export const TRAFFIC_CONDITION_KEYS: Record<TrafficCondition, TranslationKey> = {
  DELAY_FROM_AND_TO_AIRPORT: 'flight_details_traffic_status_delay_to_and_from_airport',
  DELAY_TO_AIRPORT: 'flight_details_traffic_status_delay_to_airport',
  DELAY_FROM_AIRPORT: 'flight_details_traffic_status_delay_from_airport',
  NO_DELAY: 'flight_details_traffic_status_normal',
};

export function useTransportGetTrafficRouteStatusesQuery() {
  return useOperationQuery({
    queryKey: ['trafficControllerGetTrafficRouteStatuses'],
    queryFn: () => trafficControllerGetTrafficRouteStatuses(),
  });
}
