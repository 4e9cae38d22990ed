/*
 * Puts a deadline on a promise and keeps a flag that tells whether it ran out. The returned
 * promise settles with the result or with the time-out error, whichever is first. The watched work
 * itself is not cancelled.
 */
import { useEffect, useRef, useState } from 'react';
import { debugLogger } from '../../logging/debugLogger';

const debug = debugLogger('tarvo:core:hooks:usePromiseTimeout');

export class PromiseTimeoutError extends Error {
  override name = 'PromiseTimeoutError';

  constructor() {
    super('Promise timeout');
  }
}

/** Watches one promise at a time: a new one takes the deadline off the last. */
export function usePromiseTimeout() {
  const [isTimeout, setIsTimeout] = useState(false);
  const pendingTimer = useRef<ReturnType<typeof setTimeout>>(undefined);

  // Without this, a deadline could still set state after the component is gone.
  useEffect(() => () => clearTimeout(pendingTimer.current), []);

  function resetPromiseTimeout() {
    debug('resetPromiseTimeout');
    clearTimeout(pendingTimer.current);
    setIsTimeout(false);
  }

  function observePromiseTimeout<Value>(promise: Promise<Value>, milliseconds: number) {
    debug('observePromiseTimeout', milliseconds);
    resetPromiseTimeout();

    return new Promise<Value>((resolve, reject) => {
      const timer = setTimeout(() => {
        debug('Promise timeout, reject with PromiseTimeoutError');
        setIsTimeout(true);
        reject(new PromiseTimeoutError());
      }, milliseconds);
      pendingTimer.current = timer;

      // After a time-out these calls change nothing, because a promise settles only once. Each
      // clears its own timer and not the one in the ref, which may already belong to a newer
      // promise.
      promise.then(
        (value) => {
          debug('Promise success, resolve with original result');
          clearTimeout(timer);
          resolve(value);
        },
        (error) => {
          debug('Promise failed, reject with caught error');
          clearTimeout(timer);
          reject(error);
        },
      );
    });
  }

  return { observePromiseTimeout, resetPromiseTimeout, isTimeout };
}
