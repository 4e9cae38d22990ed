/*
 * Draws a single row of the search overlay according to its kind: headings, recent searches,
 * results, a divider or the advice shown when nothing was found. The row says what to show, and
 * the host supplies the query and the handlers that a press leads to. No state is kept here, so
 * choosing or removing an entry is up to the host.
 */
import type { OverlayRow } from '@tarvo/core/domains/schedules/overlayRows';
import type { FlightSuggestion } from '@tarvo/core/domains/schedules/suggestions';
import type { TransportRecentSearch } from '@tarvo/core/domains/schedules/useTransportRecentSearch';
import type { TransportType } from '@tarvo/core/domains/timetables/scheduleStore';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { Divider } from '@tarvo/ui/atoms/Divider';
import { Typography } from '@tarvo/ui/atoms/Typography';
import { TEST_IDS } from '@tarvo/ui/testIds';
import { COLORS } from '@tarvo/ui/tokens/colors';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { StyleSheet, View } from 'react-native';
import { RecentSearchItem } from './RecentSearchItem';
import { ResultItem } from './ResultItem';

/**
 * One height for each kind of row, and the `Record` type makes a kind without one a compile error.
 * The numbers are not derived from the styles below, so a changed margin or line height has to be
 * weighed against them.
 */
export const ROW_DIMENSIONS: Record<OverlayRow['kind'], number> = {
  recentTitle: 40,
  recentItem: 48,
  sectionTitle: 44,
  result: 48,
  divider: 1,
  empty: 40,
};

export interface OverlayRowHost {
  type: TransportType;
  userQuery: string;
  onSelectItem(item: FlightSuggestion): void;
  /**
   * Both handlers for recent searches are optional, and without them a press on such a row does
   * nothing.
   */
  onSelectRecentSearch?(entry: TransportRecentSearch): void;
  onRemoveRecentSearch?(id: string): void;
}

const RECENT_IDS = TEST_IDS.transportListViewPage.searchOverlayPage;

export function OverlayRowView({ row, ...host }: OverlayRowHost & { row: OverlayRow }) {
  const { t } = useSprintfTranslation();
  // These test ids exist for flights only. For the other types the optional calls below yield
  // undefined, and the rows carry no id.
  const ids = host.type === 'flight' ? TEST_IDS.flightsPage.flightSearchPage : undefined;

  switch (row.kind) {
    case 'recentTitle':
      return (
        <Typography
          role="heading"
          variant="body6"
          style={styles.recentTitle}
          testID={RECENT_IDS.RECENT_SEARCH_SECTION}
        >
          {t('universal_search_recent_search')}
        </Typography>
      );
    // Selecting hands over the entire entry, whereas removing needs only its id. That id also goes
    // into the test id, which therefore stays with the entry when its position changes.
    case 'recentItem':
      return (
        <RecentSearchItem
          query={row.item.query}
          onPress={() => host.onSelectRecentSearch?.(row.item)}
          onRemove={() => host.onRemoveRecentSearch?.(row.item.id)}
          testID={RECENT_IDS.getRecentSearchItemId(row.item.id)}
        />
      );
    case 'sectionTitle':
      return (
        <Typography
          role="heading"
          variant="header9"
          style={[styles.inset, styles.spaced]}
          testID={ids?.getSearchOverlaySectionTitle(row.section)}
        >
          {row.title}
        </Typography>
      );
    // The current query goes along as the key words for the item. `row.index` serves the test id
    // alone.
    case 'result':
      return (
        <View style={styles.inset}>
          <ResultItem
            item={row.item}
            searchKeyWords={host.userQuery}
            onSelectResult={host.onSelectItem}
            testID={ids?.getSearchOverlayItem(row.item.type, row.index)}
          />
        </View>
      );
    // The line is 0.5 thick, thinner than the height of 1 listed for its row.
    case 'divider':
      return <Divider width={0.5} color={COLORS.separatorGray} style={styles.inset} />;
    case 'empty':
      return (
        <Typography
          variant="body4"
          style={[styles.inset, styles.spaced, styles.advice]}
          testID={ids?.NO_RESULT_FOUND_PAGE_VIEW}
        >
          {t('no_results_found_flight_search')}
        </Typography>
      );
  }
}

/**
 * `inset` gives several kinds the same side margin. The recent title does without it and has its
 * own top margin.
 */
const styles = StyleSheet.create({
  recentTitle: { marginTop: SPACINGS.c16, fontWeight: '800' },
  inset: { marginHorizontal: SPACINGS.c07 },
  spaced: { marginTop: SPACINGS.c16 },
  advice: { lineHeight: 22 },
});
