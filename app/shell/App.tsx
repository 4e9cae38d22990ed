/*
 * Draws the root of the app: the providers, the navigation container and the entry point, with a
 * splash beside them until start-up is done. The API client, the query client and the language
 * listener are set up once, as the module loads, so no render makes them anew. `useAppStart` takes
 * the query client and gives back the readiness flag, the restart callback for the error boundary
 * and the props that go on to the entry point.
 */
import { NavigationContainer } from '@react-navigation/native';
import { QueryClientProvider } from '@tanstack/react-query';
import { handleRefreshAccessTokenError } from '@tarvo/core/domains/member/login/loginExpiredAlert';
import { initializeOpenApiClient } from '@tarvo/core/http/openApiClient';
import { initializeQueryClient } from '@tarvo/core/http/queryClient';
import { i18n } from '@tarvo/core/language/engine';
import { navigationRef } from '@tarvo/core/navigation/navigationRef';
import { globalStore } from '@tarvo/core/storage/globalStore';
import { KeyboardRoot } from '@tarvo/platform/keyboard';
import { runtime } from '@tarvo/platform/runtime';
import { SafeAreaRoot } from '@tarvo/platform/safeArea';
import { WalletUIProvider } from '@tarvo/wallet-ui';
import { StatusBar } from 'expo-status-bar';
import { Provider as AtomProvider } from 'jotai';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { AppServices } from './AppServices';
import { ErrorBoundary } from './ErrorBoundary';
import { useNavigationStateHandler } from './navigation/useNavigationStateHandler';
import { SplashBoundary } from './splash/SplashBoundary';
import { SplashScreen } from './splash/SplashScreen';
import { EntryPoint } from './startup/EntryPoint';
import { useAppStart } from './startup/useAppStart';

// Before the first render: query keys hold the backend's address.
initializeOpenApiClient(handleRefreshAccessTokenError);
const queryClient = initializeQueryClient();
// `entry.ts` calls `initializeI18n` only after this module has loaded, so a change of language
// during that call is heard as well.
i18n.on('languageChanged', runtime.declareLanguage);

export function App() {
  const { isReady, restart, ...entryPointProps } = useAppStart(queryClient);
  // The handler gets true only once both start-up and the API client are ready.
  const onNavigationStateChange = useNavigationStateHandler(isReady && entryPointProps.isOpenApiClientReady);

  // The splash stands beside the error boundary and not in it. When the boundary draws nothing for
  // a moment after an error, or shows its own page, the splash stays mounted until `isReady`.
  return (
    <SafeAreaRoot>
      <StatusBar style="light" />
      <AtomProvider store={globalStore}>
        <SplashBoundary>
          <ErrorBoundary onRestart={restart}>
            <QueryClientProvider client={queryClient}>
              <GestureHandlerRootView>
                <KeyboardRoot>
                  <WalletUIProvider>
                    <NavigationContainer
                      ref={navigationRef}
                      documentTitle={{ enabled: false }}
                      onStateChange={onNavigationStateChange}
                    >
                      <AppServices>
                        <EntryPoint {...entryPointProps} />
                      </AppServices>
                    </NavigationContainer>
                  </WalletUIProvider>
                </KeyboardRoot>
              </GestureHandlerRootView>
            </QueryClientProvider>
          </ErrorBoundary>
          {!isReady && <SplashScreen />}
        </SplashBoundary>
      </AtomProvider>
    </SafeAreaRoot>
  );
}
