/*
 * Tests the modal provider through its hook: what listeners hear, how long content outlives a
 * close, and which modal a close may touch. Time is faked, so each test steps exactly to the edges
 * of the 500 ms delay.
 */
import { renderHookInApp } from '@tarvo/testing/render';
import { passTime } from '@tarvo/testing/steps';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { TEST_IDS } from '../../testIds';
import { useModal } from './modalContext';
import { useModalEffect } from './modalEvents';

const context = { InAppBrowserModal: { url: 'https://example.test/', originalIsLoggedIn: false } };

/**
 * Takes `closeModal` from the context, as content inside a modal would.
 */
function SelfClosing() {
  return <Text onPress={useModal().closeModal}>Done</Text>;
}

beforeEach(() => jest.useFakeTimers());

test('announces the context at both ends, and keeps the content for 500 ms after the close', async () => {
  const [onOpen, onClose] = [jest.fn(), jest.fn()];
  const { result } = await renderHookInApp(() => {
    useModalEffect({ onOpen, onClose });
    return useModal();
  });
  await act(() => result.current.openModal(<Text>Traffic</Text>, { title: 'Map', context }));
  await passTime(20);
  expect(screen.getByText('Traffic')).toBeVisible();
  expect(onOpen.mock.calls).toEqual([[context]]);

  await fireEvent.press(screen.getByTestId(TEST_IDS.global.closeModal));
  await passTime(499);
  // At 499 ms the modal counts as closed but still has its content; one more millisecond clears
  // it.
  expect(result.current).toMatchObject({ isModalOpen: false, modalContent: expect.anything() });
  await passTime(1);
  expect(result.current.modalContent).toBeNull();

  // Closing with nothing open still announces a close, but with an empty context, because the
  // first close has used up the real one.
  await act(() => result.current.closeModal());
  expect(onClose.mock.calls).toEqual([[context], [{}]]);
});

test('a modal opened by a close listener survives, takes nothing over, and can close itself', async () => {
  const { result } = await renderHookInApp(() => {
    const modal = useModal();
    // The condition stops a loop: the second modal has no context, so its own close opens nothing.
    useModalEffect({ onClose: (closed) => closed.InAppBrowserModal && modal.openModal(<SelfClosing />) });
    return modal;
  });
  await act(() => result.current.openModal(<Text>Traffic</Text>, { title: 'Map', context }));
  await act(() => result.current.closeModal());
  // Well past the delay, so a clearing left over from the first modal would have shown itself by
  // now.
  await passTime(1000);
  // The second modal was opened without options and must not inherit the title.
  expect(screen.queryByText('Map')).toBeNull();

  await fireEvent.press(screen.getByText('Done'));
  expect(result.current.isModalOpen).toBe(false);
});

test('a modal that opens just as the last one is cleared away stays', async () => {
  const { result } = await renderHookInApp(useModal);
  await act(() => result.current.openModal(<Text>Traffic</Text>));
  await act(() => result.current.closeModal());
  await passTime(499);
  // Opening and the last millisecond share one `act`, so the timer fires before the new modal is
  // drawn and its effect can cancel it. Only the check inside the timer's update keeps the modal.
  await act(() => {
    result.current.openModal(<Text>Login</Text>);
    jest.advanceTimersByTime(1);
  });
  expect(result.current).toMatchObject({ isModalOpen: true, modalContent: expect.anything() });
});

test('what opened a modal cannot close the one that has followed it', async () => {
  const { result } = await renderHookInApp(useModal);
  const { openModal } = result.current;
  // The second opening replaces the first, and each returned function closes only its own modal.
  const [closeLogin, closeTraffic] = await act(() => [
    openModal(<Text>Login</Text>),
    openModal(<Text>Traffic</Text>),
  ]);
  await act(() => closeLogin());
  expect(result.current.isModalOpen).toBe(true);
  await act(() => closeTraffic());
  expect(result.current.isModalOpen).toBe(false);
});
