/*
 * Tests the bottom sheet as its users meet it: opened, closed by button, icon or back key, and
 * tracked. Most tests go through `Owner`, which holds the visible state as a screen would, so a
 * dismissal must reach `onDismiss` before the sheet can be opened again. The last one uses the
 * sheet at the app's root through its context. The keyboard, back key and log are the platform's
 * simulated ones.
 */
import { pressBackKey } from '@tarvo/platform/backKey/index.web';
import { simulatedKeyboardHeight } from '@tarvo/platform/keyboard/index.web';
import { deviceLog } from '@tarvo/platform/simulator/deviceLog';
import { renderHookInApp, renderInApp } from '@tarvo/testing/render';
import { press } from '@tarvo/testing/steps';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Text } from 'react-native';
import { useCustomBottomSheetModal } from '../hooks/useCustomBottomSheetModal';
import { useCustomBottomSheetModalContext } from '../providers/bottomSheet/CustomBottomSheetModalProvider';
import { CustomBottomSheetModal, type CustomBottomSheetModalProps } from './CustomBottomSheetModal';

/**
 * The props come last, so a test can replace the title or the handlers.
 */
function Owner(props: CustomBottomSheetModalProps) {
  const [visible, show, hide] = useCustomBottomSheetModal();
  return (
    <>
      <Text onPress={show}>Open</Text>
      <CustomBottomSheetModal visible={visible} onDismiss={hide} title="Delete?" {...props} />
    </>
  );
}

test('only a button that asks for it closes the sheet, which can then be shown again', async () => {
  const onPress = jest.fn();
  await renderInApp(
    <Owner
      buttons={[
        { children: 'Stay', onPress },
        { children: 'Go', onPress, dismissOnPress: true },
      ]}
    />,
  );
  // 'Go' can be pressed only if 'Stay' left the sheet open, so the two calls prove that as well.
  await press('Open');
  await press('Stay');
  await press('Go');
  expect(onPress).toHaveBeenCalledTimes(2);
  expect(screen.queryByText('Delete?')).toBeNull();

  // Fails if the owner was not told of the dismissal, since its state would still say visible.
  await press('Open');
  expect(screen.getByText('Delete?')).toBeOnTheScreen();
});

test('a sheet sends away the keyboard, which would cover it', async () => {
  await renderInApp(<Owner />);
  // The keyboard has to be up before the sheet opens, or the final zero would prove nothing.
  await act(() => simulatedKeyboardHeight.set(300));
  await press('Open');
  expect(simulatedKeyboardHeight.get()).toBe(0);
});

test.each([
  ['close', false],
  ['none', true],
] as const)('with the backdrop on "%s", a sheet outlasts the back key: %s', async (pressBehavior, stays) => {
  await renderInApp(<Owner backdropProps={{ pressBehavior }} />);
  await press('Open');
  // The sheet takes the back key in both cases, even when it does not close.
  await act(() => expect(pressBackKey()).toBe(true));
  expect(screen.queryByText('Delete?') !== null).toBe(stays);
  // A second press shows who is still listening: a sheet that stayed takes it again, while after a
  // closed one nothing does.
  expect(pressBackKey()).toBe(stays);
});

test('a tracked sheet reports each showing, and its close icon', async () => {
  await renderInApp(<Owner hasCloseButton modalTrackingName="generalFeedbackModal" />);
  await press('Open');
  await fireEvent.press(screen.getByRole('button', { name: 'Close' }));
  await press('Open');

  // Expected are three events: shown, closed by the icon, shown again. Only the second mentions
  // 'close', and all of them carry the sheet's label.
  const events = () => deviceLog('analytics.logEvent').map(({ detail }) => JSON.stringify(detail));
  await waitFor(() => expect(events()).toHaveLength(3));
  expect(events().map((event) => event.includes('close'))).toEqual([false, true, false]);
  expect(events().every((event) => event.includes('General feedback'))).toBe(true);
});

test("the root's sheet takes new content whole, in place", async () => {
  const { result } = await renderHookInApp(useCustomBottomSheetModalContext);
  const [open, dismiss] = result.current;
  await act(() => open({ title: 'Linking', message: 'One moment' }));
  // Leaves out the message on purpose: the first one's must go, not be merged into the new
  // content.
  await act(() => open({ title: 'Linked' }));
  expect(screen.getByText('Linked')).toBeOnTheScreen();
  expect(screen.queryByText('One moment')).toBeNull();

  await act(dismiss);
  expect(screen.queryByText('Linked')).toBeNull();
});
