import { i18n } from '@tarvo/core/language/engine';
import { useLatest } from '@tarvo/core/storage/useLatest';
import { network } from '@tarvo/platform/network';
import { type Atom, useStore } from 'jotai';
import { useCallback, useEffect } from 'react';
import { useInterval } from './useInterval';

/**
 * Runs while online, a period after the data, the language or the network last changed. It follows them without
 * rendering, since its host is the whole home screen.
 */
export function useRefreshTimer(refresh: () => void, periodMs: number, data: Atom<unknown>[]) {
  const store = useStore();
  const latest = useLatest(refresh);
  const tick = useCallback(() => {
    if (network.isConnected()) latest.current();
  }, [latest]);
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
