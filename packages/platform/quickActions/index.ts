import { type Action, addListener, initial, setItems } from 'expo-quick-actions';
import { Platform } from 'react-native';
import { keyValueStore } from '../keyValueStore';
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

/** Of the shortcut that launched the app last. */
const REGISTRATION_KEY = 'launchShortcutRegistration';

let launchAction = initial;

/** Android launches an app that it has ended by the same press again, when it is reopened. Each start registers anew. */
function isRepeated({ params }: Action) {
  const registration = String(params?.registration ?? '');
  if (registration && keyValueStore.get(REGISTRATION_KEY) === registration) return true;
  keyValueStore.set(REGISTRATION_KEY, registration);
  return false;
}

export const QuickActions: QuickActionsPort = {
  setShortcutItems(items) {
    const registration = String(Date.now());
    return setItems(
      items.map(({ type, title, icon, userInfo }) => ({
        id: type,
        title,
        icon: ICONS[icon],
        params: { ...userInfo, registration },
      })),
    );
  },
  async popInitialAction() {
    const action = launchAction;
    launchAction = undefined;
    return action && !isRepeated(action) ? { type: action.id } : undefined;
  },
  subscribe(listener) {
    const subscription = addListener((action) => listener({ type: action.id }));
    return () => subscription.remove();
  },
};
