import { device } from '@tarvo/platform/device';
import { GeneralStack, modalScreens } from './GeneralStack';
import { MapStack, mapScreens } from './MapStack';
import { OnboardingStack, onboardingScreens } from './OnboardingStack';
import { mainRouter } from './routers';
import { BLUE_HEADER, Stack, screenOf } from './stack';

const bottomTab = screenOf('BottomTab', {});

/** Leaving this screen must go through its own buttons, so it cannot be swiped away. */
const UNSWIPEABLE_SCREEN = 'DigitalWalletSaveTravelDocumentConfirmationScreen';

export function MainStack() {
  return (
    <>
      <Stack.Navigator screenOptions={{ ...BLUE_HEADER, headerShown: false }} UNSTABLE_router={mainRouter}>
        {bottomTab}
        <Stack.Screen
          name="GeneralStack"
          component={GeneralStack}
          options={({ route }) => ({
            gestureEnabled: device.os() === 'ios' && route.params?.screen !== UNSWIPEABLE_SCREEN,
          })}
        />
        {onboardingScreens.length > 0 && <Stack.Screen name="OnboardingStack" component={OnboardingStack} />}
        {mapScreens.length > 0 && (
          <Stack.Screen name="MapStack" component={MapStack} options={{ presentation: 'fullScreenModal' }} />
        )}
        {modalScreens}
      </Stack.Navigator>
      {/*MODAL*/}
    </>
  );
}
