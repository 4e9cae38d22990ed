import { Hono } from 'hono';
import { inLanguage, isLanguage, type Translated } from '../../frame/languages';
import { defineService } from '../../frame/service';
import { siteHost } from '../../frame/sites';
import { drawBrandLogo } from '../../pictures/logos';
import { drawScene } from '../../pictures/scene';
import { sendDrawing } from '../../pictures/sendDrawing';
import { findBrand } from './brands';
import { shopAndDine } from './records';
import { drawTrackFlightBanner } from './trackFlightBanner';

const NEARBY_CAROUSELS: [id: string, placeType: string, title: Translated][] = [
  ['nearby_shop', 'Shop', ['Shop the moment', '即興購物', '即兴购物', '近くでショッピング', '가까운 쇼핑']],
  ['nearby_dine', 'Dine', ['Feast your way', '隨心品嚐', '随心品尝', '近くでお食事', '가까운 맛집']],
];

/** Shop data give their pictures as paths on the airport's web site. */
const www = new Hono().get('/media/shops/:id/:file', ({ req }) => {
  const brand = findBrand(req.param('id'));
  if (!brand) return sendDrawing(false);
  const isLogo = req.param('file') === 'logo.svg';
  return sendDrawing(
    isLogo ? drawBrandLogo(brand.subject, brand.id) : drawScene(brand.subject, brand.id, 'banner'),
  );
});

const images = new Hono().get('/track-flight/:lang/banner.svg', ({ req }) => {
  const lang = req.param('lang');
  return sendDrawing(isLanguage(lang) && drawTrackFlightBanner(lang));
});

export default defineService({
  operations: {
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
  sites: { www, images },
});
