import { i18n } from '@tarvo/core/language/engine';
import { network } from '@tarvo/platform/network';
import { type Atom, useStore } from 'jotai';
import { useCallback, useEffect, useRef } from 'react';
import { useInterval } from './useInterval';

/**
 * Runs while online, a period after the data, the language or the network last changed. It follows them without
 * rendering, since its host is the whole home screen.
 */
export function useRefreshTimer(refresh: () => void, periodMs: number, data: Atom<unknown>[]) {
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

  return restart;
}
