/*
 * Shows one store offer with its picture, texts, price in points and the member's balance, and
 * leads on to the confirmation. The offer arrives whole in the route params, so only the balance
 * is queried here. Balance and stock together yield at most one obstacle, whose text takes the
 * place of the button label while the button is disabled.
 */
import type { StoreOffer } from '@tarvo/api/records';
import { useMemberNumber } from '@tarvo/core/auth/useMemberId';
import { useProfileGetPointBalanceQuery } from '@tarvo/core/domains/member/rewardQueries';
import { isOutOfStock } from '@tarvo/core/domains/rewards/storeOffers';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { logUserAction } from '@tarvo/core/logging/crashLog';
import type { ScreenProps } from '@tarvo/core/navigation/routes';
import { useTypedNavigation } from '@tarvo/core/navigation/useTypedNavigation';
import { getFormattedNumber, getFormattedNumberWithDash } from '@tarvo/core/text/formattedNumber';
import { ImageWithFallback } from '@tarvo/ui/atoms/ImageWithFallback';
import { Typography } from '@tarvo/ui/atoms/Typography';
import { useHeaderNavigationV2 } from '@tarvo/ui/hooks/useHeaderNavigationV2';
import { ActionPage } from '@tarvo/ui/templates/ActionPage';
import { TEST_IDS } from '@tarvo/ui/testIds';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

const IDS = TEST_IDS.redeemPage.detailPage;

/** While the balance is unknown, the backend decides. */
function obstacleTo(offer: StoreOffer, points = Number.POSITIVE_INFINITY) {
  // No price exceeds infinity, so a missing balance raises no obstacle here. With a price of
  // 20000, a balance of 19999 gives the points text, while exactly 20000 goes on to the stock
  // check. Points are tested first, so a shortage is what gets named when the offer is sold out as
  // well.
  if (points < Number(offer.point)) return 'redeem_coupon_no_points_dialog_title';
  return isOutOfStock(offer) ? 'redeem_details_out_of_stock_btn' : undefined;
}

export function RedeemDetailScreen({ route }: ScreenProps<'RedeemDetailScreen'>) {
  const navigation = useTypedNavigation();
  const { offerData } = route.params;
  const [balance] = useProfileGetPointBalanceQuery(useMemberNumber() ?? '');
  // The balance handed over by the previous screen serves until the query answers. A queried total
  // of 0 still wins over it, because ?? falls through only on null and undefined.
  const userTotalPoints = balance?.totalPoint ?? route.params.userTotalPoints;
  const { title, description, media, customData } = offerData.offerDetails;
  const { t, i18n } = useSprintfTranslation();
  // The picture's size follows the window, so it is worked out again when the window changes its
  // width.
  const side = useWindowDimensions().width - SPACINGS.c20;
  // Undefined means that the offer can be redeemed. Otherwise this is a translation key, which
  // doubles as the button label.
  const obstacle = obstacleTo(offerData, userTotalPoints);
  useHeaderNavigationV2({ headerTitle: '', headerLeftButtonTestID: IDS.DETAIL_BACK_ICON });

  // This has no check of its own, since the button is passed as disabled while there is an
  // obstacle.
  function redeem() {
    logUserAction('Pressed redeem button', 'RedeemDetailScreen');
    // Only the offer is handed on. The balance stays behind.
    navigation.navigate('RedeemConfirmScreen', { rewardOfferData: offerData });
  }

  return (
    <ActionPage
      hasContentPadding={false}
      contentContainerStyle={styles.page}
      testID={IDS.SCROLL_VIEW}
      action={{
        children: t(obstacle ?? 'redeem_details_redeem_btn'),
        disabled: obstacle !== undefined,
        onPress: redeem,
        testID: IDS.REDEEM_BUTTON,
      }}
    >
      {!!media?.uri && (
        <ImageWithFallback
          source={media}
          size={side}
          resizeMode="contain"
          style={styles.picture}
          testID={IDS.IMAGE}
        />
      )}
      <View style={styles.texts}>
        <Typography role="heading" variant="header3" numberOfLines={2} testID={IDS.TITLE}>
          {title}
        </Typography>
        <Typography variant="body9" numberOfLines={1} testID={IDS.BRAND_DESCRIPTION}>
          {customData?.offerCardDesc}
        </Typography>
        <Typography variant="body4" testID={IDS.DESCRIPTION}>
          {description}
        </Typography>
        <Typography variant="rewardPointTitle" numberOfLines={1} testID={IDS.REWARD_POINTS}>
          {t(
            'redeem_details_reward_points',
            getFormattedNumber(Number(offerData.point), i18n.resolvedLanguage),
          )}
        </Typography>
        <View style={styles.balance}>
          <Typography variant="body4" testID={IDS.POINT_BALANCE_TEXT}>
            {t('redeem_details_point_balance', ' ')}
          </Typography>
          <Typography variant="header9" numberOfLines={1} testID={IDS.POINT_BALANCE_VALUE}>
            {getFormattedNumberWithDash(userTotalPoints, i18n.resolvedLanguage)}
          </Typography>
        </View>
      </View>
    </ActionPage>
  );
}

const styles = StyleSheet.create({
  page: { paddingTop: SPACINGS.c10, paddingHorizontal: SPACINGS.c10 },
  picture: { borderRadius: 5, overflow: 'hidden' },
  texts: { gap: SPACINGS.c10, padding: SPACINGS.c10 },
  balance: {
    flexDirection: 'row',
    alignItems: 'baseline',
    justifyContent: 'center',
    marginTop: SPACINGS.c10,
  },
});
