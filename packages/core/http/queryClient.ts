import { focusManager, onlineManager, QueryClient } from '@tanstack/react-query';
import { appState } from '@tarvo/platform/appState';
import { network } from '@tarvo/platform/network';
import { isAxiosError } from 'axios';
import { refusalOf } from './failure';

export const ASK_AGAIN_MS = 60_000;

const GATEWAY_TIMEOUT = 504;

/** Nobody has answered yet. A refusal is an answer, which asking again would not change. */
export const isUnanswered = ({ state }: { state: { status: string; error: unknown } }) =>
  state.status === 'error' && !refusalOf(state.error);

/**
 * Only what failed at once may soon do better. Whoever waits has spent a whole time-out on a silent backend already, and
 * without a line the next try is made when that comes back.
 */
function isWorthAnotherTry(failures: number, error: Error) {
  if (failures > 0 || !isAxiosError(error) || refusalOf(error)) return false;
  if (error.response) return error.response.status !== GATEWAY_TIMEOUT;
  return error.code === 'ERR_NETWORK' && onlineManager.isOnline();
}

export function initializeQueryClient() {
  onlineManager.setEventListener((setOnline) => {
    setOnline(network.isConnected() === true);
    return network.subscribe((isConnected) => setOnline(isConnected === true));
  });
  // A phone has no window to focus. What covers the app for a moment, as a permission prompt does, does not count.
  focusManager.setEventListener((setFocused) => {
    setFocused(appState.current() !== 'background');
    return appState.subscribe((state) => setFocused(state !== 'background'));
  });

  return new QueryClient({
    defaultOptions: {
      queries: {
        networkMode: 'offlineFirst',
        retry: isWorthAnotherTry,
        refetchOnWindowFocus: (query) => isUnanswered(query) && 'always',
      },
      // Offline a write fails at once. Parked, it would go out long after the traveller gave up or cancelled.
      mutations: { networkMode: 'always' },
    },
  });
}
