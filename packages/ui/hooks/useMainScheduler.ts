import { getQvxToday } from '@tarvo/core/dates/homeTexts';
import { useOnAppStateChange } from '@tarvo/core/device/useAppState';
import { useOnReconnect } from '@tarvo/core/device/useOnReconnect';
import { flightsAtom } from '@tarvo/core/flights/flightAtoms';
import { getDistinctScheduledDates, syncFlights } from '@tarvo/core/flights/syncFlights';
import { i18n } from '@tarvo/core/language/engine';
import { network } from '@tarvo/platform/network';
import { type Atom, useStore } from 'jotai';
import { useCallback, useEffect, useRef } from 'react';
import { useInterval } from './useInterval';

const FLIGHT_SYNC_MS = 121_000;

const FLIGHT_DATA = [flightsAtom];

/**
 * Runs while online, a period after the data, the language or the network last changed. It follows them without
 * rendering, since its host is the whole home screen.
 */
function useRefreshTimer(refresh: () => void, periodMs: number, data: Atom<unknown>[]) {
  const store = useStore();
  const latest = useRef(refresh);
  useEffect(() => {
    latest.current = refresh;
  });

  const tick = useCallback(() => {
    if (network.isConnected()) latest.current();
  }, []);
  const [restart] = useInterval(tick, periodMs);

  useEffect(() => {
    const stops = [network.subscribe(restart), ...data.map((atom) => store.sub(atom, restart))];
    i18n.on('languageChanged', restart);
    return () => {
      for (const stop of stops) stop();
      i18n.off('languageChanged', restart);
    };
  }, [store, data, restart]);
}

/** Keeps the data behind the home screen fresh while the app is in use. */
export function useMainScheduler() {
  const isInForeground = useRef(true);
  const isSyncing = useRef(false);

  useOnAppStateChange((state) => {
    if (state !== 'inactive') isInForeground.current = state === 'active';
  });

  /** A sync that comes while another runs is dropped. */
  async function manualSync(dates?: string[]) {
    if (!isInForeground.current || isSyncing.current) return;
    isSyncing.current = true;
    await syncFlights(dates);
    isSyncing.current = false;
  }

  useRefreshTimer(() => void manualSync(), FLIGHT_SYNC_MS, FLIGHT_DATA);
  useOnReconnect(() => void manualSync([getQvxToday()]));

  return { getDistinctScheduledDates, manualSync };
}
