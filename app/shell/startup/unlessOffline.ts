import { network } from '@tarvo/platform/network';

/**
 * The work's result, or nothing as soon as the phone is offline. A query that fails offline waits for the network
 * before it retries, and the splash must not wait with it.
 */
export function unlessOffline<Result>(work: Promise<Result>) {
  return new Promise<Result | undefined>((resolve, reject) => {
    const unsubscribe = network.subscribe((isConnected) => {
      if (isConnected === false) resolve(undefined);
    });
    work.then(resolve, reject).finally(unsubscribe);
  });
}
