/*
 * Draws the notification part of the settings: a row that mirrors the system permission and, once
 * that is granted, the switches for the stored push settings. It holds no settings of its own,
 * since the record and the save callback come in as props from usePushSettings. A switch builds a
 * complete record and hands it to save, and the new value comes back through the props. The
 * permission row saves nothing and only leads to the system settings.
 */
import type { PushSubscriptionSettings } from '@tarvo/api/records';
import { openSystemSettings } from '@tarvo/core/device/openSystemSettings';
import { isAndroid } from '@tarvo/core/device/platform';
import { useIsConnected } from '@tarvo/core/device/useIsConnected';
import { settingsAtLevel } from '@tarvo/core/domains/notifications/subscriptionSettings';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { Typography } from '@tarvo/ui/atoms/Typography';
import { Tooltip } from '@tarvo/ui/molecules/Tooltip/Tooltip';
import { TEST_IDS } from '@tarvo/ui/testIds';
import { COLORS } from '@tarvo/ui/tokens/colors';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { StyleSheet, View } from 'react-native';
import { logAction } from './logAction';
import { PersonalInformationNotice } from './PersonalInformationNotice';
import { Section, Subsection } from './Section';
import { SwitchRow, SystemSwitchRow } from './SwitchRow';
import type { usePushSettings } from './usePushSettings';

/**
 * traffic has to come after the spread to override it; the remaining fields stay at their 'ALL'
 * level, so save still gets a whole record.
 */
const WITHOUT_TRAFFIC: PushSubscriptionSettings = { ...settingsAtLevel('ALL'), traffic: 'NONE' };

function openPermission() {
  logAction('Pressed notification option');
  openSystemSettings();
}

export function NotificationSection({ isGranted, settings, save }: ReturnType<typeof usePushSettings>) {
  const { t } = useSprintfTranslation();
  // Only a strict true counts as online, so a state that is not yet known disables the switches as
  // well.
  const isOnline = useIsConnected() === true;
  // Offline this is false whatever is stored, which shows the traffic switch as off and removes
  // the row below it without touching the record.
  const isTrafficOn = isOnline && settings.traffic !== 'NONE';

  // Turning traffic on saves 'FLIGHTS_ONLY' and does not bring back an earlier choice: from 'ALL',
  // off and on again ends at 'FLIGHTS_ONLY'.
  return (
    <Section title={t('settings_notification_header')}>
      <View style={styles.preference}>
        <Typography variant="header9">{t('settings_receiving_perf')}</Typography>
        <Tooltip width={256} backgroundColor={COLORS.tooltipBackground} screenOffset={SPACINGS.c16}>
          {t('settings_receiving_perf_tips')}
        </Tooltip>
      </View>
      <SystemSwitchRow
        label={t('settings_receive_notification_option_always')}
        value={isGranted}
        disabled={isAndroid() || !isOnline}
        testID={TEST_IDS.settingsPage.ALL_THE_TIME_BUTTON}
        onPress={isOnline ? openPermission : undefined}
      />
      {isGranted && (
        <Subsection title={t('local_transport_title')}>
          <SwitchRow
            label={t('settings_notification_type_unaffected_types')}
            aria-label={t('local_transport_title')}
            value={isTrafficOn}
            disabled={!isOnline}
            testID={TEST_IDS.settingsPage.ROAD_TRAFFIC_Condition_BUTTON}
            onValueChange={(isOn) => save(isOn ? settingsAtLevel('FLIGHTS_ONLY') : WITHOUT_TRAFFIC)}
          />
          {isTrafficOn && (
            <SwitchRow
              label={t('settings_receive_notification_option_only_when_flights_tracked')}
              value={settings.announcement === 'FLIGHTS_ONLY'}
              testID={TEST_IDS.settingsPage.ONLY_FLIGHT_TRACKED_BUTTON}
              onValueChange={(isOn) => save(settingsAtLevel(isOn ? 'FLIGHTS_ONLY' : 'ALL'))}
            />
          )}
        </Subsection>
      )}
      <PersonalInformationNotice />
    </Section>
  );
}

const styles = StyleSheet.create({
  preference: { zIndex: 1, flexDirection: 'row', alignItems: 'center', marginTop: SPACINGS.c08 },
});
