import type { OperatingFlightSegment } from '@tarvo/api/records';
import { getFirstDisplayDate } from '@tarvo/core/domains/flights/flightStore';
import type { TrackButtonStatus } from '@tarvo/core/domains/flights/trackButton';
import type { TransportItem, TransportType } from '@tarvo/core/domains/timetables/scheduleStore';
import type { Translate } from '@tarvo/core/language/useSprintfTranslation';

/** What a host may give to the card of any type. */
export interface ListCardProps<Item> {
  /** Without it the card is a skeleton. */
  item?: Item;
  isShadow?: boolean;
  /** Called before the detail screen opens. */
  onPress?(): void;
  testID?: string;
}

export interface TransportListCardProps extends ListCardProps<TransportItem> {
  type: TransportType;
  arrival?: boolean;
  operatorIconUrl?: string | null;
  operatingNumber?: string;
  codeShareNumbers?: string[];
  location?: string;
  gate?: string;
  time?: { value: string; previousValue?: string | null };
  /** Follows a changed time. */
  subValue?: string;
  isTimeVertical?: boolean;
  status?: { value: string; color?: string; isBlink?: boolean };
  /** The flight detail closes by a plain back, since no flight list lies under it. */
  isGoBack?: boolean;
  isSkeleton?: boolean;
  isVOTAMode?: boolean;
  trackButtonStatus?: TrackButtonStatus;
  onTrackButtonPress?(): void;
}

/** Such a flight has the taller card, and the list gives it the taller row. */
export const hasMovedToAnotherDay = (flight: OperatingFlightSegment) =>
  getFirstDisplayDate(flight) !== flight.displayDate;

/** What a flight's card shows whichever source the flight came from. */
export function flightCardBasics(flight: OperatingFlightSegment, t: Translate) {
  const place = (flight.arrival ? flight.baggageBelt : flight.gate) || t('generic_empty_value_placeholder');
  return {
    type: 'flight',
    item: flight,
    arrival: flight.arrival,
    operatingNumber: flight.operatingAirlineFlightNumber,
    codeShareNumbers: flight.codeShareFlights.map((share) => share.codeShareFlightNumber),
    gate: t(flight.arrival ? 'flight_list_item_belt' : 'flight_list_item_gate', place),
    isTimeVertical: hasMovedToAnotherDay(flight),
  } satisfies TransportListCardProps;
}
