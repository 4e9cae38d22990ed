/*
 * Renders the checkout page of the picked coupons: the code for the till, the list of coupons with
 * their pieces, and a bar with the total discount. It keeps no state. The selection drives both
 * the list and the total, so the two agree, while the code and the error flag come from the
 * checkout logic of the screen.
 */
import { couponKey } from '@tarvo/core/domains/rewards/coupon';
import {
  type CouponSelection,
  getTotalPrice,
  pickedEntries,
} from '@tarvo/core/domains/rewards/couponSelection';
import { couponPriceText } from '@tarvo/core/domains/rewards/rewardTexts';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { getFormattedNumber } from '@tarvo/core/text/formattedNumber';
import { Image } from '@tarvo/platform/image';
import { LoadingSpinner } from '@tarvo/ui/atoms/LoadingSpinner';
import { ShadowView } from '@tarvo/ui/atoms/ShadowView';
import { Typography } from '@tarvo/ui/atoms/Typography';
import { useBottomClearance } from '@tarvo/ui/hooks/useBottomClearance';
import { MessageBanner } from '@tarvo/ui/molecules/MessageBanner';
import { PageContainer } from '@tarvo/ui/templates/PageContainer';
import { TEST_IDS } from '@tarvo/ui/testIds';
import { COLORS } from '@tarvo/ui/tokens/colors';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { StyleSheet, View } from 'react-native';

const IDS = TEST_IDS.redeemPage.couponRedeemPage;
/**
 * Height of the box as well as both sides of the picture, so the coupon list does not jump when
 * the spinner gives way to the code.
 */
const CODE_SIZE = 200;

interface CheckoutContentProps {
  selection: CouponSelection;
  /** The address of the picture that the till scans; empty until it is known. */
  code: string;
  /**
   * Adds a banner and removes nothing: the code, the list and the total stay on the page.
   */
  hasError: boolean;
}

export function CheckoutContent({ selection, code, hasError }: CheckoutContentProps) {
  const { t } = useSprintfTranslation();
  // The bottom clearance goes to the total bar, which sits after the scrolling page and is the
  // lowest element, so its yielded space keeps the text above the edge of the screen.
  const paddingBottom = useBottomClearance() + SPACINGS.c16;
  // The fragment leaves the page, the banner and the bar as direct children of the screen's
  // column, so the banner takes its place between the page and the bar. The list runs over the
  // picked entries and is keyed by couponKey, so two entries must not share that key. The total is
  // formatted as a number before it becomes a price text, and the leading minus marks it as a
  // discount.
  return (
    <>
      <PageContainer contentContainerStyle={styles.page} testID={IDS.CONTENT_CONTAINER}>
        <Typography role="heading" variant="header3" testID={IDS.HEADER_TITLE}>
          {t('coupon_checkout_show_qr_code_header')}
        </Typography>
        <Typography testID={IDS.SCAN_MESSAGE}>{t('coupon_checkout_scan_at_check_out_message')}</Typography>
        <View style={styles.codeBox} testID={IDS.QR_CODE_CONTAINER}>
          {code ? (
            <Image
              source={{ uri: code }}
              label={t('coupon_checkout_qr_code_label')}
              style={styles.code}
              testID={IDS.QR_CODE_IMAGE}
            />
          ) : (
            <LoadingSpinner />
          )}
        </View>
        <Typography role="heading" variant="header3" testID={IDS.SELECTED_COUPONS_TITLE}>
          {t('coupon_selected_coupons_header')}
        </Typography>
        <View style={styles.page} testID={IDS.COUPON_LIST}>
          {pickedEntries(selection).map((entry) => (
            <SelectedCouponView key={couponKey(entry.coupon)} {...entry} />
          ))}
        </View>
      </PageContainer>
      {hasError && (
        <MessageBanner
          role="alert"
          message={t('coupon_checkout_error_message')}
          backgroundColor={COLORS.red}
        />
      )}
      <ShadowView opacity={0.15} style={[styles.totalBar, { paddingBottom }]} testID={IDS.BOTTOM_CONTAINER}>
        <Typography variant="header3" style={styles.totalLabel}>
          {t('coupon_checkout_total_discount')}
        </Typography>
        <Typography variant="header1">{`- ${couponPriceText(t, getFormattedNumber(getTotalPrice(selection)))}`}</Typography>
      </ShadowView>
    </>
  );
}

/**
 * One entry of the selection, taken as spread props. Two pieces show as "x 2" beside the face
 * value, which is that of a single piece and is not multiplied here. The background tells
 * conditional offers, in green, from the others, in dark blue. The name gets the remaining width
 * and is cut to one line, which keeps the row at its fixed height.
 */
function SelectedCouponView({ coupon, pieces }: CouponSelection[string]) {
  const { t } = useSprintfTranslation();
  return (
    <View
      style={[
        styles.row,
        { backgroundColor: coupon.isConditionalOffer ? COLORS.couponGreen : COLORS.darkBlue },
      ]}
    >
      <Typography variant="header3White">{couponPriceText(t, coupon.faceValue)}</Typography>
      <Typography variant="small5">{`x ${pieces}`}</Typography>
      <Typography variant="small5" numberOfLines={1} style={styles.name}>
        {coupon.name}
      </Typography>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { gap: SPACINGS.c10 },
  codeBox: { height: CODE_SIZE, alignItems: 'center', marginVertical: SPACINGS.c10 },
  code: { width: CODE_SIZE, height: CODE_SIZE },
  row: {
    height: 60,
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACINGS.c05,
    paddingHorizontal: SPACINGS.c16,
    borderRadius: 8,
  },
  name: { flex: 1, textAlign: 'right' },
  totalBar: {
    flexDirection: 'row',
    alignItems: 'flex-end',
    gap: SPACINGS.c10,
    paddingHorizontal: SPACINGS.c20,
    paddingTop: SPACINGS.c16,
  },
  totalLabel: { flex: 1 },
});
