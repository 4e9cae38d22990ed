/*
 * Checks where a floating button stands and how much room the page leaves beneath its content, as
 * the safe area, the offline banner and the keyboard change. No real layout happens in these
 * tests, so each height is reported by firing a `layout` event by hand. Further tests cover the
 * banner's polling, the height it shares through an atom, and the threshold of keyboard
 * visibility.
 */
import { StackActions } from '@react-navigation/native';
import { navigationRef } from '@tarvo/core/navigation/navigationRef';
import { globalStore } from '@tarvo/core/storage/globalStore';
import { simulatedKeyboardHeight } from '@tarvo/platform/keyboard/index.web';
import { simulatedNetwork } from '@tarvo/platform/network/index.web';
import { simulatedInsets } from '@tarvo/platform/safeArea/index.web';
import { deviceLog } from '@tarvo/platform/simulator/deviceLog';
import { renderHookInApp, renderInApp, renderScreen } from '@tarvo/testing/render';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { View } from 'react-native';
import { softAvoidManager } from '../keyboard/softAvoidManager';
import { InternetCheck } from '../organisms/InternetCheck';
import { PageContainer } from '../templates/PageContainer';
import type { FloatingButtonOptions } from './useCTAButtonStyle';
import { internetCheckHeightAtom } from './useInternetCheckHeight';
import { useKeyboardVisibility } from './useKeyboardVisibility';
import { usePageContainerFloatingButtonLayout } from './usePageContainerFloatingButtonLayout';

/**
 * The banner is rendered beside the button because its measured height is one of the things that
 * lift the button.
 */
function Page(options: FloatingButtonOptions) {
  const [contentStyle, buttonStyle, , onLayout] = usePageContainerFloatingButtonLayout(options);
  return (
    <>
      <PageContainer testID="page" contentContainerStyle={contentStyle} />
      <View testID="button" style={buttonStyle} onLayout={onLayout} />
      <InternetCheck />
    </>
  );
}

/**
 * The layout depends on the height alone. The width is there to complete the box.
 */
const measured = (height: number) => ({ nativeEvent: { layout: { x: 0, y: 0, width: 390, height } } });

/**
 * The order matters: the banner must be on screen before its height of 57 can be reported.
 */
async function goOffline() {
  await act(() => simulatedNetwork.set(false));
  await fireEvent(screen.getByRole('alert'), 'layout', measured(57));
}

function expectLayout(padding: number, bottom: number) {
  // The page adds 20 of its own.
  expect(screen.getByTestId('page').props.contentContainerStyle).toContainEqual({
    paddingBottom: padding + 20,
  });
  expect(screen.getByTestId('button')).toHaveStyle({ bottom });
}

// The manager's flag lives in its module and would leak from a case that disables it into the
// next. The method can be passed bare because it does not use `this`.
afterEach(softAvoidManager.setEnabled);

// The padding is the button's 48 plus 20, plus whatever lies below: 48 + 20 + 34 = 102 with an
// inset, 48 + 20 + 57 = 125 with the banner. An open keyboard of 300 adds itself and a gap of 16:
// 68 + 316 = 384. It adds nothing when the app already avoids it, or when the button does not
// follow it.
test.each([
  { os: 'ios', inset: 34, padding: 102, bottom: 42 },
  { os: 'ios', padding: 68, bottom: 8 },
  { os: 'android', isOffline: true, padding: 125, bottom: 65 },
  {
    os: 'android',
    isOffline: true,
    options: { isAdjustButtonPositionByTabBar: false },
    padding: 125,
    bottom: 8,
  },
  { os: 'android', options: { isAdjustButtonPositionByKeyboard: true }, padding: 68, bottom: 16 },
  {
    os: 'android',
    keyboard: 300,
    options: { isAdjustButtonPositionByKeyboard: true },
    padding: 384,
    bottom: 316,
  },
  {
    os: 'android',
    keyboard: 300,
    isAvoidedByApp: true,
    options: { isAdjustButtonPositionByKeyboard: true },
    padding: 68,
    bottom: 16,
  },
  { os: 'android', keyboard: 300, padding: 68, bottom: 8 },
] as const)(
  'a floating button of 48: %j',
  async ({ os, inset = 0, keyboard = 0, isAvoidedByApp, isOffline, options, padding, bottom }) => {
    simulatedInsets.set({ top: 0, right: 0, left: 0, bottom: inset });
    // Must precede the keyboard's height, since `useKeyboardHeight` asks the manager at the moment
    // a height arrives.
    if (!isAvoidedByApp) softAvoidManager.setDisabled();
    await renderInApp(<Page {...options} />, { os });
    await fireEvent(screen.getByTestId('button'), 'layout', measured(48));
    await act(() => simulatedKeyboardHeight.set(keyboard));
    if (isOffline) await goOffline();
    expectLayout(padding, bottom);
  },
);

test('the offline banner asks for a reading every 5 s, until the connection is known to be back', async () => {
  jest.useFakeTimers();
  await renderInApp(<Page />);
  await goOffline();
  await act(() => jest.advanceTimersByTime(5000));
  // An unknown connection hides the message, yet the polling goes on: the second reading comes 5 s
  // later.
  await act(() => simulatedNetwork.set(null));
  expect(screen.queryByText(/^No internet connection/)).toBeNull();
  await act(() => jest.advanceTimersByTime(5000));
  await act(() => simulatedNetwork.set(true));
  await act(() => jest.advanceTimersByTime(20_000));
  // Two readings, at 5 s and 10 s. The 20 s after the return would have added four more.
  expect(deviceLog('network.refresh')).toHaveLength(2);
  // The button was never measured here, so its height counts as 0 and only the 20 remain, with
  // nothing left of the banner's 57.
  expectLayout(20, 8);
});

test('of two offline banners the one in front counts, also after a return to it', async () => {
  simulatedNetwork.set(false);
  await renderScreen('MoreScreen', () => <InternetCheck />);
  await fireEvent(screen.getByRole('alert'), 'layout', measured(131));
  // `push` adds a second copy of the screen, where `navigate` could have stayed on the first.
  await act(() => navigationRef.dispatch(StackActions.push('MoreScreen')));
  await fireEvent(screen.getByRole('alert'), 'layout', measured(82));
  expect(globalStore.get(internetCheckHeightAtom)).toBe(82);
  await act(() => navigationRef.dispatch(StackActions.pop()));
  // No new `layout` event is fired after the return, so the first banner's height must have been
  // kept.
  expect(globalStore.get(internetCheckHeightAtom)).toBe(131);
});

// The threshold is exclusive, so 50 is still hidden and 51 visible. iOS stays hidden even at 300,
// as the default listens on Android alone.
test.each([
  ['android', 50, false],
  ['android', 51, true],
  ['ios', 300, false],
] as const)('by default, on %s a keyboard of %d is visible: %s', async (os, height, isKeyboardVisible) => {
  const { result } = await renderHookInApp(() => useKeyboardVisibility(), { os });
  await act(() => simulatedKeyboardHeight.set(height));
  expect(result.current).toEqual({
    isListen: os === 'android',
    isKeyboardVisible,
    isKeyboardHidden: !isKeyboardVisible,
  });
});
