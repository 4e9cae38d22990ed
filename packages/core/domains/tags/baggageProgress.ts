/*
 * Works out a bag's progress line from its event history. The tag's style and the direction pick a
 * journey, whose rules name the event that completes a step and the one that puts a warning on it.
 * The rules are then checked against the events, whose order plays no part.
 */
import type { LuggoBaggageHistory, LuggoBaggageHistoryEventType, LuggoTag } from '@tarvo/api/records';
import type { TranslationKey } from '@tarvo/i18n/keys';
import { isLuggoPro } from './tagModel';

interface StepRule {
  label: TranslationKey;
  /** A step without one has always occurred. */
  occursOn?: LuggoBaggageHistoryEventType;
  warnsOn?: LuggoBaggageHistoryEventType;
}

const TRACKED: StepRule = { label: 'baggage_card_flight_progress_tracked' };
const RECLAIM: StepRule = { label: 'baggage_card_flight_progress_reclaim', occursOn: 'ARRIVAL_TAG_BELT' };

/** Null leaves a step's place empty. */
const JOURNEYS = {
  basic: [TRACKED, null, RECLAIM],
  proArrival: [
    {
      label: 'baggage_card_flight_progress_arrive',
      occursOn: 'ARRIVAL_TAG_LANDED',
      warnsOn: 'ARRIVAL_TAG_SHORT_SHIPPED',
    },
    { label: 'baggage_card_flight_progress_deliver', occursOn: 'ARRIVAL_TAG_TRANSPORTING' },
    RECLAIM,
  ],
  proDeparture: [
    { ...TRACKED, warnsOn: 'DEPARTURE_TAG_SHORT_SHIPPED' },
    null,
    { label: 'baggage_card_flight_progress_landed', occursOn: 'DEPARTURE_TAG_LANDED' },
  ],
} satisfies Record<string, (StepRule | null)[]>;

/** The three places of a bag's progress line. A step lights up only when the one before it has occurred too. */
export function baggageSteps(
  tag: Pick<LuggoTag, 'style'>,
  isArrival: boolean,
  { events }: LuggoBaggageHistory,
) {
  const proJourney = isArrival ? JOURNEYS.proArrival : JOURNEYS.proDeparture;
  // The direction matters only to a pro tag; any other gets the basic journey both ways.
  const rules: (StepRule | null)[] = isLuggoPro(tag) ? proJourney : JOURNEYS.basic;
  const has = (type?: LuggoBaggageHistoryEventType) => events.some(({ eventType }) => eventType === type);
  // An empty place counts as occurred, and so does the missing one before the first step, so
  // neither holds back the step after it.
  const hasOccurred = (rule?: StepRule | null) => !rule?.occursOn || has(rule.occursOn);

  // For an arriving pro bag with landed and belt events but no transporting one, only the first
  // step lights up: the second has not occurred, and the third waits for it although its own event
  // is there.
  return rules.map((rule, index) => ({
    label: rule?.label,
    isHighlight: hasOccurred(rule) && hasOccurred(rules[index - 1]),
    isWarning: has(rule?.warnsOn),
    followsGap: rules[index - 1] === null,
  }));
}
