/*
 * Turns one place named in a bot message into the row that a card draws. The category picks the
 * path: shops and art programmes are looked up by `key` in the app's own data and fall back to a
 * row made from the message alone, and other categories become amenity rows. In a looked-up row
 * the bot's fields win and the stored ones fill the gaps. `locationId` and `locationType` must be
 * set as a pair, because the map request is later chosen by the type and fed with the id.
 */
import type { ArtAndCultureItem, ShopAndDineResponse } from '@tarvo/api/records';
import { compact } from 'es-toolkit';
import type { Translate } from '../../../language/useSprintfTranslation';
import { parseUrl } from '../../../links/parseUrl';
import { onAirportSite } from '../../content/airportUrl';
import type { useFormatShopAddress } from '../../shops/shopAddress';
import { mapShopDataToShopDetailsByBrandId } from '../../shops/shopDetails';
import type { ShopSummary } from '../../shops/shopSummaries';
import type { FacilityMessage } from '../protocol/llmItems';
import { type FacilityCardRow, LocationType } from './facilityCardRow';
import {
  buildArtAndCultureItemDtoFromArtMessage,
  buildShopSummaryFromShopMessage,
  combinedLocation,
} from './recordsFromMessage';

/** What the app itself knows of places, in the current language. */
interface KnownPlaces {
  t: Translate;
  summaries: ShopSummary[];
  shops: ShopAndDineResponse | null;
  programmes: Record<string, ArtAndCultureItem | undefined>;
  formatShopAddress: ReturnType<typeof useFormatShopAddress>;
}

/** What the bot says wins over the stored data. */
const buildElementHighPriorityData = (element: FacilityMessage) => ({
  title: element.name,
  location: combinedLocation(element),
  openingHours: element.opening_hours,
  phone: element.contact_number,
});

/**
 * Place ids, possibly several with commas between them. Without an `external_id` they come from
 * the `poiIDS` parameter of the QR link; with neither, the result is '', for which no map request
 * is made.
 */
const poiIdsOf = ({ external_id, qr_code = '' }: FacilityMessage) =>
  external_id || parseUrl(qr_code)?.searchParams.get('poiIDS') || '';

/**
 * Gives undefined for a brand that is not in the summaries, so that the caller can try the next
 * builder with `??`.
 */
function knownShopRow(
  element: FacilityMessage,
  poiId: string | undefined,
  known: KnownPlaces,
): FacilityCardRow | undefined {
  const summary = known.summaries.find(({ brandId }) => brandId === element.key);
  if (!summary) return undefined;
  // `bot.location` is '' when the message has no location or building, so its fallback needs `||`.
  // The other fields are undefined when missing and use `??`, so an empty string from the bot
  // stands.
  const bot = buildElementHighPriorityData(element);
  // Just the first store of the brand counts. Without one, the address is made of the summary's
  // building and first terminal, and `compact` drops whichever is empty.
  const [store] = mapShopDataToShopDetailsByBrandId(summary.brandId, known.shops);
  const address = store
    ? known.formatShopAddress(store.address, store.terminal, store.restricted)
    : compact([summary.building, summary.terminals[0]]).join(', ');

  return {
    category: 'shop',
    title: bot.title ?? summary.name,
    location: bot.location || address,
    openingHours: bot.openingHours ?? store?.openHours ?? summary.openingHours,
    phone: bot.phone ?? store?.telephone,
    logoUrl: summary.shopLogoImg ? onAirportSite(summary.shopLogoImg) : '',
    locationId: poiId || summary.brandId,
    locationType: poiId ? LocationType.Poi : LocationType.Brand,
    brandId: summary.brandId,
    shopSummaryForDetail: summary,
  };
}

const unknownShopRow = (element: FacilityMessage): FacilityCardRow => ({
  ...buildElementHighPriorityData(element),
  category: 'shop',
  logoUrl: element.icon_url ?? '',
  locationId: poiIdsOf(element),
  locationType: LocationType.Poi,
  brandId: element.key ?? '',
  shopSummaryForDetail: buildShopSummaryFromShopMessage(element),
});

/**
 * Gives undefined when no programme has this key, which lets `buildFacilityRow` go on to the
 * shops.
 */
function knownArtRow(element: FacilityMessage, { t, programmes }: KnownPlaces): FacilityCardRow | undefined {
  const { key = '' } = element;
  // `programmes` is a plain object, so a key such as 'constructor' would otherwise find an
  // inherited member and pass for a programme.
  const programme = Object.hasOwn(programmes, key) ? programmes[key] : undefined;
  if (!programme) return undefined;
  const bot = buildElementHighPriorityData(element);
  // The area text follows `addr` with nothing between them, so `addr` must bring its own space:
  // 'Hall ' gives 'Hall (Non-Restricted Area)'.
  const area = t(
    programme.restricted ? 'art_culture_programme_restricted' : 'art_culture_programme_non_restricted',
  );

  return {
    category: 'art',
    title: bot.title ?? programme.title,
    location: bot.location || `${programme.addr}${area}`.trim(),
    openingHours: bot.openingHours ?? programme.open,
    phone: bot.phone ?? programme.telephone,
    bannerImageUrl: programme.listViewImg ? onAirportSite(programme.listViewImg) : '',
    locationId: programme.externalId,
    locationType: LocationType.Poi,
    artAndCultureDetail: programme,
  };
}

const unknownArtRow = (element: FacilityMessage): FacilityCardRow => ({
  ...buildElementHighPriorityData(element),
  category: 'art',
  bannerImageUrl: element.icon_url,
  locationId: element.external_id,
  locationType: LocationType.Poi,
  artAndCultureDetail: buildArtAndCultureItemDtoFromArtMessage(element),
});

/**
 * A map category wins over place ids: `map_cat` 'showers' with `external_id` 'a' opens the
 * category from the card, while `externalId` keeps 'a' for the address line.
 */
const amenityRow = (element: FacilityMessage): FacilityCardRow => ({
  ...buildElementHighPriorityData(element),
  category: element.category,
  title: element.name ?? '',
  logoUrl: element.icon_url ?? '',
  locationId: element.map_cat || poiIdsOf(element),
  locationType: element.map_cat ? LocationType.PoiCategory : LocationType.Poi,
  externalId: element.external_id,
});

export function buildFacilityRow(element: FacilityMessage, known: KnownPlaces) {
  if (element.category === 'shop')
    return knownShopRow(element, poiIdsOf(element), known) ?? unknownShopRow(element);
  if (element.category !== 'art') return amenityRow(element);
  // An element marked as art may carry a brand's key, so the shops are tried before giving up.
  // This path passes `external_id` alone, so without one the row points at the brand.
  return (
    knownArtRow(element, known) ?? knownShopRow(element, element.external_id, known) ?? unknownArtRow(element)
  );
}
