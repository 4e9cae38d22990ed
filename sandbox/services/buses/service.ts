/*
 * Serves the bus routes and district groups in one answer, and gives each operator a small web
 * site. routeRecord works out a route's fields from its table row and its index, and links to a
 * page on the operator's site. That site answers all paths with the same text under a different
 * title.
 */
import type { BusRoute, LanguageCode } from '@tarvo/api/records';
import { Hono } from 'hono';
import { html } from 'hono/html';
import { inLanguage, isLanguage, type Translated } from '../../frame/languages';
import { pageLayout } from '../../frame/pageLayout';
import { defineService } from '../../frame/service';
import { siteOrigin } from '../../frame/sites';
import { DISTRICT_GROUPS, DISTRICTS, OPERATORS, ROUTES, type Route, TEXTS } from './network';

const BAYS = 6;
/**
 * Dealt out by index in turn, so the fifth route has the hours of the first. Night buses have
 * fixed hours instead.
 */
const DAY_HOURS = ['06:00 - 00:00', '05:35 - 23:50', '06:20 - 23:30', '05:50 - 00:10'];
const CHEAPER_TO_AIRPORT_BY = 2;

function routeRecord({ number, operator, calls, fare, only }: Route, index: number, lang: LanguageCode) {
  const isNightBus = number.startsWith('N');
  // The airport comes first and the terminus last: A3 gives Airport, Lantern Quay, Kestrel Hill.
  // Both directions are read from this list, one of them reversed.
  const names = [TEXTS.airport, ...calls.map((id) => DISTRICTS[id])].map((name) => inLanguage(name, lang));
  // Runs from 1 to 5 and starts again: index 4 gives 5 and index 5 gives 1. Bay 6 is left out here
  // because the A routes name it as their second stop.
  const bay = (index % (BAYS - 1)) + 1;

  // Spreading false adds nothing, so a one-way route lacks the fields of the other direction
  // altogether rather than holding empty ones.
  return {
    routeNumber: number,
    website: `${siteOrigin(operator)}/routes/${number}?lang=${lang}`,
    operator: { name: inLanguage(OPERATORS[operator], lang) },
    isNightBus,
    isFromAirport: only !== 'to',
    isToAirport: only !== 'from',
    districts: calls.map((id) => ({ id })),
    ...(only !== 'to' && {
      airportDeparturePoiId: number.startsWith('A') ? `busStop_${bay},busStop_${BAYS}` : `busStop_${bay}`,
      fromAirportTerminus: names.at(-1),
      fromAirportFare: `$${fare}`,
      fromAirportDepartureTimeRange: isNightBus ? '00:30 - 04:50' : DAY_HOURS[index % DAY_HOURS.length],
      fromAirportRemark: isNightBus ? inLanguage(TEXTS.nightRemark, lang) : undefined,
      fromAirportStops: names.join(' → '),
    }),
    ...(only !== 'from' && {
      airportArrivalPoiIds: ['DepK_1,DepK_4'],
      toAirportTerminus: `${names.at(-1)} → ${names[0]}`,
      toAirportFare: `$${fare - CHEAPER_TO_AIRPORT_BY}`,
      toAirportDepartureTimeRange: isNightBus ? '23:50 - 04:20' : '05:20 - 23:20',
      toAirportStops: [...names].reverse().join(' → '),
    }),
  } satisfies BusRoute;
}

const operatorSite = (name: Translated) =>
  new Hono().get('*', (context) => {
    const asked = context.req.query('lang') ?? '';
    // A missing or unknown language gives an English page instead of an error.
    const lang = isLanguage(asked) ? asked : 'en';
    const site = inLanguage(name, lang);
    // For /routes/A3 the parts are an empty one, routes and A3, so the title is A3. The root path
    // has no third part and shows the operator's name.
    const title = context.req.path.split('/')[2] ?? site;
    return context.html(pageLayout({ site, title, lang }, html`<p>${inLanguage(TEXTS.site, lang)}</p>`));
  });

export default defineService({
  operations: {
    // The default is set here because the route links put lang into their query.
    contentfulControllerFindAllBus: ({ query: { lang = 'en' } }) => ({
      busRoutes: ROUTES.map((route, index) => routeRecord(route, index, lang)),
      districtGroups: DISTRICT_GROUPS.map(([id, name, districts]) => ({
        id,
        name: inLanguage(name, lang),
        districts: districts.map((district) => ({
          id: district,
          name: inLanguage(DISTRICTS[district], lang),
        })),
      })),
    }),
  },
  sites: Object.fromEntries(Object.entries(OPERATORS).map(([site, name]) => [site, operatorSite(name)])),
});
