/*
 * Decides what a press on a tab does and what happens when a tab gains focus. A press either opens
 * the quick menu in a modal or navigates to the tab, and starts a performance trace if that tab is
 * not yet in front. The focus event then stops the trace and, away from Flights, clears the flight
 * filter.
 */
import { CommonActions, type NavigationAction, type Route } from '@react-navigation/native';
import { logAnalyticsFailure } from '@tarvo/core/analytics/logAnalyticsFailure';
import { registerPerformanceTrace, stopPerformanceTrace } from '@tarvo/core/analytics/traceRegistry';
import { PERFORMANCE_TRACES } from '@tarvo/core/analytics/traces';
import { useTrackingHelper } from '@tarvo/core/analytics/useTrackingHelper';
import { isLastGeneralFeedbackRequestDateOutdate } from '@tarvo/core/domains/feedback/lastRequestDate';
import { increaseScreensShownCount } from '@tarvo/core/domains/feedback/screensShownCount';
import { resetFlightFilter } from '@tarvo/core/domains/schedules/flights/filter/filterState';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { logUserAction } from '@tarvo/core/logging/crashLog';
import { useModal } from '@tarvo/ui/providers/modal/modalContext';
import { TarvoTabBarMenuModalContent } from './TarvoTabBarMenuModalContent';

/**
 * Just the two methods used here, so a plain object can take the navigator's place in a test.
 */
interface TabNavigation {
  isFocused(): boolean;
  dispatch(action: NavigationAction): void;
}

const { SCREEN_NAVIGATION } = PERFORMANCE_TRACES;

/** The bar only reports presses. What they do is decided here. */
export function useTabListeners() {
  const { t } = useSprintfTranslation();
  const { isModalOpen, openModal } = useModal();
  const { logButtonClick } = useTrackingHelper();
  const logTap = (buttonName: string) => logButtonClick({ buttonName, firebase: { eventType: 'tap' } });

  function openQuickMenu() {
    // Keeps a further press from opening a second menu over an open modal.
    if (isModalOpen) return;
    logUserAction('Pressed "Tarvo" button', 'BottomTab');
    logTap('QVX');
    openModal(<TarvoTabBarMenuModalContent />, {
      title: t('tabbar_quick_menu'),
      showHeader: false,
      transparent: true,
    });
  }

  function openTab({ name, params }: Route<string>, navigation: TabNavigation) {
    logUserAction(`Pressed "${name}" button`, 'BottomTab');
    // The tab in front gets no focus event, which would leave its trace running.
    if (!navigation.isFocused()) {
      registerPerformanceTrace(SCREEN_NAVIGATION, { screenName: name })
        ?.trace.start()
        .catch(logAnalyticsFailure);
    }
    // Flights is given its type whatever params the route holds; other tabs get their own params
    // back.
    navigation.dispatch(CommonActions.navigate(name, name === 'Flights' ? { type: 'flight' } : params));
    logTap(name);
    if (isLastGeneralFeedbackRequestDateOutdate()) increaseScreensShownCount();
  }

  // The navigator calls this for each route, so both handlers know their tab by `route.name`.
  return ({ route, navigation }: { route: Route<string>; navigation: TabNavigation }) => ({
    tabPress(event: { preventDefault(): void }) {
      // The navigation is dispatched by hand in `openTab`. Without this, React Navigation's
      // default reactions to a tab press, such as a nested stack popping to its top, could run as
      // well.
      event.preventDefault();
      if (route.name === 'QVX') openQuickMenu();
      else openTab(route, navigation);
    },
    focus() {
      // Name and `screenName` must match those given at the start. Focus also arrives without a
      // press, for instance after a navigation from the quick menu.
      stopPerformanceTrace(SCREEN_NAVIGATION, { screenName: route.name });
      if (route.name !== 'Flights') resetFlightFilter();
    },
  });
}
