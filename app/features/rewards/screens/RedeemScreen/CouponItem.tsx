/*
 * Draws one offer as a card for a list of two columns, with the picture on top and the title,
 * brand text and price below. Being out of stock changes only the look: a veil covers the picture,
 * a band of text crosses its lower edge and the yellow line goes. The card can still be pressed
 * then, and what a press does is left to the caller.
 */
import type { StoreOffer } from '@tarvo/api/records';
import { type OfferType, OfferTypes } from '@tarvo/core/domains/rewards/offerTypes';
import { isOutOfStock } from '@tarvo/core/domains/rewards/storeOffers';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { getFormattedNumber } from '@tarvo/core/text/formattedNumber';
import { ImageWithFallback } from '@tarvo/ui/atoms/ImageWithFallback';
import { Touchable } from '@tarvo/ui/atoms/Touchable';
import { Typography } from '@tarvo/ui/atoms/Typography';
import { TEST_IDS } from '@tarvo/ui/testIds';
import { COLORS } from '@tarvo/ui/tokens/colors';
import { shadow } from '@tarvo/ui/tokens/shadow';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { StyleSheet, View } from 'react-native';

const IDS = TEST_IDS.redeemPage.landingPage;

/**
 * The wording depends on the kind of offer. A new kind needs an entry here, as both lookups in
 * CouponItem read from this table without a fallback.
 */
const TEXTS = {
  [OfferTypes.Coupon]: {
    soldOut: 'redeem_coupon_item_out_of_stock',
    points: 'redeem_coupon_item_reward_points',
  },
  [OfferTypes.Gift]: { soldOut: 'redeem_gift_item_out_of_stock', points: 'redeem_gift_item_reward_points' },
} as const;

interface CouponItemProps {
  offerType: OfferType;
  offer: StoreOffer;
  /**
   * The position in the list, used only to build test IDs.
   */
  index: number;
  onPress(): void;
}

export function CouponItem({ offerType, offer, index, onPress }: CouponItemProps) {
  const { t } = useSprintfTranslation();
  const { title, media, customData } = offer.offerDetails;
  const isSoldOut = isOutOfStock(offer);
  return (
    <View style={styles.cell}>
      <Touchable onPress={onPress} activeOpacity={0.7} style={styles.card} testID={IDS.getCardItem(index)}>
        <View style={styles.pictureArea} testID={IDS.getImageContainer(index)}>
          <ImageWithFallback source={media} style={StyleSheet.absoluteFill} />
          {isSoldOut && <View style={styles.veil} />}
        </View>
        <View
          style={[styles.texts, !isSoldOut && styles.inStock]}
          testID={IDS.couponItem.getContainer(index)}
        >
          <Typography variant="header9" numberOfLines={2} testID={IDS.couponItem.getTitle(index)}>
            {title}
          </Typography>
          <Typography
            variant="small1"
            numberOfLines={2}
            style={styles.brand}
            testID={IDS.couponItem.getDescription(index)}
          >
            {customData?.offerCardDesc}
          </Typography>
          <Typography variant="small1Bold" numberOfLines={1} testID={IDS.couponItem.getRewardPoints(index)}>
            {t(TEXTS[offerType].points, getFormattedNumber(Number(offer.point)))}
          </Typography>
        </View>
        {isSoldOut && (
          <View style={styles.band}>
            <Typography variant="small5" numberOfLines={1}>
              {t(TEXTS[offerType].soldOut)}
            </Typography>
          </View>
        )}
      </Touchable>
    </View>
  );
}

/**
 * These sizes depend on one another. A card of 272 in a cell of 287 leaves 15 between rows. The
 * band covers 135 to 155 from the top of the card, which is the last 15 of the picture's 150 and
 * the first 5 of the texts, so it hides their border of 4. That border turns transparent instead
 * of going away when the offer is sold out, so the texts keep their place. Changing the picture's
 * height means moving the band as well.
 */
const styles = StyleSheet.create({
  cell: { width: '50%', height: 287, justifyContent: 'center', paddingHorizontal: SPACINGS.c06 },
  card: {
    height: 272,
    borderRadius: 8,
    overflow: 'hidden',
    backgroundColor: COLORS.white,
    boxShadow: shadow({ opacity: 0.2, radius: 3 }),
  },
  pictureArea: { height: 150 },
  veil: { ...StyleSheet.absoluteFill, backgroundColor: COLORS.black40 },
  band: {
    position: 'absolute',
    top: 135,
    left: 0,
    right: 0,
    height: 20,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: COLORS.darkGray,
  },
  texts: {
    flex: 1,
    // Two lines of name and two of brand leave just room for the points, in Japanese type too.
    gap: SPACINGS.c02,
    paddingVertical: SPACINGS.c06,
    paddingHorizontal: SPACINGS.c10,
    borderTopWidth: 4,
    borderColor: COLORS.transparent,
  },
  inStock: { borderColor: COLORS.yellow },
  brand: { flexGrow: 1 },
});
