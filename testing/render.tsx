/*
 * Mounts a component, a hook or a whole screen inside the app's own providers, so that a test
 * meets the same navigation, store and query client as the app. The entry points first set the
 * simulated device, and the language if one is given, so that the first drawing already sees them,
 * and then render through Providers. A component or a hook goes on a placeholder route; a screen
 * becomes a route itself and so gets the navigation props and its parameters. Store, query client
 * and navigation ref are shared module objects and outlive a single render.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { QueryClientProvider } from '@tanstack/react-query';
import type { LanguageCode } from '@tarvo/core/language/languages';
import { navigationRef } from '@tarvo/core/navigation/navigationRef';
import type { RouteName, RouteTable, ScreenComponent } from '@tarvo/core/navigation/routes';
import { MODAL_SCREEN_NAMES } from '@tarvo/core/navigation/screenNames';
import { globalStore } from '@tarvo/core/storage/globalStore';
import { simulatedDevice } from '@tarvo/platform/device/index.web';
import type { OperatingSystem } from '@tarvo/platform/device/types';
import { SafeAreaRoot } from '@tarvo/platform/safeArea';
import { CustomBottomSheetModalProvider } from '@tarvo/ui/providers/bottomSheet/CustomBottomSheetModalProvider';
import { ModalProvider } from '@tarvo/ui/providers/modal/ModalProvider';
import { SnackbarHost } from '@tarvo/ui/providers/snackbar/SnackbarHost';
import { SnackbarProvider } from '@tarvo/ui/providers/snackbar/SnackbarProvider';
import { configure, render, renderHook } from '@testing-library/react-native';
import { Provider as AtomProvider } from 'jotai';
import type { PropsWithChildren, ReactElement } from 'react';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { switchLanguage } from './language';
import { AuthIfStarted } from './member';
import { testQueryClient } from './queryClient';

// The first request of a test file loads the whole sandbox, which takes seconds on a busy machine.
configure({ asyncUtilTimeout: 15_000 });

/**
 * Has no RouteTable argument, so the route name Test is accepted without being one of the app's
 * routes.
 */
const Stack = createNativeStackNavigator();

/**
 * Without an os the phone is an Android one on each call. Without a language the one already in
 * force stays.
 */
interface RenderOptions {
  os?: OperatingSystem;
  language?: LanguageCode;
}

function setUpPhone({ os = 'android', language }: RenderOptions) {
  simulatedDevice.os.set(os);
  if (language) switchLanguage(language);
}

/** The app's real providers, in the root's order. */
function Providers({ children }: PropsWithChildren) {
  // testQueryClient gives the same client until it is discarded, so drawing the providers again
  // keeps the cache.
  return (
    <SafeAreaRoot>
      <AtomProvider store={globalStore}>
        <QueryClientProvider client={testQueryClient()}>
          <GestureHandlerRootView>
            <NavigationContainer ref={navigationRef}>
              <AuthIfStarted>
                <ModalProvider>
                  <CustomBottomSheetModalProvider>
                    <SnackbarProvider modelScreenNames={MODAL_SCREEN_NAMES}>
                      {children}
                      <SnackbarHost channel="general" />
                      <SnackbarHost channel="modal" />
                      <SnackbarHost channel="tabBar" />
                    </SnackbarProvider>
                  </CustomBottomSheetModalProvider>
                </ModalProvider>
              </AuthIfStarted>
            </NavigationContainer>
          </GestureHandlerRootView>
        </QueryClientProvider>
      </AtomProvider>
    </SafeAreaRoot>
  );
}

/**
 * The children come from a render callback. An inline function as the component prop would be a
 * new component type on each drawing, and the state below it would be lost.
 */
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
export function renderInApp(element: ReactElement, phone: RenderOptions = {}) {
  setUpPhone(phone);
  return render(element, { wrapper: OnAScreen });
}

export function renderHookInApp<Result, Props>(
  hook: (props: Props) => Result,
  { initialProps, ...phone }: RenderOptions & { initialProps?: Props } = {},
) {
  // initialProps has been taken out above, so what is left in phone is the os and the language.
  setUpPhone(phone);
  return renderHook(hook, { wrapper: OnAScreen, initialProps });
}

/** Renders a screen as the one route of a stack. */
export function renderScreen<Name extends RouteName>(
  name: Name,
  screen: ScreenComponent<Name>,
  { params, ...phone }: RenderOptions & { params?: Partial<RouteTable[Name]> } = {},
) {
  setUpPhone(phone);
  const Routes = createNativeStackNavigator<RouteTable>();
  // Here the providers are part of the element and not a wrapper, so a rerender with another
  // element would drop them.
  return render(
    <Providers>
      <Routes.Navigator>
        <Routes.Screen name={name} component={screen} initialParams={params} />
      </Routes.Navigator>
    </Providers>,
  );
}
