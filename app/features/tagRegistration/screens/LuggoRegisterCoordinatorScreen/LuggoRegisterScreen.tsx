/*
 * Connects the e-mail form to the hooks that hold its state. useCodeRequest provides the address,
 * its error, the countdown, the mode and the sheets; useCodeConfirmation provides the code and its
 * validity, and is called second because it takes the transfer from the request. The screen turns
 * both into one page button, the props of the form and two sheets. In account transfer mode the
 * button and the form's content change together.
 */
import { useLogPageEvent } from '@tarvo/core/analytics/useTrackingHelper';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { validateEmail } from '@tarvo/core/text/validators';
import type { PillButtonProps } from '@tarvo/ui/atoms/PillButton';
import { useHeaderNavigationV2 } from '@tarvo/ui/hooks/useHeaderNavigationV2';
import { useKeyboardVisibility } from '@tarvo/ui/hooks/useKeyboardVisibility';
import { ActionPage } from '@tarvo/ui/templates/ActionPage';
import { TEST_IDS } from '@tarvo/ui/testIds';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { StyleSheet } from 'react-native';
import { LuggoNewAccountBottomSheetModal, LuggoRequestLoginBottomSheetModal } from './accountSheets';
import { LuggoEmailVerificationView } from './form/LuggoEmailVerificationView';
import { LuggoProgressBar } from './LuggoProgressBar';
import { useCodeConfirmation } from './useCodeConfirmation';
import { LuggoRegisterMode, useCodeRequest } from './useCodeRequest';
import { useMemberLogin } from './useMemberLogin';

/**
 * The form cuts typed codes to this length and counts a code as well formed only when it has
 * exactly this many digits.
 */
const CODE_LENGTH = 6;

/**
 * Both flags default to false, which gives a first registration without the progress bar.
 */
export function LuggoRegisterScreen({ isLuggoPro = false, isAccountReconnect = false }) {
  const { t } = useSprintfTranslation();
  const request = useCodeRequest(isAccountReconnect);
  const confirmation = useCodeConfirmation({ isLuggoPro, transfer: request.transfer });
  const { isKeyboardHidden } = useKeyboardVisibility();
  const openLogin = useMemberLogin();
  const { countdown, sheets } = request;
  const isAccountTransfer = request.mode === LuggoRegisterMode.AccountTransfer;

  useHeaderNavigationV2({
    headerTitle: t(isAccountReconnect ? 'luggo_reconnect_account_title' : 'luggo_termsandconditions_title'),
    headerLeftButtonTestID: TEST_IDS.LuggoTrackMyBaggagePage.luggoRegisterScreen.HEADER_BACK_BUTTON,
  });
  useLogPageEvent({
    pageName: isAccountReconnect ? 'luggoReconnect' : 'luggoRegister',
    firebase: { eventType: 'screen' },
  });

  // In transfer mode the button depends on neither address nor code and sends the transfer
  // request. Otherwise it confirms, and needs both: a valid code beside an address that
  // validateEmail rejects leaves it disabled.
  const button: PillButtonProps = isAccountTransfer
    ? {
        children: t('luggo_register_email_already_in_use_transfer_button'),
        isLoading: request.isSending,
        onPress: () => void request.requestTransfer(),
      }
    : {
        children: t('luggo_register_create_account_button'),
        disabled: !validateEmail(request.email) || !confirmation.isValid,
        isLoading: confirmation.isConfirming,
        onPress: confirmation.confirm,
      };

  // While the keyboard is up the page gets no action, so the button is gone until the keyboard
  // hides. A cooldown counts only between start and finish: a countdown that has not started or
  // has finished gives isCoolingDown false. The progress bar belongs to a first registration with
  // isLuggoPro set and is left out on a reconnect. The login sheet is closed from onDone, since
  // its login button does not dismiss it.
  return (
    <>
      <ActionPage hasContentPadding={false} action={isKeyboardHidden ? button : undefined}>
        {isLuggoPro && !isAccountReconnect && <LuggoProgressBar currentStep={0} style={styles.progress} />}
        <LuggoEmailVerificationView
          isAccountTransfer={isAccountTransfer}
          isAccountReconnect={isAccountReconnect}
          isCoolingDown={countdown.started && !countdown.finished}
          currentCooldownSeconds={countdown.value}
          email={request.email}
          emailError={request.emailError}
          emailTextInputTitle={t(
            isAccountReconnect ? 'luggo_reconnect_account_header' : 'luggo_register_email_header',
          )}
          isUseYourEmailSectionVisible={!request.isCodeSent}
          verificationCode={confirmation.code}
          verificationCodeMaxLength={CODE_LENGTH}
          isVerificationCodeValid={confirmation.isValid}
          onEmailChange={request.changeEmail}
          onGetCodeButtonPress={request.requestCode}
          onVerificationCodeChange={confirmation.changeCode}
        />
      </ActionPage>
      <LuggoNewAccountBottomSheetModal
        {...sheets.propsOf('newAccount')}
        onPrimaryButtonPress={request.acceptNewAccount}
      />
      <LuggoRequestLoginBottomSheetModal
        {...sheets.propsOf('requestLogin')}
        onPrimaryButtonPress={() =>
          openLogin({ hideToolBar: true, onDone: () => sheets.close('requestLogin') })
        }
      />
    </>
  );
}

const styles = StyleSheet.create({ progress: { marginHorizontal: SPACINGS.c20, marginTop: SPACINGS.c24 } });
