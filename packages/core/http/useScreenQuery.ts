import { NavigationContext } from '@react-navigation/native';
import { type QueryKey, type UseQueryOptions, useQuery, useQueryClient } from '@tanstack/react-query';
import { useContext, useEffect, useEffectEvent } from 'react';
import { ASK_AGAIN_MS, isUnanswered } from './queryClient';

/** A query that, while unanswered, is asked again each minute that its screen is in front, and when it returns there. */
export function useScreenQuery<Answer, Failure, Data, Key extends QueryKey>(
  options: UseQueryOptions<Answer, Failure, Data, Key>,
) {
  const queryClient = useQueryClient();
  const navigation = useContext(NavigationContext);

  const askAgain = useEffectEvent(
    () =>
      void queryClient.refetchQueries(
        { queryKey: options.queryKey, exact: true, predicate: isUnanswered },
        { cancelRefetch: false },
      ),
  );
  useEffect(() => navigation?.addListener('focus', () => askAgain()), [navigation]);

  return useQuery({
    refetchInterval: (query) => isUnanswered(query) && (navigation?.isFocused() ?? true) && ASK_AGAIN_MS,
    ...options,
  });
}
