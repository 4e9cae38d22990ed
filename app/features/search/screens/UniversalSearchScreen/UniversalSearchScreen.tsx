/*
 * Assembles the search screen: a floating header with the field, the tabs and a reminder, above
 * the content for the current state. useUniversalSearch holds the search state, and this component
 * passes it to both halves. The header's measured height goes to the content, which leaves room
 * for it, and to the sliding header, whose scroll handler the content's list calls in turn.
 */
import { useLogPageEvent } from '@tarvo/core/analytics/useTrackingHelper';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { useHeaderNavigationV2 } from '@tarvo/ui/hooks/useHeaderNavigationV2';
import { useSlidingHeader } from '@tarvo/ui/hooks/useSlidingHeader';
import { Announcement } from '@tarvo/ui/molecules/Announcement';
import { TEST_IDS } from '@tarvo/ui/testIds';
import { COLORS } from '@tarvo/ui/tokens/colors';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { useState } from 'react';
import { type LayoutChangeEvent, StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { SearchBox } from './SearchBox';
import { SearchContent } from './SearchContent';
import { UniversalSearchTabBar } from './UniversalSearchTabBar';
import { useUniversalSearch } from './useUniversalSearch';

const IDS = TEST_IDS.universalSearchPage;

export function UniversalSearchScreen() {
  const { t } = useSprintfTranslation();
  const search = useUniversalSearch();
  // Undefined until the first layout; SearchContent then uses a guess or waits, depending on its
  // view.
  const [headerHeight, setHeaderHeight] = useState<number>();
  // False unless results are showing, otherwise a name per tab such as "tab-2", so the value
  // changes whenever another list is shown.
  const shownList = search.view === 'results' && `tab-${search.selectedTab}`;
  const [slideStyle, onScroll] = useSlidingHeader(shownList, headerHeight);

  useLogPageEvent({ pageName: 'universalSearch', firebase: { eventType: 'screen' } });
  // Back goes through the search's own goBack, because it may return to all results before it
  // closes the screen.
  useHeaderNavigationV2({
    headerTitle: t('universal_search_title') || 'Search',
    headerLeftButtonTestID: IDS.HEADER_BACK_BUTTON,
    onHeaderLeftButtonPress: search.goBack,
  });

  // Measures the whole floating part, reminder included, and runs again when its height changes. A
  // height of 0 is ignored, so the last usable value stays.
  function measureHeader({ nativeEvent: { layout } }: LayoutChangeEvent) {
    // A browser measures a covered screen as empty.
    if (layout.height > 0) setHeaderHeight(layout.height);
  }

  return (
    <View style={styles.screen} testID={IDS.SCREEN}>
      <Animated.View onLayout={measureHeader} style={[styles.overContent, slideStyle]}>
        <View style={styles.band}>
          <SearchBox text={search.text} onChangeText={search.changeText} onSubmit={search.submit} />
          <UniversalSearchTabBar
            tabItems={search.tabs}
            selectedTab={search.selectedTab}
            setSelectedTab={search.selectTab}
          />
        </View>
        <Announcement
          visible={search.needsMoreText}
          isExclamationMarkVisible={false}
          isVerticalLineVisible={false}
          hasUnderline={false}
          messageNumberOfLines={2}
          containerStyle={styles.reminder}
          announcementStyle={styles.reminderBox}
        >
          {t('universal_search_one_character_reminder_message')}
        </Announcement>
      </Animated.View>
      <SearchContent search={search} headerHeight={headerHeight} onScroll={onScroll} />
    </View>
  );
}

/**
 * overContent takes the header out of the layout, and its zIndex keeps it above the content that
 * is drawn after it. The screen's hidden overflow clips the header once it slides past the top.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, overflow: 'hidden', backgroundColor: COLORS.white },
  overContent: { position: 'absolute', top: 0, left: 0, right: 0, zIndex: 1 },
  band: { backgroundColor: COLORS.darkBlue },
  reminder: { paddingTop: SPACINGS.c12, paddingHorizontal: SPACINGS.c16 },
  reminderBox: { paddingLeft: SPACINGS.c04, paddingRight: SPACINGS.c04 },
});
