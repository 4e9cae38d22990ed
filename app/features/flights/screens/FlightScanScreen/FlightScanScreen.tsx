/*
 * Shows the camera for scanning a boarding pass and connects it to the hook that acts on the code.
 * The hook's error flag comes back to choose which page event is logged, while the outcome of the
 * camera permission goes to a separate alert.
 */
import { useLogTap } from '@tarvo/core/analytics/useLogTap';
import { useLogPageEvent } from '@tarvo/core/analytics/useTrackingHelper';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import type { ScreenProps } from '@tarvo/core/navigation/routes';
import { useTypedNavigation } from '@tarvo/core/navigation/useTypedNavigation';
import { useHeaderNavigationV2 } from '@tarvo/ui/hooks/useHeaderNavigationV2';
import { InternetCheck } from '@tarvo/ui/organisms/InternetCheck';
import { ScannerView } from '@tarvo/ui/organisms/ScannerView/ScannerView';
import { useRefusalAlert } from '@tarvo/ui/organisms/ScannerView/useRefusalAlert';
import { COLORS } from '@tarvo/ui/tokens/colors';
import { StyleSheet, View } from 'react-native';
import { useBoardingPassScan } from './useBoardingPassScan';

const CODE_TYPES = ['pdf-417', 'qr', 'aztec', 'upc-e', 'ean-13'] as const;
const SCANNING = { pageName: 'scanBoardPassScreen', firebase: { eventType: 'screen' } } as const;
const FAILED = { pageName: 'scanBoardingErrorModal', firebase: { eventType: 'error' } } as const;

export function FlightScanScreen({ route }: ScreenProps<'FlightScanScreen'>) {
  const navigation = useTypedNavigation();
  const { t } = useSprintfTranslation();
  const tellRefusal = useRefusalAlert();
  const logTap = useLogTap();
  const { onScan, isErrorShown } = useBoardingPassScan();
  // The error counts as a page of its own. Both constants live outside the component, so their
  // identity is stable between renders.
  useLogPageEvent(isErrorShown ? FAILED : SCANNING);
  // The left button goes back one step unless the flight list opened the screen. route.params may
  // be absent, which counts as not from the list.
  useHeaderNavigationV2({
    headerTitle: t('flight_scanner_title'),
    onHeaderLeftButtonPress: route.params?.isFromFlightList ? returnToList : navigation.goBack,
  });

  // Names the Flights tab explicitly and asks it not to refetch on focus.
  function returnToList() {
    logTap('scanBoardingPassScreenClose');
    navigation.navigate('BottomTab', {
      screen: 'Flights',
      params: { type: 'flight', refetchOnFocus: false, suspended: true },
    });
  }

  return (
    <View style={styles.screen}>
      <ScannerView codeTypes={CODE_TYPES} onScan={onScan} onPermissionResult={tellRefusal} />
      <InternetCheck />
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: COLORS.black } });
