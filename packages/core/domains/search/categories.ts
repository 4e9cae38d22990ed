import type { UniversalSearchConfig } from '@tarvo/api/records';
import { uniq } from 'es-toolkit';
import { firstShown, shouldAddViewMore } from './limits';
import {
  createDividerItem,
  createSectionHeaderItem,
  createViewMoreItem,
  type UniversalSearchRow,
} from './rows';

const CATEGORY_IDS = ['Flights', 'Transport', 'Dines', 'Shops', 'Facilities & Services'] as const;

export type CategoryId = (typeof CATEGORY_IDS)[number];

/** Each known category once, in the configured order. A configuration that gives no order has them all. */
export function configuredCategories(config?: UniversalSearchConfig): CategoryId[] {
  if (!config) return [];
  const sequence: readonly string[] = config.categoryDisplaySequence ?? CATEGORY_IDS;
  return uniq(sequence).flatMap((wanted) => CATEGORY_IDS.filter((id) => id === wanted));
}

interface Category {
  id: CategoryId;
  name: string;
  /** Whether the "All" tab cuts its rows short. */
  viewMore: boolean;
}

/** Schedules and flight suggestions bring headers of their own. */
const needsHeader = ({ id }: Category, rows: UniversalSearchRow[]) =>
  id === 'Transport' ? rows.some(({ type }) => type === 'transport') : id !== 'Flights' && rows.length > 0;

/** The rows of the "All" tab, from one list per category. */
export function joinCategories(
  categories: Category[],
  lists: UniversalSearchRow[][],
  onViewMore: (position: number) => void,
) {
  const joined = categories.flatMap((category, position) => {
    const { id, name, viewMore } = category;
    const rows = lists[position] ?? [];
    const divider = createDividerItem(`divider-before-${rows[0]?.category ?? ''}-${position}`);
    const more = createViewMoreItem(`view-more-${position}`, id, () => onViewMore(position));
    return [
      ...(lists[position - 1]?.length ? [divider] : []),
      ...(needsHeader(category, rows) ? [createSectionHeaderItem(`${name}-${position}`, name)] : []),
      ...(viewMore && shouldAddViewMore(rows) ? [...firstShown(rows), more] : rows),
    ];
  });
  return joined.at(-1)?.type === 'divider' ? joined.slice(0, -1) : joined;
}
