/*
 * Renews flights and content on two separate timers, each of which counts from the last change of
 * its own data. One ref, kept up to date by the app state, holds back both kinds of renewal in the
 * background. A second ref keeps flight syncs from overlapping, whether they come from the timer,
 * a reconnection or the caller. The timers themselves skip a tick while offline.
 */
import { getQvxToday } from '@tarvo/core/dates/homeTexts';
import { useOnAppStateChange } from '@tarvo/core/device/useAppState';
import { useOnReconnect } from '@tarvo/core/device/useOnReconnect';
import { useInitializeCarousel, useInitializePage } from '@tarvo/core/domains/content/loaders';
import { useContentfulGetExploreNearbyQuery } from '@tarvo/core/domains/content/queries/promotions';
import { contentfulCarouselAtom, contentfulPagesAtom } from '@tarvo/core/domains/content/stores';
import { flightsAtom } from '@tarvo/core/domains/flights/flightAtoms';
import { getDistinctScheduledDates, syncFlights } from '@tarvo/core/domains/flights/syncFlights';
import { personaAtom } from '@tarvo/core/domains/home/personas/personaAtom';
import { useInitializePersona } from '@tarvo/core/domains/home/personas/useInitializePersona';
import { nearbyCarouselAtom } from '@tarvo/core/domains/shops/nearbyCarouselAtom';
import { atom, useSetAtom } from 'jotai';
import { type RefObject, useEffect, useRef } from 'react';
import { useRefreshTimer } from './useRefreshTimer';

const FLIGHT_SYNC_MS = 121_000;
const CONTENT_RELOAD_MS = 600_000;

/** Not the records: an open flight is polled, and would put off the renewal of all the others for ever. */
const FLIGHT_DATA = [atom((get) => get(flightsAtom).byDate)];
/**
 * Declared outside the hook since `useRefreshTimer` has the array among its effect's dependencies:
 * a new one at each render would resubscribe each time.
 */
const CONTENT_DATA = [contentfulCarouselAtom, contentfulPagesAtom, personaAtom];

function useContentReload(isInForeground: RefObject<boolean>) {
  const loaders = [useInitializeCarousel(), useInitializePage(), useInitializePersona()];
  const [, { status: nearbyStatus, refetch: refetchNearby }] = useContentfulGetExploreNearbyQuery();
  const setNearby = useSetAtom(nearbyCarouselAtom);

  // The three loaders run side by side without being awaited, so none holds up the nearby places.
  // A failed nearby request leaves the places already stored as they are.
  async function reload() {
    if (!isInForeground.current) return;
    for (const [, , initialize] of loaders) void initialize(true);
    const nearby = await refetchNearby();
    if (nearby.isSuccess) setNearby(nearby.data.data.data ?? null);
    else console.warn('Error syncing nearby data', nearby.error?.message);
  }

  const restart = useRefreshTimer(() => void reload(), CONTENT_RELOAD_MS, CONTENT_DATA);
  // The nearby query is not among the watched atoms. Its first outcome, success or failure,
  // therefore restarts the period here, so that the reload comes a full ten minutes after it.
  useEffect(() => {
    if (nearbyStatus !== 'pending') restart();
  }, [nearbyStatus, restart]);
}

/** Keeps the data behind the home screen fresh while the app is in use. */
export function useMainScheduler() {
  // Refs, since timer callbacks must read the current value and a change needs no render.
  const isInForeground = useRef(true);
  const isSyncing = useRef(false);

  useOnAppStateChange((state) => {
    // iOS passes through `inactive` during brief interruptions, so that state leaves the flag as
    // it was.
    if (state !== 'inactive') isInForeground.current = state === 'active';
  });

  /** A sync that comes while another runs is dropped. */
  async function manualSync(dates?: string[]) {
    // Check and mark happen before the first `await`, so two calls in a row cannot both get
    // through. A dropped call resolves at once, without fresh data.
    if (!isInForeground.current || isSyncing.current) return;
    isSyncing.current = true;
    await syncFlights(dates);
    isSyncing.current = false;
  }

  useRefreshTimer(() => void manualSync(), FLIGHT_SYNC_MS, FLIGHT_DATA);
  // Today alone is asked for here; the other held days wait for the timer.
  useOnReconnect(() => void manualSync([getQvxToday()]));
  useContentReload(isInForeground);

  return { getDistinctScheduledDates, manualSync };
}
