import { navigationRef } from '@tarvo/core/navigation/navigationRef';
import { currentRoute } from '@tarvo/testing/generalStack';
import { renderInStack } from '@tarvo/testing/renderStack';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { ShopAndDineScreen } from './ShopAndDineScreen';

test('over the map, a filter that is applied leads to the list, and back from there past the filter', async () => {
  await renderInStack('ShopAndDineScreen', ShopAndDineScreen, {
    params: { fromNative: true },
    leadsTo: ['ShopAndDineFilterScreen', 'ShopScreen'],
  });
  await fireEvent.press(screen.getByTestId('shopAndDineLanding_filter_button'));
  await act(() => Reflect.get(currentRoute()?.params ?? {}, 'onFiltered')());
  expect(currentRoute()?.name).toBe('ShopScreen');
  await act(() => navigationRef.goBack());
  expect(currentRoute()?.name).toBe('ShopAndDineScreen');
});
