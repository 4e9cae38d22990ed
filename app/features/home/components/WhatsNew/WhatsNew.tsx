/*
 * Shows the first few carousel items as full-width pages under an optional title. The pager's ref,
 * touch handlers and page reports come from useSelfScrolling, so the pages turn by themselves
 * while the screen has focus and nobody has touched them. A press on a card hands its item to the
 * caller.
 */
import type { ContentfulCarouselItem } from '@tarvo/api/records';
import { Typography } from '@tarvo/ui/atoms/Typography';
import { SnapList } from '@tarvo/ui/molecules/SnapList';
import { TEST_IDS } from '@tarvo/ui/testIds';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSelfScrolling } from '../../hooks/useSelfScrolling';
import { PageIndicator } from './PageIndicator';
import { WhatsNewItem } from './WhatsNewItem';

interface WhatsNewProps {
  title?: string;
  items: ContentfulCarouselItem[];
  maxItems?: number;
  autoScrollInterval?: number;
  onItemPress(item: ContentfulCarouselItem): void;
}

export function WhatsNew({ title, items, maxItems = 6, autoScrollInterval, onItemPress }: WhatsNewProps) {
  const { width } = useWindowDimensions();
  // The cut comes first because the number of cards also sets the wrap-around of the
  // self-scrolling and the total on the badge. Eight items with the default limit give six pages,
  // the last marked 6/6.
  const cards = items.slice(0, maxItems);
  const [pagerProps] = useSelfScrolling(cards.length, autoScrollInterval);

  return (
    <View style={styles.section}>
      {Boolean(title) && (
        <Typography
          role="heading"
          variant="header3White"
          style={styles.inset}
          testID={TEST_IDS.whatsNewPage.WHAT_NEW_TITLE}
        >
          {title}
        </Typography>
      )}
      <SnapList
        {...pagerProps}
        data={cards}
        interval={width}
        keyExtractor={({ identifier }) => identifier}
        renderItem={({ item, index }) => (
          <View style={styles.page}>
            <WhatsNewItem item={item} width={width - 2 * SPACINGS.c20} onPress={onItemPress}>
              <PageIndicator currentPage={index + 1} totalPage={cards.length} />
            </WhatsNewItem>
          </View>
        )}
        style={styles.pager}
      />
    </View>
  );
}

/**
 * The side padding of a page and the item width of `width - 2 * SPACINGS.c20` add up to one snap
 * interval, so the two must change together.
 */
const styles = StyleSheet.create({
  section: { gap: SPACINGS.c20 },
  inset: { paddingHorizontal: SPACINGS.c20 },
  page: { paddingHorizontal: SPACINGS.c20, paddingBottom: SPACINGS.c30 },
  pager: { minHeight: 210 },
});
