/*
 * Renders the code part of the e-mail form: the input for the one-time code and the button that
 * requests one, labelled with the remaining seconds during a cooldown. The parent owns the code
 * and its validity; the only state here is whether the field was left with content. Each edit is
 * read, cut and checked before it goes up, so the parent gets the text together with a verdict on
 * its shape.
 */
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { readCode } from '@tarvo/core/text/codes';
import { PillButton } from '@tarvo/ui/atoms/PillButton';
import { Typography } from '@tarvo/ui/atoms/Typography';
import { TextInputField } from '@tarvo/ui/molecules/TextInputField';
import { TEST_IDS } from '@tarvo/ui/testIds';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

export interface CodeFieldProps {
  verificationCode: string;
  verificationCodeMaxLength: number;
  isVerificationCodeValid: boolean;
  isCoolingDown: boolean;
  currentCooldownSeconds: number;
  /**
   * isWellFormed speaks only of length and digits; isVerificationCodeValid is the owner's own
   * answer, which comes back as a prop.
   */
  onVerificationCodeChange(code: string, isWellFormed: boolean): void;
}

export function CodeSection(
  props: CodeFieldProps & { canRequest: boolean; isLoading: boolean; onRequest(): void },
) {
  const {
    verificationCode: code,
    verificationCodeMaxLength: length,
    isCoolingDown,
    currentCooldownSeconds: seconds,
  } = props;
  const { t } = useSprintfTranslation();
  // Set on blur and cleared on each edit, so no error is shown while the user is still typing.
  const [isEdited, setIsEdited] = useState(false);
  const isWellFormed = (text: string) => text.length === length && /^\d+$/.test(text);
  // After a blur, either verdict is enough for the error. With a length of 6, '1234' is refused
  // here even if the owner calls it valid.
  const isRefused = isEdited && !(props.isVerificationCodeValid && isWellFormed(code));

  function change(text: string) {
    // The cut comes after readCode, so the limit applies to its result and not to the raw text.
    const typed = readCode(text).slice(0, length);
    setIsEdited(false);
    // Checks typed, because code still holds the value from the last render.
    props.onVerificationCodeChange(typed, isWellFormed(typed));
  }

  // Requesting needs a usable address and no running cooldown. If seconds reaches 0 while
  // isCoolingDown is still true, the plain label returns, but the button stays disabled.
  return (
    <View style={styles.section}>
      <Typography role="heading" variant="header5">
        {t('luggo_otp_header')}
      </Typography>
      <View style={styles.row}>
        <TextInputField
          aria-label={t('luggo_otp_header')}
          placeholder={t('luggo_register_otp_hint')}
          value={code}
          inputMode="numeric"
          autoComplete="one-time-code"
          error={isRefused ? t('luggo_register_otp_invalid_code') : undefined}
          onChangeText={change}
          onBlur={() => setIsEdited(code !== '')}
          style={styles.field}
        />
        <PillButton
          variant="primaryBlue"
          disabled={!props.canRequest || isCoolingDown}
          isLoading={props.isLoading}
          onPress={props.onRequest}
          style={styles.button}
          textStyle={styles.digits}
          testID={TEST_IDS.LuggoTrackMyBaggagePage.luggoEmailVerificationView.GET_CODE_BUTTON}
        >
          {isCoolingDown && seconds > 0
            ? t('luggo_register_email_verify_button_text_cooldown', seconds)
            : t('luggo_register_email_verify_button_text')}
        </PillButton>
      </View>
      <Typography variant="small1">{t('luggo_register_email_verify_button_again')}</Typography>
    </View>
  );
}

/**
 * Tabular digits share one width, which keeps the countdown label from shifting as its numbers
 * change.
 */
const styles = StyleSheet.create({
  section: { gap: SPACINGS.c10 },
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: SPACINGS.c12 },
  field: { flex: 1 },
  button: { minWidth: 120 },
  digits: { fontVariant: ['tabular-nums'] },
});
