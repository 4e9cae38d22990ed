import { NavigationContainer } from '@react-navigation/native';
import { QueryClientProvider } from '@tanstack/react-query';
import { initializeOpenApiClient } from '@tarvo/core/http/openApiClient';
import { initializeQueryClient } from '@tarvo/core/http/queryClient';
import { GoogleMapAvailabilityProvider } from '@tarvo/core/maps/GoogleMapAvailabilityProvider';
import { navigationQueue } from '@tarvo/core/navigation/navigationQueue';
import { navigationRef } from '@tarvo/core/navigation/navigationRef';
import { MODAL_SCREEN_NAMES } from '@tarvo/core/navigation/screenNames';
import { globalStore } from '@tarvo/core/storage/globalStore';
import { KeyboardRoot } from '@tarvo/platform/keyboard';
import { SafeAreaRoot } from '@tarvo/platform/safeArea';
import { CustomBottomSheetModalProvider } from '@tarvo/ui/providers/bottomSheet/CustomBottomSheetModalProvider';
import { ModalProvider } from '@tarvo/ui/providers/modal/ModalProvider';
import { SnackbarProvider } from '@tarvo/ui/providers/snackbar/SnackbarProvider';
import { Provider as AtomProvider } from 'jotai';
import { Suspense, useEffect } from 'react';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { navigateToLink } from './links/navigateToLink';
import { subscribeToLinks } from './links/subscribeToLinks';
import { useLinkingHandler } from './links/useLinkingHandler';
import { MainStack } from './navigation/MainStack';

// Before the first render, since every query key holds the base URL.
initializeOpenApiClient();
const queryClient = initializeQueryClient();

function Screens() {
  useLinkingHandler();
  return <MainStack />;
}

export function App() {
  useEffect(() => subscribeToLinks(navigateToLink), []);

  return (
    <SafeAreaRoot>
      <Suspense>
        <AtomProvider store={globalStore}>
          <QueryClientProvider client={queryClient}>
            <GestureHandlerRootView>
              <KeyboardRoot>
                <NavigationContainer
                  ref={navigationRef}
                  documentTitle={{ enabled: false }}
                  onReady={() => navigationQueue.onReady()}
                >
                  <ModalProvider>
                    <CustomBottomSheetModalProvider>
                      <SnackbarProvider modelScreenNames={MODAL_SCREEN_NAMES}>
                        <GoogleMapAvailabilityProvider>
                          <Screens />
                        </GoogleMapAvailabilityProvider>
                      </SnackbarProvider>
                    </CustomBottomSheetModalProvider>
                  </ModalProvider>
                </NavigationContainer>
              </KeyboardRoot>
            </GestureHandlerRootView>
          </QueryClientProvider>
        </AtomProvider>
      </Suspense>
    </SafeAreaRoot>
  );
}
