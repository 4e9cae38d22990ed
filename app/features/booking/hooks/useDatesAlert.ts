import { isIOS } from '@tarvo/core/device/platform';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import type { TranslationKey } from '@tarvo/i18n/keys';
import { useGenericErrorAlert } from '@tarvo/ui/hooks/useGenericErrorAlert';

/** The alert of the date screens, which has no title on Android. */
export function useDatesAlert(message: TranslationKey) {
  const { t } = useSprintfTranslation();
  const [showAlert] = useGenericErrorAlert({
    title: isIOS() ? t('valet_parking_generic_error_dialog_title_ios') : '',
    message: t(message),
  });
  return showAlert;
}
