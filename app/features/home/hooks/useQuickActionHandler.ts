/*
 * Puts shortcuts on the app's icon and opens the matching screen when one is chosen. One table
 * holds the type, title and destination of each, and the type that comes back finds its entry
 * again. Nothing is registered until an effect runs the returned function, whose result is the
 * cleanup for the subscription.
 */
import { translate } from '@tarvo/core/language/engine';
import type { LanguageCode } from '@tarvo/core/language/languages';
import { useLanguage } from '@tarvo/core/language/useLanguage';
import { logError } from '@tarvo/core/logging/crashLog';
import { debugLogger } from '@tarvo/core/logging/debugLogger';
import { navigationRef } from '@tarvo/core/navigation/navigationRef';
import type { TranslationKey } from '@tarvo/i18n/keys';
import { QuickActions } from '@tarvo/platform/quickActions';
import type { ChosenShortcut, QuickActionIcon } from '@tarvo/platform/quickActions/types';
import { useCallback } from 'react';

const debug = debugLogger('tarvo:app:hooks:useQuickActionHandler');

/**
 * These values go out with the items and are compared when a choice comes back. A type that is not
 * in the table is logged and opens nothing.
 */
const QuickActionType = {
  SCAN_BOARDING_PASS: 'com.tarvo.scanboardingpass',
  MAP: 'com.tarvo.map',
  FLIGHT_SEARCH: 'com.tarvo.flightsearch',
} as const;

const SHORTCUTS: {
  type: string;
  title: TranslationKey;
  icon: QuickActionIcon;
  open(): void;
}[] = [
  {
    type: QuickActionType.SCAN_BOARDING_PASS,
    title: 'quick_action_scan_boarding_pass',
    icon: 'icBoardingPassScan',
    open: () => navigationRef.navigate('GeneralStack', { screen: 'FlightScanScreen' }),
  },
  {
    type: QuickActionType.MAP,
    title: 'quick_action_map',
    icon: 'icQuickActionMap',
    open: () => navigationRef.navigate('MapStack'),
  },
  {
    type: QuickActionType.FLIGHT_SEARCH,
    title: 'quick_action_flight_search',
    icon: 'icQuickActionFlight',
    open: () =>
      navigationRef.navigate('BottomTab', {
        screen: 'Flights',
        params: { type: 'flight', isFromHome: true },
      }),
  },
];

/**
 * The titles are translated here, so the platform holds finished text that does not follow a
 * change of language. The open functions stay behind, as the items carry data only.
 */
const itemsIn = (language: LanguageCode) =>
  SHORTCUTS.map(({ type, title, icon }) => ({
    type,
    title: translate(title, language),
    icon,
    userInfo: { url: '' },
  }));

/** The shortcuts on the app's icon. They are pressed whichever screen the app was left on. */
export function useQuickActionHandler() {
  const language = useLanguage();

  // Changes with the language, so that the effect which runs it registers the new titles.
  const setQuickActionListener = useCallback(() => {
    // Serves both the subscription and the action that started the app. For the latter there may
    // be none, hence the check.
    function follow(chosen?: ChosenShortcut) {
      if (!chosen) return;
      debug('Quick action triggered:', chosen.type);
      const shortcut = SHORTCUTS.find(({ type }) => type === chosen.type);
      if (shortcut) shortcut.open();
      else debug('Unknown quick action type');
    }

    // Not awaited, so a failed registration is logged while the listener below still gets set up.
    QuickActions.setShortcutItems(itemsIn(language)).catch(logError);
    // Subscribes before asking for the initial action, so a choice made during that request is
    // heard.
    const release = QuickActions.subscribe(follow);
    QuickActions.popInitialAction().then(follow, (error: unknown) =>
      debug('Error handling initial quick action:', error),
    );
    // Ends the subscription alone. The items on the icon are not removed.
    return release;
  }, [language]);

  return { setQuickActionListener };
}
