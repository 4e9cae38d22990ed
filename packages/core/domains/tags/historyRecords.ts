/*
 * Prepares a tag's baggage history for display, split by whether a record belongs to the linked
 * flight. Each record keeps its flight identifier, while its events are filtered, given a
 * formatted time and marked for emphasis. The order of the incoming history is kept throughout.
 */
import type {
  LuggoBaggageHistory,
  LuggoBaggageHistoryEvent,
  LuggoBaggageHistoryEventType,
} from '@tarvo/api/records';
import { partition } from 'es-toolkit';
import { formatShortDisplayDateTime } from '../../dates/displayTexts';
import type { LanguageCode } from '../../language/languages';
import { isShownEvent } from './baggageStatus';

export interface LuggoHistoryEventView
  extends Pick<LuggoBaggageHistoryEvent, 'eventType' | 'belt' | 'estimatedTime'> {
  recordTimeString: string;
  /**
   * True for every event of the linked flight, not just for the latest one.
   */
  isCurrentEvent: boolean;
  isImportantEvent: boolean;
  /** Stands out: the event at the head of the linked flight's timeline. */
  isEarliestEvent: boolean;
}

export interface LuggoHistoryRecordView {
  flightIdentifier: string;
  events: LuggoHistoryEventView[];
}

const IMPORTANT = new Set<LuggoBaggageHistoryEventType>([
  'ARRIVAL_TAG_SHORT_SHIPPED',
  'DEPARTURE_TAG_SHORT_SHIPPED',
]);

/** The records of the flight to which the tag is linked now, and all the others. */
export function splitHistory(history: LuggoBaggageHistory[], linkedFlightId: string, language: LanguageCode) {
  // The index is counted after hidden events are filtered out, so the mark goes to the first event
  // that is shown. If the first record has none to show, no event gets it, even when a second
  // record follows.
  const toViews = (records: LuggoBaggageHistory[], isCurrentEvent: boolean) =>
    records.map(
      ({ flightIdentifier, events }, recordIndex): LuggoHistoryRecordView => ({
        flightIdentifier,
        events: events
          .filter(isShownEvent)
          .map(({ eventType, belt, estimatedTime, recordTimestamp = 0 }, index) => ({
            eventType,
            belt,
            estimatedTime,
            recordTimeString: formatShortDisplayDateTime(recordTimestamp, language),
            isCurrentEvent,
            isImportantEvent: IMPORTANT.has(eventType),
            isEarliestEvent: isCurrentEvent && recordIndex === 0 && index === 0,
          })),
      }),
    );

  // Spaces around either identifier are ignored, as they would otherwise move the linked flight's
  // records among the past ones.
  const [current, past] = partition(
    history,
    (record) => record.flightIdentifier.trim() === linkedFlightId.trim(),
  );
  return { current: toViews(current, true), past: toViews(past, false) };
}
