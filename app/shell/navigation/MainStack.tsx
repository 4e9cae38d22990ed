import type { EventArg, NavigationState } from '@react-navigation/native';
import { isIOS } from '@tarvo/core/device/platform';
import { navigationQueue } from '@tarvo/core/navigation/navigationQueue';
import type { RouteName } from '@tarvo/core/navigation/routes';
import { DIGITAL_WALLET_FLOW_SCREEN_NAMES } from '@tarvo/core/navigation/screenNames';
import type { Connectivity } from '@tarvo/platform/network/types';
import { SnackbarHost } from '@tarvo/ui/providers/snackbar/SnackbarHost';
import { useState } from 'react';
import { BottomTab } from '../tabs/BottomTab';
import { GeneralStack, modalScreens } from './GeneralStack';
import { MapStack } from './MapStack';
import { useMemberScreensClose } from './memberScreens';
import { OnboardingStack } from './OnboardingStack';
import { mainRouter } from './routers';
import { optionsOf, Stack, screenOf } from './stack';
import { useOnboardingFlow } from './useOnboardingFlow';
import { walletFlowListeners } from './walletFlowGuards';

// A swipe cannot be held back for the exit question.
const walletFlows = Object.values(DIGITAL_WALLET_FLOW_SCREEN_NAMES).map((name) =>
  screenOf(name, {
    options: { gestureEnabled: !isIOS() },
    listeners: walletFlowListeners,
  }),
);

/** Leaving this screen must go through its own buttons, so it cannot be swiped away. */
const UNSWIPEABLE_SCREEN = 'DigitalWalletSaveTravelDocumentConfirmationScreen';

/** The tabs come first in the stack only once the terms are accepted. */
const holdLinksForTerms = ({ data }: EventArg<'state', false, { state: NavigationState }>) =>
  navigationQueue.setTermsPending(data.state.routes[0]?.name !== 'BottomTab');

export function MainStack({ isConnected }: { isConnected: Connectivity }) {
  const [shouldShowOnboarding] = useOnboardingFlow(isConnected);
  useMemberScreensClose();
  const [firstRoute] = useState<RouteName>(() => (shouldShowOnboarding() ? 'OnboardingStack' : 'BottomTab'));

  return (
    <>
      <Stack.Navigator
        initialRouteName={firstRoute}
        screenOptions={(screen) => ({ ...optionsOf(screen), headerShown: false })}
        screenListeners={{ state: holdLinksForTerms }}
        UNSTABLE_router={mainRouter}
      >
        <Stack.Screen name="BottomTab" component={BottomTab} />
        <Stack.Screen
          name="GeneralStack"
          component={GeneralStack}
          options={({ route }) => ({
            gestureEnabled: isIOS() && route.params?.screen !== UNSWIPEABLE_SCREEN,
          })}
        />
        <Stack.Screen name="OnboardingStack" component={OnboardingStack} />
        <Stack.Screen name="MapStack" component={MapStack} options={{ presentation: 'fullScreenModal' }} />
        {modalScreens}
        {walletFlows}
      </Stack.Navigator>
      <SnackbarHost channel="modal" />
    </>
  );
}
