/*
 * Makes up the state of traffic on the airport roads and offers it both as an operation and as a
 * small web page. Both ask currentCondition, so they agree as long as the clock stays within the
 * same hour.
 */
import type { TrafficCondition } from '@tarvo/api/records';
import { Hono } from 'hono';
import { html } from 'hono/html';
import { HOUR_MS } from '../../frame/airportClock';
import { now } from '../../frame/clock';
import { pageLayout } from '../../frame/pageLayout';
import { seededRandom } from '../../frame/random';
import { defineService } from '../../frame/service';

const DELAYS = ['DELAY_TO_AIRPORT', 'DELAY_FROM_AIRPORT', 'DELAY_FROM_AND_TO_AIRPORT'] as const;

function currentCondition(): TrafficCondition {
  // The seed changes only when the clock enters a new hour, so repeated calls agree without any
  // stored state. At 2.5 hours the seed is 'traffic 2', and it stays so until 3.
  const random = seededRandom(`traffic ${Math.floor(now() / HOUR_MS)}`);
  return random.chance(0.3) ? random.pick(DELAYS) : 'NO_DELAY';
}

const mapSite = new Hono().get('/traffic', (context) => {
  const report = currentCondition() === 'NO_DELAY' ? 'Traffic is flowing freely' : 'There are delays';
  return context.html(
    pageLayout(
      { site: 'Maps', title: 'Live traffic', lang: 'en' },
      html`<p>${report} on the airport roads.</p>`,
    ),
  );
});

export default defineService({
  operations: { trafficControllerGetTrafficRouteStatuses: () => ({ condition: currentCondition() }) },
  sites: { maps: mapSite },
});
