/*
 * Mounts a hook in a small copy of the app's frame, with a query client around it and a navigator
 * below it. Rendering comes first and opening the navigation queue second, so that a navigation
 * queued by the hook finds its screens in place.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { QueryClientProvider } from '@tanstack/react-query';
import { navigationQueue } from '@tarvo/core/navigation/navigationQueue';
import { navigationRef } from '@tarvo/core/navigation/navigationRef';
import { act, render } from '@testing-library/react-native';
import type { PropsWithChildren, ReactNode } from 'react';
import { Blank } from './Blank';
import { testQueryClient } from './queryClient';

const Stack = createNativeStackNavigator();

/**
 * The hook runs outside the NavigationContainer, so it cannot use hooks that need one. The
 * children sit directly in the navigator, which accepts only screens, groups and fragments.
 */
function Shell({ useShellHook, children }: PropsWithChildren<{ useShellHook(): void }>) {
  useShellHook();
  return (
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator>
        <Stack.Screen name="BottomTab" component={Blank} />
        {children}
      </Stack.Navigator>
    </NavigationContainer>
  );
}

/** Runs a hook above the navigators, as the shell does, then lets through what waited for them. */
export async function startShell(useShellHook: () => void, screensBesideTabs: ReactNode) {
  await render(
    <QueryClientProvider client={testQueryClient()}>
      <Shell useShellHook={useShellHook}>{screensBesideTabs}</Shell>
    </QueryClientProvider>,
  );
  // Inside act, so that the renders caused by the released navigations are done before the test
  // goes on.
  await act(() => navigationQueue.onReady());
}
