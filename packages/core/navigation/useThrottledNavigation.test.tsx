/*
 * Checks when the throttle drops a call and when it forgets the last one, first with a clock moved
 * by hand, then by really leaving a screen and returning.
 */
import { CommonActions } from '@react-navigation/native';
import { renderHookInApp } from '@tarvo/testing/render';
import { renderInStack } from '@tarvo/testing/renderStack';
import { act } from '@testing-library/react-native';
import { navigationRef } from './navigationRef';
import type { Navigation } from './routes';
import { useThrottledNavigation } from './useThrottledNavigation';

test('calls within the wait are dropped for good, and dispatching is throttled apart from navigating', async () => {
  const { result } = await renderHookInApp(() => useThrottledNavigation());
  // This also replaces `performance.now`, which the throttle reads.
  jest.useFakeTimers();
  const params = () => navigationRef.getCurrentRoute()?.params;
  const open = (visit: number) =>
    act(() => Reflect.apply(result.current.navigate, null, ['Test', { visit }]));

  await open(1);
  await act(() => jest.advanceTimersByTime(500));
  await open(2);
  // Visit 2 came at 500 ms, within the wait of 1000. Now, at 1100 ms, a postponed call would have
  // run.
  await act(() => jest.advanceTimersByTime(600));
  expect(params()).toEqual({ visit: 1 });

  // Passes because the dropped call did not restart the wait.
  await open(3);
  await act(() => result.current.dispatch(CommonActions.setParams({ isDispatched: true })));
  expect(params()).toEqual({ visit: 3, isDispatched: true });
});

let navigation: Navigation | undefined;

function More() {
  const own = useThrottledNavigation();
  navigation = own;
  return null;
}

test('who comes straight back can open another screen at once', async () => {
  await renderInStack('MoreScreen', More, { leadsTo: ['SettingsScreen', 'InboxScreen'] });
  await act(() => navigation?.navigate('SettingsScreen'));
  // Regaining focus clears the recorded times, without which the next call would be dropped.
  await act(() => navigationRef.goBack());
  await act(() => navigation?.navigate('InboxScreen'));
  expect(navigationRef.getCurrentRoute()?.name).toBe('InboxScreen');
});
