import type { TransportListRow } from '@tarvo/core/domains/schedules/listAtoms';
import { PullToRefresh } from '@tarvo/platform/pullToRefresh';
import { Typography } from '@tarvo/ui/atoms/Typography';
import { useCachedSafeAreaInsets } from '@tarvo/ui/hooks/useCachedSafeAreaInsets';
import { FixedRowList, type FixedRowListProps } from '@tarvo/ui/molecules/FixedRowList';
import { tabBarHeightAtom } from '@tarvo/ui/molecules/TabBar/tabBarHeightAtom';
import { TEST_IDS } from '@tarvo/ui/testIds';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { useAtomValue } from 'jotai';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useDerivedValue } from 'react-native-reanimated';
import type { CollapsingHeaderState } from '../hooks/useCollapsingHeader';
import { LIST_SIDE_MARGIN } from './listMeasures';

interface ListLayerProps extends Omit<FixedRowListProps<TransportListRow>, 'drawDistance'> {
  collapsingHeader: CollapsingHeaderState;
  isShown: boolean;
  isRefreshing: boolean;
  onRefresh(): void;
}

const DRAW_DISTANCE = 1300;

/** A finger that reaches through the header scrolls the list by this, and presses none of the rows beneath. */
function HeaderShield({ headerHeight, headerTranslateY, lastContentOffset }: CollapsingHeaderState) {
  // It rests while the header is away: on a phone each of its moves commits the page, and that holds up the next rows.
  const top = useDerivedValue(() => {
    const shift = headerTranslateY.get();
    return shift > -headerHeight ? lastContentOffset.get() + shift : 0;
  });
  const following = useAnimatedStyle(() => ({ transform: [{ translateY: top.get() }] }));
  return (
    <View style={[StyleSheet.absoluteFill, styles.content]}>
      <Animated.View style={[{ height: headerHeight }, following]} />
    </View>
  );
}

/** The rows of a schedule. They stay mounted while hidden, so that they can be scrolled to now unseen. */
export function ListLayer({
  collapsingHeader,
  isShown,
  isRefreshing,
  onRefresh,
  footer,
  ...list
}: ListLayerProps) {
  const { headerHeight, scrollHandler } = collapsingHeader;
  const bottomSpace = useAtomValue(tabBarHeightAtom) + useCachedSafeAreaInsets().bottom;

  return (
    <View aria-hidden={!isShown} style={[StyleSheet.absoluteFill, !isShown && styles.hidden]}>
      <FixedRowList
        {...list}
        drawDistance={DRAW_DISTANCE}
        idOf={({ type, value }) => (type === 'id' ? value : undefined)}
        scrollHandler={scrollHandler}
        onPlaceKept={collapsingHeader.ignoreShift}
        footer={<View style={{ paddingBottom: bottomSpace }}>{footer}</View>}
        cover={<HeaderShield {...collapsingHeader} />}
        refreshControl={
          <PullToRefresh refreshing={isRefreshing} onRefresh={onRefresh} progressViewOffset={headerHeight} />
        }
        contentContainerStyle={styles.rows}
        testID={TEST_IDS.transportListViewPage.listingPage.PAGE_SCROLL_VIEW}
      />
    </View>
  );
}

/** The measures are the box's: where each character is slanted by itself, each gets the text's whole style. */
export function DisclaimerRow({ text }: { text: string }) {
  return (
    <View style={styles.disclaimer}>
      <Typography variant="small2" isCharacterItalicTextEnabled style={styles.disclaimerText}>
        {text}
      </Typography>
    </View>
  );
}

const styles = StyleSheet.create({
  hidden: { opacity: 0, pointerEvents: 'none' },
  // Clipped: in a browser whatever reaches beyond the last row would lengthen the list.
  content: { overflow: 'hidden', pointerEvents: 'box-none' },
  rows: { paddingHorizontal: LIST_SIDE_MARGIN },
  disclaimer: { alignSelf: 'center', width: '95%', marginTop: SPACINGS.c04 },
  disclaimerText: { textAlign: 'center', fontStyle: 'italic' },
});
