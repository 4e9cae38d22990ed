/*
 * Builds the chat cards for shops, art and amenities out of the sandbox's own data, with every
 * name put in the user's language. All of them pass through `card`, which sets the type and lets
 * the caller choose the category and fields.
 */
import type { LanguageCode } from '@tarvo/api/records';
import { inLanguage } from '../../frame/languages';
import { siteOrigin } from '../../frame/sites';
import { iconPicture } from '../../pictures/addresses';
import { PLACES } from '../art/places';
import { PROGRAMMES } from '../art/programmes';
import { BRANDS, type Brand } from '../shops/brands';
import { AMENITIES } from './texts';

const CARDS = 3;

// The app draws places only under the type "facility", and fills in the rest from its own data.
const card = (category: string, fields: object) => ({ type: 'facility', category, ...fields });

/**
 * Filters before it cuts, so up to three brands of the category come back, in the order of
 * `BRANDS`. A category without brands gives an empty list.
 */
export const brandCards = (category: Brand['category'], lang: LanguageCode) =>
  BRANDS.filter((brand) => brand.category === category)
    .slice(0, CARDS)
    .map(({ id, name }) => card('shop', { key: id, name: inLanguage(name, lang) }));

export const artCards = (lang: LanguageCode) =>
  PROGRAMMES.slice(0, CARDS).map(({ id, title }) => card('art', { key: id, name: inLanguage(title, lang) }));

/**
 * These two cards are fixed: the gate text has its "%d" replaced with 12, while the restaurants
 * card carries `map_cat` instead of a map link.
 */
export const amenityCards = (lang: LanguageCode) => [
  card('facility', {
    name: inLanguage(AMENITIES.showers, lang),
    icon_url: iconPicture('shower-head'),
    location: inLanguage(PLACES.gate, lang).replace('%d', '12').trim(),
    building: inLanguage(PLACES.terminal, lang),
    opening_hours: '00:00 - 24:00',
    contact_number: '+999 5550 0112',
    qr_code: `${siteOrigin('www')}/apps/map?poiIDS=gate_012,gate_013`,
  }),
  card('facility', {
    name: inLanguage(AMENITIES.restaurants, lang),
    icon_url: iconPicture('utensils'),
    location: inLanguage(PLACES.terminal, lang),
    map_cat: 'dining',
  }),
];
