import { toggleItem } from '../../../lists/items';
import { choicesOf, DEFAULT_OPTION, type FilterSectionId, type ShopFilter } from './shopFilter';
import type { ShopFilterSection } from './useFilterData';

const ONE_AT_A_TIME: FilterSectionId[] = ['location', 'sortBy'];

/** A section whose last choice is taken back returns to its default. */
export function withOptionToggled(filter: ShopFilter, section: FilterSectionId, option: string): ShopFilter {
  const kept = choicesOf(filter, section).filter((id) =>
    ONE_AT_A_TIME.includes(section) ? id === option : id !== DEFAULT_OPTION,
  );
  const choices = option === DEFAULT_OPTION ? [] : toggleItem(kept, option);
  return { ...filter, [section]: choices.length > 0 ? choices : [DEFAULT_OPTION] };
}

/** Reads as the default when the data no longer offer what was chosen. */
export function selectedLabels(filter: ShopFilter, { id: section, options }: ShopFilterSection) {
  const selected = options.filter(({ id }) => choicesOf(filter, section).includes(id));
  return (selected.length > 0 ? selected : options.slice(0, 1)).map(({ label }) => label).join(', ');
}

/** The filter as analytics take it. */
export function describeFilter(filter: ShopFilter) {
  const { queryString, brandCategory, shoppingCategory, diningCategory, location, sortBy } = filter;
  const order = sortBy === DEFAULT_OPTION ? 'A to Z' : sortBy;
  return [queryString, brandCategory, shoppingCategory, diningCategory, location, order]
    .flat()
    .filter((value) => !['', 'all', DEFAULT_OPTION].includes(value))
    .join(',');
}
