/*
 * Reads the app's state from React Native, narrowed to the three values of `AppActivity` both when
 * asked and when it changes.
 */
import { AppState, type AppStateStatus } from 'react-native';
import type { AppActivity, AppStatePort } from './types';

/**
 * Anything else, such as "unknown", counts as not in front.
 */
const activityOf = (status: AppStateStatus): AppActivity =>
  status === 'active' || status === 'background' ? status : 'inactive';

export const appState: AppStatePort = {
  current: () => activityOf(AppState.currentState),
  subscribe(listener) {
    const subscription = AppState.addEventListener('change', (status) => listener(activityOf(status)));
    return () => subscription.remove();
  },
};
