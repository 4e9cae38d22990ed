/*
 * Asks for notifications, then for location, then for background location, and logs the answers to
 * the first two. Each prompt waits for the one before it and has its own catch, so a prompt that
 * fails does not keep the next from appearing.
 */
import { DIALOG_TAGGING_PARAMS_MAPPING } from '../../../analytics/labels/dialogs';
import { useLogTap } from '../../../analytics/useLogTap';
import { useTrackingHelper } from '../../../analytics/useTrackingHelper';
import {
  requestBackgroundLocationPermission,
  requestLocationPermission,
} from '../../../device/permissionChecks';
import { logError } from '../../../logging/crashLog';
import { useNotification } from '../../notifications/notificationContext';

const { allowAlways, denied } = DIALOG_TAGGING_PARAMS_MAPPING.locationPermissionDialog;

/** Gives the first run's prompts, one after the other. No failure stops them. */
export function useRequestOnboardingPermissions() {
  const { setupNotificationHandlers } = useNotification();
  const { logButtonClick } = useTrackingHelper();
  const logTap = useLogTap();

  async function askForNotifications() {
    const isAllowed = await setupNotificationHandlers(false);
    logTap(isAllowed ? 'inductionNotificationAllowTap' : 'inductionNotificationNotNowTap');
  }

  return async () => {
    // The catch also covers the logging of the tap. After a failed setup neither tap is logged,
    // since there was no answer.
    await askForNotifications().catch(logError);
    // A request that fails counts as a refusal, and is logged as denied.
    const isGranted = await requestLocationPermission().catch(() => false);
    // This answer is dropped: the event below reports the foreground permission only, once both
    // prompts are over.
    await requestBackgroundLocationPermission().catch(() => false);
    logButtonClick({
      buttonName: 'locationPermissionDialog',
      firebase: { eventType: 'dialog', eventParams: { selected: isGranted ? allowAlways : denied } },
    });
  };
}
