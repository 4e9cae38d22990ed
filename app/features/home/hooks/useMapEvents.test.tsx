/*
 * Opens a map screen over a home screen that runs the hook, then emits map events in pairs and
 * compares the whole stack. Both systems are covered because Android releases the map before it
 * moves on, which adds a wait between press and navigation.
 */
import { goBack, navigationRef } from '@tarvo/core/navigation/navigationRef';
import { simulatedDevice } from '@tarvo/platform/device/index.web';
import { indoorMapEvents } from '@tarvo/platform/indoorMap';
import { startAs } from '@tarvo/testing/member';
import { renderInStack } from '@tarvo/testing/renderStack';
import { act } from '@testing-library/react-native';
import { useMapEvents } from './useMapEvents';

function Home() {
  useMapEvents();
  return null;
}

/**
 * Lists the nested stack from the bottom up, so a screen opened twice would show as an extra name.
 */
const openNames = () => navigationRef.getRootState()?.routes[0]?.state?.routes.map(({ name }) => name);

test.each(['android', 'ios'] as const)('on %s two quick presses on the map count as one', async (os) => {
  await startAs('guest');
  simulatedDevice.os.set(os);
  await renderInStack('Home', Home, { leadsTo: ['MapScreen', 'ShopAndDineScreen', 'ArtAndCultureScreen'] });
  await act(() => navigationRef.navigate('MapScreen'));
  const pressTwice = (type: 'EventType_OpenShoppingAndDining' | 'EventType_OpenArtAndCulture') =>
    act(async () => {
      // The single resolved promise lets the first handler get under way before the second press
      // arrives.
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
