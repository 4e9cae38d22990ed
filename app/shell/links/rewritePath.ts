import { TRANSPORT_FROM_TO_TABS } from '@tarvo/core/domains/transport/tabs';
import { pick } from 'es-toolkit';
import { parseAppPath } from './appPath';

const { AIRPORT_TRANSPORT, PARKING, VALET } = TRANSPORT_FROM_TO_TABS;

/** Matched against the whole path, query included. */
const DEEP_LINK_SCREENS = new Map([
  ['localtransport', `transportFromToAirport/${AIRPORT_TRANSPORT}`],
  ['localtransport/taxi', 'contentful/taxis'],
  ['localtransport/ael', 'contentful/airport_express'],
  ['luggopro/instructions', 'luggo/instructions/true/false'],
  ['luggo/instructions', 'luggo/instructions/false/false'],
  ['carpark/availability', `transportFromToAirport/${PARKING}`],
  ['valetparking/booking', `transportFromToAirport/${VALET}`],
]);

/** The first rule that matches applies. */
const QUERY_REWRITES = [
  { from: /^flightDetailInfo/, keys: ['flightID'], to: 'flightInfo' },
  { from: /^flightDetail/, keys: ['flightID', 'flightNO', 'flightSchedule', 'flightType'], to: 'flightInfo' },
  { from: /^ferryDetails/, keys: ['ferryID'], to: 'ferryInfo' },
  { from: /^coachDetails/, keys: ['coach'], to: 'coachInfo' },
  { from: /^shopdetail/, keys: ['externalId'], to: 'shopDetail' },
  { from: /^contentPage/, keys: ['pageId'], to: 'contentful' },
  // "map/<places>" is the table's own form.
  { from: /^map(?!\/[^?])/, keys: ['poiIDS'], to: 'map' },
];

/** Texts to every screen that takes them. Anything else in a query would pass for a record or an answer of the app. */
const TEXTS = ['title', 'tab'];

function transformPathWithQueryParam(path: string, keys: string[], basePath: string) {
  const query = parseAppPath(path).searchParams;
  return [basePath, ...keys.map((key) => encodeURIComponent(query.get(key) || 'null'))].join('/');
}

/** Turns the forms that web pages and share texts use into those of the path table. */
export function rewritePath(appPath: string) {
  const path = appPath.replace(/^\//, '');
  const rule = QUERY_REWRITES.find(({ from }) => from.test(path));
  if (rule) return transformPathWithQueryParam(path, rule.keys, rule.to);
  const { pathname, searchParams } = parseAppPath(path);
  const texts = new URLSearchParams(pick(Object.fromEntries(searchParams), TEXTS));
  return DEEP_LINK_SCREENS.get(path) ?? `${pathname}?${texts}`;
}
