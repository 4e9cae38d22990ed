/*
 * Describes the bottom sheet that asks the user to turn on push notifications, with one button
 * leading to the system settings and one that just dismisses.
 */
import { openSystemSettings } from '@tarvo/core/device/openSystemSettings';
import type { Translate } from '@tarvo/core/language/useSprintfTranslation';
import type { CustomBottomSheetModalProps as Sheet } from '@tarvo/ui/organisms/CustomBottomSheetModal';
import { TEST_IDS } from '@tarvo/ui/testIds';

const IDS = TEST_IDS.flightDetailPage.trackFlight.setting;

/**
 * The translator is passed in, so no hook is called here and the sheet can be built inside an
 * event handler.
 */
export const pushPermissionSheet = (t: Translate): Sheet => ({
  title: t('turn_on_push_notifications'),
  hasCloseButton: true,
  closeButtonTestID: IDS.CROSS_ICON,
  buttons: [
    {
      children: t('no_permission_go_to_settings_button'),
      testID: IDS.SETTING_BUTTON,
      dismissOnPress: true,
      onPress: openSystemSettings,
    },
    {
      children: t('maybe_later'),
      variant: 'secondaryWhite',
      dismissOnPress: true,
      testID: IDS.MAYBE_LATER_BUTTON,
    },
  ],
});
