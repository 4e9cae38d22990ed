import { network } from '@tarvo/platform/network';
import { useEffect, useState } from 'react';

const PATIENCE_MS = 4000;

/**
 * For what the traveller can do without: the work's result, or nothing as soon as it fails, the phone is offline or the
 * backend has been silent for a few seconds. The work goes on, but nobody waits with it.
 */
export function unlessStalled<Result>(work: Promise<Result>, patienceMs = PATIENCE_MS) {
  return new Promise<Result | undefined>((resolve) => {
    const timer = setTimeout(() => resolve(undefined), patienceMs);
    const unsubscribe = network.subscribe((isConnected) => {
      if (isConnected === false) resolve(undefined);
    });
    work
      .then(resolve, () => resolve(undefined))
      .finally(() => {
        clearTimeout(timer);
        unsubscribe();
      });
  });
}

/** The same for a screen that draws: whether it is still worth waiting for. */
export function useIsWorthWaiting(isFetching: boolean, patienceMs = PATIENCE_MS) {
  const [isStalled, setIsStalled] = useState(false);
  if (!isFetching && isStalled) setIsStalled(false);
  useEffect(() => {
    if (!isFetching) return;
    const timer = setTimeout(() => setIsStalled(true), patienceMs);
    return () => clearTimeout(timer);
  }, [isFetching, patienceMs]);
  return isFetching && !isStalled;
}
