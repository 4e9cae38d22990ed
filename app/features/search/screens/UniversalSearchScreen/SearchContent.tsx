/*
 * Shows the part of the search screen that lies under the header, choosing between loading,
 * timeout, results, nothing found and the proposals by search.view. The header floats over this
 * content, so most branches must leave room for it themselves from headerHeight. Scrolling of the
 * result list is reported through onScroll, which lets the parent move the header.
 */
import { useTypedRoute } from '@tarvo/core/navigation/useTypedRoute';
import { useBottomClearance } from '@tarvo/ui/hooks/useBottomClearance';
import { useChatbotEnabled } from '@tarvo/ui/hooks/useChatbotEnabled';
import { useKeyboardHeight } from '@tarvo/ui/hooks/useKeyboardHeight';
import { Answered } from '@tarvo/ui/molecules/Answered';
import { FixedRowList } from '@tarvo/ui/molecules/FixedRowList';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { ScrollView, StyleSheet, useWindowDimensions } from 'react-native';
import type { ScrollHandlerProcessed } from 'react-native-reanimated';
import { heightOfRow, SearchRow } from '../../components/rows/SearchRow';
import { LoadingView, NoResultView, TimeoutView } from '../../components/stateViews';
import { SUGGESTION_HEIGHT } from '../../components/UniversalSearchSuggestion';
import { SearchProposals } from './SearchProposals';
import type { UniversalSearch } from './useUniversalSearch';

/**
 * Stands in for the header's height until the real one arrives, so results needn't wait for the
 * measurement.
 */
const GUESSED_HEADER_HEIGHT = 150;
const DRAW_DISTANCE = 1300;
/**
 * With 'handled', a tap on a row acts at once while the keyboard is open, instead of only closing
 * the keyboard.
 */
const KEYBOARD_HANDLING = { keyboardDismissMode: 'on-drag', keyboardShouldPersistTaps: 'handled' } as const;

interface SearchContentProps {
  search: UniversalSearch;
  /** Absent until the header that lies over the content has been measured. */
  headerHeight?: number;
  onScroll: ScrollHandlerProcessed;
}

export function SearchContent({ search, headerHeight, onScroll }: SearchContentProps) {
  const { config, text, rows, tabs, selectedTab, searchFor } = search;
  const route = useTypedRoute<'UniversalSearchScreen'>();
  const windowHeight = useWindowDimensions().height;
  const [, keyboardHeight] = useKeyboardHeight();
  const paddingBottom = useBottomClearance() + SPACINGS.c20;
  // Needs both the app-wide switch and the search configuration; a configuration that hasn't
  // arrived counts as no.
  const hasChatbotButton = useChatbotEnabled() && Boolean(config?.chatbotRedirectionButton);
  const top = headerHeight ?? GUESSED_HEADER_HEIGHT;

  switch (search.view) {
    case 'loading':
      // Keeps the animation above the keyboard. In a window 800 high the margin is 360 with the
      // keyboard closed, and 400 when the keyboard is 400 high.
      return <LoadingView style={{ marginBottom: Math.max(0.45 * windowHeight, keyboardHeight) }} />;
    case 'timeout':
      return <TimeoutView style={{ marginTop: top }} />;
    case 'results':
      // The key gives each tab its own list instance, so a change of tab does not keep the scroll
      // position of the previous one. The first row starts below the header, with c20 between
      // them.
      return (
        <FixedRowList
          {...KEYBOARD_HANDLING}
          key={selectedTab}
          rows={rows}
          heightOf={heightOfRow}
          renderRow={(row) => <SearchRow result={row} searchKeywords={text} />}
          estimatedRowHeight={SUGGESTION_HEIGHT}
          drawDistance={DRAW_DISTANCE}
          firstRowOffset={top + SPACINGS.c20}
          scrollHandler={onScroll}
          contentContainerStyle={[styles.sides, { paddingBottom }]}
        />
      );
    case 'noResult':
      return (
        <ScrollView {...KEYBOARD_HANDLING} contentContainerStyle={[styles.fill, { paddingTop: top }]}>
          <Answered by={[search.question]}>
            <NoResultView
              category={tabs[selectedTab]?.category}
              hasChatbotButton={hasChatbotButton}
              screenName={route.name}
            />
          </Answered>
        </ScrollView>
      );
    case 'initial':
      // The proposals require a measured header, so nothing is drawn until then; the guessed
      // height is not used here.
      return headerHeight === undefined ? null : (
        <ScrollView {...KEYBOARD_HANDLING} contentContainerStyle={[styles.sides, { paddingBottom }]}>
          <SearchProposals config={config} headerHeight={headerHeight} onSearch={searchFor} />
        </ScrollView>
      );
  }
}

const styles = StyleSheet.create({ sides: { paddingHorizontal: SPACINGS.c16 }, fill: { flexGrow: 1 } });
