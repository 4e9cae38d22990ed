import { type Action, addListener, initial, setItems } from 'expo-quick-actions';
import { Platform } from 'react-native';
import type { QuickActionIcon, QuickActionsPort } from './types';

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
    const subscription = addListener((action) => listener({ type: action.id }));
    return () => subscription.remove();
  },
};
