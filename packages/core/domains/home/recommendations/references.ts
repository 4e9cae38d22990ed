/*
 * Turns a reference, which is a type and an identifier, into the facts that a card shows.
 * resolveReference picks the reader for the type and runs it on each catalogue, and the reader
 * maps that kind's own field names onto ReferenceFacts. The order of the catalogues matters: the
 * facts of the first win and the second fills the gaps, while a third would add to the records but
 * not to the facts.
 */
import type {
  ArtAndCultureItem,
  ArtAndCultureResponse,
  EShopsResponse,
  FacilitiesResponse,
  ShopAndDineResponse,
  VirtualService,
  VirtualServicesResponse,
} from '@tarvo/api/records';
import { compact, pickBy } from 'es-toolkit';
import { lookUp } from '../../../analytics/lookUp';
import type { RecommendationItem } from './recommendationItem';

/** All that a reference can point into, in one language. */
export interface Catalogue {
  shops?: ShopAndDineResponse | null;
  eShops?: EShopsResponse | null;
  facilities?: FacilitiesResponse | null;
  virtualServices?: VirtualServicesResponse | null;
  artCulture?: ArtAndCultureResponse | null;
}

/** What a card needs of a record, under the same names for every kind. */
export interface ReferenceFacts {
  /**
   * The source record as it is, for what the facts leave out. Its presence also tells that the
   * reference was found.
   */
  record?: object;
  title?: string;
  image?: string;
  logo?: string;
  caption?: string;
  hours?: string;
  url?: string;
  poiIds?: string[];
  poiCategory?: string;
  programme?: ArtAndCultureItem;
}

/**
 * Serves facilities as well as virtual services. Of several media or locations, the first one
 * counts.
 */
const serviceFacts = (record: VirtualService): ReferenceFacts => ({
  record,
  title: record.name,
  image: record.introduction?.media?.[0]?.image,
  caption: record.locationArray?.[0]?.building,
});

/**
 * The type demands a reader for each field of Catalogue, so a new kind does not compile without
 * one. A reader gives undefined when the store is absent or does not know the id.
 */
const READERS: Record<keyof Catalogue, (catalogue: Catalogue, id: string) => ReferenceFacts | undefined> = {
  shops({ shops }, id) {
    // Makes undefined of a null entry, which the return below would otherwise pass on against the
    // declared type.
    const record = shops?.brand?.[id] ?? undefined;
    return record && { record, title: record.name, image: record.shopFrontImg, logo: record.shopLogoImg };
  },
  eShops({ eShops }, id) {
    const record = eShops?.products?.[id];
    if (!record) return undefined;
    const { Title, Brand, PicUrlList, ContentUrl } = record;
    return { record, title: Title, caption: Brand, image: PicUrlList?.[0], url: ContentUrl };
  },
  facilities({ facilities }, id) {
    const record = facilities?.facilitiesDetails?.[id];
    if (!record) return undefined;
    const poiIds = compact(record.locationArray?.map(({ externalId }) => externalId) ?? []);
    // Without external ids the key is left out altogether. An empty list is truthy, so it would
    // survive the pickBy in resolveReference and hide the ids of the fallback.
    return { ...serviceFacts(record), ...(poiIds.length > 0 && { poiIds }), poiCategory: record.mapCat };
  },
  virtualServices({ virtualServices }, id) {
    const record = virtualServices?.virtualDetails?.[id];
    return record && { ...serviceFacts(record), url: record.introduction?.document?.[0]?.externalLink };
  },
  artCulture({ artCulture }, id) {
    const record = artCulture?.artCulture?.[id];
    if (!record) return undefined;
    const { title, listViewImg, building, open } = record;
    return { record, programme: record, title, image: listViewImg, caption: building, hours: open };
  },
};

/** Looks a reference up in each catalogue. A fact that the first leaves empty comes from the next. */
export function resolveReference({ type, identifier }: RecommendationItem, catalogues: Catalogue[]) {
  // An unknown type or a missing record becomes an empty object, so each result keeps the position
  // of its catalogue.
  const found = catalogues.map((catalogue) => lookUp(READERS, type)?.(catalogue, identifier) ?? {});
  const [own = {}, fallback] = found;
  // Empty facts are removed before the spread, or they would overwrite the fallback. With own {
  // title: 'A', image: '' } and fallback { title: 'B', image: 'b.png' }, the title is 'A' and the
  // image 'b.png'.
  const facts: ReferenceFacts = { ...fallback, ...pickBy(own, Boolean) };
  // One entry for each catalogue, in the same order, and undefined where that catalogue lacks the
  // record. The list is empty if no record was found for the facts.
  return { facts, records: facts.record ? found.map(({ record }) => record) : [] };
}
