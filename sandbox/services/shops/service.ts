/*
 * Answers the app's requests for shop and dining data, nearby carousels and an image banner, and
 * serves the banner's drawing from an images site. The banner operation returns only an address,
 * which leads back to the drawing route here, so the two paths must change together.
 */
import { Hono } from 'hono';
import { inLanguage, isLanguage, type Translated } from '../../frame/languages';
import { defineService } from '../../frame/service';
import { siteHost } from '../../frame/sites';
import { sendDrawing } from '../../pictures/sendDrawing';
import { shopAndDine } from './records';
import { drawTrackFlightBanner } from './trackFlightBanner';

const NEARBY_CAROUSELS: [id: string, placeType: string, title: Translated][] = [
  ['nearby_shop', 'Shop', ['Shop the moment', '即興購物', '即兴购物', '近くでショッピング', '가까운 쇼핑']],
  ['nearby_dine', 'Dine', ['Feast your way', '隨心品嚐', '随心品尝', '近くでお食事', '가까운 맛집']],
];

const images = new Hono().get('/track-flight/:lang/banner.svg', ({ req }) => {
  const lang = req.param('lang');
  // A language that isn't known passes false instead of a drawing, so the drawing function only
  // ever gets a valid one.
  return sendDrawing(isLanguage(lang) && drawTrackFlightBanner(lang));
});

export default defineService({
  operations: {
    // Without a language in the query, shopAndDine falls back to English.
    shopAndDineControllerGetShopAndDineData: ({ query }) => shopAndDine(query.lang),
    contentfulControllerFindNearbyShopDineCarouselGroup: ({ query }) => ({
      nearbyCarousels: NEARBY_CAROUSELS.map(([id, carouselItemType, title]) => ({
        id,
        title: inLanguage(title, query.lang),
        carouselItemType,
        maxWalkingDistanceInMinutes: 5,
      })),
    }),
    contentfulControllerFindImageBanner: ({ query: { lang = 'en' } }) => ({
      image: { url: `//${siteHost('images')}/track-flight/${lang}/banner.svg` },
      canBeDismissed: true,
      link: { link: 'tarvo://searchflight' },
      reappearAfterHours: 12,
    }),
  },
  sites: { images },
});
