/*
 * Taps both chips of a small bar and checks the order of its callbacks as well as the analytics
 * events that result.
 */
import { deviceDetails } from '@tarvo/testing/deviceDetails';
import { renderInApp } from '@tarvo/testing/render';
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { TabBar } from './TabBar';

test('a tap selects its chip and then acts; only a chip with a category is reported', async () => {
  const steps: unknown[] = [];
  const tabItems = [
    { name: 'Art', onPress: () => steps.push('art') },
    { name: 'Dine', category: 'shopQuickFilter', onPress: () => steps.push('dine') },
  ];
  await renderInApp(
    <TabBar tabItems={tabItems} selectedTab={0} setSelectedTab={(index) => steps.push(index)} />,
  );
  await fireEvent.press(screen.getByText('Art'));
  await fireEvent.press(screen.getByText('Dine'));

  // The index comes before the item's own action for both taps.
  expect(steps).toEqual([0, 'art', 1, 'dine']);
  // toMatchObject also compares the length of an array, so a report for "Art" would fail here.
  await waitFor(() =>
    expect(deviceDetails('analytics.logEvent')).toMatchObject([
      { name: 'shop_dine_cat_tap', parameters: { category: 'Dine' } },
    ]),
  );
});
