/*
 * Shows where to go for a flight, labelled as baggage claim for an arrival and as gate for a
 * departure. The value, its predecessor and the map points all come from getGateOrBelt.
 */
import type { OperatingFlightSegment } from '@tarvo/api/records';
import { useLogTap } from '@tarvo/core/analytics/useLogTap';
import { getGateOrBelt } from '@tarvo/core/domains/flights/flightPlaces';
import { useOpenMap } from '@tarvo/core/domains/map/useOpenMap';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { LocationDisplay } from '@tarvo/ui/molecules/LocationDisplay';
import { TEST_IDS } from '@tarvo/ui/testIds';

export function GateOrBelt({ flight }: { flight: OperatingFlightSegment }) {
  const { t } = useSprintfTranslation();
  const logTap = useLogTap();
  const openMap = useOpenMap();
  // An undecided place has no value and shows the placeholder. The map button depends on poiIds
  // alone, so showOnMap runs with at least one id.
  const { value, previousValue, poiIds } = getGateOrBelt(flight);

  function showOnMap() {
    // Several points are logged as one comma-separated string, while the map receives the array.
    logTap('flightDetailMapIcon', { location: poiIds.join(',') });
    openMap(poiIds);
  }

  return (
    <LocationDisplay
      label={t(flight.arrival ? 'flight_details_baggage_claim' : 'flight_details_gate')}
      value={value ?? t('generic_empty_value_placeholder')}
      previousValue={previousValue}
      isShowLocationButton={poiIds.length > 0}
      onLocationPress={showOnMap}
      locationTestID={TEST_IDS.flightDetailPage.flightCard.GATE_OR_BAGGAGE_MAP_ICON}
    />
  );
}
