/*
 * Draws one gift as a card with picture, title, description and a date. Whether the gift's status
 * is 'active' decides the height, the background and the presence of a top row with the status
 * banner and the select button. Pressing that button calls back to the list, which does the
 * navigating; the card itself holds no state of its own.
 */
import type { Gift } from '@tarvo/api/records';
import { useClock } from '@tarvo/core/dates/useClock';
import { getGiftExpiryOrUsedDate, getGiftItemStatusTextKey } from '@tarvo/core/domains/rewards/rewardTexts';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { ImageWithFallback } from '@tarvo/ui/atoms/ImageWithFallback';
import { Picture } from '@tarvo/ui/atoms/Picture';
import { Typography } from '@tarvo/ui/atoms/Typography';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { StyleSheet, View } from 'react-native';
import { CouponSelectButton } from '../../components/CouponSelectButton';
import { MyRewardStatusBanner } from '../../components/MyRewardStatusBanner';

/**
 * Height and background go together: the extra 40 over `SPENT` (172 against 132) makes room for
 * the top row, which only active gifts have.
 */
const ACTIVE = { height: 172, background: 'Coupon/couponBackgroundPurple/couponBackgroundPurple' } as const;
const SPENT = { height: 132, background: 'Coupon/couponBackgroundGrey/couponBackgroundGrey' } as const;

/**
 * A 'redeemed' gift gets the 132 high grey card with the 'gift_item_used_on' text, an 'expired'
 * one the same card with 'gift_item_valid_till', and an 'active' one the 172 high purple card,
 * also with 'gift_item_valid_till'. The date comes from one helper in all three cases, so label
 * and date must agree on what the status means.
 */
export function GiftCard({ gift, onGiftSelectButtonPress }: { gift: Gift; onGiftSelectButtonPress(): void }) {
  const { t } = useSprintfTranslation();
  const isActive = gift.status === 'active';
  const { height, background } = isActive ? ACTIVE : SPENT;
  // A key, not yet a text. It can be missing, in which case the banner receives the empty value
  // instead of a translation.
  const badge = useClock(() => getGiftItemStatusTextKey(gift));
  return (
    <View style={[styles.card, { height }]}>
      <Picture name={background} resizeMode="cover" style={StyleSheet.absoluteFill} />
      {isActive && (
        <View style={styles.top}>
          <MyRewardStatusBanner statusText={badge && t(badge)} />
          <CouponSelectButton
            label={t('gift_item_select_btn')}
            totalNumber={1}
            canSelectMultiple={false}
            onPress={onGiftSelectButtonPress}
          />
        </View>
      )}
      <View style={styles.body}>
        <ImageWithFallback source={{ uri: gift.mediaUri }} size={106} style={styles.picture} />
        <View style={styles.texts}>
          <Typography variant="header9White" numberOfLines={2}>
            {gift.title}
          </Typography>
          <Typography variant="small2" numberOfLines={2} style={styles.description}>
            {gift.offerCardDescription}
          </Typography>
          <Typography variant="small2">
            {t(
              gift.status === 'redeemed' ? 'gift_item_used_on' : 'gift_item_valid_till',
              getGiftExpiryOrUsedDate(gift),
            )}
          </Typography>
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { justifyContent: 'space-evenly', borderRadius: 8, overflow: 'hidden' },
  top: { flexDirection: 'row', justifyContent: 'space-between', paddingRight: SPACINGS.c16 },
  body: { flexDirection: 'row', gap: SPACINGS.c12, paddingHorizontal: SPACINGS.c16 },
  picture: { borderRadius: 6, overflow: 'hidden' },
  texts: { flex: 1, gap: SPACINGS.c04 },
  description: { flexGrow: 1 },
});
