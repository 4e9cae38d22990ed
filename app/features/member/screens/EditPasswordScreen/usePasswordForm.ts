/*
 * Keeps the two entries of a new password and derives their values, error texts and joint
 * validity. Weakness is worked out on each render, while a mismatch is state that is set as either
 * text changes.
 */
import { validatePassword } from '@tarvo/core/domains/member/validatePassword';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { useState } from 'react';

/** A field has no error until it was typed in. */
export function usePasswordForm() {
  const { t } = useSprintfTranslation();
  // Undefined means never typed in; a field that was typed in and cleared holds '' and is
  // validated like any other text.
  const [password, setPassword] = useState<string>();
  const [confirmation, setConfirmation] = useState('');
  const [isMismatched, setIsMismatched] = useState(false);
  const isWeak = password !== undefined && !validatePassword(password);

  return {
    isValid: Boolean(password) && !isWeak && !isMismatched && password === confirmation,
    newPassword: {
      value: password ?? '',
      error: isWeak ? t('change_password_field_current_password_invalid_error') : '',
      onChangeText(text: string) {
        setPassword(text);
        // An empty confirmation isn't compared, so typing the password first raises no mismatch.
        if (confirmation) setIsMismatched(confirmation !== text);
      },
    },
    confirmation: {
      value: confirmation,
      error: isMismatched ? t('change_password_field_confirm_password_mismatch_error') : '',
      onChangeText(text: string) {
        setConfirmation(text);
        // With no password yet, a confirmation of 'a' is compared with '' and counts as a
        // mismatch.
        setIsMismatched(text !== (password ?? ''));
      },
    },
  };
}
