/*
 * Draws the pairing of a tag over Bluetooth and picks the view to show. usePairing holds the state
 * behind it: the search for nearby tags and the attempt to pair one of them. Each render derives
 * the view from those two, so no current page is stored that could disagree with them. The views
 * hand presses back through select, retry and leave, and the first two change that state and so
 * bring up the next view.
 */
import { FIREBASE_SCREEN_NAME_MAPPING } from '@tarvo/core/analytics/labels/tags';
import { useLogTap } from '@tarvo/core/analytics/useLogTap';
import { restartAtTagCentre } from '@tarvo/core/domains/tags/restartAtTagCentre';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import type { ScreenProps } from '@tarvo/core/navigation/routes';
import { useTypedNavigation } from '@tarvo/core/navigation/useTypedNavigation';
import { useHeaderNavigationV2 } from '@tarvo/ui/hooks/useHeaderNavigationV2';
import { Answered } from '@tarvo/ui/molecules/Answered';
import { ErrorBanner } from '@tarvo/ui/molecules/ErrorBanner';
import { COLORS } from '@tarvo/ui/tokens/colors';
import { StyleSheet, View } from 'react-native';
import { ConnectingView } from './ConnectingView';
import { FoundDevicesView } from './FoundDevicesView';
import { NoDevicesView, OccupiedDeviceView, RecoveryView } from './outcomeViews';
import { PairingFailedBottomSheetModal } from './PairingFailedBottomSheetModal';
import { SearchingView } from './SearchingView';
import { usePairing } from './usePairing';
import { usePairingPageEvents } from './usePairingPageEvents';

export function LuggoProBluetoothPairingScreen({ route }: ScreenProps<'LuggoProBluetoothPairingScreen'>) {
  const navigation = useTypedNavigation();
  const { t } = useSprintfTranslation();
  const logTap = useLogTap({ screen_name: FIREBASE_SCREEN_NAME_MAPPING.luggoProBluetoothPairingScreen });
  const { attempt, search, select, retry, hasFailed, dismissFailure } = usePairing(route.params);
  const leave = () => restartAtTagCentre(navigation);

  usePairingPageEvents(attempt?.stage, hasFailed);
  useHeaderNavigationV2({
    headerTitle: t('luggo_introduction_button_register'),
    onHeaderLeftButtonPress() {
      logTap('luggoProBluetoothPairingClosePairBluetoothScreenTap');
      // A recovered tag has nothing left to pair, so the header button leaves the flow just as the
      // view's own button does.
      if (attempt?.stage === 'recovered') leave();
      else navigation.goBack();
    },
  });

  // The order matters: an attempt outranks the list of rows, and its recovered and occupied stages
  // must be tested before the general case, which would otherwise show them as connecting.
  function currentView() {
    if (attempt?.stage === 'recovered') return <RecoveryView onConfirm={leave} />;
    if (attempt?.stage === 'occupied') return <OccupiedDeviceView onRetry={retry} onCancel={leave} />;
    // Covers lookingUp and connecting, and also activated, which stays on show while the
    // navigation moves on.
    if (attempt) return <ConnectingView tagId={attempt.tag.id} />;
    if (search.rows.length > 0) {
      return (
        <FoundDevicesView
          luggoProDevices={search.rows}
          targetId={route.params?.targetedLuggo?.id}
          countdown={search.countdown}
          onSelect={select}
        />
      );
    }
    // With no seconds left the countdown is undefined, so searching is too and ?? falls through to
    // NoDevicesView; with 12 seconds left it is the SearchingView.
    const searching = search.countdown && <SearchingView countdown={search.countdown} />;
    return (
      <Answered by={[search.lookup]} loading={searching}>
        {searching ?? <NoDevicesView onRetry={retry} />}
      </Answered>
    );
  }

  return (
    <View style={styles.screen}>
      {currentView()}
      {search.isBluetoothNoticeShown && (
        <ErrorBanner message={t('luggo_pro_bluetooth_scanner_error')} onHide={search.hideBluetoothNotice} />
      )}
      <PairingFailedBottomSheetModal visible={hasFailed} onDismiss={dismissFailure} />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, overflow: 'hidden', backgroundColor: COLORS.white },
});
