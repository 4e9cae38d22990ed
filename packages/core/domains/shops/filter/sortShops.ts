/*
 * Holds the orders in which a shop list can be shown, each a function of the shops and a set of
 * facts that leaves the given array untouched. An unknown or absent code leads to A to Z, as the
 * very same object, so callers can compare by identity. An order whose facts are missing returns
 * the list as it came.
 */
import type { ContentVisit, ShopAndDineResponse } from '@tarvo/api/records';
import { partition } from 'es-toolkit';
import type { DateInput } from '../../../dates/zones';
import { alphabeticalSorter } from '../../../lists/alphabeticalSorter';
import type { ShopSummary } from '../shopSummaries';
import { isShopOpen, openingHoursByBrand } from '../useShopOpeningHoursMap';

export interface SortFacts {
  response: ShopAndDineResponse | null;
  visits?: ContentVisit[];
  now: DateInput;
}

interface Order {
  /** For the debug log. */
  name: string;
  sort(shops: ShopSummary[], facts: SortFacts): ShopSummary[];
}

const byName = (shops: ShopSummary[]) => [...shops].sort((a, b) => alphabeticalSorter(a.name, b.name));

function byPopularity(shops: ShopSummary[], { visits }: SortFacts) {
  if (!visits) return shops;
  // If a shop's id occurs twice, the later count replaces the earlier one.
  const counts = new Map(
    visits
      .filter(({ type }) => type === 'SHOP')
      .map(({ contentId, visitsCount }) => [contentId, visitsCount]),
  );
  const visitsOf = ({ externalId = '' }: ShopSummary) => counts.get(externalId) ?? 0;
  // The sort is stable, so shops with equal visits stay in the order of their names: counts of 5
  // for Cedar and 0 for Aster and Dome give Cedar, Aster, Dome.
  return byName(shops).sort((a, b) => visitsOf(b) - visitsOf(a));
}

function openFirst(shops: ShopSummary[], { response, now }: SortFacts) {
  if (!response) return shops;
  const hours = openingHoursByBrand(response);
  // `partition` keeps the order within both halves, so open and closed shops are each
  // alphabetical.
  return partition(byName(shops), (shop) => isShopOpen(shop, hours, now)).flat();
}

/** Reads ISO 8601 dates. A brand without a readable one counts as the oldest. */
const openedAt = ({ openDate = '' }: ShopSummary) => Date.parse(openDate) || Number.MIN_SAFE_INTEGER;

const newestFirst = (shops: ShopSummary[]) => [...shops].sort((a, b) => openedAt(b) - openedAt(a));

export const A_TO_Z: Order = { name: 'alphabeticalSorter', sort: byName };

const ORDERS = new Map<string, Order>([
  ['popularity', { name: '_sortByPopularity', sort: byPopularity }],
  ['open', { name: '_sortByIsOpen', sort: openFirst }],
  ['new', { name: '_sortByNew', sort: newestFirst }],
]);

export const orderOf = (code = '') => ORDERS.get(code) ?? A_TO_Z;
