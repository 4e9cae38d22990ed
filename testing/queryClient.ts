import { initializeQueryClient } from '@tarvo/core/http/queryClient';

let current: ReturnType<typeof initializeQueryClient> | undefined;

/**
 * The app's query client, but one that retries without a pause and leaves no timers behind. It renders on every
 * change, because a test reads a hook's state after the render, too late for the cache to know what it needs.
 */
export function testQueryClient() {
  if (current) return current;
  current = initializeQueryClient();
  const { queries, mutations } = current.getDefaultOptions();
  current.setDefaultOptions({
    queries: {
      ...queries,
      retryDelay: 0,
      notifyOnChangeProps: 'all',
      gcTime: Infinity,
    },
    mutations: { ...mutations, gcTime: Infinity },
  });
  return current;
}

export function discardQueryClient() {
  current?.clear();
  current = undefined;
}
