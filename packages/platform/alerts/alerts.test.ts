/*
 * Checks the queue in which alerts take turns, through the ports that feed it. The first two tests
 * use the simulated app state and dialogs, so a press runs the button's answer and then opens the
 * next alert. The last one loads the phone's port once for each system and reads what reaches
 * `Alert.alert`. The queue is shared by a whole module, so each test answers its alerts to the
 * end.
 */
import { loadOnPhone } from '@tarvo/testing/loadOnPhone';
import { Alert, type AlertButton } from 'react-native';
import { simulatedAppState } from '../appState/index.web';
import { openDialogs, simulatedDialogs } from '../simulator/dialogs';
import { alerts } from '.';

const titles = () => openDialogs.get().map(({ title }) => title);

test('alerts take turns, and wait for the app to be in front', () => {
  const answers: string[] = [];
  const show = (title: string) =>
    alerts.show({ title, buttons: [{ text: 'Yes', onPress: () => answers.push(title) }] });

  // Neither alert opens yet: `openFirst` returns early unless the state is active.
  simulatedAppState.set('background');
  show('first');
  show('second');
  expect(titles()).toEqual([]);

  simulatedAppState.set('active');
  expect(titles()).toEqual(['first']);
  simulatedDialogs.press('Yes');
  expect(titles()).toEqual(['second']);
  // The simulator's alerts outlast the background, so "second" is not opened anew and a single
  // press empties the screen.
  simulatedAppState.set('background');
  simulatedAppState.set('active');
  simulatedDialogs.press('Yes');
  expect([answers, titles()]).toEqual([['first', 'second'], []]);
});

test('an alert that has waited stays away from the page to which the one before it has led', () => {
  const page = { name: 'flight' };
  // The answer runs before the next alert is considered, so "Maintenance" finds the page already
  // changed to "home" and is dropped.
  const goHome = () => void Object.assign(page, { name: 'home' });
  alerts.show({ title: 'No such flight', buttons: [{ text: 'Back', onPress: goHome }] });
  alerts.show({ title: 'Maintenance', isStillWanted: () => page.name === 'flight' });
  alerts.show({ title: 'Login expired' });
  simulatedDialogs.press('Back');
  expect(titles()).toEqual(['Login expired']);
  simulatedDialogs.press('OK');
});

test.each([
  ['android', 2],
  ['ios', 1],
] as const)(
  'on %s, which may lose an alert as the app leaves, an alert is opened %i times until it is answered',
  (os, times) => {
    // The live list of calls, so alerts asked for later appear in it too.
    const asked = jest.spyOn(Alert, 'alert').mockImplementation().mock.calls;
    const press = (buttons: AlertButton[] = []) => buttons[0]?.onPress?.();
    const [port, state] = loadOnPhone(os, () => [
      jest.requireActual<typeof import('./index')>('./index.ts').alerts,
      jest.requireActual<typeof import('../appState/index.web')>('../appState/index.web').simulatedAppState,
    ]);
    const onDismiss = jest.fn();
    const onPress = jest.fn();
    port.show({ title: 'Login expired', buttons: [{ text: 'Log out', onPress }], onDismiss });
    // For Android this clears the mark of the current opening, so the dismissal that follows
    // counts as outdated and leaves the alert queued.
    state.set('background');
    // The system has ended the screen with the alert.
    if (os === 'android') asked[0]?.[3]?.onDismiss?.();
    state.set('active');
    expect(asked).toHaveLength(times);

    press(asked.at(-1)?.[2]);
    port.show({ title: 'Next' });
    press(asked.at(-1)?.[2]);
    port.show({ title: 'Last' });
    expect(asked.map(([title]) => title).slice(times)).toEqual(['Next', 'Last']);
    expect([onPress.mock.calls.length, onDismiss.mock.calls.length]).toEqual([1, 0]);
  },
);
