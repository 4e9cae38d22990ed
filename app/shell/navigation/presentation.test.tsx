/*
 * Opens screens one over another, with the rows of the real screen tables but blank components,
 * and compares how the native side is told to present each of them.
 */
import { NavigationContainer } from '@react-navigation/native';
import { navigationRef } from '@tarvo/core/navigation/navigationRef';
import type { RouteName } from '@tarvo/core/navigation/routes';
import { Blank } from '@tarvo/testing/Blank';
import { act, render, screen } from '@testing-library/react-native';
import { GENERAL_SCREENS, MODAL_SCREENS } from './screenTables';
import { optionsOf, Stack } from './stack';

/**
 * Elements that carry no stackPresentation add nothing to the list instead of an undefined entry.
 */
const presentations = () =>
  screen.container
    .queryAll(({ type }) => type === 'RNSScreen' || type === 'RNSModalScreen')
    .flatMap(({ props }): string[] => props.stackPresentation ?? []);

test.each<[opened: RouteName[], presented: string[]]>([
  [
    ['MoreScreen', 'PublicBusScreen'],
    ['push', 'push'],
  ],
  [
    ['MyRewardScreen', 'GiftVerificationScreen', 'GiftRedeemSuccessScreen'],
    ['push', 'modal', 'containedModal'],
  ],
  [
    ['ChatRoomScreen', 'FlightInfoScreen', 'ShopScreen'],
    ['containedModal', 'containedModal', 'containedModal'],
  ],
])('%s are presented as %s', async (opened, presented) => {
  await render(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator screenOptions={optionsOf}>
        {[...GENERAL_SCREENS, ...MODAL_SCREENS].map((row) => (
          <Stack.Screen key={row.name} component={Blank} {...row} />
        ))}
      </Stack.Navigator>
    </NavigationContainer>,
  );
  // Opened in turn, each after the last has settled, so the expected presentations run from the
  // bottom of the stack to the top.
  for (const name of opened) await act(() => navigationRef.dispatch({ type: 'NAVIGATE', payload: { name } }));
  // The first entry belongs to the screen that the navigator starts on, which no test row has
  // opened.
  expect(presentations().slice(1)).toEqual(presented);
});
