/*
 * Answers three lookups, for facilities, virtual services and e-shop products, as records keyed by
 * short ids. Facilities and virtual services hold page ids, which amenityOf turns into a name, a
 * picture and locations, while products come from their own table. Texts are resolved per request
 * from the language in the query.
 */
import type { LanguageCode } from '@tarvo/api/records';
import { mapValues } from 'es-toolkit';
import { inLanguage } from '../../frame/languages';
import { defineService } from '../../frame/service';
import { siteOrigin } from '../../frame/sites';
import { picture, sitePath } from '../../pictures/addresses';
import { PLACES } from '../art/places';
import { PAGE_TOPICS, type PageId, teaserOf } from '../pages/topics';
import { PRODUCTS } from './products';

/** Each takes its name, picture and places from the page about it. */
const FACILITIES: Record<string, PageId> = {
  garden: 'service_and_facilities_sky_garden',
  showers: 'service_and_facilities_complimentary_shower_facilities',
  nursing: 'service_and_facilities_nursing_rooms',
  charging: 'service_and_facilities_charging_points',
};

/**
 * A key here is also the path of the service on the booking site, so lounge links to /lounge
 * there.
 */
const VIRTUAL_SERVICES: Record<string, PageId> = {
  lounge: 'service_and_facilities_zumo_vip_lounge',
  limousine: 'corvanta',
  storage: 'service_and_facilities_baggage_storage',
};

function amenityOf(pageId: PageId, lang?: LanguageCode) {
  const { title, subject } = teaserOf(pageId, lang);
  const building = inLanguage(PLACES.terminal, lang);
  // The place of a page may hold several ids joined by commas: "a,b" gives two locations, both in
  // the same building.
  return {
    name: title,
    introduction: { media: [{ image: sitePath(picture(subject, pageId)) }] },
    locationArray: (PAGE_TOPICS[pageId]?.place ?? '')
      .split(',')
      .map((externalId) => ({ externalId, building })),
  };
}

/** What recommendations point at, beside shops and art. */
export default defineService({
  operations: {
    // The second argument of the callback is the key, so garden is sent with mapCat "garden".
    facilitiesControllerGetFacilitiesData: ({ query: { lang } }) => ({
      facilitiesDetails: mapValues(FACILITIES, (pageId, mapCat) => ({ ...amenityOf(pageId, lang), mapCat })),
    }),
    virtualServicesControllerGetVirtualServices: ({ query: { lang } }) => ({
      virtualDetails: mapValues(VIRTUAL_SERVICES, (pageId, id) => {
        const amenity = amenityOf(pageId, lang);
        const document = [{ externalLink: `${siteOrigin('booking')}/${id}` }];
        // The introduction is spread again because a plain document-only object would replace the
        // one from amenityOf and lose its media.
        return { ...amenity, introduction: { ...amenity.introduction, document } };
      }),
    }),
    // Picture addresses come without a scheme, so http: is put in front to make them absolute.
    eshopsControllerGetEshopsData: ({ query: { lang } }) => ({
      products: mapValues(PRODUCTS, ({ subject, brand, title }, id) => ({
        Title: inLanguage(title, lang),
        Brand: brand,
        PicUrlList: [`http:${picture(subject, id)}`],
        ContentUrl: `${siteOrigin('shop')}/products/${id}`,
      })),
    }),
  },
});
