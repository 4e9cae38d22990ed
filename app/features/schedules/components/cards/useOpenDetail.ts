import type { EventParams } from '@tarvo/core/analytics/requests';
import { useTrackingHelper } from '@tarvo/core/analytics/useTrackingHelper';
import { useTypedNavigation } from '@tarvo/core/navigation/useTypedNavigation';
import { isFlightRecord, type TransportItem } from '@tarvo/core/transport/scheduleStore';

export function useOpenDetail() {
  const navigation = useTypedNavigation();
  const { logItemClick } = useTrackingHelper();
  const logTap = (clickEventName: string, eventParams: EventParams) =>
    logItemClick({ firebase: { clickEventName, eventType: 'tap', eventParams } });

  return (item: TransportItem, isGoBack = false) => {
    if (isFlightRecord(item)) {
      logTap('flightListCard', { flight: item.iataOperatingAirlineFlightNumber, date: item.displayDate });
      navigation.navigate('GeneralStack', {
        screen: 'FlightInfoScreen',
        params: { flightId: item.id, isFromFlightList: !isGoBack, pageTrackingName: 'flightsDetail' },
      });
    } else if ('operatingAgentFerryNumber' in item) {
      logTap('shipListCard', { ferry: item.operatingAgentFerryNumber, scheduledDate: item.displayDate });
      navigation.navigate('GeneralStack', { screen: 'FerryInfoScreen', params: { ferryInfo: item } });
    } else {
      logTap('coachListCard', { operatingAgent: item.operatingAgent, scheduledDate: item.displayDate });
      navigation.navigate('GeneralStack', { screen: 'CoachInfoScreen', params: { coachInfo: item } });
    }
  };
}
