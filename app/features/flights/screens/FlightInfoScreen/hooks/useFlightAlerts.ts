/*
 * Checks for maintenance each time the screen gains focus, and turns a flight problem into an
 * alert whose single button goes back. The alert is always started from a timer, so a problem that
 * disappears, or a lost connection, cancels it before it shows.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useIsConnected } from '@tarvo/core/device/useIsConnected';
import { FEATURE_MAINTENANCE_IDS } from '@tarvo/core/domains/content/ids/featureMaintenance';
import { REQUEST_TIMEOUT_MS } from '@tarvo/core/http/openApiClient';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { useAlerts } from '@tarvo/core/navigation/useAlerts';
import { useTypedNavigation } from '@tarvo/core/navigation/useTypedNavigation';
import { useFeatureMaintenance } from '@tarvo/ui/hooks/useFeatureMaintenance';
import { useCallback, useEffect, useEffectEvent, useRef } from 'react';
import type { FlightProblem } from './useShownFlight';

const UNAVAILABLE = {
  message: 'flight_detail_page_error_handling_message',
  button: 'flight_detail_page_error_handling_confirm_button',
} as const;
const TEXTS = {
  conflict: { message: 'flight_VOTA_error_message', button: 'map_ios_change_language_confirm_button' },
  unavailable: UNAVAILABLE,
  unanswered: UNAVAILABLE,
} as const;

/** The maintenance notice, and the alert that leads away from a flight that cannot be shown. */
export function useFlightAlerts(problem: FlightProblem | undefined) {
  const { t } = useSprintfTranslation();
  const alerts = useAlerts();
  const navigation = useTypedNavigation();
  const isConnected = useIsConnected();
  const [checkMaintenance] = useFeatureMaintenance(FEATURE_MAINTENANCE_IDS.FLIGHT);

  // The void matters: useFocusEffect takes a returned value for a cleanup function.
  useFocusEffect(useCallback(() => void checkMaintenance(), [checkMaintenance]));

  // As an effect event it reads the current texts and navigation without being a dependency. A
  // change in either would otherwise rerun the effect below and show the alert again.
  const showAlert = useEffectEvent(({ message, button }: (typeof TEXTS)[FlightProblem]) => {
    const buttons = [{ text: t(button), onPress: () => navigation.goBack() }];
    alerts.show({ title: '', message: t(message), buttons });
  });

  const wasAskedOffline = useRef(false);
  useEffect(() => {
    // Offline no alert is started. The ref notes whether the flight was unanswered at that moment,
    // and is cleared when there is no problem.
    if (!isConnected || !problem) {
      wasAskedOffline.current = problem === 'unanswered';
      return;
    }
    // With the line back the flight is asked for again, and may be here before anyone has read that it cannot be shown.
    const isAskedAgain = problem === 'unanswered' && wasAskedOffline.current;
    // An 'unanswered' flight noted offline waits REQUEST_TIMEOUT_MS once the line is back, and if
    // the flight arrives first the cleanup stops the timer. Other cases wait 0 ms.
    const timer = setTimeout(() => showAlert(TEXTS[problem]), isAskedAgain ? REQUEST_TIMEOUT_MS : 0);
    return () => clearTimeout(timer);
  }, [isConnected, problem]);
}
