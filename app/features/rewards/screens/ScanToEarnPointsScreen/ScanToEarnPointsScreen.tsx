/*
 * Scans the code on a receipt and tells in a bottom sheet what became of it. The hook
 * useReceiptScan pauses and resumes the scanner and delivers a result, RESULT_SHEETS gives the
 * texts and buttons for that result, and this screen ties each button's action to a function. A
 * button either starts the scanner again or closes the screen and opens a web page.
 */
import { getRewardsScanURL, getSSOLink } from '@tarvo/core/domains/rewards/rewardsLinks';
import { useLanguage } from '@tarvo/core/language/useLanguage';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { useTypedNavigation } from '@tarvo/core/navigation/useTypedNavigation';
import { Typography } from '@tarvo/ui/atoms/Typography';
import { useHeaderNavigationV2 } from '@tarvo/ui/hooks/useHeaderNavigationV2';
import { CustomBottomSheetModal } from '@tarvo/ui/organisms/CustomBottomSheetModal';
import { useInAppBrowser } from '@tarvo/ui/organisms/InAppBrowserModal/useInAppBrowser';
import { ScannerView } from '@tarvo/ui/organisms/ScannerView/ScannerView';
import { useRefusalAlert } from '@tarvo/ui/organisms/ScannerView/useRefusalAlert';
import { TEST_IDS } from '@tarvo/ui/testIds';
import { COLORS } from '@tarvo/ui/tokens/colors';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { StyleSheet, View } from 'react-native';
import { RESULT_SHEETS, type ReceiptScanAction } from './resultSheets';
import { useReceiptScan } from './useReceiptScan';

const CODE_TYPES = ['pdf-417', 'qr', 'aztec', 'upc-e', 'ean-13'] as const;

export function ScanToEarnPointsScreen() {
  const navigation = useTypedNavigation();
  const { t } = useSprintfTranslation();
  const tellRefusal = useRefusalAlert();
  const language = useLanguage();
  const openInAppBrowser = useInAppBrowser();
  const { isScanning, onScan, result, isResultShown, hideResult, resume } = useReceiptScan();
  // Looked up on each render, even before the first scan, when the result is still its initial
  // value. Whether the sheet is visible depends on isResultShown alone.
  const { title, message, buttons } = RESULT_SHEETS[result];

  useHeaderNavigationV2({
    headerTitle: t('scan_receipt_qr_code'),
    headerLeftButtonTestID: TEST_IDS.mePage.postLoginPage.SCAN_QR_CODE_PAGE.headerLeftButtonTestID,
    headerRightButtonIcon: 'icInfo/icInfo',
    headerRightButtonIconSize: 30,
    onHeaderRightButtonPress: () => openInAppBrowser({ url: getRewardsScanURL(language, 'scanInfo') }),
  });

  // Unlike resume, this leaves the scanner paused, since the screen is going away. Going back
  // comes before the browser opens, so that the camera is not what the member returns to.
  function leaveFor(url: string) {
    hideResult();
    navigation.goBack();
    openInAppBrowser({ url });
  }

  // The Record type asks for a function for each action, so a new one in resultSheets does not
  // compile until it is handled here.
  const actions: Record<ReceiptScanAction, () => void> = {
    scanMoreReceipts: resume,
    checkPointBalance: () => leaveFor(getSSOLink(language, 'personalInfo')),
    uploadReceipt: () => leaveFor(getRewardsScanURL(language, 'uploadReceipt')),
    conciergeLocation: () => leaveFor(getRewardsScanURL(language, 'contactUs')),
  };

  // Dismissing the sheet without a button has to resume too: hiding it alone would leave
  // isScanning false. A sheet without a message skips the translation.
  return (
    <View style={styles.screen}>
      <Typography variant="header3White" style={styles.tip}>
        {t('scan_receipt_qr_code_tips')}
      </Typography>
      <ScannerView
        codeTypes={CODE_TYPES}
        isActive={isScanning}
        focusPaddingY={50}
        onScan={onScan}
        onPermissionResult={tellRefusal}
      />
      <CustomBottomSheetModal
        visible={isResultShown}
        onDismiss={resume}
        title={t(title)}
        message={message && t(message)}
        buttons={buttons.map(([label, action]) => ({ children: t(label), onPress: actions[action] }))}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: COLORS.black },
  tip: { padding: SPACINGS.c20, textAlign: 'center' },
});
