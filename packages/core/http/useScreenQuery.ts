import { type QueryKey, type UseQueryOptions, useQuery, useQueryClient } from '@tanstack/react-query';
import { useAnotherTry } from '../device/useAnotherTry';
import { answerOf } from './failure';
import { needsAnswer } from './queryClient';

/**
 * A query that is asked again by itself while nobody has answered it: when the line, the app or its screen comes back, and
 * each minute that the screen is in front.
 */
export function useScreenQuery<Answer, Failure = Error, Data = Answer, Key extends QueryKey = QueryKey>(
  options: UseQueryOptions<Answer, Failure, Data, Key>,
) {
  const queryClient = useQueryClient();
  const query = useQuery(options);

  // Asked aside: the page must not show as loading, which would take a half-filled form away.
  async function askAgain() {
    const { queryKey, queryFn } = options;
    const held = queryClient.getQueryCache().find({ queryKey, exact: true });
    if (!held || !needsAnswer(held) || typeof queryFn !== 'function') return;
    const answer = await queryClient.fetchQuery({
      queryKey: [...queryKey, 'asked again'],
      queryFn: (context) => queryFn({ ...context, queryKey }),
      retry: false,
      staleTime: 0,
      gcTime: 0,
    });
    if (needsAnswer(held)) queryClient.setQueryData<unknown>(queryKey, answer);
  }
  /** A refusal is an answer too, and the page has to know of it. */
  function handleFailure(error: unknown) {
    if (answerOf(error)) void query.refetch();
  }
  useAnotherTry(query.isError, () => void askAgain().catch(handleFailure));

  return query;
}
