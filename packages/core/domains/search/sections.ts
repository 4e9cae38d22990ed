import type { TranslationKey } from '@tarvo/i18n/keys';
import type { Translate } from '../../language/useSprintfTranslation';
import { compareTexts } from '../../lists/alphabeticalSorter';
import { normalizeString } from '../../text/wordSearch';
import { createDividerItem, createSectionHeaderItem, type RowType, type UniversalSearchRow } from './rows';

const typeToSectionTitleMap: Partial<Record<RowType, TranslationKey>> = {
  airport: 'universal_search_section_airport',
  airline: 'universal_search_section_airline',
  flight: 'universal_search_section_flight_schedule',
  ferry: 'universal_search_section_ferry_schedule',
  coach: 'universal_search_section_coach_schedule',
  bus: 'universal_search_section_bus_schedule',
  terminal: 'universal_search_section_terminal',
  status: 'universal_search_section_status',
  operationalStatus: 'flight_list_filter_operationalStatus',
};

/** Gives each titled type one header, and sets the sections apart. A date belongs to the rows that follow it. */
export function addHeadersAndDividers(rows: UniversalSearchRow[], t: Translate) {
  const headed = new Set<RowType>();

  return rows.flatMap((row, index) => {
    const { type } = rows.slice(index).find((next) => next.type !== 'date-separator') ?? row;
    const titleKey = typeToSectionTitleMap[type];
    if (!titleKey || headed.has(type)) return [row];

    const divider = headed.size > 0 ? [createDividerItem(`divider-before-${type}`)] : [];
    headed.add(type);
    return [...divider, createSectionHeaderItem(`section-header-${type}`, t(titleKey)), row];
  });
}

/** Names that start with the query come first, and each group is in the order of the alphabet. */
export function sortResultsBySearchText(rows: UniversalSearchRow[], query: string) {
  const start = normalizeString(query);
  return rows
    .map((row) => ({ row, name: normalizeString(row.display) }))
    .sort(
      (a, b) =>
        Number(b.name.startsWith(start)) - Number(a.name.startsWith(start)) || compareTexts(a.name, b.name),
    )
    .map(({ row }) => row);
}
