/*
 * Turns a tag's link status and the history of its bag into one translated line. Failed links and
 * failed unlinkings are settled first, from the status alone; otherwise the history record of the
 * linked flight supplies the text.
 */
import type { LuggoTag } from '@tarvo/api/records';
import type { TranslationKey } from '@tarvo/i18n/keys';
import { mapLuggoBaggageHistoryEventTypeToBaggageHistoryTitleKey } from './baggageStatus';
import { useLuggoGetBaggageHistoryQuery } from './tagQueries';

interface StatusLine {
  textKey: TranslationKey;
  isFailure: boolean;
}

/** What a tag's row says about its link or its bag. Nothing for a tag without a flight. */
export function useLuggoStatusLine({ id, linkedFlight }: LuggoTag): StatusLine | undefined {
  // Runs before the early return because hooks must be called in the same order on every render.
  const [payload] = useLuggoGetBaggageHistoryQuery(id);
  if (!linkedFlight) return undefined;

  const { linkStatus, flightIdentifier } = linkedFlight;
  if (linkStatus === 'ASSOCIATION_FAILED')
    return { textKey: 'luggo_flight_card_link_failed', isFailure: true };
  if (linkStatus === 'DISSOCIATION_FAILED')
    return { textKey: 'luggo_flight_card_unlink_failed', isFailure: true };

  // The history may hold other flights, whose events must not show here. While it loads the record
  // is undefined, and the link status alone decides.
  const record = payload?.history?.find((candidate) => candidate.flightIdentifier === flightIdentifier);
  const textKey = mapLuggoBaggageHistoryEventTypeToBaggageHistoryTitleKey(record, linkStatus);
  return textKey ? { textKey, isFailure: false } : undefined;
}
