/*
 * Draws the search panel that lies over the schedule list. The query becomes rows in
 * useOverlayRows, OverlayRowView draws them, and a tap on a suggestion comes back through select,
 * which informs the host, logs the choice and then calls onClose. Taps on recent searches go
 * straight to the host's callbacks. useFade keeps the panel mounted until its fade-out has ended.
 */
import { useLogItemTap } from '@tarvo/core/analytics/useLogTap';
import type { OverlayRow } from '@tarvo/core/domains/schedules/overlayRows';
import type { FlightSuggestion } from '@tarvo/core/domains/schedules/suggestions';
import type { TransportRecentSearch } from '@tarvo/core/domains/schedules/useTransportRecentSearch';
import { FixedRowList } from '@tarvo/ui/molecules/FixedRowList';
import { TEST_IDS } from '@tarvo/ui/testIds';
import { COLORS } from '@tarvo/ui/tokens/colors';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { useDeferredValue, useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { type OverlayRowHost, OverlayRowView, ROW_DIMENSIONS } from './OverlayRowView';
import { useOverlayRows } from './useOverlayRows';

interface SearchOverlayProps extends OverlayRowHost {
  visible: boolean;
  recentSearches?: TransportRecentSearch[];
  /** Called after a choice, on a list that takes only one. */
  onClose?(): void;
}

const IDS = TEST_IDS.transportListViewPage.searchOverlayPage;
const FADE_IN_MS = 100;
const FADE_OUT_MS = 200;

/**
 * The list takes heights from this table and does not measure the rows, so a row must be drawn as
 * tall as its kind says.
 */
const heightOf = (row: OverlayRow) => ROW_DIMENSIONS[row.kind];

function useFade(visible: boolean) {
  const [isDrawn, setDrawn] = useState(visible);
  // Set during rendering, so the panel is mounted at once when it becomes visible. Its opacity
  // still stands at 0 then and rises in the effect; a panel that is visible from the start begins
  // at 1 and does not fade in.
  if (visible && !isDrawn) setDrawn(true);
  const opacity = useSharedValue(visible ? 1 : 0);

  useEffect(() => {
    opacity.set(withTiming(visible ? 1 : 0, { duration: visible ? FADE_IN_MS : FADE_OUT_MS }));
    if (visible) return;
    // Hiding takes 200 ms, and the panel is taken away after the same 200 ms. If it is shown again
    // after 120 ms, the cleanup cancels the timer, which would otherwise remove a visible panel.
    const timer = setTimeout(() => setDrawn(false), FADE_OUT_MS);
    return () => clearTimeout(timer);
  }, [visible, opacity]);

  return [isDrawn, useAnimatedStyle(() => ({ opacity: opacity.get() }))] as const;
}

/** Covers the list with the recent searches, or with the suggestions for the typed text. */
export function SearchOverlay(props: SearchOverlayProps) {
  const { visible, recentSearches, onClose } = props;
  const { type, onSelectItem, onSelectRecentSearch, onRemoveRecentSearch } = props;
  const logItemTap = useLogItemTap();
  // The rows take longest, so the typed letter does not wait for them.
  const rows = useDeferredValue(useOverlayRows(type, props.userQuery, recentSearches));
  // Deferred like the rows, so that the highlighted text belongs to the rows on the screen and not
  // to a newer query.
  const userQuery = useDeferredValue(props.userQuery);
  const [isDrawn, fade] = useFade(visible);
  // Has to stay below the hooks, which must run in the same order on every render, drawn or not.
  if (!isDrawn) return null;

  function select(item: FlightSuggestion) {
    onSelectItem(item);
    // The search term is the one this render was drawn with, so it is still the typed text even if
    // onSelectItem has just emptied the input.
    const eventParams = { search_term: userQuery, clicked_suggestion: item.display, category: item.type };
    logItemTap(`${type}SuggestionSelect`, eventParams);
    onClose?.();
  }

  return (
    <Animated.View style={[styles.panel, fade]} testID={IDS.PAGE_VIEW}>
      <FixedRowList
        rows={rows}
        heightOf={heightOf}
        renderRow={(row) => (
          <OverlayRowView
            row={row}
            type={type}
            userQuery={userQuery}
            onSelectItem={select}
            onSelectRecentSearch={onSelectRecentSearch}
            onRemoveRecentSearch={onRemoveRecentSearch}
          />
        )}
        estimatedRowHeight={ROW_DIMENSIONS.result}
        drawDistance={250}
        keyboardShouldPersistTaps="always"
        keyboardDismissMode="on-drag"
        contentContainerStyle={styles.rows}
        testID={IDS.PAGE_SCROLL_VIEW}
      />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  panel: { position: 'absolute', top: 70, right: 0, bottom: 0, left: 0, backgroundColor: COLORS.white },
  rows: { paddingHorizontal: SPACINGS.c16, paddingBottom: 150 },
});
