/*
 * Drives the guarded navigation of one screen through a real stack navigator, to see which of its
 * moves pass once other screens lie over it. The screen hands its navigation object to the tests
 * through a module variable, while `navigationRef` plays the traveller, whose moves are not held
 * back. Each test starts with MoreScreen at the bottom and FlightInfoScreen in front.
 */
import { CommonActions, StackActions } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { Blank } from '@tarvo/testing/Blank';
import { renderInApp } from '@tarvo/testing/render';
import { act } from '@testing-library/react-native';
import { navigationRef } from './navigationRef';
import type { Navigation, RouteTable } from './routes';
import { useCustomSwipeBack } from './useCustomSwipeBack';
import { useTypedNavigation } from './useTypedNavigation';

const Stack = createNativeStackNavigator<RouteTable>();
const onSwipeBack = jest.fn();
let navigation: Navigation;

function Flight() {
  const own = useTypedNavigation();
  // Set on each render, so the tests steer whichever Flight was drawn last: once GeneralStack is
  // open, the inner one.
  navigation = own;
  useCustomSwipeBack(onSwipeBack);
  return null;
}

const General = () => (
  <Stack.Navigator>
    <Stack.Screen name="FlightInfoScreen" component={Flight} />
  </Stack.Navigator>
);

/**
 * The stack under test is nested in the root's first route, so its names sit one level down.
 */
const openNames = () => navigationRef.getRootState()?.routes[0]?.state?.routes.map(({ name }) => name);

beforeEach(async () => {
  await renderInApp(
    <Stack.Navigator>
      <Stack.Screen name="MoreScreen" component={Blank} />
      <Stack.Screen name="FlightInfoScreen" component={Flight} />
      <Stack.Screen name="SettingsScreen" component={Blank} />
      <Stack.Screen name="InboxScreen" component={Blank} />
      <Stack.Screen name="GeneralStack" component={General} />
    </Stack.Navigator>,
  );
  await act(() => navigationRef.navigate('FlightInfoScreen', { flightId: '1' }));
});

test('a late answer moves nobody who has gone on, nor anyone who has left the screen', async () => {
  await act(() => navigationRef.navigate('SettingsScreen'));
  const before = openNames();
  for (const move of [
    () => navigation.navigate('InboxScreen'),
    () => navigation.replace('InboxScreen'),
    () => navigation.dispatch(StackActions.popToTop()),
  ])
    await act(move);
  expect(openNames()).toEqual(before);

  await act(() => navigationRef.dispatch(StackActions.popToTop()));
  await act(() => navigation.navigate('InboxScreen'));
  expect(openNames()).toEqual(['MoreScreen']);
});

// In GeneralStack the screen is alone in its stack, so the whole GeneralStack route goes and the
// outer FlightInfoScreen stays.
test.each([
  ['FlightInfoScreen', ['MoreScreen', 'SettingsScreen']],
  ['GeneralStack', ['MoreScreen', 'FlightInfoScreen', 'SettingsScreen']],
] as const)(
  'a screen in %s that leaves itself from behind is gone when the traveller goes back',
  async (name, left) => {
    await act(() => navigationRef.dispatch(CommonActions.navigate(name)));
    await act(() => navigationRef.navigate('SettingsScreen'));
    await act(() => navigation.goBack());
    // The first call has taken the key out of the tree, so this one finds nothing to remove.
    await act(() => navigation.goBack());
    expect(openNames()).toEqual(left);
  },
);

test('every move of one handler passes', async () => {
  // The drawn routes change only on the container's state event, so the screen still counts as in
  // front after its own `goBack`.
  await act(() => {
    navigation.goBack();
    navigation.navigate('SettingsScreen');
    navigation.navigate('InboxScreen');
  });
  expect(openNames()).toEqual(['MoreScreen', 'SettingsScreen', 'InboxScreen']);
});

test('a back guard holds back a swipe of its own screen, and nothing else', async () => {
  await act(() => navigationRef.dispatch(StackActions.pop()));
  // The action has the type POP, which the guard cancels; the replace and reset below have other
  // types and pass.
  expect(onSwipeBack).toHaveBeenCalledTimes(1);

  await act(() => navigationRef.dispatch(StackActions.replace('FlightInfoScreen')));
  await act(() => navigationRef.navigate('SettingsScreen'));
  await act(() =>
    navigationRef.dispatch(CommonActions.reset({ index: 0, routes: [{ name: 'InboxScreen' }] })),
  );
  expect(openNames()).toEqual(['InboxScreen']);
  expect(onSwipeBack).toHaveBeenCalledTimes(1);
});
