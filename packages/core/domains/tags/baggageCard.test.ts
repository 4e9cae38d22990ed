/*
 * Pins the text of a bag's status card and the look of its progress line for given histories. The
 * order of the events matters to the text, which follows the first one worth showing, but not to
 * the steps, which only ask whether an event is present.
 */
import type { LuggoBaggageHistoryEventType as EventType, LuggoTag } from '@tarvo/api/records';
import { aFlight } from '@tarvo/testing/flights';
import { renderHookInApp } from '@tarvo/testing/render';
import { useSprintfTranslation } from '../../language/useSprintfTranslation';
import { baggageCardStatus } from './baggageCardStatus';
import { baggageSteps } from './baggageProgress';

type Signals = Pick<LuggoTag, 'battery' | 'location'>;

/**
 * Every event carries belt 5 and 8 minutes, so a text that leaves them out does so by its own
 * rule.
 */
const historyOf = (types: EventType[]) => ({
  flightIdentifier: 'a',
  events: types.map((eventType) => ({ eventType, recordTimestamp: 0, belt: '5', estimatedTime: 8 })),
});

async function statusOf(types: EventType[], arrival: boolean, tag?: Signals) {
  const { result } = await renderHookInApp(useSprintfTranslation);
  return baggageCardStatus(result.current.t, {
    flight: aFlight('a', { arrival }),
    history: historyOf(types),
    tag,
  });
}

// A low battery event is passed over for the one behind it, a departing bag is not reported as
// transporting, and of two telling events the first wins. No landed city is given, hence the "--"
// in the last case.
test.each<[EventType[], boolean, string]>([
  [[], true, 'Tracking bag on flight Q7101'],
  [['TAG_STATUS_LOW_BATTERY', 'ARRIVAL_TAG_TRANSPORTING'], true, 'Arriving at Belt 5 in 8 min(s)'],
  [['ARRIVAL_TAG_TRANSPORTING'], false, 'Tracking bag on flight Q7101'],
  [['ARRIVAL_TAG_BELT', 'ARRIVAL_TAG_LANDED'], true, 'Arrived at Belt 5'],
  [['DEPARTURE_TAG_LANDED'], false, 'Arrived at --'],
])('after %j (arrival: %s) the card reads "%s"', async (types, arrival, text) => {
  expect(await statusOf(types, arrival)).toBe(text);
});

/**
 * A negative number of minutes puts the sighting ahead of the phone's clock.
 */
const seen = (level: number, minutesAgo: number): Signals => ({
  battery: { level },
  location: {
    name: 'XHO',
    lat: 0,
    long: 0,
    lastUpdatedTimestamp: new Date(Date.now() - minutesAgo * 60_000).toISOString(),
  },
});

// Level 30 already counts as empty and 31 does not. Ages are rounded down, so 90 minutes read as 1
// hour and 30 hours as 1 day, while a sighting 20 minutes ahead reads as 0 minutes.
test.each<[Signals, string]>([
  [{}, 'check-in baggage'],
  [{ battery: { level: 31 } }, 'check-in baggage'],
  [seen(30, 5), 'out of battery'],
  [seen(31, 58), 'XHO 58 min'],
  [seen(31, 90), 'XHO 1 hour'],
  [seen(31, 30 * 60), 'XHO 1 day'],
  [seen(31, -20), 'XHO 0 min'],
])('a bag left behind is explained by its tag (%#)', async (tag, text) => {
  expect(await statusOf(['ARRIVAL_TAG_SHORT_SHIPPED'], true, tag)).toContain(text);
});

// Belt and landed without transporting leave the last step grey, because the step before it is
// missing. An empty place holds nothing back, so the basic line lights up on the belt event alone.
test.each<[string, boolean, EventType[], string]>([
  ['LEISURE_TAG', true, [], 'lit gap grey'],
  ['LEISURE_TAG', true, ['ARRIVAL_TAG_BELT'], 'lit gap lit'],
  ['LGP_BUSINESS_TAG', true, ['ARRIVAL_TAG_TRANSPORTING', 'ARRIVAL_TAG_LANDED'], 'lit lit grey'],
  ['LGP_BUSINESS_TAG', true, ['ARRIVAL_TAG_BELT', 'ARRIVAL_TAG_LANDED'], 'lit grey grey'],
  ['LGP_BUSINESS_TAG', false, ['DEPARTURE_TAG_SHORT_SHIPPED'], 'lit! gap grey'],
])('the steps of a %s (arrival: %s) after %j are: %s', (style, arrival, types, looks) => {
  const steps = baggageSteps({ style }, arrival, historyOf(types)).map(({ label, isHighlight, isWarning }) =>
    label ? `${isHighlight ? 'lit' : 'grey'}${isWarning ? '!' : ''}` : 'gap',
  );
  expect(steps.join(' ')).toBe(looks);
});
