/*
 * Shows the form for changing a password and reports how the change went. usePasswordForm supplies
 * the two fields and their validity, usePasswordSubmission the request and its outcome, and the
 * screen joins them: submit gets the new password's value, and failures, banner and isChanged come
 * back to drive the messages, the button and the page event. The one state kept here is the
 * focused input.
 */
import type { ButtonName } from '@tarvo/core/analytics/buttons/buttonTable';
import { useLogTap } from '@tarvo/core/analytics/useLogTap';
import { useLogPageEvent } from '@tarvo/core/analytics/useTrackingHelper';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { logUserAction } from '@tarvo/core/logging/crashLog';
import { useTypedNavigation } from '@tarvo/core/navigation/useTypedNavigation';
import { HorizontalFillButton } from '@tarvo/ui/atoms/HorizontalFillButton';
import { Typography } from '@tarvo/ui/atoms/Typography';
import { useHeaderNavigationV2 } from '@tarvo/ui/hooks/useHeaderNavigationV2';
import { ErrorBanner } from '@tarvo/ui/molecules/ErrorBanner';
import { SuccessBanner } from '@tarvo/ui/molecules/SuccessBanner';
import { PageContainer } from '@tarvo/ui/templates/PageContainer';
import { TEST_IDS } from '@tarvo/ui/testIds';
import { COLORS } from '@tarvo/ui/tokens/colors';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { useState } from 'react';
import { StyleSheet, type TextInput, View } from 'react-native';
import { PasswordField } from './PasswordField';
import { usePasswordForm } from './usePasswordForm';
import { usePasswordSubmission } from './usePasswordSubmission';

const IDS = TEST_IDS.mePage.postLoginPage.MY_PROFILE_PAGE;

export function EditPasswordScreen() {
  const navigation = useTypedNavigation();
  const { t } = useSprintfTranslation();
  const logTap = useLogTap();
  const { isValid, newPassword, confirmation } = usePasswordForm();
  const { submit, isChangingPassword, isChanged, failures, banner, hideBanner } = usePasswordSubmission();
  // Both fields report their focus here, so that the screen can blur whichever has it.
  const [focusedInput, setFocusedInput] = useState<TextInput | null>(null);
  // Derived from the number of failures, so the text stays the same from one failure to the next;
  // the count itself serves to tell them apart.
  const submitError = failures > 0 ? t('change_password_generic_error_message') : '';
  // A failed submission outranks the field errors, and the new password's error outranks the
  // confirmation's. An empty string means there is nothing to report.
  const message = submitError || newPassword.error || confirmation.error;

  // Leaves a breadcrumb in the crash log and an analytics event for the same press.
  function logPress(breadcrumb: string, buttonName: ButtonName) {
    logUserAction(breadcrumb, 'EditPasswordScreen');
    logTap(buttonName);
  }

  // A failed submission changes both the page name and the event type. A field error changes the
  // type alone and is logged under passwordChangeScreen.
  useLogPageEvent({
    pageName: submitError ? 'passwordChangeSubmitScreen' : 'passwordChangeScreen',
    firebase: message ? { eventType: 'error', eventParams: { message } } : { eventType: 'screen' },
  });
  useHeaderNavigationV2({
    headerTitle: t('change_password_title'),
    headerLeftButtonTestID: IDS.headerLeftButtonTestID,
    onHeaderLeftButtonPress() {
      logPress('Pressed close button', 'closePasswordScreen');
      navigation.goBack();
    },
  });

  // A touch that ends anywhere on the screen bubbles up to this view and takes the focus from the
  // input. The button needs a valid form and is disabled again once the password is changed,
  // though its colours follow validity alone. Keying the error banner by failures mounts a new one
  // for a second failure, even with the same text. The success and unconfirmed outcomes share one
  // banner and differ in the translation key, whose ending is the banner's value.
  return (
    <View style={styles.screen} onTouchEnd={() => focusedInput?.blur()}>
      <PageContainer contentContainerStyle={styles.form}>
        <PasswordField
          {...newPassword}
          title={t('change_password_field_current_password')}
          onFocusChange={setFocusedInput}
          testID={IDS.NEW_PASSWORD_INPUT}
        />
        <Typography variant="small1">{t('change_password_field_new_password_criteria')}</Typography>
        <PasswordField
          {...confirmation}
          title={t('change_password_field_confirm_password')}
          onFocusChange={setFocusedInput}
          testID={IDS.CONFIRM_PASSWORD_INPUT}
        />
        <HorizontalFillButton
          name={t('change_password_submit_button')}
          isPressable={isValid && !isChanged}
          isLoading={isChangingPassword}
          buttonStyle={[styles.submit, { backgroundColor: isValid ? COLORS.darkBlue : COLORS.lightGray }]}
          loadingBackgroundColor={COLORS.lightGray}
          textStyle={{ color: isValid ? COLORS.white : COLORS.darkGray }}
          onPress={() => {
            logPress('Pressed "Submit" button', 'sumbitPassword');
            // The confirmation is not sent; it matters just for isValid.
            submit(newPassword.value);
          }}
        />
      </PageContainer>
      {banner === 'error' && (
        <View style={styles.errorArea}>
          <ErrorBanner key={failures} message={submitError} onHide={hideBanner} />
        </View>
      )}
      {(banner === 'success' || banner === 'unconfirmed') && (
        <SuccessBanner message={t(`profile_change_password_${banner}`)} onHide={hideBanner} />
      )}
    </View>
  );
}

/**
 * The error area covers the bottom 110 units but takes no touches, so the form beneath it stays
 * usable.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, overflow: 'hidden' },
  form: { gap: SPACINGS.c20 },
  submit: { marginTop: SPACINGS.c10, borderRadius: 25 },
  errorArea: { position: 'absolute', left: 0, right: 0, bottom: 0, height: 110, pointerEvents: 'none' },
});
