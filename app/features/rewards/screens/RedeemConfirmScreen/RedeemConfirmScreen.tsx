/*
 * Asks the member to confirm a redemption and shows how it went. `useRedemption` owns the process;
 * its `phase` selects the heading and the buttons, and its `failure` the texts of a bottom sheet
 * laid over the page. From success or failure the member moves on to the store or to the reward
 * list, opened on the kind of the offer at hand. Button presses leave a breadcrumb in the log
 * before they act.
 */
import { OfferTypes } from '@tarvo/core/domains/rewards/offerTypes';
import { offerTypeOf } from '@tarvo/core/domains/rewards/storeOffers';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { logUserAction } from '@tarvo/core/logging/crashLog';
import type { ScreenProps } from '@tarvo/core/navigation/routes';
import { useTypedNavigation } from '@tarvo/core/navigation/useTypedNavigation';
import { getFormattedNumber } from '@tarvo/core/text/formattedNumber';
import type { TranslationKey } from '@tarvo/i18n/keys';
import { KivButton } from '@tarvo/ui/atoms/KivButton';
import { LoadingAnimation } from '@tarvo/ui/atoms/LoadingAnimation';
import { ShadowView } from '@tarvo/ui/atoms/ShadowView';
import { Typography } from '@tarvo/ui/atoms/Typography';
import { useHeaderNavigationV2 } from '@tarvo/ui/hooks/useHeaderNavigationV2';
import { CustomBottomSheetModal } from '@tarvo/ui/organisms/CustomBottomSheetModal';
import { PageContainer } from '@tarvo/ui/templates/PageContainer';
import { TEST_IDS } from '@tarvo/ui/testIds';
import { COLORS } from '@tarvo/ui/tokens/colors';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { StyleSheet } from 'react-native';
import { FactRows } from '../../components/FactRows';
import { type RedemptionFailure, useRedemption } from './useRedemption';

const IDS = TEST_IDS.redeemPage.confirmPage;

/**
 * One heading for each phase. The heading is a polite live region, so a screen reader announces
 * the new text when the phase moves from 'ready' to 'waiting' to 'success'.
 */
const HEADINGS = {
  ready: 'redeem_confirm_status_msg',
  waiting: 'redeem_confirm_status_waiting',
  success: 'redeem_confirm_status_success',
} as const;

/**
 * The `Record` type makes the compiler demand texts for each failure. `message` is optional:
 * 'pointsShort' has a title alone, and the sheet is then given no message.
 */
const FAILURES: Record<RedemptionFailure, { title: TranslationKey; message?: TranslationKey }> = {
  pointsShort: { title: 'redeem_coupon_no_points_dialog_title' },
  refused: { title: 'redeem_coupon_failed_dialog_title', message: 'redeem_coupon_failed_dialog_desc' },
  unanswered: { title: 'redeem_coupon_unread_dialog_title', message: 'redeem_coupon_unread_dialog_desc' },
};

/**
 * Keyed by offer type and used in two places, the success buttons and the 'unanswered' sheet, so
 * both carry the same label and breadcrumb. Breadcrumbs are fixed English text and are not
 * translated.
 */
const VIEW_MINE = {
  [OfferTypes.Coupon]: {
    label: 'redeem_confirm_view_my_coupon_btn',
    breadcrumb: 'Pressed "View My Coupon" button',
  },
  [OfferTypes.Gift]: {
    label: 'redeem_confirm_view_my_gift_btn',
    breadcrumb: 'Pressed "View My Gift" button',
  },
} as const;

/**
 * `OUTLINED` builds on this, so the dark border and the rounding stay the same in both styles; it
 * swaps the background for white and the text colour for dark blue.
 */
const FILLED = { bgColor: COLORS.darkBlue, borderColor: COLORS.darkBlue, style: { borderRadius: 25 } };
const OUTLINED = { ...FILLED, bgColor: COLORS.white, textColor: COLORS.darkBlue };

/**
 * Returns a handler; nothing is logged or run until the press. The breadcrumb goes first, so it is
 * recorded even if the action throws. `void` discards the result, including a promise, so failures
 * have to be dealt with inside the action.
 */
const noted = (breadcrumb: string, action: () => unknown) => () => {
  logUserAction(breadcrumb, 'RedeemConfirmScreen');
  void action();
};

export function RedeemConfirmScreen({ route }: ScreenProps<'RedeemConfirmScreen'>) {
  const navigation = useTypedNavigation();
  const offer = route.params.rewardOfferData;
  const tabType = offerTypeOf(offer);
  const { t } = useSprintfTranslation();
  const { phase, confirm, failure, isFailureShown, hideFailure } = useRedemption(offer);
  // Looked up on each render, also while the sheet is hidden, so `failure` must hold one of the
  // known keys at all times. Whether the sheet shows depends on `isFailureShown` alone.
  const { title, message } = FAILURES[failure];
  useHeaderNavigationV2({ headerTitle: '', headerLeftButtonTestID: IDS.BACK_ICON });

  const openStore = () => navigation.navigate('RedeemScreen', { tabType });
  // `successfulConfirm` makes a reward screen that is already open reload the lists of this kind,
  // and turns its back button into a way to the store.
  const openMyRewards = () => navigation.navigate('MyRewardScreen', { tabType, successfulConfirm: true });
  // The sheet is closed before leaving, so that it does not stay open over the store.
  const leaveAfterFailure = noted('Pressed back button in redeem unsuccessful bottom sheet', () => {
    hideFailure();
    openStore();
  });

  // The confirm button exists only in the 'ready' phase and gives way to the animation while
  // waiting, so it cannot be pressed again during a running redemption. In the sheet, 'unanswered'
  // is the one failure with a second button: it leads to the reward list, where the member can
  // look for the coupon or gift, and it comes before the button back to the store.
  return (
    <PageContainer contentContainerStyle={styles.page}>
      <Typography
        role="heading"
        aria-live="polite"
        variant="header3"
        style={phase === 'success' && styles.centred}
      >
        {t(HEADINGS[phase])}
      </Typography>
      <ShadowView opacity={0.2} style={styles.card}>
        <FactRows
          facts={[
            ['redeem_confirm_offer', offer.offerDetails.title],
            ['redeem_confirm_reward_points', getFormattedNumber(Number(offer.point))],
          ]}
        />
      </ShadowView>
      {phase === 'waiting' && (
        <LoadingAnimation name="splash_screen_loading" size={100} style={styles.loading} />
      )}
      {phase === 'ready' && (
        <KivButton
          {...FILLED}
          buttonLabel={t('redeem_confirm_confirm_btn')}
          onPress={noted('Pressed "Confirm" button', confirm)}
          testID={IDS.CONFIRM_BUTTON}
        />
      )}
      {phase === 'success' && (
        <>
          <KivButton
            {...FILLED}
            buttonLabel={t(VIEW_MINE[tabType].label)}
            onPress={noted(VIEW_MINE[tabType].breadcrumb, openMyRewards)}
            testID={IDS.VIEW_MY_COUPONS_BUTTON}
          />
          <KivButton
            {...OUTLINED}
            buttonLabel={t('redeem_confirm_explore_btn')}
            onPress={noted('Pressed "Explore More" button', openStore)}
            testID={IDS.EXPLORE_MORE_BUTTON}
          />
        </>
      )}
      <CustomBottomSheetModal
        visible={isFailureShown}
        onDismiss={hideFailure}
        title={t(title)}
        message={message && t(message)}
        buttons={[
          ...(failure === 'unanswered'
            ? [
                {
                  children: t(VIEW_MINE[tabType].label),
                  onPress: noted(VIEW_MINE[tabType].breadcrumb, openMyRewards),
                },
              ]
            : []),
          { children: t('redeem_coupon_no_coupon_back_btn'), onPress: leaveAfterFailure },
        ]}
      />
    </PageContainer>
  );
}

const styles = StyleSheet.create({
  page: { gap: SPACINGS.c16 },
  centred: { textAlign: 'center' },
  card: { marginVertical: SPACINGS.c08, borderRadius: 8 },
  loading: { alignSelf: 'center' },
});
