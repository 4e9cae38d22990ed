/*
 * Drives the registration of a paired tag as a series of phases. Confirming checks the
 * notification permission first and either registers at once or waits for an answer in the sheet,
 * and both of its buttons go on to register. Success leads through a firmware check to the final
 * phase, while a failure returns to naming. The phase also decides whether leaving the screen lets
 * go of the tag.
 */
import { useIsFocused } from '@react-navigation/native';
import { useTrackingHelper } from '@tarvo/core/analytics/useTrackingHelper';
import { openSystemSettings } from '@tarvo/core/device/openSystemSettings';
import { letGoOfTag } from '@tarvo/core/domains/tags/pro/connections';
import { useLuggoRegisterTagMutation } from '@tarvo/core/domains/tags/tagMutations';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { useTypedNavigation } from '@tarvo/core/navigation/useTypedNavigation';
import { useLatest } from '@tarvo/core/storage/useLatest';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { readNotificationPermission } from '../../hooks/notificationPermission';
import { useFlowExits } from '../../hooks/useFlowExits';
import { useOneAtATime } from '../../hooks/useOneAtATime';
import { useTellOutcome } from '../../hooks/useTellOutcome';
import { useFirmwareCheck } from './useFirmwareCheck';

const TRACK_FLIGHT_DELAY_MS = 500;

type Phase = 'naming' | 'askingForNotifications' | 'registering' | 'registered' | 'done';

export function useProRegistration({
  tagId,
  tagDeviceName,
  name,
}: {
  tagId: string;
  tagDeviceName: string;
  name: string;
}) {
  const navigation = useTypedNavigation();
  const isFocused = useIsFocused();
  const { t } = useSprintfTranslation();
  const { logButtonClick } = useTrackingHelper();
  const { forgetEarlierSteps } = useFlowExits();
  const { tellWhoeverLeft, tellFailure } = useTellOutcome();
  const [, registration] = useLuggoRegisterTagMutation();
  const isUpToDate = useFirmwareCheck(tagDeviceName);
  const [phase, setPhase] = useState<Phase>('naming');
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  // Without this the pending timeout would still fire after the screen has gone.
  useEffect(() => () => clearTimeout(timer.current), []);

  const isRegistered = phase === 'registered' || phase === 'done';
  // The cleanup below runs long after its render, so it reads the current value through this ref
  // rather than one captured while still naming.
  const isOwned = useLatest(isRegistered);
  useEffect(
    () => () => {
      // Leaving before the registration has succeeded gives up the tag; a registered one is kept.
      if (!isOwned.current) letGoOfTag({ deviceName: tagDeviceName });
    },
    [isOwned, tagDeviceName],
  );

  const forget = useEffectEvent(forgetEarlierSteps);
  // Waits for focus, and runs again when the screen regains it, for instance on returning from the
  // software update screen.
  useEffect(() => {
    if (isRegistered && isFocused) forget();
  }, [isRegistered, isFocused]);

  // The phase changes before the firmware check is awaited, so leaving during the check no longer
  // lets go of the tag. The timer starts even when the update screen opens on top, so the flight
  // step is ready underneath.
  async function onRegistered() {
    logButtonClick({
      buttonName: 'luggoProRegisterSuccess',
      firebase: { eventType: 'success', eventParams: { tagid: tagId } },
    });
    tellWhoeverLeft(t('luggo_list_luggo_added'));
    setPhase('registered');
    const needsUpdate = !(await isUpToDate());
    if (needsUpdate) navigation.navigate('LuggoProSoftwareUpdateScreen');
    timer.current = setTimeout(() => setPhase('done'), TRACK_FLIGHT_DELAY_MS);
  }

  // The failure handler is the second argument of then, so it covers the request alone: an error
  // inside onRegistered cannot send a registered tag back to naming.
  const register = useOneAtATime(async () => {
    setPhase('registering');
    await registration.mutateAsync({ id: tagId, name }).then(onRegistered, () => {
      setPhase('naming');
      tellFailure();
    });
  });

  // Marked as registering before the permission is read, so the button is already busy during that
  // wait.
  async function confirm() {
    setPhase('registering');
    if (await readNotificationPermission()) await register();
    else setPhase('askingForNotifications');
  }

  return {
    phase,
    isRegistered,
    confirm,
    sheet: {
      visible: phase === 'askingForNotifications',
      // Registration starts without waiting for the user to come back from the settings or for
      // what they choose there.
      onOpenSettings() {
        openSystemSettings();
        void register();
      },
      onProceedWithoutNotifications: () => void register(),
      // The sheet also reports this after one of its buttons, when the registration is under way.
      onDismiss: () => setPhase((current) => (current === 'askingForNotifications' ? 'naming' : current)),
    },
  };
}
