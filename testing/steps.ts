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

/** The app returns to the foreground after a sleep, in which no timer ran. */
export async function wakeAt(time: string) {
  jest.setSystemTime(new Date(time));
  await leaveAndReturn();
}
