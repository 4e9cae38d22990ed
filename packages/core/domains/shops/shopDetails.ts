/*
 * Turns shop data into flat records of one store each, with the brand's name and images copied
 * onto each store. One path walks a response brand by brand; the other makes a single record out
 * of a summary and fills in blanks for what a summary lacks. Both give the same type, so callers
 * can treat the results alike.
 */
import type { ShopAndDineResponse, ShopBrand, ShopStore } from '@tarvo/api/records';
import type { ShopSummarySketch } from './shopSummaries';

/**
 * These are taken out of the store record because they come back under other names, as `addr` does
 * in `address` and `term` in `terminal`.
 */
type RenamedField = '24Hours' | 'addr' | 'lastUpdatedDate' | 'open' | 'tel' | 'term';

/** One store of a brand. */
export interface ShopDetails
  extends Omit<ShopStore, RenamedField>,
    Pick<ShopBrand, 'name' | 'shopFrontImg' | 'shopLogoImg'> {
  /** The brand's. */
  id: string;
  is24Hours?: boolean;
  address: string;
  lastUpdated?: string;
  openHours: string;
  telephone?: string;
  terminal: string;
}

export function mapShopDataToShopDetailsByBrandId(
  id: string,
  response?: ShopAndDineResponse | null,
): ShopDetails[] {
  const brand = response?.brand?.[id];
  // A missing response, an unknown id and a brand without stores all end in an empty list, so
  // callers need no null check.
  if (!brand?.shop) return [];
  const { name, shopFrontImg, shopLogoImg } = brand;

  // The brand's fields follow the spread, so they would win over a store field of the same name.
  return Object.values(brand.shop).map(
    ({ '24Hours': is24Hours, addr, lastUpdatedDate, open, tel, term, ...unchanged }) => ({
      ...unchanged,
      id,
      name,
      shopFrontImg,
      shopLogoImg,
      is24Hours,
      address: addr,
      lastUpdated: lastUpdatedDate,
      openHours: open,
      telephone: tel,
      terminal: term,
    }),
  );
}

/**
 * Stores stay grouped by brand, in the order of the response's keys.
 */
export const mapShopDataToShopDetails = (response?: ShopAndDineResponse | null) =>
  Object.keys(response?.brand ?? {}).flatMap((id) => mapShopDataToShopDetailsByBrandId(id, response));

/**
 * Spread first into the record, so that a field the summary does know can be written over it.
 */
const UNKNOWN_TO_A_SUMMARY = {
  email: '',
  floor: '',
  gate: '',
  lastUpdated: '',
  locationLat: '',
  locationLong: '',
  locationX: '',
  locationY: '',
  locationZ: '',
  temporaryUnavailableRemark: '',
  active: true,
  restricted: false,
};

/** The one store that a summary stands for, when the brand's own stores are not at hand. */
export const mapShopSummaryToShopDetails = (summary: ShopSummarySketch): ShopDetails[] => [
  {
    ...UNKNOWN_TO_A_SUMMARY,
    emailArray: [],
    teleArray: [],
    id: summary.brandId,
    name: summary.name,
    is24Hours: summary.is24Hours,
    address: summary.address ?? '',
    telephone: summary.telephone ?? '',
    building: summary.building,
    externalId: summary.externalId ?? '',
    uniqueId: summary.externalId || summary.brandId,
    openHours: summary.openingHours,
    shopOpenDate: summary.openDate,
    terminal: summary.terminals?.[0] ?? '',
    shopFrontImg: summary.shopFrontImg,
    url: summary.shopOnlineUrl,
  },
];
