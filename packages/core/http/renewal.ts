import type { Query, QueryClient } from '@tanstack/react-query';
import { noop } from 'es-toolkit';
import { operationOf } from '../auth/personalQueries';
import { answerOf } from './failure';
import { needsAnswer } from './queryClient';

/**
 * Asks again aside: the page must not show as loading, which would take away what is being read or filled in. What has
 * never been asked is left alone: it is switched off, perhaps for want of what it is to ask for.
 */
export async function renew(queryClient: QueryClient, query: Query) {
  const { queryKey, state, options } = query;
  const { queryFn } = options;
  if (!query.isFetched() || state.fetchStatus !== 'idle' || typeof queryFn !== 'function') return;
  try {
    const answer = await queryClient.fetchQuery({
      queryKey: [...queryKey, 'renewal'],
      queryFn: (context) => queryFn({ ...context, queryKey }),
      retry: false,
      staleTime: 0,
      gcTime: 0,
    });
    // Whatever has changed it meanwhile knows better.
    if (query.state === state || needsAnswer(query)) queryClient.setQueryData<unknown>(queryKey, answer);
  } catch (error) {
    // A refusal is an answer too, and the page has to know of it.
    if (answerOf(error) && !answerOf(state.error)) query.fetch().catch(noop);
  }
}

/** For what has probably changed: asks again wherever a screen holds the answer of such an operation. */
export function renewOperations(queryClient: QueryClient, names: RegExp) {
  for (const query of queryClient.getQueryCache().getAll())
    if (query.getObserversCount() > 0 && names.test(operationOf(query.queryKey)))
      void renew(queryClient, query);
}
