/*
 * Lays out the root stack: the tabs, the general, map and onboarding stacks, and the modal and
 * wallet screens beside them. The first route is chosen at mount by whether onboarding is due.
 * From then on each state change tells the navigation queue whether the terms are still pending,
 * judged by the route at the bottom of the stack. A screen asked for by its bare name is directed
 * to its own navigator by the router.
 */
import type { EventArg, NavigationState } from '@react-navigation/native';
import { isIOS } from '@tarvo/core/device/platform';
import { navigationQueue } from '@tarvo/core/navigation/navigationQueue';
import type { RouteName } from '@tarvo/core/navigation/routes';
import { DIGITAL_WALLET_FLOW_SCREEN_NAMES } from '@tarvo/core/navigation/screenNames';
import type { Connectivity } from '@tarvo/platform/network/types';
import { SnackbarHost } from '@tarvo/ui/providers/snackbar/SnackbarHost';
import { useState } from 'react';
import { BottomTab } from '../tabs/BottomTab';
import { GeneralStack, generalStackOptions, modalScreens } from './GeneralStack';
import { MapStack } from './MapStack';
import { OnboardingStack } from './OnboardingStack';
import { mainRouter } from './routers';
import { RISING } from './screenTables';
import { BLUE_HEADER, Stack, screenOf } from './stack';
import { useMemberScreensClose } from './useMemberScreensClose';
import { useOnboardingFlow } from './useOnboardingFlow';
import { walletFlowListeners } from './walletFlowGuards';

// A swipe cannot be held back for the exit question.
const walletFlows = Object.values(DIGITAL_WALLET_FLOW_SCREEN_NAMES).map((name) =>
  screenOf(name, {
    options: { gestureEnabled: !isIOS() },
    listeners: walletFlowListeners,
  }),
);

/** The tabs come first in the stack only once the terms are accepted. */
const holdLinksForTerms = ({ data }: EventArg<'state', false, { state: NavigationState }>) =>
  navigationQueue.setTermsPending(data.state.routes[0]?.name !== 'BottomTab');

export function MainStack({ isConnected }: { isConnected: Connectivity }) {
  const [shouldShowOnboarding] = useOnboardingFlow(isConnected);
  // Mounted here, at the root, so member screens are closed in whichever nested stack the login
  // ends.
  useMemberScreensClose();
  // The initializer runs once, so later changes of the connection or the terms do not alter the
  // first route. Someone offline who accepted an older version starts on the tabs, as any accepted
  // version is enough then.
  const [firstRoute] = useState<RouteName>(() => (shouldShowOnboarding() ? 'OnboardingStack' : 'BottomTab'));

  return (
    <>
      <Stack.Navigator
        initialRouteName={firstRoute}
        screenOptions={{ ...BLUE_HEADER, headerShown: false }}
        screenListeners={{ state: holdLinksForTerms }}
        UNSTABLE_router={mainRouter}
      >
        <Stack.Screen name="BottomTab" component={BottomTab} />
        <Stack.Screen name="GeneralStack" component={GeneralStack} options={generalStackOptions} />
        <Stack.Screen
          name="OnboardingStack"
          component={OnboardingStack}
          options={{ gestureEnabled: false }}
        />
        <Stack.Screen name="MapStack" component={MapStack} options={RISING} />
        {modalScreens}
        {walletFlows}
      </Stack.Navigator>
      <SnackbarHost channel="modal" />
    </>
  );
}
