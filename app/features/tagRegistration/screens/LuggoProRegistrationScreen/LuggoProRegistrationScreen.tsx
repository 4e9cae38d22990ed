/*
 * Shows the pairing instructions under a header with a back button, and moves on to the Bluetooth
 * pairing route when RegistrationSteps reports completion. RegistrationSteps decides when
 * onNextPress and onComplete fire; this component supplies what they do. The taps and the page
 * event share SCREEN, so they carry the same screen name.
 */
import {
  FIREBASE_SCREEN_NAME_MAPPING,
  LUGGO_PRO_BUTTON_NAME_MAPPING,
} from '@tarvo/core/analytics/labels/tags';
import { useLogTap } from '@tarvo/core/analytics/useLogTap';
import { useLogPageEvent } from '@tarvo/core/analytics/useTrackingHelper';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import type { ScreenProps } from '@tarvo/core/navigation/routes';
import { useTypedNavigation } from '@tarvo/core/navigation/useTypedNavigation';
import { useHeaderNavigationV2 } from '@tarvo/ui/hooks/useHeaderNavigationV2';
import { RegistrationSteps } from './RegistrationSteps';

const SCREEN = { screen_name: FIREBASE_SCREEN_NAME_MAPPING.luggoProPairingInstructions };

/** Has no route of its own where the registration's coordinator draws it. */
export function LuggoProRegistrationScreen({ route }: Partial<ScreenProps<'LuggoProRegistrationScreen'>>) {
  // Without a route the params fall back to an empty object, so from and targetedLuggo are both
  // undefined and reach the pairing screen that way.
  const { from, targetedLuggo } = route?.params ?? {};
  const { t } = useSprintfTranslation();
  const navigation = useTypedNavigation();
  const logTap = useLogTap(SCREEN);

  useHeaderNavigationV2({
    headerTitle: t('luggo_introduction_button_register'),
    onHeaderLeftButtonPress() {
      logTap('luggoProCenterCloseLuggoProPairingInstructionsButtonTap');
      navigation.goBack();
    },
  });
  useLogPageEvent({
    pageName: 'luggoProPairingInstructions',
    firebase: { eventType: 'screen', eventParams: SCREEN },
  });

  // Pushed: a tag that has just been registered is reconnected while its first pairing still lies in the stack.
  const pair = () =>
    navigation.push('LuggoProBluetoothPairingScreen', { cachedTime: 0, from, targetedLuggo });

  // onNextPress fires on the first page too, and also when an obstacle then keeps onComplete from
  // running, so a logged tap does not mean that pairing was opened.
  return (
    <RegistrationSteps
      onNextPress={() =>
        logTap('luggoProCenterConnectLuggoProPairingInstructionsButtonTap', {
          button_name: LUGGO_PRO_BUTTON_NAME_MAPPING.CONNECT_BUTTON_NAME,
        })
      }
      onComplete={pair}
    />
  );
}
