/*
 * Decides whether the flight tracking banner shows and shares the verdict through
 * `showTrackFlightBannerAtom`. Dismissing turns that atom off at once, notes the fact in memory
 * and stores the time. The verdict is not renewed by itself: `shouldShowFlightTrackingTip` returns
 * nothing and has to be called to update the atom.
 */
import { mendAs, mendMap } from '@tarvo/api/mend';
import type { ImageBanner } from '@tarvo/api/records';
import { atom, useAtomValue, useStore } from 'jotai';
import { HOUR_MS } from '../../dates/units';
import type { LanguageCode } from '../../language/languages';
import { createJSONStorage } from '../../storage/createJSONStorage';
import { mmkvStorage } from '../../storage/mmkvStorage';
import { persistedAtom } from '../../storage/persistedAtom';

const DISMISSED_AT_KEY = 'dismissalDateTimestamp';

export const trackFlightBannerAtom = persistedAtom<Partial<Record<LanguageCode, ImageBanner | null>>>(
  'trackFlightBanner',
  {},
  createJSONStorage(mendMap(mendAs('ImageBanner?'))),
);

export const showTrackFlightBannerAtom = atom(false);

/** Any entry hides the banner. The app itself never writes one. */
export const gatesAtom = persistedAtom<unknown[]>('gates', []);

/**
 * Kept in memory only, so a restart of the app clears it.
 */
const wasDismissedInThisRunAtom = atom(false);

export function useTrackFightBanner(banner?: ImageBanner | null) {
  const store = useStore();
  const gates = useAtomValue(gatesAtom);

  function isDue() {
    if (!banner || gates.length > 0) return false;
    // With no hours set, or 0, a dismissal lasts until the app restarts, and the stored time is
    // not consulted.
    if (!banner.reappearAfterHours) return !store.get(wasDismissedInThisRunAtom);
    const dismissedAt = Number.parseInt(mmkvStorage.getItem(DISMISSED_AT_KEY) ?? '', 10);
    // No readable time counts as never dismissed. With 12 hours set, a dismissal at 08:00 makes
    // the banner due from 20:00 on.
    return Number.isNaN(dismissedAt) || Date.now() >= dismissedAt + banner.reappearAfterHours * HOUR_MS;
  }

  function setFlightTrackingTipDismissalDateTimestamp(time = 0) {
    store.set(wasDismissedInThisRunAtom, true);
    store.set(showTrackFlightBannerAtom, false);
    mmkvStorage.setItem(DISMISSED_AT_KEY, String(time));
  }

  return {
    shouldShowFlightTrackingTip: () => store.set(showTrackFlightBannerAtom, isDue()),
    setFlightTrackingTipDismissalDateTimestamp,
  };
}
