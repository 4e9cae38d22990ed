import { type Action, addListener, initial, setItems } from 'expo-quick-actions';
import type { QuickActionIcon, QuickActionsPort } from './types';

const SYSTEM_SYMBOLS: Record<QuickActionIcon, Action['icon']> = {
  icBoardingPassScan: 'symbol:barcode.viewfinder',
  icQuickActionMap: 'symbol:map',
  icQuickActionFlight: 'symbol:airplane',
};

let launchAction = initial;

export const QuickActions: QuickActionsPort = {
  setShortcutItems: (items) =>
    setItems(
      items.map(({ type, title, icon, userInfo }) => ({
        id: type,
        title,
        icon: SYSTEM_SYMBOLS[icon],
        params: userInfo,
      })),
    ),
  async popInitialAction() {
    const action = launchAction;
    launchAction = undefined;
    return action && { type: action.id };
  },
  subscribe(listener) {
    const subscription = addListener((action) => listener({ type: action.id }));
    return () => subscription.remove();
  },
};
