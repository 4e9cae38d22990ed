/*
 * Checks two things on the landing page that depend on order: which screens remain on the stack
 * after filtering, and what the banner shows before and after the backend answers.
 */
import { trackFlightBannerAtom } from '@tarvo/core/domains/shops/useTrackFightBanner';
import { navigationRef } from '@tarvo/core/navigation/navigationRef';
import { globalStore } from '@tarvo/core/storage/globalStore';
import { currentRoute } from '@tarvo/testing/generalStack';
import { renderScreen } from '@tarvo/testing/render';
import { renderInStack } from '@tarvo/testing/renderStack';
import { sandbox } from '@tarvo/testing/sandbox';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { ShopAndDineScreen } from './ShopAndDineScreen';

test('over the map, a filter that is applied leads to the list, and back from there past the filter', async () => {
  await renderInStack('ShopAndDineScreen', ShopAndDineScreen, {
    params: { fromNative: true },
    leadsTo: ['ShopAndDineFilterScreen', 'ShopScreen'],
  });
  await fireEvent.press(screen.getByTestId('shopAndDineLanding_filter_button'));
  // The callback is taken straight from the route's params, so no filter has to be chosen.
  await act(() => Reflect.get(currentRoute()?.params ?? {}, 'onFiltered')());
  expect(currentRoute()?.name).toBe('ShopScreen');
  // One step is enough because the list replaced the filter; a push would have left the filter in
  // between.
  await act(() => navigationRef.goBack());
  expect(currentRoute()?.name).toBe('ShopAndDineScreen');
});

test('the banner of the last start stands there at once, and goes when the backend has none', async () => {
  const findBanner = () => screen.queryByRole('button', { name: 'Track your flight' });
  globalStore.set(trackFlightBannerAtom, { en: { canBeDismissed: true } });
  // Holds the answer back, so the first check can only see the banner stored above; calling answer
  // then lets the empty one through.
  const answer = sandbox.hold({ operation: 'contentfulControllerFindImageBanner', status: 200 });
  await renderScreen('ShopAndDineScreen', ShopAndDineScreen);
  expect(findBanner()).not.toBeNull();
  answer();
  await waitFor(() => expect(findBanner()).toBeNull());
});
