/*
 * Builds promotion banners whose carousels are made from website topics, so a title, picture and
 * link come from the topic's name and the language. The answer holds the whole list: the airport
 * and the search keywords on an entry are data for the caller to match, and nothing is filtered by
 * them here.
 */
import type { FlightPromo, LanguageCode, PromoCarousel } from '@tarvo/api/records';
import { defineService } from '../../frame/service';
import { poster } from '../../pictures/addresses';
import { type TOPICS, websiteLink } from '../website/topics';

function promotions(lang?: LanguageCode): FlightPromo[] {
  // The parameter type admits only keys of `TOPICS`, so a misspelt topic fails to compile. Items
  // keep the order of the arguments.
  const carousel = (...topics: (keyof typeof TOPICS)[]): PromoCarousel => ({
    items: topics.map((topic) => {
      const link = websiteLink(topic, lang);
      return { identifier: topic, title: link.title, image: { url: poster(topic, 'card', lang) }, link };
    }),
  });

  return [
    {
      id: 'default_flight_promotion_banner',
      allBannerCarousel: carousel('offers', 'railway', 'flight-token', 'luggo-guide', 'coaches'),
      departureBannerCarousel: carousel('flight-token', 'offers', 'terminals'),
      arrivalBannerCarousel: carousel('railway', 'luggo-guide', 'coaches'),
    },
    {
      id: 'vinterhavn_face_boarding',
      airport: { iata: 'XVN' },
      allBannerCarousel: carousel('flight-token', 'offers'),
      departureBannerCarousel: carousel('flight-token'),
    },
    {
      id: 'baggage_tag',
      searchKeywords: [{ keyword: 'Luggo' }, { keyword: 'baggage' }],
      allBannerCarousel: carousel('luggo-guide', 'luggo-faq'),
      arrivalBannerCarousel: carousel('luggo-guide'),
    },
  ];
}

export default defineService({
  operations: {
    contentfulControllerFindAllPromoBannerList: ({ query: { lang } }) => ({
      flightPromoBanners: promotions(lang),
    }),
  },
});
