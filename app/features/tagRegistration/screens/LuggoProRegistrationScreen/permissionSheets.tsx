/*
 * Builds the two sheets that RegistrationSteps opens for an obstacle. Both rest on
 * PermissionSheet, which fixes the buttons, turns off the panning gestures and reports the pressed
 * button through an optional callback. Only the Bluetooth sheet supplies that callback.
 */
import {
  FIREBASE_SCREEN_NAME_MAPPING,
  LUGGO_PRO_BUTTON_NAME_MAPPING,
} from '@tarvo/core/analytics/labels/tags';
import { useLogTap } from '@tarvo/core/analytics/useLogTap';
import { openSystemSettings } from '@tarvo/core/device/openSystemSettings';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import type { CustomBottomSheetModalProps } from '@tarvo/ui/organisms/CustomBottomSheetModal';
import { CustomBottomSheetModal } from '@tarvo/ui/organisms/CustomBottomSheetModal';
import type { SheetProps } from '../../hooks/useSheets';

const { GOTOSETTING_BUTTON_NAME, CANCEL_BUTTON_NAME } = LUGGO_PRO_BUTTON_NAME_MAPPING;

function PermissionSheet({
  onAnswer,
  ...sheet
}: CustomBottomSheetModalProps & { onAnswer?(buttonName: string): void }) {
  const { t } = useSprintfTranslation();

  function goToSettings() {
    // Opening the settings takes the user out of the app, so the answer is reported first.
    onAnswer?.(GOTOSETTING_BUTTON_NAME);
    openSystemSettings();
  }

  // The spread stands before the gesture props and the buttons, so a wrapper cannot override them;
  // title, message, visibility and dismissal come from the wrapper.
  return (
    <CustomBottomSheetModal
      {...sheet}
      enableHandlePanningGesture={false}
      enableContentPanningGesture={false}
      buttons={[
        { children: t('no_permission_go_to_settings_button'), dismissOnPress: true, onPress: goToSettings },
        {
          children: t('cancel_button'),
          variant: 'tertiaryBlue',
          dismissOnPress: true,
          onPress: () => onAnswer?.(CANCEL_BUTTON_NAME),
        },
      ]}
    />
  );
}

export function BluetoothPermissionModal({ visible, onDismiss }: SheetProps) {
  const { t } = useSprintfTranslation();
  const logTap = useLogTap({ screen_name: FIREBASE_SCREEN_NAME_MAPPING.luggoProTurnOnBluetoothScreen });
  // Both answers are logged under one event name, so button_name alone tells going to the settings
  // from cancelling.
  return (
    <PermissionSheet
      visible={visible}
      modalTrackingName="luggoProModalBluetoothPermissionModal"
      title={t('luggo_pro_bottom_sheet_turn_on_bluetooth')}
      message={t('luggo_pro_bottom_sheet_turn_on_bluetooth_description')}
      onAnswer={(name) => logTap('luggoProCenterGoToSettingBluetoothButtonTap', { button_name: name })}
      onDismiss={() => {
        // The log call is put in front of the caller's onDismiss, which still has to run because
        // the caller owns visible.
        logTap('luggoProCenterCloseOutSideBluetoothModalTap');
        onDismiss();
      }}
    />
  );
}

/**
 * With no onAnswer given, the optional calls in PermissionSheet do nothing, and the buttons work
 * without a log entry from here.
 */
export function RationalePermissionModal(sheet: SheetProps) {
  const { t } = useSprintfTranslation();
  return (
    <PermissionSheet
      {...sheet}
      title={t('luggo_pro_android_permissions_rationale_title')}
      message={t('luggo_pro_android_permissions_rationale_body')}
    />
  );
}
