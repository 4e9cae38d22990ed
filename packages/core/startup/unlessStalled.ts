import { network } from '@tarvo/platform/network';

const SPLASH_PATIENCE_MS = 10_000;

/**
 * The work's result, or nothing as soon as the phone is offline or the backend has been silent for too long. The work
 * goes on, waiting for the network and retrying, but the splash must not wait with it.
 */
export function unlessStalled<Result>(work: Promise<Result>) {
  return new Promise<Result | undefined>((resolve, reject) => {
    const timer = setTimeout(() => resolve(undefined), SPLASH_PATIENCE_MS);
    const unsubscribe = network.subscribe((isConnected) => {
      if (isConnected === false) resolve(undefined);
    });
    work.then(resolve, reject).finally(() => {
      clearTimeout(timer);
      unsubscribe();
    });
  });
}
