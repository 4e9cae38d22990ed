/*
 * Draws one flight of the fallback source as a list card. The shared basics are spread first, so
 * the location, time and status set here win over props of the same name. A missing status label
 * becomes an empty string.
 */
import type { OperatingFlightSegment } from '@tarvo/api/records';
import { getFarAirport } from '@tarvo/core/domains/flights/flightStore';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { flightCardBasics } from '../../components/cards/cardProps';
import { TransportListCard } from '../../components/cards/TransportListCard';

/** The fallback source sends its own status words and colours. */
export function FlightVOTAListCard({ item }: { item: OperatingFlightSegment }) {
  const { t } = useSprintfTranslation();
  return (
    <TransportListCard
      {...flightCardBasics(item, t)}
      isVOTAMode
      location={getFarAirport(item)}
      time={{ value: item.displayTime }}
      status={{ value: item.votaStatusLabel ?? '', color: item.votaStatusColor, isBlink: item.statusIsBlink }}
    />
  );
}
