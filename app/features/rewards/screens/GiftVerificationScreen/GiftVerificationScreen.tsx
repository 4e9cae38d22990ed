/*
 * Has a gift's passcode entered on the phone and then marks the gift as used. The entered code is
 * compared with the gift's own passcode first, and the redeem request goes out after a match. On
 * success the opener is told and the success page follows; otherwise a message appears under the
 * input.
 */
import { useProfileManualRedeemPromoCodeMutation } from '@tarvo/core/domains/rewards/redemptions';
import { refusalOf } from '@tarvo/core/http/failure';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import type { ScreenProps } from '@tarvo/core/navigation/routes';
import { useTypedNavigation } from '@tarvo/core/navigation/useTypedNavigation';
import { HorizontalFillButton } from '@tarvo/ui/atoms/HorizontalFillButton';
import { Typography } from '@tarvo/ui/atoms/Typography';
import { useHeaderNavigationV2 } from '@tarvo/ui/hooks/useHeaderNavigationV2';
import { CodeInput } from '@tarvo/ui/molecules/CodeInput';
import { PageContainer } from '@tarvo/ui/templates/PageContainer';
import { TEST_IDS } from '@tarvo/ui/testIds';
import { COLORS } from '@tarvo/ui/tokens/colors';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { noop } from 'es-toolkit';
import { useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { GiftInfoView } from '../../components/GiftInfoView';

const IDS = TEST_IDS.myRewardsPage.GiftVerificationScreen;

export function GiftVerificationScreen({ route }: ScreenProps<'GiftVerificationScreen'>) {
  const navigation = useTypedNavigation();
  const { gift, onRedeemedSucess } = route.params;
  const { t, i18n } = useSprintfTranslation();
  const [, { mutateAsync, isPending, isSuccess, error }] = useProfileManualRedeemPromoCodeMutation();
  // Kept in a ref because the code is read on confirming and is not displayed from here, so typing
  // need not render the page.
  const enteredCode = useRef('');
  const [isInvalid, setIsInvalid] = useState(false);
  const names = { providerDescription: gift.providerDescription ?? '', giftTitle: gift.title };
  // A wrong code and a refusal by the backend share one message; other failures, such as a lost
  // connection, ask to try again. The text is rendered only when there is something to report.
  const failure =
    isInvalid || refusalOf(error)
      ? 'my_rewards_gift_verify_invalid_code_msg'
      : 'generic_error_occurred_try_again';
  // The raw text is needed here, with its marker still in place, so that the place can be set in
  // its own colour. "Show this at %s today" splits into "Show this at " and " today".
  const [beforePlace, afterPlace] = i18n.t('my_rewards_gift_verify_gift_redeem_tips').split('%s');
  useHeaderNavigationV2({
    headerTitle: t('my_rewards_gift_verify_page_title'),
    headerLeftButtonTestID: IDS.headerLeftButtonTestID,
  });

  // The success page is addressed through GeneralStack, with its own parameters nested inside.
  const showSuccess = () =>
    navigation.navigate('GeneralStack', { screen: 'GiftRedeemSuccessScreen', params: names });

  function onUsed() {
    // The opener hears of the use before the page changes.
    onRedeemedSucess?.();
    showSuccess();
  }

  function redeemConfirm() {
    // A gift without a userOfferId is refused whatever is typed, since the request could not name
    // it.
    const isAccepted = Boolean(gift.userOfferId) && enteredCode.current === gift.passcode;
    // Set on both outcomes, so a correct second try clears the message of the first. A typed
    // correction alone leaves it standing until the next confirm.
    setIsInvalid(!isAccepted);
    if (!isAccepted) return;
    // This page can come back after the gift was used, which the backend would refuse a second time.
    if (isSuccess) showSuccess();
    else mutateAsync({ body: { userOfferId: gift.userOfferId } }).then(onUsed, noop);
  }

  return (
    <PageContainer contentContainerStyle={styles.page}>
      <GiftInfoView {...names} />
      <Typography variant="body8">
        {beforePlace}
        <Typography variant="body8" style={styles.place}>
          {gift.offerPopupDescription}
        </Typography>
        {afterPlace}
      </Typography>
      <CodeInput
        length={gift.passcode?.length || undefined}
        onChange={(code) => {
          // An absent or empty passcode gives the input an undefined length, leaving the number of
          // boxes to the input itself.
          enteredCode.current = code;
        }}
        testID={IDS.codeInput}
      />
      {(isInvalid || error) && (
        <Typography role="alert" variant="body5" style={styles.error}>
          {t(failure)}
        </Typography>
      )}
      <HorizontalFillButton
        name={t('my_rewards_gift_verify_confirm_btn')}
        isLoading={isPending}
        onPress={redeemConfirm}
        buttonStyle={styles.confirm}
        textStyle={styles.confirmText}
        onPressColor={styles.pressed}
        loadingBackgroundColor={COLORS.lightGray}
        testID={IDS.confirmButton}
      />
    </PageContainer>
  );
}

const styles = StyleSheet.create({
  page: { gap: SPACINGS.c24 },
  place: { color: COLORS.darkBlue },
  error: { color: COLORS.red, textAlign: 'center' },
  confirm: { borderRadius: 25, backgroundColor: COLORS.darkBlue },
  confirmText: { color: COLORS.white },
  pressed: { backgroundColor: COLORS.lightGray },
});
