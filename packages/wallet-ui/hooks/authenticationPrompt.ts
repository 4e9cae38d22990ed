/*
 * Puts the caller's message and the button labels into words at each call.
 */
import { type TextKey, t } from '../texts/translate';

export const authenticationPrompt = (message: TextKey) => ({
  message: t(message),
  passcodeLabel: t('usePasscode'),
  cancelLabel: t('cancel'),
});
