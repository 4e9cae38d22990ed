/*
 * Gives a refused camera permission two ways out: cancel goes back from the screen, and the other
 * button opens the system settings without navigating away from it.
 */
import { openSystemSettings } from '@tarvo/core/device/openSystemSettings';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { useAlerts } from '@tarvo/core/navigation/useAlerts';
import { useTypedNavigation } from '@tarvo/core/navigation/useTypedNavigation';

/** The `onPermissionResult` of a screen that is no use without the camera. */
export function useRefusalAlert() {
  const { t } = useSprintfTranslation();
  const alerts = useAlerts();
  const navigation = useTypedNavigation();

  return (isGranted: boolean) => {
    // Hosts can pass on any result, since a granted one shows nothing.
    if (isGranted) return;
    alerts.show({
      title: t('no_permission_description'),
      message: '',
      buttons: [
        { text: t('generic_cancel'), style: 'cancel', onPress: () => navigation.goBack() },
        { text: t('no_permission_go_to_settings_button'), onPress: openSystemSettings },
      ],
    });
  };
}
