import { CommonActions } from '@react-navigation/native';
import { navigationRef } from '@tarvo/core/navigation/navigationRef';
import type { RouteName, RouteTable } from '@tarvo/core/navigation/routes';
import { simulatedCamera } from '@tarvo/platform/camera/index.web';
import { simulatedDialogs } from '@tarvo/platform/simulator/dialogs';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { perform, repeatIfUnanswered } from './again';
import { beginStep, leaveIfAsked } from './interruptions';
import { drawnTexts, look } from './seen';
import { layoutEngine, pass } from './wholeApp';

type Words = string | RegExp;
type Element = Parameters<typeof fireEvent.press>[0];

/** What the user was about to use or see never came. It may have come since. */
export class Stuck extends Error {
  constructor(
    message: string,
    readonly hasCome: () => boolean,
  ) {
    super(message);
  }
}

/**
 * Short ones first, since a few seconds more or less decide whether a scene was held up. Together they outlast a query
 * that runs into the time limit four times.
 */
const WAITS_MS = [
  ...[0, 400, 600, 1000, 2000, 2000, 2000, 2000],
  ...[5000, 8000, 8000, 8000, 32_000, 32_000, 32_000, 32_000],
];

/** What shows that a value is missing where the app counted on it. */
export const strayWords = () =>
  drawnTexts().filter((text) => /\b(undefined|NaN|null|Invalid Date)\b|%[sd@]/.test(text));

/** So many waits, ten seconds in all, and the traveller presses again. */
const IMPATIENT_AFTER = 7;

export async function until<Found>(
  what: Words,
  find: () => Found | null | undefined | false,
): Promise<Found> {
  for (const [waits, ms] of WAITS_MS.entries()) {
    if (ms > 0) await pass(ms);
    look();
    leaveIfAsked();
    const found = find();
    if (found) return found;
    if (waits === IMPATIENT_AFTER && (await repeatIfUnanswered())) return until(what, find);
  }
  const dialog = simulatedDialogs.front()?.message ?? '';
  const message = `No "${what}" after: ${drawnTexts().slice(-15).join(' | ')} ${dialog}`;
  throw new Stuck(message, () => Boolean(find()));
}

const QUERIES = [
  'queryAllByTestId',
  'queryAllByPlaceholderText',
  'queryAllByLabelText',
  'queryAllByText',
] as const;

/** By test identifier, placeholder, label or text. Of several, the last is the one in front. */
function shown(words: Words) {
  for (const query of QUERIES) {
    const element = screen[query](words).at(-1);
    if (element) return element;
  }
  return undefined;
}

export const see = (words: Words) => until(words, () => shown(words));

export const reach = (name: RouteName) =>
  until(name, () => navigationRef.isReady() && navigationRef.getCurrentRoute()?.name === name);

/** Something that happens to the app, and the moment that it takes to react. */
export async function happen(event: () => unknown) {
  await beginStep();
  await act(async () => void (await event()));
  await pass(400);
}

export async function open<Name extends RouteName>(name: Name, params?: RouteTable[Name]) {
  await until('the tabs', () => navigationRef.isReady());
  await happen(() => navigationRef.dispatch(CommonActions.navigate(name, params)));
}

const operate = (control: Words, act: (element: Element) => Promise<unknown>) =>
  perform({
    isPossible: () => shown(control),
    async perform() {
      await layoutEngine.reachFor(await see(control));
      await beginStep();
      // What was on its way out has gone by now, and another may have that name.
      await act(await see(control));
    },
  });

export async function press(...controls: Words[]) {
  for (const control of controls)
    await operate(control, async (element) => {
      await fireEvent.press(element);
      await pass(400);
    });
}

export async function type(field: Words, text: string) {
  const element = await see(field);
  await layoutEngine.reachFor(element);
  await fireEvent.changeText(element, text);
}

export const submit = (field: Words) => operate(field, (element) => fireEvent(element, 'submitEditing'));

export const turn = (control: Words, isOn: boolean) =>
  operate(control, (element) => fireEvent(element, 'valueChange', isOn));

/** Presses a button of the system's alert. */
export function answer(button: string) {
  const isThere = () => simulatedDialogs.front()?.buttons.some(({ text }) => text === button);
  return perform({
    isPossible: isThere,
    async perform() {
      await until(button, isThere);
      await happen(() => simulatedDialogs.press(button));
    },
  });
}

/** Holds the camera over a code. */
export const scan = (code: string) =>
  perform({ isPossible: () => true, perform: () => happen(() => simulatedCamera.scan(code)) });
