/*
 * Builds carousel cards as functions of the language. A maker such as page or web takes the
 * content and returns a Card, and nothing is translated or dated until that card is called for an
 * answer. That also lets withBrokenPicture and ending wrap any card: they call it and replace some
 * of its fields.
 */
import type { ContentfulCarouselItem, ContentfulLink, LanguageCode } from '@tarvo/api/records';
import { DAY_MS } from '../../frame/airportClock';
import { now } from '../../frame/clock';
import { inLanguage, type Translated } from '../../frame/languages';
import { siteHost, siteOrigin } from '../../frame/sites';
import { picture } from '../../pictures/addresses';
import type { Subject } from '../../pictures/subject';
import { type PageId, teaserOf } from '../pages/topics';
import type { Brand } from '../shops/brands';
import { TOPICS, websiteLink } from '../website/topics';
import { TITLES } from './titles';

/**
 * Without a language the undefined value is handed on to the lookups, which accept it.
 */
export type Card = (lang?: LanguageCode) => ContentfulCarouselItem;

export const page =
  (id: PageId): Card =>
  (lang) => {
    // The subject is taken out so that it serves to choose the picture and isn't sent along with
    // the card.
    const { subject, ...card } = teaserOf(id, lang);
    return { ...card, identifier: id, image: { url: picture(subject, id) } };
  };

export const web =
  (topic: keyof typeof TOPICS): Card =>
  (lang) => {
    // The card's title is taken from the link, so the two always agree.
    const link = websiteLink(topic, lang);
    const { subject, text } = TOPICS[topic];
    return {
      identifier: topic,
      title: link.title,
      body: inLanguage(text, lang),
      image: { url: picture(subject, topic) },
      link,
    };
  };

/** Takes its picture and hours from the shop data. */
export const store =
  ({ id, name, stores }: Brand): Card =>
  (lang) => ({
    identifier: id,
    title: inLanguage(name, lang),
    link: { contentType: 'map-link', type: 'POI ID', mapId: stores[0]?.externalId },
  });

/**
 * The link names another carousel by id. Any text compiles, so the id has to match a key of the
 * carousel table by hand.
 */
export const carousel =
  (id: string, titles: Translated, subject: Subject): Card =>
  (lang) => {
    const title = inLanguage(titles, lang);
    const link = { contentType: 'carousel-detail-link', carousel: { id, title } };
    return { identifier: id, title, image: { url: picture(subject, id) }, link };
  };

/**
 * The image comes after the spread, since the card's own picture would otherwise win.
 */
export const withBrokenPicture =
  (card: Card): Card =>
  (lang) => ({ ...card(lang), image: { url: `//${siteHost('images')}/missing.svg` } });

/** Shows for a month, until the given number of days from now. */
export const ending =
  (days: number, card: Card): Card =>
  (lang) => ({
    ...card(lang),
    activeFrom: new Date(now() + (days - 30) * DAY_MS).toISOString(),
    activeUntil: new Date(now() + days * DAY_MS).toISOString(),
  });

/**
 * Leads to a screen of the app through its own URL scheme, so unlike onSite it asks for no in-app
 * browser.
 */
const inApp = (path: string): ContentfulLink => ({ contentType: 'external-link', url: `tarvo://${path}` });

/**
 * Points at the root of the site, with no path and no language.
 */
const onSite = (site: string): ContentfulLink => ({
  contentType: 'external-link',
  url: siteOrigin(site),
  openUsingInAppBrowser: true,
});

/**
 * The link is a function so that onSite asks for the site's origin when the card is made, not when
 * the module loads.
 */
const tile =
  (identifier: string, title: Translated, subject: Subject, link: () => ContentfulLink): Card =>
  (lang) => ({
    identifier,
    title: inLanguage(title, lang),
    image: { url: picture(subject, identifier, 'square') },
    link: link(),
  });

/**
 * The identifiers also go into the picture request, so a new one may change the tile's picture.
 */
export const QUICK_LINKS = [
  tile('QL1', TITLES.parking, 'parking-meter', () => inApp('carpark/availability')),
  tile('QL2', TITLES.luggo, 'luggage', () => inApp('ArrivalBaggageNotice')),
  tile('QL3', TITLES.food, 'soup', () => onSite('food')),
  tile('QL4', TITLES.eShop, 'shopping-bag', () => onSite('shop')),
  tile('QL5', TITLES.booking, 'concierge-bell', () => onSite('booking')),
  tile('QL6', TITLES.valet, 'key-round', () => inApp('valetparking/booking')),
  tile('QL7', TITLES.buses, 'bus', () => inApp('localtransport/bus')),
];
