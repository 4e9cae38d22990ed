/*
 * Shows a collapsible list of filter options with checkboxes, an optional search field and an
 * optional "all" row. `useFilterSelection` gives the selected codes and the functions that change
 * them, `useFilterSearch` narrows the items and can pick a match, and `arrangeRows` turns the
 * result into rows. The header summary is built from the full item list, so it also names selected
 * items that the search hides.
 */
import type { FilterListItem } from '@tarvo/core/domains/schedules/filterSections';
import { FILTER_LIST_ALL_CODE } from '@tarvo/core/domains/schedules/flights/filter/filterState';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import type { TranslationKey } from '@tarvo/i18n/keys';
import { type ReactNode, useState } from 'react';
import { LayoutAnimation, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Typography } from '../../atoms/Typography';
import { CollapsibleSection } from '../../molecules/CollapsibleSection/CollapsibleSection';
import { SPACINGS } from '../../tokens/spacings';
import { FilterListRow } from './FilterListRow';
import { FilterListSearchBar } from './FilterListSearchBar';
import { NestedList } from './NestedList';
import { DEFAULT_MIN_SEARCH_QUERY_LENGTH } from './searchRules';
import { arrangeRows, getHeaderSummary } from './selectionRules';
import { useFilterSearch } from './useFilterSearch';
import { type SelectionProps, useFilterSelection } from './useFilterSelection';

interface FilterListWithSearchProps extends SelectionProps {
  title: string;
  items: FilterListItem[];
  includeAllOption?: boolean;
  allOptionLabel?: TranslationKey;
  /**
   * Must differ from the code of each item, because rows are keyed and ticked by code.
   */
  allOptionCode?: string;
  /** Picking every item does not turn into "all". */
  disableAutoSelectAll?: boolean;
  noResultLabel?: TranslationKey;
  hasSearchBar?: boolean;
  searchPlaceholder?: TranslationKey;
  minSearchQueryLength?: number;
  onSearchFocus?(): void;
  hasLeftIcon?: boolean;
  isTerminalFilter?: boolean;
  /**
   * Puts the selected items above the "all" row; among themselves they keep the order of `items`.
   */
  isSelectedTop?: boolean;
  initialExpanded?: boolean;
  /** Each new value, the first one too, closes the list and clears its search. */
  collapseSignal?: unknown;
  ListHeaderComponent?: ReactNode;
  listContainerStyle?: StyleProp<ViewStyle>;
}

export function FilterListWithSearch(props: FilterListWithSearchProps) {
  const {
    items,
    includeAllOption = true,
    allOptionLabel = 'filter_list_with_search_all_option_label',
    allOptionCode = FILTER_LIST_ALL_CODE,
    noResultLabel = 'filter_list_with_search_no_result_label',
    searchPlaceholder = 'filter_list_with_search_search_placeholder',
    minSearchQueryLength = DEFAULT_MIN_SEARCH_QUERY_LENGTH,
    initialExpanded = false,
    collapseSignal,
  } = props;
  const { t } = useSprintfTranslation();
  // Leaving this undefined switches the "all" rules off: unticking the last item then gives an
  // empty selection.
  const allOption = includeAllOption ? { code: allOptionCode, label: t(allOptionLabel) } : undefined;
  const choices = { items, allOption, disableAutoSelectAll: props.disableAutoSelectAll };
  const { selected, toggle, select } = useFilterSelection(props, choices);
  // The search gets `select`, not `toggle`: the match it picks may be ticked already, and has to
  // stay ticked.
  const search = useFilterSearch(items, minSearchQueryLength, selected, select);
  // Only items that pass the search are arranged, so a selected item that does not match stays
  // hidden even with `isSelectedTop`.
  const rows = arrangeRows(search.shownItems, props.isSelectedTop ? selected : [], allOption);

  const [isExpanded, setIsExpanded] = useState(initialExpanded);
  // Starts undefined, so a signal given on the first render closes the list even with
  // `initialExpanded`.
  const [obeyedSignal, setObeyedSignal] = useState<unknown>();
  // Runs during the render, so React starts over with the new state before it shows the open list.
  // The signal has to be stored here, or the condition would hold again on each pass and the
  // renders would loop.
  if (collapseSignal !== undefined && !Object.is(collapseSignal, obeyedSignal)) {
    // The signal can be of any type. Passed directly, a function would be called by React as an
    // updater, and its result stored instead.
    setObeyedSignal(() => collapseSignal);
    setIsExpanded(false);
    search.changeText('');
  }

  // The animation applies to the next layout change, so it is set up before the state changes. A
  // collapse signal does not come through here.
  function fold(isOpen: boolean) {
    LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
    setIsExpanded(isOpen);
  }

  // With no matching item `arrangeRows` leaves out the "all" row too, so empty `rows` are enough
  // to show the no-result text. It also passes on the `allOption` object itself, which is why a
  // row can be recognised by identity.
  return (
    <CollapsibleSection
      title={props.title}
      value={getHeaderSummary(selected, choices)}
      isValueBesideTitle
      isExpanded={isExpanded}
      onToggle={fold}
      hasSeparator={includeAllOption || rows.length > 0}
      hasUnderChildrenSeparator={isExpanded}
      underChildrenSeparatorStyle={styles.separator}
    >
      <View style={props.listContainerStyle}>
        {props.hasSearchBar && (
          <FilterListSearchBar
            value={search.text}
            placeholder={t(searchPlaceholder)}
            onChangeText={search.changeText}
            onSubmitEditing={search.submit}
            onFocus={props.onSearchFocus}
          />
        )}
        {props.ListHeaderComponent}
        {rows.length === 0 && includeAllOption && (
          <Typography variant="small1" style={styles.noResult}>
            {t(noResultLabel)}
          </Typography>
        )}
        <NestedList
          data={rows}
          keyExtractor={({ code }) => code}
          renderItem={({ item }) => (
            <FilterListRow
              item={item}
              isSelected={selected.includes(item.code)}
              isAllOption={item === allOption}
              hasLeftIcon={props.hasLeftIcon}
              isTerminal={props.isTerminalFilter}
              onToggle={toggle}
            />
          )}
        />
      </View>
    </CollapsibleSection>
  );
}

const styles = StyleSheet.create({
  separator: { height: 2 * StyleSheet.hairlineWidth },
  noResult: { padding: SPACINGS.c16, textAlign: 'center' },
});
