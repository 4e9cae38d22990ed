import { MutationCache, onlineManager, QueryClient } from '@tanstack/react-query';
import { network } from '@tarvo/platform/network';

/** An operation that was not asked to throw resolves with its failure in `error`. */
function failOnCarriedError(result: unknown) {
  if (typeof result === 'object' && result !== null && 'error' in result && result.error) throw result.error;
}

export function initializeQueryClient() {
  onlineManager.setEventListener((setOnline) => {
    setOnline(network.isConnected() === true);
    return network.subscribe((isConnected) => setOnline(isConnected === true));
  });

  return new QueryClient({
    defaultOptions: {
      // A phone has no window to focus, so the browser must not refetch on it either.
      queries: { networkMode: 'offlineFirst', refetchOnWindowFocus: false },
      // Offline a write fails at once. Parked, it would go out long after the traveller gave up or cancelled.
      mutations: { networkMode: 'always' },
    },
    mutationCache: new MutationCache({ onSuccess: failOnCarriedError }),
  });
}
