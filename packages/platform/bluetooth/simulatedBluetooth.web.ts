import { simulatedEvent, simulatedValue } from '../simulator/simulatedValue';
import type { AdapterState } from './types';

export interface SimulatedTag {
  /** What the tag advertises; also its Bluetooth address here. */
  name: string;
  tagId: string;
  version: string;
  isInRange: boolean;
}

const tag = (number: number, version: string, isInRange: boolean): SimulatedTag => ({
  name: `LGP-000${number}`,
  tagId: `20000000000${number}`,
  version,
  isInRange,
});

/** The sandbox's tag service knows these, by the same names and ids. */
const TAGS = [
  tag(1, '1.0.0', true),
  tag(2, '1.2.0', false),
  tag(3, '1.1.0', false),
  tag(4, '1.2.0', true),
  tag(5, '1.0.0', true),
  tag(6, '1.0.0', true),
  tag(7, '1.2.0', true),
];

const tags = simulatedValue(TAGS, 'bluetooth.tags');
const connected = simulatedValue<string[]>([], 'bluetooth.connected');
export const notifications = simulatedEvent<{ name: string; frame: Uint8Array }>();

export const simulatedBluetooth = {
  adapter: simulatedValue<AdapterState>('poweredOn', 'bluetooth.adapter'),
  tags,
  /** The names of the connected tags. A connection is the system's, so it outlasts the app. */
  connected,
  hasWrongKey: simulatedValue(false),
  refusesConnections: simulatedValue(false),
  activationWord: simulatedValue('YS'),
  /** One character for each step; "0" is a pass. */
  selfTest: simulatedValue('00000000'),
  /** Null: the tags stay silent. */
  answerDelayMs: simulatedValue<number | null>(50),
  changeTag(name: string, change: Partial<SimulatedTag>) {
    tags.set(tags.get().map((each) => (each.name === name ? { ...each, ...change } : each)));
    if (change.isInRange === false) simulatedBluetooth.disconnect(name);
  },
  keepInRange(names: string[]) {
    for (const { name } of tags.get())
      simulatedBluetooth.changeTag(name, { isInRange: names.includes(name) });
  },
  /** One tag, or all. */
  disconnect: (name?: string) => connected.set(connected.get().filter((each) => name && each !== name)),
  /** Sends any frame, asked for or not. */
  notify: (name: string, bytes: ArrayLike<number>) =>
    notifications.emit({ name, frame: Uint8Array.from(bytes) }),
};

simulatedBluetooth.adapter.subscribe((state) => {
  if (state !== 'poweredOn') simulatedBluetooth.disconnect();
});
