/*
 * Checks which promotion is shown for a given search, selected airport and direction, with one
 * small index for all rows.
 */
import { choosePromoCarousel, indexPromotions, type PromotionContext } from './promotions';

const carousel = (identifier: string) => ({ items: [{ identifier, title: '' }] });

/**
 * The blank keyword comes before "Ski", so "Ski trip", which has a space in it, would find the
 * blank one first if blanks counted.
 */
const index = indexPromotions([
  {
    id: 'default_flight_promotion_banner',
    allBannerCarousel: carousel('default'),
    departureBannerCarousel: carousel('default departures'),
  },
  { id: 'blank', searchKeywords: [{ keyword: ' ' }], allBannerCarousel: carousel('blank') },
  { id: 'word', searchKeywords: [{ keyword: 'Ski' }], allBannerCarousel: carousel('keyword') },
  { id: 'place', airport: { iata: 'XVN' }, allBannerCarousel: carousel('airport') },
]);

// An airport code typed in lower case still matches, a keyword only as written. The airport's
// promotion has no departure carousel, so departures show nothing unless the default is allowed.
test.each<[Partial<PromotionContext>, string | undefined]>([
  [{ showDefaultBanner: true }, 'default'],
  [{ searchValue: 'xvn' }, 'airport'],
  [{ searchValue: 'Ski trip' }, 'keyword'],
  [{ searchValue: 'ski trip' }, undefined],
  [{ searchValue: 'Ski', selectedSuggestionAirportIATA: 'XVN' }, 'airport'],
  [{ selectedSuggestionAirportIATA: 'XVN', arrival: false }, undefined],
  [{ selectedSuggestionAirportIATA: 'XVN', arrival: false, showDefaultBanner: true }, 'default departures'],
])('%j shows the promotion %s', (context, identifier) => {
  const chosen = choosePromoCarousel(index, { searchValue: '', showDefaultBanner: false, ...context });
  expect(chosen?.items?.[0]?.identifier).toBe(identifier);
});
