/*
 * Turns a baggage event into a styled title with an optional bold part and an optional link. A
 * table built from the event and its flight gives the translated title, the substrings to mark and
 * the link action for each event type. formatEventStatus picks the matching entry, marks those
 * substrings and renders the result in a text variant that depends on the event's position.
 */
import type { LuggoBaggageHistoryEventType, OperatingFlightSegment } from '@tarvo/api/records';
import { lookUp } from '@tarvo/core/analytics/lookUp';
import type { LuggoHistoryEventView } from '@tarvo/core/domains/tags/historyRecords';
import type { Translate } from '@tarvo/core/language/useSprintfTranslation';
import { annotate } from '@tarvo/core/text/annotatedText';
import { COLORS } from '@tarvo/ui/tokens/colors';
import type { TextVariant } from '@tarvo/ui/tokens/textStyles';
import { StyleSheet } from 'react-native';
import { AttributedTypography } from '../../../components/AttributedTypography';

export interface EventContext {
  t: Translate;
  flight: OperatingFlightSegment;
  landingCity?: string | null;
  openFlight(): void;
  showBelt(belt: string): void;
}

/**
 * The bold and link parts are given as text to be found within title, so they have to match its
 * wording.
 */
interface EventStatus {
  title: string;
  titleBoldSubstring?: string;
  titleLinkSubstring?: string;
  titleLinkNavigator?(): void;
}

type BeltStage = 'transporting' | 'belt' | 'hall';
type Stage = BeltStage | 'linked' | 'unlinked' | 'landed' | 'shortshipped' | 'lastluggage' | 'delayed';

const UNKNOWN = '-';

/**
 * The Record type demands an entry for each event type, so a new type in the API fails to compile
 * until it is handled here.
 */
function EVENT_STATUS_MAPPING(
  event: LuggoHistoryEventView,
  context: EventContext,
): Record<LuggoBaggageHistoryEventType, EventStatus> {
  const { t, flight, landingCity, openFlight, showBelt } = context;
  const flightNumber = flight.operatingAirlineFlightNumber;
  const belt = event.belt ?? UNKNOWN;

  // The stage name completes the translation keys: 'belt' reads baggage_history_event_belt_title,
  // filled with the values, and baggage_history_event_belt_title_bold.
  const titled = (stage: Stage, ...values: string[]) => ({
    title: t(`baggage_history_event_${stage}_title`, ...values),
    titleBoldSubstring: t(`baggage_history_event_${stage}_title_bold`),
  });
  // The flight number is both the value put into the title and the substring to link, so the two
  // match.
  const ofLink = (stage: Stage) => ({
    ...titled(stage, flightNumber),
    titleLinkSubstring: flightNumber,
    titleLinkNavigator: openFlight,
  });
  // The map shows only the belts of this airport.
  const ofBelt = (stage: BeltStage) => ({
    ...titled(stage, belt, String(event.estimatedTime ?? UNKNOWN)),
    ...(flight.arrival && {
      titleLinkSubstring: t(`baggage_history_event_${stage}_title_link`, belt),
      // For a departing flight the spread value is falsy and adds nothing, so the title stays
      // without a link.
      titleLinkNavigator: () => showBelt(belt),
    }),
  });

  // Both landed types share one wording; the caller has already chosen the city by flight
  // direction.
  return {
    TAG_LINKED: ofLink('linked'),
    TAG_UNLINKED: ofLink('unlinked'),
    ARRIVAL_TAG_LANDED: titled('landed', landingCity ?? UNKNOWN),
    DEPARTURE_TAG_LANDED: titled('landed', landingCity ?? UNKNOWN),
    ARRIVAL_TAG_TRANSPORTING: ofBelt('transporting'),
    ARRIVAL_TAG_BELT: ofBelt('belt'),
    ARRIVAL_TAG_HALL: ofBelt('hall'),
    ARRIVAL_TAG_SHORT_SHIPPED: titled('shortshipped'),
    DEPARTURE_TAG_SHORT_SHIPPED: titled('shortshipped'),
    ARRIVAL_TAG_LAST_LUGGAGE: titled('lastluggage'),
    ARRIVAL_TAG_DELAY: titled('delayed'),
    TAG_STATUS_LOW_BATTERY: { title: UNKNOWN },
    UNKNOWN: { title: UNKNOWN },
  };
}

/**
 * The header size needs both flags. The earliest event of a past record, or a later event of the
 * current one, gets the small variant.
 */
function variantOf({ isEarliestEvent, isCurrentEvent, eventType }: LuggoHistoryEventView): TextVariant {
  if (!isEarliestEvent || !isCurrentEvent) return 'small3Bold';
  return eventType === 'TAG_UNLINKED' ? 'header4Heavy' : 'header4';
}

/**
 * An event type without an entry shows a dash. The bold mark is applied first and the link mark to
 * its result, and both repeat the base variant so that marked words keep the size of the title.
 */
export function formatEventStatus(event: LuggoHistoryEventView, context: EventContext) {
  const status = lookUp(EVENT_STATUS_MAPPING(event, context), event.eventType) ?? { title: UNKNOWN };
  const variant = variantOf(event);
  return (
    <AttributedTypography
      baseVariant={variant}
      annotationProps={{
        bold: { variant },
        link: { variant, style: styles.link, onPress: status.titleLinkNavigator },
      }}
    >
      {annotate(annotate(status.title, 'bold', status.titleBoldSubstring), 'link', status.titleLinkSubstring)}
    </AttributedTypography>
  );
}

const styles = StyleSheet.create({ link: { color: COLORS.darkBlue, textDecorationLine: 'underline' } });
