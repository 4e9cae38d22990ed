import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { navigationRef } from '@tarvo/core/navigation/navigationRef';
import type { RouteName, RouteTable, ScreenComponent } from '@tarvo/core/navigation/routes';
import { simulatedDevice } from '@tarvo/platform/device/index.web';
import type { OperatingSystem } from '@tarvo/platform/device/types';
import { SafeAreaRoot } from '@tarvo/platform/safeArea';
import { render, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren, ReactElement } from 'react';
import { GestureHandlerRootView } from 'react-native-gesture-handler';

const Stack = createNativeStackNavigator();

interface RenderOptions {
  os?: OperatingSystem;
}

/** The app's real providers, in the root's order. */
function Providers({ children }: PropsWithChildren) {
  return (
    <SafeAreaRoot>
      <GestureHandlerRootView>
        <NavigationContainer ref={navigationRef}>{children}</NavigationContainer>
      </GestureHandlerRootView>
    </SafeAreaRoot>
  );
}

function OnAScreen({ children }: PropsWithChildren) {
  return (
    <Providers>
      <Stack.Navigator>
        <Stack.Screen name="Test">{() => children}</Stack.Screen>
      </Stack.Navigator>
    </Providers>
  );
}

/** Renders a component as part of a focused screen. */
export function renderInApp(element: ReactElement, { os = 'android' }: RenderOptions = {}) {
  simulatedDevice.os.set(os);
  return render(element, { wrapper: OnAScreen });
}

export function renderHookInApp<Result, Props>(
  hook: (props: Props) => Result,
  { os = 'android', initialProps }: RenderOptions & { initialProps?: Props } = {},
) {
  simulatedDevice.os.set(os);
  return renderHook(hook, { wrapper: OnAScreen, initialProps });
}

/** Renders a screen as the one route of a stack. */
export function renderScreen<Name extends RouteName>(
  name: Name,
  screen: ScreenComponent<Name>,
  { os = 'android', params }: RenderOptions & { params?: Partial<RouteTable[Name]> } = {},
) {
  simulatedDevice.os.set(os);
  const Routes = createNativeStackNavigator<RouteTable>();
  return render(
    <Providers>
      <Routes.Navigator>
        <Routes.Screen name={name} component={screen} initialParams={params} />
      </Routes.Navigator>
    </Providers>,
  );
}
