import { NavigationContainer } from '@react-navigation/native';
import { navigationRef } from '@tarvo/core/navigation/navigationRef';
import { KeyboardRoot } from '@tarvo/platform/keyboard';
import { SafeAreaRoot } from '@tarvo/platform/safeArea';
import { Text } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';

export function App() {
  return (
    <SafeAreaRoot>
      <GestureHandlerRootView>
        <KeyboardRoot>
          <NavigationContainer ref={navigationRef} documentTitle={{ enabled: false }}>
            <Text role="heading">Tarvo</Text>
          </NavigationContainer>
        </KeyboardRoot>
      </GestureHandlerRootView>
    </SafeAreaRoot>
  );
}
