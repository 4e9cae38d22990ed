/*
 * Shows the health check of one tag and offers a single button that either starts the check or
 * leads to connecting the tag. The connection hook supplies the device, the check hook turns a run
 * into one state per step, and the overall state derived from those picks the notes and feeds the
 * page events. Losing the connection resets the check, so a run does not outlive its device.
 */
import {
  FIREBASE_SCREEN_NAME_MAPPING,
  LUGGO_PRO_BUTTON_NAME_MAPPING,
} from '@tarvo/core/analytics/labels/tags';
import { useLogTap } from '@tarvo/core/analytics/useLogTap';
import { formatProTagTime } from '@tarvo/core/domains/tags/formatProTagTime';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import type { ScreenProps } from '@tarvo/core/navigation/routes';
import { useTypedNavigation } from '@tarvo/core/navigation/useTypedNavigation';
import { PillButton } from '@tarvo/ui/atoms/PillButton';
import { Typography } from '@tarvo/ui/atoms/Typography';
import { useFloatingButtonClearance } from '@tarvo/ui/hooks/useCTAButtonStyle';
import { useHeaderNavigationV2 } from '@tarvo/ui/hooks/useHeaderNavigationV2';
import { useSnackbar } from '@tarvo/ui/providers/snackbar/snackbarContext';
import { PageContainer } from '@tarvo/ui/templates/PageContainer';
import { COLORS } from '@tarvo/ui/tokens/colors';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { StyleSheet, View } from 'react-native';
import { HealthCheckProgressIcon } from './HealthCheckProgressIcon';
import { HealthCheckStatusChip } from './HealthCheckStatusChip';
import { HealthCheckSummary } from './HealthCheckSummary';
import { overallState } from './healthCheckState';
import { useHealthCheck } from './useHealthCheck';
import { useHealthCheckPageEvents } from './useHealthCheckPageEvents';
import { useTagConnection } from './useTagConnection';

const { CONNECT_TAG_BUTTON_NAME, PERFORM_HEALTH_CHECK_BUTTON_NAME } = LUGGO_PRO_BUTTON_NAME_MAPPING;

export function LuggoProHealthCheckScreen({ route }: ScreenProps<'LuggoProHealthCheckScreen'>) {
  const navigation = useTypedNavigation();
  const { targetedLuggo } = route.params;
  const { t } = useSprintfTranslation();
  const { showSnackbar } = useSnackbar();
  const paddingBottom = useFloatingButtonClearance();
  const logTap = useLogTap({
    screen_name: FIREBASE_SCREEN_NAME_MAPPING.luggoProHealthCheckScreen,
    tag_id: targetedLuggo.id,
  });

  // The connection and the check go on in the background while another screen is in front, so the
  // focus test keeps their errors from appearing over that screen.
  function showError() {
    if (navigation.isFocused())
      showSnackbar({ message: t('luggo_pro_health_check_error_body'), type: 'error' });
  }
  const check = useHealthCheck(showError);
  // The reset cancels the run before the error is shown. Without it the run's own timeout would
  // call showError a second time.
  const { device, isScanning, isSearching } = useTagConnection(targetedLuggo.deviceName, () => {
    check.reset();
    showError();
  });
  const state = overallState(check.states);
  // A device found by a scan can be set shortly before the scan has stopped. Until then the screen
  // counts as not ready and shows the loading note.
  const isReady = device !== undefined && !isScanning;

  useHealthCheckPageEvents({ tagId: targetedLuggo.id, isConnected: Boolean(device), isScanning, state });
  useHeaderNavigationV2({
    headerTitle: t('luggo_pro_health_check_title'),
    // Logged before going back, while the screen is still mounted.
    onHeaderLeftButtonPress() {
      logTap('luggoProHealthCheckCloseScreenTap');
      navigation.goBack();
    },
  });

  // The button's one handler, which uses the same isReady as its label, so the text and the action
  // agree. The button is disabled during a run, which keeps a second press from restarting the
  // check.
  function checkOrConnect() {
    if (isReady) {
      logTap('luggoProHealthCheckPerformHealthCheckButtonTap', {
        button_name: PERFORM_HEALTH_CHECK_BUTTON_NAME,
      });
      return check.start(device);
    }
    // Drops an earlier result before leaving, so that on return the steps are IDLE and no old
    // summary stands beside a new connection.
    check.reset();
    logTap('luggoProHealthCheckConnectTagButtonTap', { button_name: CONNECT_TAG_BUTTON_NAME });
    // Leaving blurs this screen, which aborts its search. The focus on return starts a new one,
    // and that picks up a tag connected in the meantime.
    navigation.navigate('LuggoProRegistrationScreen', { from: 'LuggoProHealthCheckScreen', targetedLuggo });
  }

  // The conditions are independent, so several notes can show together: with no device and a state
  // of SUCCESS, the not-connected and passed texts are joined by a blank line. Conditions that
  // fail leave false or undefined, which the filter removes.
  const notes = [
    !device && t('luggo_pro_health_check_body_not_connected'),
    device && isScanning && t('luggo_pro_health_check_body_loading'),
    state === 'SUCCESS' && t('luggo_pro_health_check_body_passed'),
    state === 'FAILURE' && t('luggo_pro_health_check_body_failed', t('luggo_pro_health_check_support_desk')),
  ].filter(Boolean);

  // The summary depends on finishedAt and not on the state, so it appears for passed and failed
  // checks alike and goes away on a reset.
  return (
    <View style={[styles.screen, { paddingBottom }]}>
      <PageContainer contentContainerStyle={styles.page}>
        <HealthCheckProgressIcon states={check.states} />
        <View>
          <Typography role="heading" variant="header1" style={styles.centred}>
            {targetedLuggo.name}
          </Typography>
          <Typography variant="header9" style={styles.centred}>
            {t('luggo_pro_health_check_tag_id', targetedLuggo.id)}
          </Typography>
        </View>
        <View style={styles.statusRow}>
          <Typography variant="header3">{t('luggo_pro_health_check_body_title')}</Typography>
          <HealthCheckStatusChip states={check.states} tagId={targetedLuggo.id} />
        </View>
        {notes.length > 0 && <Typography style={styles.centred}>{notes.join('\n\n')}</Typography>}
        {check.finishedAt !== undefined && (
          <HealthCheckSummary timestamp={formatProTagTime(check.finishedAt)} states={check.states} />
        )}
      </PageContainer>
      <PillButton
        variant="primaryBlue"
        isCompact={false}
        isActiveOpacityDisabled
        isLoading={isSearching}
        disabled={check.isRunning}
        onPress={checkOrConnect}
        style={styles.button}
      >
        {t(
          isReady
            ? 'luggo_pro_health_check_button_perform_check'
            : 'luggo_pro_health_check_button_not_connected',
        )}
      </PillButton>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: COLORS.white },
  page: { alignItems: 'center', gap: SPACINGS.c16 },
  centred: { textAlign: 'center' },
  statusRow: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'center',
    gap: SPACINGS.c08,
  },
  button: { marginHorizontal: SPACINGS.c20, marginVertical: SPACINGS.c08 },
});
