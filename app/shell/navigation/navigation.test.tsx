/*
 * Runs the real routers, swipe options and wallet guards on a small tree of blank screens, and
 * checks which routes are open after each step. A fresh container is rendered before each test,
 * with the tabs at the bottom, and the tests drive it through the shared navigation ref. Each step
 * is awaited in an act of its own, because the next one builds on the state it leaves.
 */
import { NavigationContainer, StackActions } from '@react-navigation/native';
import { setAirlineReturnScheme } from '@tarvo/core/domains/wallet/airlineReturn';
import { withoutExitConfirmation } from '@tarvo/core/domains/wallet/exitConfirmation';
import { navigationRef } from '@tarvo/core/navigation/navigationRef';
import { simulatedDevice } from '@tarvo/platform/device/index.web';
import { simulatedDialogs } from '@tarvo/platform/simulator/dialogs';
import { Blank } from '@tarvo/testing/Blank';
import { deviceDetails } from '@tarvo/testing/deviceDetails';
import { act, render, screen } from '@testing-library/react-native';
import { navigateToLink } from '../links/navigateToLink';
import { generalStackOptions } from './GeneralStack';
import { getPageId, mainRouter, nestedRouter } from './routers';
import { Stack } from './stack';
import { walletFlowListeners } from './walletFlowGuards';

const General = () => (
  <Stack.Navigator UNSTABLE_router={nestedRouter}>
    <Stack.Screen name="FlightInfoScreen" component={Blank} />
    <Stack.Screen name="SettingsScreen" component={Blank} />
    <Stack.Screen name="ChatRoomScreen" component={Blank} />
    <Stack.Screen name="ContentfulPageScreen" component={Blank} getId={getPageId} />
  </Stack.Navigator>
);

beforeEach(() =>
  render(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator UNSTABLE_router={mainRouter}>
        <Stack.Screen name="BottomTab" component={Blank} />
        <Stack.Screen name="GeneralStack" component={General} options={generalStackOptions} />
        <Stack.Screen name="MapStack" component={Blank} />
        <Stack.Screen name="TravelDocumentsFlow" component={Blank} listeners={walletFlowListeners} />
        <Stack.Screen
          name="WalletWithoutTravelDocumentFlow"
          component={Blank}
          listeners={walletFlowListeners}
        />
      </Stack.Navigator>
    </NavigationContainer>,
  ),
);

/**
 * A route with nested state becomes the list of its screens, any other route its bare name. An
 * inner array in the expectations is thus one stack with its pages from the bottom up.
 */
const openRoutes = () =>
  navigationRef
    .getRootState()
    ?.routes.map(({ name, state }) => state?.routes.map((route) => route.name) ?? name);

test('a screen that is already in the stack is returned to, with the new parameters', async () => {
  await act(() => navigationRef.navigate('FlightInfoScreen', { flightId: '1', autoTrack: true }));
  await act(() => navigationRef.navigate('SettingsScreen'));
  await act(() => navigationRef.navigate('TravelDocumentsFlow'));
  // Both screens were asked for by bare name and share one general stack, because the second
  // request found that stack already open and on top.
  expect(openRoutes()).toEqual(['BottomTab', ['FlightInfoScreen', 'SettingsScreen'], 'TravelDocumentsFlow']);

  // The link asks for the flight screen again. The root router pops the wallet flow to reach the
  // general stack, and the nested router pops the settings.
  await act(() => navigateToLink('tarvo://flightDetail?flightID=2'));
  expect(openRoutes()).toEqual(['BottomTab', ['FlightInfoScreen']]);
  // The new parameters replace the old ones instead of being merged with them, so autoTrack is
  // gone.
  expect(navigationRef.getCurrentRoute()?.params).toEqual({ flightId: '2' });
});

test('the map and the general stack keep what was opened over them', async () => {
  await act(() => navigationRef.navigate('MapStack'));
  await act(() => navigationRef.navigate('FlightInfoScreen', { flightId: '1' }));
  // The map is open, but the general stack covers it. Popping back would throw the flight away, so
  // a second map is pushed on top, and the settings then get a second general stack for the same
  // reason.
  await act(() => navigationRef.navigate('MapStack'));
  await act(() => navigationRef.navigate('SettingsScreen'));
  expect(openRoutes()).toEqual([
    'BottomTab',
    'MapStack',
    ['FlightInfoScreen'],
    'MapStack',
    ['SettingsScreen'],
  ]);
});

test('each content page is a route of its own', async () => {
  // The last 'b' returns to the route that is already open and pops 'c', which leaves 'a' and 'b'.
  for (const pageId of ['a', 'b', 'c', 'b']) {
    await act(() =>
      navigationRef.navigate('GeneralStack', { screen: 'ContentfulPageScreen', params: { pageId } }),
    );
  }
  expect(openRoutes()).toEqual(['BottomTab', ['ContentfulPageScreen', 'ContentfulPageScreen']]);
  expect(navigationRef.getCurrentRoute()?.params).toEqual({ pageId: 'b' });
});

test('a swipe on an iPhone takes one page away, not all of the general stack', async () => {
  // The native screens come in tree order: the tabs are at index 0 and the general stack at index
  // 1, ahead of its own pages.
  const isStackSwipeable = () =>
    screen.container.queryAll(({ type }) => type === 'RNSScreen')[1]?.props.gestureEnabled;

  simulatedDevice.os.set('ios');
  await act(() => navigationRef.navigate('SettingsScreen'));
  expect(isStackSwipeable()).toBe(true);
  await act(() => navigationRef.navigate('FlightInfoScreen', { flightId: '1' }));
  // Two pages are open now, so the stack gives the swipe up to the upper one.
  expect(isStackSwipeable()).toBe(false);
  await act(() => navigationRef.goBack());
  expect(isStackSwipeable()).toBe(true);

  // This one refuses the swipe.
  await act(() => navigationRef.goBack());
  await act(() => navigationRef.navigate('GeneralStack', { screen: 'ChatRoomScreen' }));
  expect(isStackSwipeable()).toBe(false);
});

describe('leaving the wallet flows', () => {
  const popToTop = () => navigationRef.dispatch(StackActions.popToTop());

  // Two flows lie over the tabs, and only the lower one is opened with exitWithConfirmation.
  // Popping to the top would remove both at once.
  beforeEach(async () => {
    setAirlineReturnScheme(Promise.resolve('airline://back'));
    await act(() => navigationRef.navigate('TravelDocumentsFlow', { exitWithConfirmation: true }));
    await act(() =>
      navigationRef.navigate('WalletWithoutTravelDocumentFlow', {
        url: 'x',
        followRedirectUri: true,
        callbackId: '1',
      }),
    );
  });

  test('asks once, and returns to the airline only when confirmed', async () => {
    await act(popToTop);
    await act(() => simulatedDialogs.press('Cancel'));
    // The tabs and both flows are still there, so cancelling has removed nothing.
    expect(openRoutes()).toHaveLength(3);

    await act(popToTop);
    // One press has to be enough for both flows. The opened address also shows that the cancelled
    // attempt before it did not go to the airline.
    await act(() => simulatedDialogs.press('Confirm'));
    expect(openRoutes()).toEqual(['BottomTab']);
    expect(deviceDetails('urlOpener.open')).toEqual(['airline://back']);
  });

  test('does not take away what a link has opened over the question', async () => {
    // The pop raises the question and leaves it unanswered while the map opens, so the
    // confirmation comes late and must not close the map.
    await act(popToTop);
    await act(() => navigationRef.navigate('MapStack'));
    await act(() => simulatedDialogs.press('Confirm'));
    expect(openRoutes()?.at(-1)).toBe('MapStack');
  });

  test('does not ask a flow that leaves by itself', async () => {
    // No dialog is pressed here, so the flows can only have gone because nothing was asked.
    await act(() => withoutExitConfirmation(popToTop));
    expect(openRoutes()).toEqual(['BottomTab']);
  });
});
