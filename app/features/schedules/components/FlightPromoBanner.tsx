/*
 * Shows a strip of promotion cards that open their links, or nothing when no carousel fits. The
 * stored banner index and the context passed as props together choose the carousel; its items feed
 * both the page event and the cards. A tap opens the card's link and logs the card's title and
 * identifier.
 */
import type { PromoCarouselItem } from '@tarvo/api/records';
import { useLogItemTap } from '@tarvo/core/analytics/useLogTap';
import { useLogPageEvent } from '@tarvo/core/analytics/useTrackingHelper';
import {
  choosePromoCarousel,
  type PromotionContext,
  useIndexedPromotionBanner,
} from '@tarvo/core/domains/flights/promotions';
import { normalizeImageURL } from '@tarvo/core/text/urls';
import { ImageWithFallback } from '@tarvo/ui/atoms/ImageWithFallback';
import { useContentfulQuickLinkItem } from '@tarvo/ui/hooks/useContentfulQuickLinkItem';
import { SnapList } from '@tarvo/ui/molecules/SnapList';
import { TEST_IDS } from '@tarvo/ui/testIds';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { Pressable, StyleSheet } from 'react-native';

const IDS = TEST_IDS.flightsPage.promotionBanner;
const SNAP_INTERVAL = 80;
const SCREEN = 'Flight';

/**
 * The props as a whole are the promotion context, so a new field there reaches
 * `choosePromoCarousel` without a change here.
 */
export function FlightPromoBanner(context: PromotionContext) {
  const [index] = useIndexedPromotionBanner();
  const { onPress: openLink } = useContentfulQuickLinkItem();
  const logItemTap = useLogItemTap();
  const items = choosePromoCarousel(index, context)?.items;

  // Two cards `a` and `b` are logged as `a,b`; without a carousel the string is empty.
  const itemIdentifier = (items ?? []).map((item) => item.identifier).join(',');
  useLogPageEvent({
    pageName: 'promotion',
    firebase: { eventType: 'screen', eventParams: { screen: SCREEN, itemIdentifier } },
  });
  // This must stay below the hooks: React needs the same hooks in the same order on each render,
  // also when there is nothing to show.
  if (!items) return null;

  // The link's promise is not awaited, so the tap is logged without waiting for the link to open.
  function open({ link, title, identifier }: PromoCarouselItem) {
    void openLink(link);
    const eventParams = { screen: SCREEN, title, itemIdentifier: identifier };
    logItemTap('promotionCardClick', eventParams);
  }

  // The position in the keys keeps them distinct when one identifier occurs twice in a carousel.
  return (
    <SnapList
      // Each tab gets a strip of its own, which starts at the first card.
      key={String(context.arrival)}
      interval={SNAP_INTERVAL}
      data={items}
      keyExtractor={(item, position) => `${position}-${item.identifier}`}
      renderItem={({ item, index: position }) => (
        <Pressable
          role="link"
          aria-label={item.title}
          onPress={() => open(item)}
          testID={IDS.getPromotionBannerItem(position)}
        >
          <ImageWithFallback source={{ uri: normalizeImageURL(item.image?.url) }} style={styles.card} />
        </Pressable>
      )}
      contentContainerStyle={styles.cards}
      testID={IDS.SCROLL_VIEW}
    />
  );
}

const styles = StyleSheet.create({
  cards: { gap: SPACINGS.c10, paddingLeft: SPACINGS.c20, paddingRight: SPACINGS.c40 },
  card: { width: 130, height: 80, borderRadius: 8 },
});
