/*
 * Builds shop and art records from a bot message alone, in the same shapes as the app's stored
 * data, so that a card for an unknown place can carry a detail record like any other. What the
 * message cannot tell gets an empty or neutral value, such as a store count of 0 or an
 * unrestricted area.
 */
import type { ArtAndCultureItem } from '@tarvo/api/records';
import type { ShopSummary } from '../../shops/shopSummaries';
import type { FacilityMessage } from '../protocol/llmItems';

/**
 * 'Pier' with building 'T2' gives 'Pier (T2)'. With neither, the result is '' and not undefined,
 * so callers test it with `||`.
 */
export const combinedLocation = ({ location = '', building }: FacilityMessage) =>
  building ? `${location} (${building})` : location;

/** For a shop that the app's own data do not know. */
export const buildShopSummaryFromShopMessage = (shop: FacilityMessage): ShopSummary => ({
  letter: shop.name?.charAt(0).toUpperCase() ?? '?',
  brandId: shop.key ?? '',
  name: shop.name ?? '',
  building: shop.building ?? '',
  shopFrontImg: shop.icon_url ?? '',
  shopLogoImg: shop.icon_url ?? '',
  openingHours: shop.opening_hours ?? '',
  shopOnlineUrl: shop.friendly_url ?? '',
  externalId: shop.external_id,
  address: combinedLocation(shop),
  telephone: shop.contact_number ?? '',
  storeCount: 0,
  brandCategory: 'all',
  openDate: '',
  is24Hours: false,
  shopCategory: [],
  terminals: [],
  brandAllLangNames: [],
});

/** For a programme that the app's own data do not know. */
export const buildArtAndCultureItemDtoFromArtMessage = (art: FacilityMessage): ArtAndCultureItem => ({
  title: art.name ?? '',
  listViewImg: art.icon_url ?? '',
  url: art.friendly_url ?? '',
  friendlyUrl: art.friendly_url ?? '',
  building: art.building ?? '',
  publishDate: art.start_date ?? '',
  expiryDate: art.end_date ?? '',
  addr: art.location ?? '',
  open: art.opening_hours ?? '',
  telephone: art.contact_number,
  externalId: art.external_id ?? '',
  uniqueId: art.external_id ?? art.key ?? '',
  active: true,
  restricted: false,
  multimedia: [],
  desc: '',
});
