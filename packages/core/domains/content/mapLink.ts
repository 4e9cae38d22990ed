/*
 * Recognises content links that point at the map and turns them into map requests.
 */
import type { ContentfulLink } from '@tarvo/api/records';
import {
  convertToKDXParamBrandId,
  convertToKDXParamPoiCategory,
  convertToKDXParamPoiIds,
  type KDXParam,
} from '../map/identifiers';

/** What the `mapId` of a map link holds. */
export const LinkType = { brand: 'Brand ID', poi: 'POI ID', poiCategory: 'POI Category ID' } as const;

export function mapRequestOf({ type, mapId }: ContentfulLink): KDXParam {
  if (type === LinkType.brand) return convertToKDXParamBrandId(mapId ?? '');
  // 'p1,p2' becomes two ids. An empty text is caught first, since splitting it would give one
  // empty id.
  if (type === LinkType.poi) return convertToKDXParamPoiIds(mapId ? mapId.split(',') : []);
  return convertToKDXParamPoiCategory(mapId ?? '');
}

/**
 * Narrows the link, so that `cardTargetOf` can use `mapId` as a string. An empty `mapId` or `type`
 * fails too.
 */
export const isMapLink = (link?: ContentfulLink): link is ContentfulLink & { mapId: string; type: string } =>
  link?.contentType === 'map-link' && Boolean(link.mapId) && Boolean(link.type);
