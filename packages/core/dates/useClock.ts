import { appState } from '@tarvo/platform/appState';
import { useSyncExternalStore } from 'react';
import { MINUTE_MS } from './units';

/** A timer may fire a little early. */
const MARGIN_MS = 100;

function subscribeToMinutes(onMinute: () => void) {
  let timer: ReturnType<typeof setTimeout>;
  function wait() {
    timer = setTimeout(tick, MINUTE_MS - (Date.now() % MINUTE_MS) + MARGIN_MS);
  }
  function tick() {
    onMinute();
    wait();
  }
  wait();
  // No timer runs while the phone sleeps.
  const unsubscribe = appState.subscribe((state) => state === 'active' && onMinute());
  return () => {
    clearTimeout(timer);
    unsubscribe();
  };
}

/**
 * What `read` makes of the present time, read again every minute and on each return to the foreground.
 * It has to give a text, a number or a boolean that lasts for a minute.
 */
export const useClock = <Value extends string | number | boolean | undefined>(read: () => Value) =>
  useSyncExternalStore(subscribeToMinutes, read);
