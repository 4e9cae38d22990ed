import { onlineManager, QueryClient } from '@tanstack/react-query';
import { network } from '@tarvo/platform/network';
import { isAxiosError } from 'axios';
import { answerOf } from './failure';

const GATEWAY_TIMEOUT = 504;

/** A refresh that nobody answered counts too, whatever is known from before. A refusal is an answer. */
export const needsAnswer = ({ state }: { state: { status: string; error: unknown } }) =>
  state.status === 'error' && !answerOf(state.error);

/**
 * Only what failed at once may soon do better. Whoever waits has spent a whole time-out on a silent backend already, and
 * without a line the next try is made when that comes back.
 */
function isWorthAnotherTry(failures: number, error: Error) {
  if (failures > 0 || !isAxiosError(error) || answerOf(error)) return false;
  if (error.response) return error.response.status !== GATEWAY_TIMEOUT;
  return error.code === 'ERR_NETWORK' && onlineManager.isOnline();
}

export function initializeQueryClient() {
  onlineManager.setEventListener((setOnline) => {
    setOnline(network.isConnected() === true);
    return network.subscribe((isConnected) => setOnline(isConnected === true));
  });

  const queryClient = new QueryClient({
    defaultOptions: {
      queries: {
        networkMode: 'offlineFirst',
        retry: isWorthAnotherTry,
        // `useScreenQuery` does better: it asks again without showing the page as loading.
        refetchOnWindowFocus: false,
        refetchOnReconnect: false,
      },
      // Offline a write fails at once. Parked, it would go out long after the traveller gave up or cancelled.
      mutations: { networkMode: 'always' },
    },
  });
  // Questions that wait for the line go on at once. The client itself would first await the writes that are parked.
  onlineManager.subscribe((isOnline) => {
    if (isOnline) queryClient.getQueryCache().onOnline();
  });
  return queryClient;
}
