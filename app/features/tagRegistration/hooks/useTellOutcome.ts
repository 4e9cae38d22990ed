import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { useFrontCheck } from '@tarvo/core/navigation/front';
import { useAlerts } from '@tarvo/core/navigation/useAlerts';
import { useGenericErrorAlert } from '@tarvo/ui/hooks/useGenericErrorAlert';
import { useSnackbar } from '@tarvo/ui/providers/snackbar/snackbarContext';

/** A change to a tag outlasts its screen. Whoever has gone on hears how it ended by a bar, which holds nobody up. */
export function useTellOutcome() {
  const { t } = useSprintfTranslation();
  const isInFront = useFrontCheck();
  const { showSnackbar } = useSnackbar();
  const [showGenericErrorAlert] = useGenericErrorAlert();
  const alerts = useAlerts();

  return {
    tellFailure() {
      if (isInFront()) showGenericErrorAlert();
      else showSnackbar({ type: 'error', message: t('luggo_detail_error_updating_tag') });
    },
    explainFailure(title: string, message: string) {
      if (isInFront()) alerts.show({ title, message });
      else showSnackbar({ type: 'error', message });
    },
    /** For a success that the screen itself shows in another way. */
    tellWhoeverLeft(message: string) {
      if (!isInFront()) showSnackbar({ type: 'info', message });
    },
  };
}
