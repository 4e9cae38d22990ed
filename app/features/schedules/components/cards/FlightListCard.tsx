/*
 * Turns one operating flight into the props of the shared transport card, or shows a flight
 * skeleton while there is no flight. Memoised, the outer component renders again when a prop or a
 * hook of its own changes, and it has no hooks. The lookups of airport, airline, status and
 * tracking run in an inner component that exists just for a known flight.
 */
import type { OperatingFlightSegment } from '@tarvo/api/records';
import { convertTimestampToLocaleDate } from '@tarvo/core/dates/displayTexts';
import { useFlightMetaUtil } from '@tarvo/core/domains/flights/useFlightMetaUtil';
import { useFlightStatusText } from '@tarvo/core/domains/flights/useFlightStatusText';
import { useLanguage } from '@tarvo/core/language/useLanguage';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { memo } from '@tarvo/ui/memo';
import { colorByName } from '@tarvo/ui/tokens/colors';
import { type UntrackRequest, useFlightTrackButton } from '../../hooks/useFlightTrackButton';
import { flightCardBasics, type ListCardProps } from './cardProps';
import { TransportListCard } from './TransportListCard';

interface FlightListCardProps extends ListCardProps<OperatingFlightSegment> {
  isGoBack?: boolean;
  onRequestUntrackWhenLinked?: UntrackRequest;
}

export const FlightListCard = memo(function FlightListCard({ item, ...props }: FlightListCardProps) {
  return item ? <KnownFlightCard {...props} item={item} /> : <TransportListCard type="flight" isSkeleton />;
});

/**
 * Each hook below works on a flight, so they live apart from the skeleton branch. When the item
 * arrives, this component mounts afresh and the order of hooks stays valid.
 */
function KnownFlightCard({
  item,
  onRequestUntrackWhenLinked,
  ...props
}: FlightListCardProps & { item: OperatingFlightSegment }) {
  const { t } = useSprintfTranslation();
  const language = useLanguage();
  // The first port on the way is taken, and a flight without any gives an undefined `via`, which
  // leaves the plain city as location.
  const { airport, viaPorts: [via] = [], getAirline } = useFlightMetaUtil(item);
  const city = airport?.city ?? '';
  const statusText = useFlightStatusText(item);
  const { trackButtonStatus, handleTrackButtonPress } = useFlightTrackButton(
    item.id,
    onRequestUntrackWhenLinked,
  );
  // A changed day adds the current date in brackets after the time; an equal one adds an empty
  // string.
  const isSameDay = item.previousDisplayDate === item.displayDate;

  return (
    <TransportListCard
      {...props}
      {...flightCardBasics(item, t)}
      operatorIconUrl={getAirline(item.iataOperatingAirline)?.squareLogo?.url}
      // The list can be narrowed to a stop, which then has to be seen.
      location={via?.city ? t('flight_bookmarked_via_city', city, via.city) : city}
      time={{ value: item.displayTime, previousValue: item.previousDisplayTime }}
      subValue={isSameDay ? '' : ` (${convertTimestampToLocaleDate(item.displayDate, language, false)})`}
      status={{ value: statusText, color: colorByName(item.statusColor ?? ''), isBlink: item.statusIsBlink }}
      trackButtonStatus={trackButtonStatus}
      onTrackButtonPress={handleTrackButtonPress}
    />
  );
}
