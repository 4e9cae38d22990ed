/*
 * Shows the camera with a caption beneath it, while useTagScan decides what a scanned code leads
 * to. That hook returns a message key when a scan has been turned down, and the key replaces the
 * instructions in the caption and goes into the error event. The header button opens a sheet with
 * the help links, independently of the scan.
 */
import { useIsFocused } from '@react-navigation/native';
import { COMMON_PERMISSION_STATUS_MAPPING } from '@tarvo/core/analytics/labels/dialogs';
import { useLogTap } from '@tarvo/core/analytics/useLogTap';
import { useLogPageEvent } from '@tarvo/core/analytics/useTrackingHelper';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { Typography } from '@tarvo/ui/atoms/Typography';
import { useCustomBottomSheetModal } from '@tarvo/ui/hooks/useCustomBottomSheetModal';
import { useHeaderNavigationV2 } from '@tarvo/ui/hooks/useHeaderNavigationV2';
import { ScannerView } from '@tarvo/ui/organisms/ScannerView/ScannerView';
import { useRefusalAlert } from '@tarvo/ui/organisms/ScannerView/useRefusalAlert';
import { COLORS } from '@tarvo/ui/tokens/colors';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { HelpOptionsSheet } from '../../components/HelpOptionsSheet';
import { useLuggoHelpLinks } from '../../hooks/useLuggoHelpLinks';
import { useTagScan } from './useTagScan';

/**
 * Defined outside the component so that each render passes the same array, and narrowed by "as
 * const" to the literal type rather than string.
 */
const CODE_TYPES = ['qr'] as const;

export function LuggoRegisterScanQRCodeScreen() {
  const { t } = useSprintfTranslation();
  const tellRefusal = useRefusalAlert();
  const { height } = useWindowDimensions();
  // Naming a tag opens a screen on top of this one, which stays mounted. The focus flag tells the
  // scanner that it is no longer in front.
  const isFocused = useIsFocused();
  const logTap = useLogTap();
  // The message is a translation key, not a text, and is undefined as long as there is nothing to
  // complain about.
  const { message, onScan } = useTagScan();
  const { openUserGuide, openFAQ } = useLuggoHelpLinks();
  const [areOptionsShown, showOptions, hideOptions] = useCustomBottomSheetModal();

  useHeaderNavigationV2({
    headerTitle: t('luggo_register_scanner_title'),
    headerRightButtonIcon: 'icOptions/icOptions',
    onHeaderRightButtonPress: showOptions,
  });
  useLogPageEvent({ pageName: 'luggoScan', firebase: { eventType: 'screen' } });
  useLogPageEvent({ pageName: 'luggoScan', firebase: { eventType: 'error', eventParams: { message } } });

  // Runs for a granted permission as well as a denied one. Both are logged, and the result is
  // passed on as it is, so tellRefusal gets true as well.
  function onPermissionResult(isGranted: boolean) {
    logTap('luggoRegisterCameraPermissionTap', {
      selected: COMMON_PERMISSION_STATUS_MAPPING[isGranted ? 'ALLOWED' : 'DENIED'],
    });
    tellRefusal(isGranted);
  }

  // The caption takes a third of the window height, 300 of 900 for example. It has the alert role
  // only while it shows a message, so that the plain instructions are not announced as one.
  return (
    <View style={styles.page}>
      <ScannerView
        codeTypes={CODE_TYPES}
        isActive={isFocused}
        focusPaddingX={55}
        focusPaddingY={65}
        focusWidthRatio={0.9}
        focusHeightRatio={1.3}
        onScan={onScan}
        onPermissionResult={onPermissionResult}
      />
      <View style={[styles.caption, { height: height / 3 }]}>
        <Typography role={message && 'alert'} style={[styles.text, message && styles.error]}>
          {t(message ?? 'luggo_register_scanning_instructions')}
        </Typography>
      </View>
      <HelpOptionsSheet
        visible={areOptionsShown}
        onDismiss={hideOptions}
        onUserGuidePress={openUserGuide}
        onFAQPress={openFAQ}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: COLORS.white },
  caption: { padding: SPACINGS.c32, backgroundColor: COLORS.white },
  text: { textAlign: 'center' },
  error: { color: COLORS.red },
});
