/*
 * Lays out the offers of one kind as a scrolling grid of two columns, or shows a picture with a
 * text when there are none. Each cell is a CouponItem, whose press is passed on to onOpen together
 * with its offer.
 */
import type { StoreOffer } from '@tarvo/api/records';
import type { OfferType } from '@tarvo/core/domains/rewards/offerTypes';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { useCTAButtonStyle } from '@tarvo/ui/hooks/useCTAButtonStyle';
import { ImageContentView } from '@tarvo/ui/molecules/ImageContentView';
import { TEST_IDS } from '@tarvo/ui/testIds';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { FlatList, StyleSheet, useWindowDimensions } from 'react-native';
import { CouponItem } from './CouponItem';

/**
 * The part of the window's width that one cell takes. At a width of 400 the padding is 10 on each
 * side, which leaves 380, so each half-width cell gets 190, or 0.475 of 400.
 */
const CELL_SHARE = 0.475;

interface OfferGridProps {
  kind: OfferType;
  offers: StoreOffer[];
  onOpen(offer: StoreOffer): void;
}

export function OfferGrid({ kind, offers, onOpen }: OfferGridProps) {
  const { t } = useSprintfTranslation();
  const { width } = useWindowDimensions();
  const { bottom } = useCTAButtonStyle();

  // Line breaks that the translation spells as a backslash and an n are turned into real ones.
  if (offers.length === 0) {
    return (
      <ImageContentView
        image="icCouponNoResult/no_coupon_iOS"
        imageStyle={styles.picture}
        title={t('redeem_coupon_no_coupon_msg').replaceAll('\\n', '\n')}
        titleVariant="body4"
        isCenterAligned
        style={styles.empty}
      />
    );
  }
  return (
    <FlatList
      data={offers}
      numColumns={2}
      keyExtractor={({ id }) => id}
      renderItem={({ item, index }) => (
        <CouponItem offerType={kind} offer={item} index={index} onPress={() => onOpen(item)} />
      )}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={{ paddingHorizontal: width * (0.5 - CELL_SHARE), paddingBottom: bottom }}
      testID={TEST_IDS.redeemPage.landingPage.SCROLL_VIEW}
    />
  );
}

const styles = StyleSheet.create({
  empty: { padding: SPACINGS.c30, paddingTop: SPACINGS.c60 },
  picture: { width: 120, height: 120 },
});
