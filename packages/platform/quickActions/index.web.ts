/*
 * Simulates the shortcuts on an app's icon. The app sets items and pops the launch type through
 * the port, while the exported handle reads and writes that same state from outside. A choice made
 * while the app runs goes straight to subscribers and is not kept.
 */
import { simulateCall } from '../simulator/deviceLog';
import { simulatedEvent, simulatedValue } from '../simulator/simulatedValue';
import type { ChosenShortcut, QuickActionsPort, ShortcutItem } from './types';

const choices = simulatedEvent<ChosenShortcut>();

export const simulatedQuickActions = {
  items: simulatedValue<ShortcutItem[]>([]),
  /** The type of the shortcut by which the app is launched next. */
  launchType: simulatedValue<string | null>(null, 'launchShortcut'),
  choose: (type: string) => choices.emit({ type }),
};

export const QuickActions: QuickActionsPort = {
  async setShortcutItems(items) {
    simulateCall('quickActions.setShortcutItems', items);
    simulatedQuickActions.items.set(items);
  },
  async popInitialAction() {
    simulateCall('quickActions.popInitialAction');
    const type = simulatedQuickActions.launchType.get();
    // Null is stored too, so even after a reload the next pop gives undefined: 'map' is handed out
    // once.
    simulatedQuickActions.launchType.set(null);
    return type ? { type } : undefined;
  },
  subscribe: choices.subscribe,
};
