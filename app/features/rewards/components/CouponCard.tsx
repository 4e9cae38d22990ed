/*
 * Draws one coupon as a card with its price, name, description, date and number of pieces. The
 * status drives most of the look: background, height, date label and whether pieces can be
 * selected. The card keeps no selection of its own: the count comes in as selectedPieces, and
 * changes go out through onPiecesAdd.
 */
import { useClock } from '@tarvo/core/dates/useClock';
import { isIOS } from '@tarvo/core/device/platform';
import { type Coupon, CouponStatus } from '@tarvo/core/domains/rewards/coupon';
import {
  couponPriceText,
  getCouponExpiryOrUsedDate,
  getCouponItemStatusTextKey,
} from '@tarvo/core/domains/rewards/rewardTexts';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import type { ImageKey } from '@tarvo/ui/assets/images';
import { Picture } from '@tarvo/ui/atoms/Picture';
import { Touchable } from '@tarvo/ui/atoms/Touchable';
import { Typography } from '@tarvo/ui/atoms/Typography';
import { TEST_IDS } from '@tarvo/ui/testIds';
import { COLORS } from '@tarvo/ui/tokens/colors';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { StyleSheet, View } from 'react-native';
import { CouponSelectButton } from './CouponSelectButton';
import { MyRewardStatusBanner } from './MyRewardStatusBanner';

const IDS = TEST_IDS.myRewardsPage.couponCard;
const RADIUS = 8;
/**
 * How far the outline behind the card is moved right and down, so that its edge shows like a
 * second coupon beneath.
 */
const STACK_OFFSET = 5;

interface CouponCardProps {
  coupon: Coupon;
  /** Its place in the list of its status. */
  index?: number;
  /**
   * The number chosen so far, owned by the parent. onPiecesAdd reports a change to it, not a new
   * total.
   */
  selectedPieces?: number;
  onPress?(): void;
  /** Makes an active coupon selectable. */
  onPiecesAdd?(change: number): void;
}

/**
 * The status is looked at first, so a conditional offer that is no longer active is grey, not
 * green.
 */
function backgroundOf({ status, isConditionalOffer }: Coupon): ImageKey {
  if (status !== CouponStatus.Active) return 'Coupon/couponBackgroundGrey/couponBackgroundGrey';
  return isConditionalOffer
    ? 'Coupon/couponBackgroundGreen/couponBackgroundGreen'
    : 'Coupon/couponBackgroundBlue/couponBackgroundBlue';
}

export function CouponCard({ coupon, index = 0, selectedPieces, onPress, onPiecesAdd }: CouponCardProps) {
  const { t, i18n } = useSprintfTranslation();
  const { status } = coupon;
  const isActive = status === CouponStatus.Active;
  // Both are needed: an inactive coupon shows no select button even if a handler is passed, and
  // neither does an active one without a handler.
  const canSelected = isActive && onPiecesAdd !== undefined;
  // Worked out through useClock because the badge can depend on the current time, and so may
  // change while the coupon stays the same.
  const badge = useClock(() => getCouponItemStatusTextKey(coupon));
  // One asset id stands for one piece. With three ids the card gets the outline behind it, the
  // plural text and a select button with a total of 3; with one id there is no outline and the
  // text is singular.
  const pieces = coupon.assetIds.length;
  // Either the expiry date or the date of use. The label in the footer is chosen by status to
  // match.
  const date = getCouponExpiryOrUsedDate(coupon, i18n.resolvedLanguage);
  // On Android an active coupon gets a taller card, 202 against 180. On iOS the height is 172
  // whatever the status.
  const androidHeight = isActive ? 202 : 180;

  // The outline is rendered before the card, so the card covers it except for the shifted edge.
  // Both touchables get the same onPress: the outer one takes taps anywhere on the card, and the
  // inner one is what assistive technology can reach. The inner one has the button role just when
  // there is something to press. The double negation on badge keeps an empty key from landing in a
  // View as bare text, which React Native does not allow.
  return (
    <View>
      {pieces > 1 && (
        <View style={[styles.stack, { borderColor: canSelected ? COLORS.couponGreen : COLORS.darkGray }]} />
      )}
      {/* Assistive technology reaches no control inside a button, so for it the texts are the button. */}
      <Touchable
        role="group"
        tabIndex={-1}
        accessible={false}
        isActiveOpacityDisabled
        onPress={onPress}
        style={[styles.card, { height: isIOS() ? 172 : androidHeight }]}
        testID={IDS.getCard(status, index)}
      >
        <Picture name={backgroundOf(coupon)} resizeMode="cover" style={StyleSheet.absoluteFill} />
        <View style={styles.top}>
          <View>
            {!!badge && <MyRewardStatusBanner statusText={t(badge)} />}
            <Typography
              variant="couponPrice"
              style={[styles.price, !badge && styles.priceAlone]}
              testID={IDS.getPrice(status, index)}
            >
              {couponPriceText(t, coupon.faceValue)}
            </Typography>
          </View>
          {canSelected && (
            <CouponSelectButton
              label={t('coupon_item_select_button')}
              totalNumber={pieces}
              value={selectedPieces}
              onPress={onPiecesAdd}
              onValueAdd={onPiecesAdd}
              testID={IDS.getSelectButton(status, index)}
            />
          )}
        </View>
        <Touchable
          role={onPress ? 'button' : 'group'}
          isActiveOpacityDisabled
          onPress={onPress}
          style={styles.texts}
        >
          <Typography variant="header9White" numberOfLines={1} testID={IDS.getCouponType(status, index)}>
            {coupon.name}
          </Typography>
          <Typography variant="small2" numberOfLines={2} testID={IDS.getCondition(status, index)}>
            {coupon.description}
          </Typography>
          <View style={styles.footer}>
            <Typography
              variant="small2"
              numberOfLines={1}
              style={styles.date}
              testID={IDS.getDateString(status, index)}
            >
              {t(status === CouponStatus.Used ? 'coupon_item_used_on' : 'coupon_item_valid_till', date)}
            </Typography>
            <Typography variant="small5" testID={IDS.getTotalPieces(status, index)}>
              {`${t('coupon_item_total')} ${pieces} ${t(pieces > 1 ? 'coupon_item_pcs.other' : 'coupon_item_pcs.one')}`}
            </Typography>
          </View>
        </Touchable>
      </Touchable>
    </View>
  );
}

/**
 * The outline fills the wrapper, which is as large as the card, and is then moved by a transform,
 * so it takes no room in the layout. Hidden overflow cuts the background picture to the card's
 * rounded corners. priceAlone is applied after price and replaces its top margin when no badge
 * stands above.
 */
const styles = StyleSheet.create({
  stack: {
    ...StyleSheet.absoluteFill,
    borderWidth: 2,
    borderRadius: RADIUS,
    transform: [{ translateX: STACK_OFFSET }, { translateY: STACK_OFFSET }],
  },
  card: {
    justifyContent: 'space-between',
    paddingVertical: SPACINGS.c12,
    borderRadius: RADIUS,
    overflow: 'hidden',
  },
  top: { flexDirection: 'row', justifyContent: 'space-between', paddingRight: SPACINGS.c16 },
  price: { marginTop: SPACINGS.c04, marginLeft: SPACINGS.c16 },
  priceAlone: { marginTop: 14 },
  texts: { gap: SPACINGS.c04, paddingHorizontal: SPACINGS.c16 },
  footer: { flexDirection: 'row', gap: SPACINGS.c08, marginTop: SPACINGS.c04 },
  date: { flex: 1 },
});
