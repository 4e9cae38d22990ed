import { navigationRef } from '@tarvo/core/navigation/navigationRef';
import { mmkvStorage } from '@tarvo/core/storage/mmkvStorage';
import { pressBackKey } from '@tarvo/platform/backKey/index.web';
import { IndoorMapModule } from '@tarvo/platform/indoorMap';
import { deviceLog, failDeviceCall } from '@tarvo/platform/simulator/deviceLog';
import { simulatedDialogs } from '@tarvo/platform/simulator/dialogs';
import { currentRoute, openInGeneralStack } from '@tarvo/testing/generalStack';
import { renderScreen } from '@tarvo/testing/render';
import { storeShops } from '@tarvo/testing/shops';
import { passTime } from '@tarvo/testing/steps';
import { act, screen, waitFor } from '@testing-library/react-native';
import { MapScreen } from './MapScreen';

test('names the places asked for, and opens on the level of the first', async () => {
  storeShops();
  // Each id covers a case: an unknown one, leading zeros, a gate without a spot, a store, a place
  // on another level, and an empty one to be dropped. The belt is the first with a spot, so
  // Arrivals must be selected even though it is second in the list.
  const poiIds = ['nowhere', 'baggage_05', 'gate_012', 'basil_0', 'carPark_4', ''];
  await renderScreen('MapScreen', MapScreen, { params: { poiIds } });
  for (const text of ['nowhere', 'Gate 12', 'Basil', 'Terminal 2', 'Baggage belt 5'])
    expect(screen.getByText(text)).toBeOnTheScreen();
  // The plan knows neither a gate's place nor a shop's, and only this place has another level to show.
  expect(screen.getAllByText('Not on this plan')).toHaveLength(2);
  expect(screen.getByRole('button', { name: /Car Park 4/ })).toBeOnTheScreen();
  expect(screen.queryByRole('button', { name: /Baggage belt 5|nowhere|Gate 12|Basil/ })).toBeNull();
  expect(screen.getByRole('tab', { name: 'Arrivals' })).toBeSelected();
});

test('Android makes the map again on each return', async () => {
  await openInGeneralStack('MapScreen', MapScreen);
  expect(deviceLog('indoorMap.create')).toHaveLength(1);

  // Leaving and returning changes the focus while isReady stays true, so the second creation comes
  // from focus alone.
  await act(() => navigationRef.navigate('PublicBusScreen'));
  await act(() => navigationRef.goBack());
  expect(deviceLog('indoorMap.create')).toHaveLength(2);
});

/**
 * A promise that does not settle, as from a native call that hangs.
 */
const silence = () => new Promise<void>(() => {});

// The second column is run after the screen has opened, so that just the release on leaving is
// affected.
test.each([
  ['fails', () => failDeviceCall('indoorMap.cleanupMapFragment')],
  ['never ends', () => jest.spyOn(IndoorMapModule, 'cleanupMapFragment').mockImplementation(silence)],
])('the back key leaves the map even if its release %s', async (_, breakRelease) => {
  const warning = jest.spyOn(console, 'warn').mockImplementation(() => {});
  await openInGeneralStack('MapScreen', MapScreen);
  breakRelease();
  await act(async () => void pressBackKey());
  // Both rows expect the same warning, so a release that hangs has to be given up as an error
  // within these 3000 ms.
  await passTime(3000);
  await waitFor(() => expect(currentRoute()?.name).toBe('BottomTab'));
  expect(warning).toHaveBeenCalledWith('Failed to cleanup map fragment on system back:', expect.anything());
});

// An undefined title means that no dialog is in front.
test.each([
  ['ja', '“Tarvo” Restart Required'],
  ['en', undefined],
])('on iOS, in English, a map started in %s shows the alert %s', async (language, title) => {
  // Must be stored before rendering, because the check runs once, on mount.
  mmkvStorage.setItem('MAP_LANGUAGE', language);
  await renderScreen('MapScreen', MapScreen, { os: 'ios' });
  expect(simulatedDialogs.front()?.title).toBe(title);
  expect(deviceLog('indoorMap.create')).toHaveLength(0);
});
