import type { ArtAndCultureItem } from '@tarvo/api/records';
import {
  convertToKDXParamBrandId,
  convertToKDXParamPoiCategory,
  convertToKDXParamPoiIds,
  type KDXParam,
} from '../../map/identifiers';
import type { ShopSummary } from '../../shops/shopSummaries';

export enum LocationType {
  Brand = 'BRAND',
  PoiCategory = 'POI_CATEGORY',
  Poi = 'POI',
}

export interface FacilityCardRow {
  category?: string;
  title?: string;
  logoUrl?: string;
  bannerImageUrl?: string;
  location?: string;
  /** A brand id, a category id, or place ids with commas between them. */
  locationId?: string;
  locationType: LocationType;
  externalId?: string;
  openingHours?: string;
  phone?: string;
  brandId?: string;
  shopSummaryForDetail?: ShopSummary;
  artAndCultureDetail?: ArtAndCultureItem;
}

const MAP_REQUESTS: Record<LocationType, (locationId: string) => KDXParam> = {
  [LocationType.Brand]: convertToKDXParamBrandId,
  [LocationType.PoiCategory]: convertToKDXParamPoiCategory,
  [LocationType.Poi]: (ids) => convertToKDXParamPoiIds(ids.split(',')),
};

/** What the map shows for the card as a whole, if anything. */
export const mapRequestOfCard = ({ locationId, locationType }: FacilityCardRow) =>
  locationId ? MAP_REQUESTS[locationType](locationId) : undefined;

/** The address line names one place, so it prefers that to the place's category. */
export function mapRequestOfAddress(row: FacilityCardRow) {
  const { externalId, locationId, locationType } = row;
  const isVague = !locationId || locationType === LocationType.PoiCategory;
  return isVague && externalId ? convertToKDXParamPoiIds([externalId]) : mapRequestOfCard(row);
}
