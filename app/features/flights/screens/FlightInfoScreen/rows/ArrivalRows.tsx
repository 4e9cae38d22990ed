/*
 * Shows the parking stand and the arrival hall of a flight as two cards. Both values pass through
 * one helper that puts a placeholder where there is nothing to show. The hall card also opens the
 * map when the hall can be turned into a map point.
 */
import type { OperatingFlightSegment } from '@tarvo/api/records';
import { useIsConnected } from '@tarvo/core/device/useIsConnected';
import { convertToKDXHall } from '@tarvo/core/domains/map/identifiers';
import { useOpenMap } from '@tarvo/core/domains/map/useOpenMap';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { detailRowStyles } from '@tarvo/ui/molecules/detailRowStyles';
import { InfoCard } from '@tarvo/ui/molecules/InfoCard';
import { TEST_IDS } from '@tarvo/ui/testIds';
import { useTerminalSuffix } from './useTerminalSuffix';

/** Stand and hall change at short notice, so offline they are not shown. */
export function ArrivalRows({ flight }: { flight: OperatingFlightSegment }) {
  const { t, tFromData } = useSprintfTranslation();
  const isConnected = useIsConnected();
  const openMap = useOpenMap();
  const terminal = useTerminalSuffix(flight.terminal);
  // Null, undefined and an empty string give the placeholder too, not just a lost connection.
  const live = (value?: string | null) => (isConnected && value) || t('generic_empty_value_placeholder');

  const hall = flight.baggageHall?.toUpperCase();
  // The translation key uses the lower-case hall and the fallback the upper-case one: "b" looks up
  // flight_details_arrival_hall_b, and shows "B" if that has no text.
  const hallName = hall && (tFromData(`flight_details_arrival_hall_${hall.toLowerCase()}`) || hall);
  // Without a point the card gets neither the location icon nor a press handler, so it never
  // offers a map it cannot open. The connection plays no part in this.
  const hallPoint = hall && convertToKDXHall(hall);

  return (
    <>
      <InfoCard
        leftIcon="icCarpark40/icCarpark40"
        title={t('flight_details_parking_stand')}
        value={live(flight.parkingStand)}
      />
      <InfoCard
        leftIcon="icArrival/ic_arrival"
        title={t('flight_details_arrival_hall')}
        value={live(hallName) + terminal}
        cardContainerStyle={detailRowStyles.separated}
        testID={hall ? TEST_IDS.flightDetailPage.arrival.ARRIVALS_HALL_MAP_ICON : undefined}
        icon={hallPoint ? 'location-outline' : undefined}
        onPress={hallPoint ? () => openMap([hallPoint]) : undefined}
      />
    </>
  );
}
