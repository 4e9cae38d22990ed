/*
 * Gives a function that logs a tap on a list item and then opens the detail screen for its kind. A
 * flight is passed on by its id, a ferry or coach as the whole record.
 */
import { useLogItemTap } from '@tarvo/core/analytics/useLogTap';
import { isFlightRecord, type TransportItem } from '@tarvo/core/domains/timetables/scheduleStore';
import { useTypedNavigation } from '@tarvo/core/navigation/useTypedNavigation';

export function useOpenDetail() {
  const navigation = useTypedNavigation();
  const logItemTap = useLogItemTap();

  return (item: TransportItem, isGoBack = false) => {
    // The order matters: flights go first, then a ferry is known by its own number field, and
    // whatever is left counts as a coach.
    if (isFlightRecord(item)) {
      logItemTap('flightListCard', { flight: item.iataOperatingAirlineFlightNumber, date: item.displayDate });
      navigation.navigate('GeneralStack', {
        screen: 'FlightInfoScreen',
        params: { flightId: item.id, isFromFlightList: !isGoBack, pageTrackingName: 'flightsDetail' },
      });
    } else if ('operatingAgentFerryNumber' in item) {
      logItemTap('shipListCard', { ferry: item.operatingAgentFerryNumber, scheduledDate: item.displayDate });
      navigation.navigate('GeneralStack', { screen: 'FerryInfoScreen', params: { ferryInfo: item } });
    } else {
      logItemTap('coachListCard', { operatingAgent: item.operatingAgent, scheduledDate: item.displayDate });
      navigation.navigate('GeneralStack', { screen: 'CoachInfoScreen', params: { coachInfo: item } });
    }
  };
}
