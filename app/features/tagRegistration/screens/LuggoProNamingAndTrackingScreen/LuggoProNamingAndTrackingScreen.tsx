/*
 * Takes a newly paired tag through naming and registration, then offers to track a flight with it.
 * The registration hook owns the phase, and this screen picks the step, the header title and the
 * back behaviour from it.
 */
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import type { ScreenProps } from '@tarvo/core/navigation/routes';
import { useTypedNavigation } from '@tarvo/core/navigation/useTypedNavigation';
import { useHeaderNavigationV2 } from '@tarvo/ui/hooks/useHeaderNavigationV2';
import { useState } from 'react';
import { useFlowExits } from '../../hooks/useFlowExits';
import { NamingStep } from './NamingStep';
import { NotificationPermissionBottomSheetModal } from './NotificationPermissionBottomSheetModal';
import { TrackFlight } from './TrackFlight';
import { useProRegistration } from './useProRegistration';

export function LuggoProNamingAndTrackingScreen({ route }: ScreenProps<'LuggoProNamingAndTrackingScreen'>) {
  const navigation = useTypedNavigation();
  const { tagId, tagDeviceName, cachedTime } = route.params;
  const { t } = useSprintfTranslation();
  const exits = useFlowExits();
  // Held here because the naming step edits it and the registration hook sends it.
  const [name, setName] = useState('');
  const { phase, isRegistered, confirm, sheet } = useProRegistration({ tagId, tagDeviceName, name });
  // Comes later than isRegistered: in between, the naming step stays up in its busy state.
  const isDone = phase === 'done';

  function backToPairing() {
    navigation.popTo('LuggoProBluetoothPairingScreen', { cachedTime });
  }

  // Until the tag is registered, the header button returns to pairing with the cachedTime that
  // came in on the route. After that the override is dropped, so the user is not sent back to pair
  // a tag already registered.
  useHeaderNavigationV2({
    headerTitle: t(isDone ? 'luggo_pro_tellyourflight_page_title' : 'luggo_register_name_title'),
    onHeaderLeftButtonPress: isRegistered ? undefined : backToPairing,
  });

  if (isDone)
    return (
      <TrackFlight
        onAccept={() => exits.overFirstScreen('LuggoTrackBaggageScreen', { preselectedLuggoId: tagId })}
        onCancel={exits.toTagCentre}
      />
    );
  return (
    <>
      <NamingStep
        tagId={tagId}
        name={name}
        isBusy={phase !== 'naming'}
        onNameChange={setName}
        onConfirm={() => void confirm()}
      />
      <NotificationPermissionBottomSheetModal {...sheet} />
    </>
  );
}
