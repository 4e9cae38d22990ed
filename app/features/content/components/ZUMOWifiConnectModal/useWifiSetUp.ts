/*
 * Runs the Wi-Fi set-up as a small state machine: introduction, joining, result. The step name in
 * state selects an entry from a table of texts and buttons, and the button handlers move the state
 * on. A join attempt can end in the result step, in an alert, in both, or in the permission
 * banner.
 */
import type { ButtonName } from '@tarvo/core/analytics/buttons/buttonTable';
import { lookUp } from '@tarvo/core/analytics/lookUp';
import { useLogTap } from '@tarvo/core/analytics/useLogTap';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { useAlerts } from '@tarvo/core/navigation/useAlerts';
import type { TranslationKey } from '@tarvo/i18n/keys';
import { useModal } from '@tarvo/ui/providers/modal/modalContext';
import { useState } from 'react';
import { joinAirportWifi } from './joinAirportWifi';

type StepName = 'wifiSetupOnBoarding' | 'wifiInstallInProgress' | 'wifiInstallResult';

interface Button {
  labelKey: TranslationKey;
  onPress(): void;
}

interface Step {
  titleKey: TranslationKey;
  bodyKey: TranslationKey;
  primary: Button;
  secondary?: Button;
}

/**
 * Codes the user can be told something specific about. Two codes share the SSID title, and a code
 * not listed here, such as timeoutOccurred, falls back to the unknown-error title.
 */
const ERROR_TITLES = {
  alreadyAssociated: 'wifi_connect_error_already_associated',
  invalidSSID: 'wifi_connect_error_invalid_ssid',
  didNotFindNetwork: 'wifi_connect_error_invalid_ssid',
  invalidPassphrase: 'wifi_connect_error_invalid_passphrase',
} as const;

export function useWifiSetUp() {
  const { t } = useSprintfTranslation();
  const alerts = useAlerts();
  const { closeModal } = useModal();
  const logTap = useLogTap();
  const [stepName, setStepName] = useState<StepName>('wifiSetupOnBoarding');
  const [isJoining, setIsJoining] = useState(false);
  const [hasJoined, setHasJoined] = useState(false);
  const [isPermissionErrorShown, setIsPermissionErrorShown] = useState(false);

  // Needs no try/finally around the loading flag, because joinAirportWifi turns its failures into
  // results.
  async function join() {
    setIsJoining(true);
    const result = await joinAirportWifi();
    setIsJoining(false);
    // Stays on the joining step, so the user can grant the permission and press again.
    if (result.outcome === 'noPermission') return setIsPermissionErrorShown(true);

    setHasJoined(result.outcome === 'joined');
    if (result.outcome === 'failed') {
      const title = t(lookUp(ERROR_TITLES, result.code) ?? 'wifi_connect_error_unknown_error');
      alerts.show({ title, buttons: [{ text: t('generic_ok') }] });
      // Being connected already still counts as reaching the goal, so this one failure goes on to
      // the result step after its alert. Any other failure leaves the user on the joining step to
      // retry.
      if (result.code !== 'alreadyAssociated') return;
    }
    setStepName('wifiInstallResult');
  }

  // Wraps a handler so that the tap is logged before the action runs, which matters when the
  // action closes the modal. The result step's button is built without it and logs no tap.
  const reported = (labelKey: TranslationKey, buttonName: ButtonName, act: () => void): Button => ({
    labelKey,
    onPress() {
      logTap(buttonName);
      act();
    },
  });

  // Rebuilt on each render, so the result button's label follows the current hasJoined.
  const steps: Record<StepName, Step> = {
    wifiSetupOnBoarding: {
      titleKey: 'wifi_connect_introduction_header',
      bodyKey: 'wifi_connect_introduction_body',
      primary: reported('wifi_connect_introduction_yes_button', 'connectedWifiYesProceed', () =>
        setStepName('wifiInstallInProgress'),
      ),
      secondary: reported('wifi_connect_introduction_no_button', 'connectedWifiNoThanksTap', closeModal),
    },
    wifiInstallInProgress: {
      titleKey: 'wifi_connect_download_header',
      bodyKey: 'wifi_connect_download_body',
      primary: reported('wifi_connect_join_now', 'connectedWifiStartJourneyTap', join),
    },
    wifiInstallResult: {
      titleKey: 'wifi_connect_completed_header',
      bodyKey: 'wifi_connect_completed_body',
      primary: {
        labelKey: hasJoined ? 'wifi_connect_completed_button' : 'wifi_connect_join_now',
        onPress: closeModal,
      },
    },
  };

  return {
    step: steps[stepName],
    isJoining,
    isPermissionErrorShown,
    hidePermissionError: () => setIsPermissionErrorShown(false),
  };
}
