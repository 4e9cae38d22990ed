/*
 * Shows one list of coupons, lets the member pick pieces of them, and offers a checkout button
 * while the picks have a price. The raw picks live in state; on each render they are matched
 * against the current coupons, and the price, the counts on the cards and the checkout parameters
 * are read from that result. Checkout happens on another screen, which gets a callback to report
 * success: the callback shows the banner, empties the picks and asks the parent to reload. The
 * parent can also order the picks cleared through a flag that it expects to have acknowledged.
 */
import { useLogItemTap, useLogTap } from '@tarvo/core/analytics/useLogTap';
import { type Coupon, couponKey } from '@tarvo/core/domains/rewards/coupon';
import {
  type CouponSelection,
  getTotalPrice,
  picksAmong,
  piecesOf,
  withPiecesAdded,
} from '@tarvo/core/domains/rewards/couponSelection';
import { OfferTypes } from '@tarvo/core/domains/rewards/offerTypes';
import { type SortPickOption, sortCoupons } from '@tarvo/core/domains/rewards/rewardSorting';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { useTypedNavigation } from '@tarvo/core/navigation/useTypedNavigation';
import { PillButton } from '@tarvo/ui/atoms/PillButton';
import { useBottomClearance } from '@tarvo/ui/hooks/useBottomClearance';
import { MessageBanner } from '@tarvo/ui/molecules/MessageBanner';
import { PageWithFoot } from '@tarvo/ui/templates/PageWithFoot';
import { TEST_IDS } from '@tarvo/ui/testIds';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { useEffect, useEffectEvent, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { CouponCard } from '../../components/CouponCard';
import { RewardList, type RewardQuery } from './RewardList';

interface CouponListViewProps {
  /** Nothing until the coupons have loaded. */
  data: Coupon[] | undefined;
  /**
   * State of the request behind `data`; it lets the list tell an empty answer from one that is
   * still pending.
   */
  query: RewardQuery;
  sortOption: SortPickOption | undefined;
  style: StyleProp<ViewStyle>;
  onRedeemedSucess(): void;
  /**
   * A request to drop the picks. It stays true until the parent reacts to
   * `onClearSelectedHandled`, so the two props must be wired together.
   */
  shouldClearSelected: boolean;
  onClearSelectedHandled(): void;
}

export function CouponListView({
  data = [],
  query,
  sortOption,
  style,
  onRedeemedSucess,
  shouldClearSelected,
  onClearSelectedHandled,
}: CouponListViewProps) {
  const { t } = useSprintfTranslation();
  const navigation = useTypedNavigation();
  const logTap = useLogTap();
  const logItemTap = useLogItemTap();
  const bottomClearance = useBottomClearance();
  const [picked, setPicked] = useState<CouponSelection>({});
  // Derived instead of stored, so that a reload which replaces `data` takes effect at once.
  // Everything below reads `selection`; `picked` may still hold entries from an earlier list.
  const selection = picksAmong(data, picked);
  const [isUsedBannerShown, setIsUsedBannerShown] = useState(false);
  // The footer tests `total > 0` and not `total` itself: a bare 0 would be handed on as a child,
  // and React Native cannot render a number outside a text element.
  const total = getTotalPrice(selection);

  // An effect event sees the newest `onClearSelectedHandled` without being a dependency. The
  // parent passes a fresh arrow function on each render, so listing it would run the effect again
  // and again while the flag is up.
  const clear = useEffectEvent(() => {
    setPicked({});
    onClearSelectedHandled();
  });
  useEffect(() => {
    if (shouldClearSelected) clear();
  }, [shouldClearSelected]);

  function open(coupon: Coupon) {
    const eventParams = { coupon_id: couponKey(coupon) };
    logItemTap('couponListItemClick', eventParams);
    navigation.navigate('GeneralStack', { screen: 'CouponTermsAndConditionsScreen', params: { coupon } });
  }

  // Touching the picks again takes down the banner of the previous checkout. The updater form
  // makes two quick taps add up, since the second starts from the result of the first, and
  // `picksAmong` is applied here too so that new picks build on the coupons at hand.
  function onPiecesAdd(coupon: Coupon, change: number) {
    logTap('couponSelect');
    setIsUsedBannerShown(false);
    setPicked((latest) => withPiecesAdded(picksAmong(data, latest), coupon, change));
  }

  // Runs when the redeem screen reports success. The picks go before the reload is requested, so
  // spent pieces are not offered for checkout a second time.
  function onCompleteRedeem() {
    setIsUsedBannerShown(true);
    setPicked({});
    onRedeemedSucess();
  }

  // Hands over the matched `selection`, not the raw `picked`, so the redeem screen works with the
  // same picks that the button's total was computed from.
  const checkOut = () =>
    navigation.navigate('GeneralStack', {
      screen: 'CouponRedeemScreen',
      params: { info: selection, onCompleteRedeem },
    });

  return (
    <View style={style}>
      <PageWithFoot
        foot={
          total > 0 && (
            <PillButton
              variant="secondaryYellow"
              textColor="darkBlue"
              onPress={checkOut}
              style={styles.checkout}
              testID={TEST_IDS.myRewardsPage.checkoutButton}
            >
              {t('coupon_proceed_to_checkout_button', String(total))}
            </PillButton>
          )
        }
      >
        {() => (
          <RewardList kind={OfferTypes.Coupon} query={query} isEmpty={data.length === 0}>
            {sortCoupons(data, sortOption).map((coupon, index) => (
              <CouponCard
                key={couponKey(coupon)}
                coupon={coupon}
                index={index}
                selectedPieces={piecesOf(selection, coupon)}
                onPress={() => open(coupon)}
                onPiecesAdd={(change) => onPiecesAdd(coupon, change)}
              />
            ))}
          </RewardList>
        )}
      </PageWithFoot>
      {isUsedBannerShown && (
        <MessageBanner
          role="alert"
          message={t('coupon_used_message')}
          style={[styles.banner, { paddingBottom: bottomClearance + SPACINGS.c16 }]}
          textStyle={styles.bannerText}
        />
      )}
    </View>
  );
}

/**
 * The banner is laid over the bottom of the list and takes no room in the layout; its bottom
 * padding, set where it is rendered, keeps the text above the bottom clearance.
 */
const styles = StyleSheet.create({
  checkout: { height: 44 },
  banner: { position: 'absolute', left: 0, right: 0, bottom: 0 },
  bannerText: { textAlign: 'left' },
});
