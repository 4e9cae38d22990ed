/*
 * Builds an alert from the caller's texts and buttons and fills the gaps with translated defaults.
 */
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { useAlerts } from '@tarvo/core/navigation/useAlerts';
import type { SystemAlert } from '@tarvo/platform/alerts/types';

/** The alert for a request that failed without a message from the server. */
export function useGenericErrorAlert({
  title,
  message,
  buttons,
}: Partial<Pick<SystemAlert, 'title' | 'message' | 'buttons'>> = {}) {
  const { t } = useSprintfTranslation();
  const alerts = useAlerts();

  // Each part falls back on its own, and only when null or undefined: an empty title or an empty
  // list of buttons is kept.
  function showGenericErrorAlert() {
    alerts.show({
      title: title ?? t('generic_error_title'),
      message: message ?? t('generic_error_unknown'),
      buttons: buttons ?? [{ text: t('generic_ok'), style: 'default' }],
    });
  }

  return [showGenericErrorAlert] as const;
}
