import { NavigationContainer } from '@react-navigation/native';
import { navigationRef } from '@tarvo/core/navigation/navigationRef';
import { globalStore } from '@tarvo/core/storage/globalStore';
import { KeyboardRoot } from '@tarvo/platform/keyboard';
import { SafeAreaRoot } from '@tarvo/platform/safeArea';
import { Provider as AtomProvider } from 'jotai';
import { Suspense } from 'react';
import { Text } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';

export function App() {
  return (
    <SafeAreaRoot>
      <Suspense>
        <AtomProvider store={globalStore}>
          <GestureHandlerRootView>
            <KeyboardRoot>
              <NavigationContainer ref={navigationRef} documentTitle={{ enabled: false }}>
                <Text role="heading">Tarvo</Text>
              </NavigationContainer>
            </KeyboardRoot>
          </GestureHandlerRootView>
        </AtomProvider>
      </Suspense>
    </SafeAreaRoot>
  );
}
