import { type Action, addListener, initial, setItems } from 'expo-quick-actions';
import { Platform } from 'react-native';
import type { ChosenShortcut, QuickActionIcon, QuickActionsPort } from './types';

/** iOS draws its own symbols; Android takes drawables that the native project holds. */
const ICONS: Record<QuickActionIcon, Action['icon']> = Platform.select({
  ios: {
    icBoardingPassScan: 'symbol:barcode.viewfinder',
    icQuickActionMap: 'symbol:map',
    icQuickActionFlight: 'symbol:airplane',
  },
  default: {
    icBoardingPassScan: 'ic_quick_action_scan',
    icQuickActionMap: 'ic_quick_action_map',
    icQuickActionFlight: 'ic_quick_action_flight',
  },
});

let launchAction = initial;
const listeners = new Set<(shortcut: ChosenShortcut) => void>();

// Never released: after Back, Android starts the app's screen afresh in the same process, and tells of the shortcut
// that did before anyone listens.
addListener((action) => {
  if (listeners.size === 0) launchAction = action;
  for (const listener of [...listeners]) listener({ type: action.id });
});

export const QuickActions: QuickActionsPort = {
  setShortcutItems: (items) =>
    setItems(
      items.map(({ type, title, icon, userInfo }) => ({
        id: type,
        title,
        icon: ICONS[icon],
        params: userInfo,
      })),
    ),
  async popInitialAction() {
    const action = launchAction;
    launchAction = undefined;
    return action && { type: action.id };
  },
  subscribe(listener) {
    listeners.add(listener);
    return () => void listeners.delete(listener);
  },
};
