/*
 * Composes the app's carousels from cards and sends them all in one answer. Lists of cards are put
 * together once, when the module loads, and the table gives each carousel its title and list. The
 * operation then calls each card with the language of the query, so texts and dates are made per
 * request while the choice of cards stays fixed.
 */
import { inLanguage, type Translated } from '../../frame/languages';
import { defineService } from '../../frame/service';
import { BRANDS, type Brand } from '../shops/brands';
import { type Card, carousel, ending, page, QUICK_LINKS, store, web, withBrokenPicture } from './cards';
import { TITLES } from './titles';

/**
 * This card and the six below it appear in more than one list. Sharing them is harmless, because
 * each call builds a new object.
 */
const garden = page('service_and_facilities_sky_garden');
const lounge = page('service_and_facilities_zumo_vip_lounge');
const showers = page('service_and_facilities_complimentary_shower_facilities');
const exchange = page('service_and_facilities_money_exchange');
const storage = page('service_and_facilities_baggage_storage');
const valet = page('valet_parking_and_car_wash');
const inspiration = page('more_flights_get_inspired');

const OFFERS = [web('offers'), page('book_and_order'), lounge, valet, web('railway'), exchange, storage];
const PICKS = [garden, page('art_and_culture'), showers, page('airport_express'), lounge, inspiration];
/**
 * Together with LUGGO this makes up the list of all benefits, so a card added to either list shows
 * up there as well.
 */
const REWARDS = [web('offers'), page('coupon_faq'), page('book_and_order')];
const LUGGO = [web('luggo-guide'), web('luggo-faq'), page('luggo_pro_support_desk')];

/**
 * Mixes in some special cases among plain pages: a card that opens another carousel, one with a
 * picture that can't be found, and one that has already run out. ending(-1) makes the notices
 * active from 31 days ago until yesterday.
 */
const TIPS = [
  page('departure_check_in'),
  carousel('best_service_offer', TITLES.offers, 'gift'),
  ending(-1, web('notices')),
  web('flight-token'),
  page('departure_security'),
  page('departure_boarding'),
  page('transfer_procedure'),
  page('service_and_facilities_wifi_internet_access'),
  page('service_and_facilities_charging_points'),
  withBrokenPicture(page('arrival_baggage')),
  showers,
  garden,
  storage,
  page('taxis'),
];

/**
 * Takes the first six brands of the category in the order of BRANDS, or fewer if there are not
 * that many. The comparison is exact, so the kinds must be written as they are below, Shopping
 * with a capital and dining without.
 */
const stores = (kind: Brand['category']) =>
  BRANDS.filter(({ category }) => category === kind)
    .slice(0, 6)
    .map(store);

/**
 * A key is sent as the carousel's id, and the cards are sent in the order given here. ending(14)
 * in the dashboard runs from 16 days ago to 14 days ahead, so that card is always current.
 */
const CAROUSELS: Record<string, [title: Translated, cards: Card[]]> = {
  best_service_offer: [TITLES.offers, [web('offers'), web('railway'), web('flight-token')]],
  coach_details_carousel: [TITLES.beforeYouGo, [page('mainland_macao_coaches'), page('corvanta'), exchange]],
  dashboard_carousel: [
    TITLES.new,
    [web('flight-token'), ending(14, web('offers')), garden, inspiration, valet],
  ],
  default_flight_search_promotion_banner: [TITLES.offers, [inspiration]],
  exclusive_for_you_default_list: [TITLES.exclusive, OFFERS],
  ferry_details_carousel: [TITLES.beforeYouGo, [page('marivo_ferry'), page('ferry_details'), exchange]],
  flight_details_carousel: [TITLES.beforeYouGo, [page('departure_security'), lounge, page('book_and_order')]],
  flight_fact: [TITLES.tips, TIPS],
  generic_promotions: [TITLES.offers, OFFERS],
  heathrow_flight_search_promotion_banner: [TITLES.offers, [inspiration]],
  home_quicklinks_section: [TITLES.quickLinks, QUICK_LINKS],
  hot_picks_default_list: [TITLES.hot, PICKS],
  luggo_linked_can_we_help: [TITLES.help, LUGGO],
  luggo_linked_you_may_also_like: [TITLES.alsoLike, OFFERS],
  membership_account_all_benefits: [TITLES.benefits, [...REWARDS, ...LUGGO]],
  membership_account_coupon_benefits: [TITLES.benefits, REWARDS],
  membership_account_luggo_benefits: [TITLES.benefits, LUGGO],
  membership_welcome_benefits: [TITLES.benefits, [...REWARDS, web('luggo-guide'), lounge, valet]],
  nearby_default_list: [TITLES.shops, stores('Shopping')],
  nearby_default_list_dines: [TITLES.dines, stores('dining')],
  shop_dine_index_carousel: [TITLES.offers, OFFERS],
  you_may_also_like_default_list: [TITLES.alsoLike, PICKS],
};

export default defineService({
  operations: {
    // Sends the cards of all carousels whatever their dates, including those that have ended.
    contentfulControllerFindAllCarousel: ({ query: { lang } }) => ({
      carousels: Object.entries(CAROUSELS).map(([id, [title, cards]]) => ({
        id,
        title: inLanguage(title, lang),
        items: cards.map((card) => card(lang)),
      })),
    }),
  },
});
