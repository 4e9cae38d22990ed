import { openDialogs } from '@tarvo/platform/simulator/dialogs';
import { screen } from '@testing-library/react-native';

export function textsOf(node: unknown): string[] {
  if (typeof node === 'string') return [node];
  const hasChildren = node instanceof Object && 'children' in node;
  return hasChildren && Array.isArray(node.children) ? node.children.flatMap(textsOf) : [];
}

/** Every text that is drawn, on the screens behind too. */
export const drawnTexts = () => textsOf(screen.container);

/** When the traveller first saw each text, in this run of a scene. */
let firstSeen = new Map<string, number>();

export function beginToLook() {
  firstSeen = new Map();
}

/** Notes what is on the phone now. Some messages are gone before a scene ends. */
export function look() {
  const alerts = openDialogs.get().flatMap(({ title, message }) => [title, message ?? '']);
  for (const text of [...drawnTexts(), ...alerts]) if (!firstSeen.has(text)) firstSeen.set(text, Date.now());
}

export const seenTexts = (): ReadonlyMap<string, number> => firstSeen;

export const withoutDigits = (text: string) => text.replace(/\d/g, '');
