/*
 * Chooses the translation key for the title of a bag's current status. The link status is judged
 * first, and only a settled link lets the history decide, through its first event worth showing.
 * The card's text uses the same filter, so both pass over the same events.
 */
import type {
  LuggoBaggageHistory,
  LuggoBaggageHistoryEvent,
  LuggoBaggageHistoryEventType,
} from '@tarvo/api/records';
import type { TranslationKey } from '@tarvo/i18n/keys';
import { lookUp } from '../../analytics/lookUp';
import { isLuggoFlightLinked } from './linkStatus';

/**
 * The `Record` type demands a title for each event type, so a type added to the records has to be
 * given one here before this compiles.
 */
const TITLE_KEYS: Record<LuggoBaggageHistoryEventType, TranslationKey> = {
  TAG_LINKED: 'baggage_history_event_linked_title_bold',
  TAG_UNLINKED: 'baggage_history_event_unlinked_title_bold',
  ARRIVAL_TAG_LANDED: 'baggage_history_event_landed_title_bold',
  DEPARTURE_TAG_LANDED: 'baggage_history_event_landed_title_bold',
  ARRIVAL_TAG_TRANSPORTING: 'baggage_history_event_transporting_title_bold',
  ARRIVAL_TAG_HALL: 'baggage_history_event_hall_title_bold',
  ARRIVAL_TAG_BELT: 'baggage_history_event_belt_title_bold',
  ARRIVAL_TAG_SHORT_SHIPPED: 'baggage_history_event_shortshipped_title_bold',
  DEPARTURE_TAG_SHORT_SHIPPED: 'baggage_history_event_shortshipped_title_bold',
  ARRIVAL_TAG_LAST_LUGGAGE: 'baggage_history_event_lastluggage_title_bold',
  ARRIVAL_TAG_DELAY: 'baggage_history_event_delayed_title_bold',
  TAG_STATUS_LOW_BATTERY: 'luggo_baggage_arrival_status_history_item_baggage_linked',
  UNKNOWN: 'luggo_baggage_arrival_status_history_item_baggage_linked',
};

/**
 * These two are skipped rather than ending the search, so an older or later event behind them can
 * still give the status.
 */
export const isShownEvent = ({ eventType }: LuggoBaggageHistoryEvent) =>
  eventType !== 'TAG_STATUS_LOW_BATTERY' && eventType !== 'UNKNOWN';

/** The title of a bag's current status, from the history record of the linked flight. */
export function mapLuggoBaggageHistoryEventTypeToBaggageHistoryTitleKey(
  history?: LuggoBaggageHistory | null,
  linkStatus?: string | null,
) {
  if (!isLuggoFlightLinked(linkStatus)) return null;
  // While the link is in progress the title is the linked one, whatever events the history already
  // holds.
  if (linkStatus === 'ASSOCIATION_PENDING' || linkStatus === 'ASSOCIATION_SENT') return TITLE_KEYS.TAG_LINKED;
  // A linked bag with no history, or with no event worth showing, gets the title listed under
  // `UNKNOWN`.
  return lookUp(TITLE_KEYS, history?.events.find(isShownEvent)?.eventType ?? 'UNKNOWN') ?? null;
}
