import { CommonActions } from '@react-navigation/native';
import { navigationRef } from '@tarvo/core/navigation/navigationRef';
import type { RouteName, RouteTable } from '@tarvo/core/navigation/routes';
import { simulatedDialogs } from '@tarvo/platform/simulator/dialogs';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { beginStep, leaveIfAsked } from './interruptions';
import { drawnTexts, look } from './seen';
import { pass } from './wholeApp';

type Words = string | RegExp;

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

export async function until<Found>(what: Words, find: () => Found | null | undefined | false) {
  for (const ms of WAITS_MS) {
    if (ms > 0) await pass(ms);
    look();
    leaveIfAsked();
    const found = find();
    if (found) return found;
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

export async function press(...controls: Words[]) {
  for (const control of controls) {
    const element = await see(control);
    await beginStep();
    await fireEvent.press(element);
    await pass(400);
  }
}

export const type = async (field: Words, text: string) => fireEvent.changeText(await see(field), text);

export async function submit(field: Words) {
  const element = await see(field);
  await beginStep();
  await fireEvent(element, 'submitEditing');
}

export async function turn(control: Words, isOn: boolean) {
  const element = await see(control);
  await beginStep();
  await fireEvent(element, 'valueChange', isOn);
}

/** Presses a button of the system's alert. */
export async function answer(button: string) {
  await until(button, () => simulatedDialogs.front()?.buttons.some(({ text }) => text === button));
  await happen(() => simulatedDialogs.press(button));
}
