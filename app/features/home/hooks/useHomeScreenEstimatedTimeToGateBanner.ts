/*
 * Turns the tracked flights into at most one banner about a long walk to a gate. The walk that is
 * found supplies the terminal and gate for the message, and the gate to show on the map when
 * pressed. With no walk the item is undefined.
 */
import { StackActions } from '@react-navigation/native';
import { findLongWalk, gateIdOf } from '@tarvo/core/domains/bookmarks/departureNotices';
import type { TrackedFlightItem } from '@tarvo/core/domains/bookmarks/trackedFlights';
import { convertToKDXGate, convertToKDXParamPoiIds } from '@tarvo/core/domains/map/identifiers';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { useThrottledNavigation } from '@tarvo/core/navigation/useThrottledNavigation';

export function useHomeScreenEstimatedTimeToGateBanner(
  bookmarkedFlightList: TrackedFlightItem[],
  isTrackedFlightInfoBannerConfigLoading: boolean,
) {
  const { t } = useSprintfTranslation();
  // A push adds another map each time, so the throttle of two seconds keeps a double press from
  // stacking two.
  const navigation = useThrottledNavigation(2000);
  const walk = isTrackedFlightInfoBannerConfigLoading
    ? undefined
    : findLongWalk(bookmarkedFlightList.map(({ flight }) => flight));

  function showOnMap(gate: string) {
    const params = convertToKDXParamPoiIds([convertToKDXGate(gateIdOf(gate))]);
    navigation.dispatch(StackActions.push('MapStack', { screen: 'MapScreen', params }));
  }

  // Terminal 2 would select the key home_estimated_time_to_gate_t2_banner_message.
  return {
    estimatedTimeToGateBannerItem: walk && {
      message: t(`home_estimated_time_to_gate_t${walk.terminal}_banner_message`, walk.gate),
      onPress: () => showOnMap(walk.gate),
    },
  };
}
