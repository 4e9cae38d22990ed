import { simulatedAppState } from '@tarvo/platform/appState/index.web';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { sandbox } from './sandbox';

export const press = async (text: string) => fireEvent.press(await screen.findByText(text));

export const pressButton = async (name: string | RegExp) =>
  fireEvent.press(await screen.findByRole('button', { name }));

/** For a test that would end while the app still waits for answers, and draw them too late. */
export const drawAnswers = () =>
  waitFor(() => expect(sandbox.requests().filter(({ status }) => status === undefined)).toEqual([]));

/** Moves the fake timers on, and lets what they start be drawn. */
export const passTime = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

export const leaveAndReturn = () =>
  act(() => {
    simulatedAppState.set('background');
    simulatedAppState.set('active');
  });

/** The app is away for so long, while the phone sleeps: every clock moves, and a timer that falls due runs once, at the end. */
export async function beAway(ms: number, meanwhile?: () => unknown) {
  await act(() => simulatedAppState.set('background'));
  await meanwhile?.();
  // Jest has no name for it, and only moves the system's clock by itself.
  const clock: { jump(ms: number): void } = Reflect.get(setTimeout, 'clock');
  await act(() => clock.jump(ms));
  await act(() => simulatedAppState.set('active'));
}

export const wakeAt = (time: string) => beAway(Date.parse(time) - Date.now());
