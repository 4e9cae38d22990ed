import type { ContentfulLink } from '@tarvo/api/records';
import type { KDXParam } from '../map/identifiers';
import { isMapLink, LinkType, mapRequestOf } from './mapLink';

export type CardTarget =
  | { kind: 'web'; url: string }
  | { kind: 'page'; pageId: string; title: string }
  | { kind: 'shop'; brandId: string }
  | { kind: 'map'; request: KDXParam }
  | { kind: 'app'; url: string };

/** A card's link counts by the fields that it has, not by its type. Of several targets the first wins. */
export function cardTargetOf(link: ContentfulLink): CardTarget | undefined {
  const { url, page, contentType, link: appUrl } = link;
  if (url) return { kind: 'web', url };
  if (page?.id && page.title) return { kind: 'page', pageId: page.id, title: page.title };
  if (contentType === 'deepLink' && appUrl) return { kind: 'app', url: appUrl };
  if (!isMapLink(link)) return undefined;
  return link.type === LinkType.brand
    ? { kind: 'shop', brandId: link.mapId }
    : { kind: 'map', request: mapRequestOf(link) };
}
