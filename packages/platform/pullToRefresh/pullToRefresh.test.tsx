/*
 * Emits a pull at a mounted list and counts the refreshes: one when idle, none while a refresh is
 * already running.
 */
import { renderInApp } from '@tarvo/testing/render';
import { act } from '@testing-library/react-native';
import { PullToRefresh } from './index';
import { simulatedPull } from './index.web';

test.each([
  [false, 1],
  [true, 0],
])('a pull while refreshing is %s refreshes %d times', async (refreshing, times) => {
  const onRefresh = jest.fn();
  await renderInApp(<PullToRefresh refreshing={refreshing} onRefresh={onRefresh} />);

  await act(() => simulatedPull.emit(undefined));
  expect(onRefresh).toHaveBeenCalledTimes(times);
});
