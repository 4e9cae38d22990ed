/*
 * Provides two confirmation sheets for the e-mail form, one for a new account and one for logging
 * in. Each passes the visibility and dismissal props it receives to the shared modal and adds its
 * texts and buttons, while the caller decides what the first button does.
 */
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { CustomBottomSheetModal } from '@tarvo/ui/organisms/CustomBottomSheetModal';
import type { SheetProps } from '../../hooks/useSheets';

interface AccountSheetProps extends SheetProps {
  onPrimaryButtonPress(): void;
}

export function LuggoNewAccountBottomSheetModal({ onPrimaryButtonPress, ...sheet }: AccountSheetProps) {
  const { t } = useSprintfTranslation();
  // OK runs the callback and dismisses the sheet; cancel has no handler and only dismisses it.
  return (
    <CustomBottomSheetModal
      {...sheet}
      title={t('luggo_register_email_new_account_confirmation_title')}
      message={t('luggo_register_email_new_account_confirmation_body')}
      buttons={[
        { children: t('generic_ok'), dismissOnPress: true, onPress: onPrimaryButtonPress },
        { children: t('generic_cancel'), dismissOnPress: true, variant: 'secondaryWhite' },
      ]}
    />
  );
}

export function LuggoRequestLoginBottomSheetModal({ onPrimaryButtonPress, ...sheet }: AccountSheetProps) {
  const { t } = useSprintfTranslation();
  // The login button lacks dismissOnPress, so the caller has to close the sheet;
  // LuggoRegisterScreen does so once the login reports that it is done.
  return (
    <CustomBottomSheetModal
      {...sheet}
      title={t('luggo_register_email_already_in_use_pop_up_title')}
      message={t('luggo_register_email_already_in_use_pop_up_subtitle')}
      buttons={[
        { children: t('generic_login'), onPress: onPrimaryButtonPress },
        { children: t('generic_cancel'), dismissOnPress: true, variant: 'secondaryWhite' },
      ]}
    />
  );
}
