import { network } from '@tarvo/platform/network';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useOnForeground } from '../device/useAppState';
import { useOnReconnect } from '../device/useOnReconnect';

const FIRST_PAUSE_MS = 15_000;
const LONGEST_PAUSE_MS = 600_000;

const waiting = new Set<() => void>();

/** For a traveller who asks for it. */
export function askAgainNow() {
  for (const ask of waiting) ask();
}

/**
 * For what the app needs as long as it runs. Once the given function has been called, it is called until `ask` says that
 * everything was answered: after a pause that grows, and at once when the line or the app comes back.
 */
export function useUntilAnswered(ask: () => Promise<boolean>) {
  const [failures, setFailures] = useState(0);
  const underWay = useRef<Promise<void>>(undefined);

  async function run() {
    // Offline every request would fail, and the line's return brings the next call.
    const isAnswered = network.isConnected() !== false && (await ask().catch(() => false));
    setFailures((count) => (isAnswered ? 0 : count + 1));
  }
  function askOnce() {
    underWay.current ??= run().finally(() => {
      underWay.current = undefined;
    });
    return underWay.current;
  }
  function askAgain() {
    if (failures > 0) void askOnce();
  }

  const onPauseOver = useEffectEvent(askAgain);
  useEffect(() => {
    if (failures === 0) return;
    const pause = Math.min(FIRST_PAUSE_MS * 2 ** (failures - 1), LONGEST_PAUSE_MS);
    const ask = () => onPauseOver();
    const timer = setTimeout(ask, pause);
    waiting.add(ask);
    return () => {
      clearTimeout(timer);
      waiting.delete(ask);
    };
  }, [failures]);
  useOnReconnect(askAgain);
  useOnForeground(askAgain);

  return askOnce;
}
