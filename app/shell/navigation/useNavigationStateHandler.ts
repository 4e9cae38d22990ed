/*
 * Reduces each navigation state to its top route and the screen focused inside it, and keeps both
 * in a ref to compare with the next state. The keyboard handling runs at each state, the log only
 * for another screen, and the feedback count only for another top route, so moves within one stack
 * are logged but not counted.
 */
import type { NavigationState } from '@react-navigation/native';
import { isLastGeneralFeedbackRequestDateOutdate } from '@tarvo/core/domains/feedback/lastRequestDate';
import { increaseScreensShownCount } from '@tarvo/core/domains/feedback/screensShownCount';
import { logUserAction } from '@tarvo/core/logging/crashLog';
import { useRef } from 'react';
import { navigationAvoidSoftInputManager } from './navigationAvoidSoftInputManager';

/** The focused screen of the navigator that the route holds, or else the route itself. */
function screenNameOf({ name, state }: NavigationState['routes'][number]) {
  // A nested state may still lack its index, and its last route is then taken as the focused one.
  return state?.routes[state.index ?? state.routes.length - 1]?.name ?? name;
}

/**
 * The first route seen is no move, and neither entering nor leaving onboarding counts.
 */
const isCountedMove = (from: string | undefined, to: string) =>
  from !== undefined && from !== to && ![from, to].includes('OnboardingStack');

/** Follows the navigation for the crash log, the keyboard avoidance and the feedback prompt. */
export function useNavigationStateHandler(isEnabled: boolean) {
  const previous = useRef<{ route?: string; screen?: string }>({});

  return (state: NavigationState | undefined) => {
    const route = state?.routes[state.index];
    if (!isEnabled || !route) return;

    const screen = screenNameOf(route);
    navigationAvoidSoftInputManager.handleNavigationStateChange(screen);
    if (screen !== previous.current.screen) logUserAction(`Navigated to screen "${screen}"`, 'App');
    if (isCountedMove(previous.current.route, route.name) && isLastGeneralFeedbackRequestDateOutdate()) {
      increaseScreensShownCount();
    }
    previous.current = { route: route.name, screen };
  };
}
