/*
 * Stacks the onboarding screens under the blue header, with a snackbar host of their own and
 * screen elements that are made once, outside the component.
 */
import { SnackbarHost } from '@tarvo/ui/providers/snackbar/SnackbarHost';
import { nestedRouter } from './routers';
import { ONBOARDING_SCREENS } from './screenTables';
import { BLUE_HEADER, Stack, screensOf } from './stack';

const onboardingScreens = screensOf(ONBOARDING_SCREENS);

export function OnboardingStack() {
  return (
    <>
      <Stack.Navigator screenOptions={BLUE_HEADER} UNSTABLE_router={nestedRouter}>
        {onboardingScreens}
      </Stack.Navigator>
      <SnackbarHost channel="general" />
    </>
  );
}
