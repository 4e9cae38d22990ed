import { useTrackingHelper } from '@tarvo/core/analytics/useTrackingHelper';
import { openSystemSettings } from '@tarvo/core/device/openSystemSettings';
import { useLuggoRegisterTagMutation } from '@tarvo/core/domains/tags/tagMutations';
import { useTypedNavigation } from '@tarvo/core/navigation/useTypedNavigation';
import { useGenericErrorAlert } from '@tarvo/ui/hooks/useGenericErrorAlert';
import { useEffect, useRef, useState } from 'react';
import { readNotificationPermission } from '../../hooks/notificationPermission';
import { useFirmwareCheck } from './useFirmwareCheck';

const TRACK_FLIGHT_DELAY_MS = 500;

type Phase = 'naming' | 'askingForNotifications' | 'registering' | 'done';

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
  const { logButtonClick } = useTrackingHelper();
  const [showGenericErrorAlert] = useGenericErrorAlert();
  const [, registration] = useLuggoRegisterTagMutation();
  const isUpToDate = useFirmwareCheck(tagDeviceName);
  const [phase, setPhase] = useState<Phase>('naming');
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  async function onRegistered() {
    logButtonClick({
      buttonName: 'luggoProRegisterSuccess',
      firebase: { eventType: 'success', eventParams: { tagid: tagId } },
    });
    const needsUpdate = !(await isUpToDate());
    if (needsUpdate) navigation.navigate('LuggoProSoftwareUpdateScreen');
    timer.current = setTimeout(() => setPhase('done'), TRACK_FLIGHT_DELAY_MS);
  }

  function register() {
    setPhase('registering');
    registration.mutateAsync({ id: tagId, name }).then(onRegistered, () => {
      setPhase('naming');
      showGenericErrorAlert();
    });
  }

  async function confirm() {
    setPhase('registering');
    if (await readNotificationPermission()) register();
    else setPhase('askingForNotifications');
  }

  return {
    phase,
    confirm,
    sheet: {
      visible: phase === 'askingForNotifications',
      onOpenSettings() {
        openSystemSettings();
        register();
      },
      onProceedWithoutNotifications: register,
      // The sheet also reports this after one of its buttons, when the registration is under way.
      onDismiss: () => setPhase((current) => (current === 'askingForNotifications' ? 'naming' : current)),
    },
  };
}
