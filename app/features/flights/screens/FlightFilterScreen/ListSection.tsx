/*
 * Adapts one filter section to the shared searchable list: it turns the section's key into the
 * list's special modes, limits the list's height, and reports its own view when the search gets
 * focus.
 */
import type { FlightFilterSection } from '@tarvo/core/domains/schedules/filterSections';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { FilterListWithSearch } from '@tarvo/ui/organisms/FilterListWithSearch/FilterListWithSearch';
import { type ReactNode, useRef } from 'react';
import { View } from 'react-native';

interface ListSectionProps {
  section: FlightFilterSection;
  codes: string[];
  header?: ReactNode;
  maxHeight: number;
  /**
   * Only a change matters here; the number itself has no meaning.
   */
  collapseSignal: number;
  onChange(codes: string[]): void;
  /**
   * Receives the section's outermost view, so that the caller can measure where it lies. It is
   * null when the view is not mounted.
   */
  onSearchFocus(section: View | null): void;
}

export function ListSection({
  section,
  codes,
  header,
  maxHeight,
  collapseSignal,
  onChange,
  onSearchFocus,
}: ListSectionProps) {
  const { t } = useSprintfTranslation();
  // Points at the wrapper, which is marked as not collapsable because Android may otherwise drop a
  // view that only lays out its children, leaving nothing to measure.
  const frame = useRef<View>(null);
  const { filterKey } = section;

  return (
    <View ref={frame} collapsable={false}>
      <FilterListWithSearch
        title={t(section.titleTranslationKey)}
        items={section.items}
        hasSearchBar={section.hasSearchBar}
        hasLeftIcon={section.hasLeftIcon}
        disableAutoSelectAll={section.disableAutoSelectAll}
        isSelectedTop={filterKey === 'airports' || filterKey === 'airlines'}
        isTerminalFilter={filterKey === 'terminals'}
        selectedCodes={codes}
        onSelectionChange={onChange}
        collapseSignal={collapseSignal}
        onSearchFocus={() => onSearchFocus(frame.current)}
        ListHeaderComponent={header}
        listContainerStyle={{ maxHeight, overflow: 'hidden' }}
      />
    </View>
  );
}
