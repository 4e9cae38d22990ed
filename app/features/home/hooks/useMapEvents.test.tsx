import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { goBack, navigationRef } from '@tarvo/core/navigation/navigationRef';
import type { RouteTable } from '@tarvo/core/navigation/routes';
import { indoorMapEvents } from '@tarvo/platform/indoorMap';
import { Blank } from '@tarvo/testing/Blank';
import { startAs } from '@tarvo/testing/member';
import { renderInApp } from '@tarvo/testing/render';
import { act } from '@testing-library/react-native';
import { useMapEvents } from './useMapEvents';

const Stack = createNativeStackNavigator<RouteTable>();

function Home() {
  useMapEvents();
  return null;
}

const openNames = () => navigationRef.getRootState()?.routes[0]?.state?.routes.map(({ name }) => name);

test.each(['android', 'ios'] as const)('on %s two quick presses on the map count as one', async (os) => {
  await startAs('guest');
  await renderInApp(
    <Stack.Navigator>
      <Stack.Screen name="Home" component={Home} />
      <Stack.Screen name="MapScreen" component={Blank} />
      <Stack.Screen name="ShopAndDineScreen" component={Blank} />
      <Stack.Screen name="ArtAndCultureScreen" component={Blank} />
    </Stack.Navigator>,
    { os },
  );
  await act(() => navigationRef.navigate('MapScreen'));
  const pressTwice = (type: 'EventType_OpenShoppingAndDining' | 'EventType_OpenArtAndCulture') =>
    act(async () => {
      indoorMapEvents.emit({ type });
      await Promise.resolve();
      indoorMapEvents.emit({ type });
    });

  await pressTwice('EventType_OpenShoppingAndDining');
  expect(openNames()).toEqual(['Home', 'MapScreen', 'ShopAndDineScreen']);

  // Who comes straight back is heard at once.
  await act(goBack);
  await pressTwice('EventType_OpenArtAndCulture');
  expect(openNames()).toEqual(['Home', 'MapScreen', 'ArtAndCultureScreen']);
});
