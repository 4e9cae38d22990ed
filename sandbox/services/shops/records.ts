/*
 * Turns the brand table into the shop and dining answer for one language. Each brand becomes a
 * record holding its stores' records, with texts picked from the vocabulary and features turned
 * into flags and addresses. The category and area names go alongside, so that the codes in the
 * brands can be looked up in the same answer.
 */
import type { LanguageCode, ShopAndDineResponse, ShopBrand, ShopStore } from '@tarvo/api/records';
import { mapValues } from 'es-toolkit';
import { addDays } from '../../frame/airportClock';
import { inLanguage } from '../../frame/languages';
import { seededRandom } from '../../frame/random';
import { siteOrigin } from '../../frame/sites';
import { brandLogo, picture, sitePath } from '../../pictures/addresses';
import type { Feature } from './brandRow';
import { BRANDS, type Brand } from './brands';
import { ADDRESSES, AREAS, CATEGORIES, DESCRIPTIONS, HOURS, TEMPORARILY_CLOSED } from './vocabulary';

/**
 * Seeded by the brand's id, so repeated calls agree and a brand shares one opening date with all
 * its stores.
 */
const openDateOf = ({ id }: Brand) => addDays('2018-01-01', seededRandom(id).integer(0, 2800));

/**
 * The uniqueId joins brand and store, as in "basil-dine_021", and becomes the store's key in the
 * brand's shop map.
 */
function storeRecord(brand: Brand, store: Brand['stores'][number], lang: LanguageCode): ShopStore {
  const { externalId, terminal, isRestricted, gate, aisle, telephone } = store;
  const landmark = isRestricted ? 'security' : 'aisle';
  // A gate wins over the landmark: gate "3" gives "Near Gate 3, Level 6". A restricted store
  // without a gate gets the security text, which has no "#" to replace, so its aisle goes unused
  // there.
  const address = inLanguage(ADDRESSES[gate ? 'gate' : landmark], lang);
  return {
    uniqueId: `${brand.id}-${externalId}`,
    externalId,
    active: true,
    '24Hours': brand.hours === 'allDay',
    open: brand.hours === 'closed' ? inLanguage(TEMPORARILY_CLOSED, lang) : HOURS[brand.hours],
    addr: address.replace('#', gate || aisle),
    building: terminal,
    term: terminal,
    floor: isRestricted ? '6' : '7',
    gate,
    restricted: isRestricted,
    tel: brand.features.includes('logoOnly') ? '' : telephone,
    teleArray: [],
    email: `hello@${brand.id}.example`,
    emailArray: [],
    url: '',
    locationLat: '',
    locationLong: '',
    locationX: '',
    locationY: '',
    locationZ: '',
    shopOpenDate: openDateOf(brand),
    lastUpdatedDate: '2025-09-01',
    temporaryUnavailableRemark: '',
  };
}

function brandRecord(brand: Brand, lang: LanguageCode): ShopBrand {
  const has = (feature: Feature) => brand.features.includes(feature);
  const name = inLanguage(brand.name, lang);
  const stores = brand.stores.map((store) => storeRecord(brand, store, lang));
  const heading = brand.categories.map((code) => inLanguage(CATEGORIES[code], lang)).join(' · ');
  // The text is HTML, so the ampersand of a name like "Kelp & Koi" must be escaped. Each replace
  // changes the first match only, which suffices for one "#" per description and at most one
  // ampersand per name.
  const description = inLanguage(DESCRIPTIONS[brand.category], lang).replace('#', name.replace('&', '&amp;'));
  return {
    name,
    category: brand.category,
    cat: brand.categories,
    shop: Object.fromEntries(stores.map((store) => [store.uniqueId, store])),
    shopLogoImg: sitePath(brandLogo(brand.subject, brand.id)),
    shopFrontImg: has('logoOnly') ? '' : sitePath(picture(brand.subject, brand.id)),
    openDate: openDateOf(brand),
    text: `<p><strong>${heading}</strong></p><p>${description}</p>`,
    shopOnlineUrl: has('onlineShop') ? `${siteOrigin('shop')}/${lang}/${brand.id}` : '',
    supportFoodPreOrdering: has('preOrder'),
    supportFoodPreOrderingUrl: has('preOrder') ? `${siteOrigin('food')}/${lang}/${brand.id}` : undefined,
    freeDeliveryService: has('freeDelivery'),
    glutenFree: has('glutenFree') ? ['menu'] : [],
    lactoseFree: has('lactoseFree') ? ['menu'] : [],
  };
}

function categoryNames(category: Brand['category'], lang: LanguageCode) {
  // Codes repeat across brands; building an object from the entries leaves one of each, in order
  // of first appearance.
  const codes = BRANDS.filter((brand) => brand.category === category).flatMap((brand) => brand.categories);
  return { cat: Object.fromEntries(codes.map((code) => [code, inLanguage(CATEGORIES[code], lang)])) };
}

/**
 * The order of keys in AREAS is sent as areaOrdering, so moving an entry there changes the answer.
 */
export const shopAndDine = (lang: LanguageCode = 'en'): ShopAndDineResponse => ({
  brand: Object.fromEntries(BRANDS.map((brand) => [brand.id, brandRecord(brand, lang)])),
  kind: { shopping: categoryNames('Shopping', lang), dining: categoryNames('dining', lang) },
  area: mapValues(AREAS, (name) => inLanguage(name, lang)),
  areaOrdering: Object.keys(AREAS),
});
