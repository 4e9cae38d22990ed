import { NavigationContext } from '@react-navigation/native';
import { type QueryKey, type UseQueryOptions, useQuery, useQueryClient } from '@tanstack/react-query';
import { noop } from 'es-toolkit';
import { useContext, useEffect, useEffectEvent } from 'react';
import { useOnForeground } from '../device/useAppState';
import { useOnReconnect } from '../device/useOnReconnect';
import { needsAnswer } from './queryClient';

const ASK_AGAIN_MS = 60_000;

/**
 * A query that is asked again by itself while nobody has answered it: when the line, the app or its screen comes back, and
 * each minute that the screen is in front.
 */
export function useScreenQuery<Answer, Failure = Error, Data = Answer, Key extends QueryKey = QueryKey>(
  options: UseQueryOptions<Answer, Failure, Data, Key>,
) {
  const queryClient = useQueryClient();
  const navigation = useContext(NavigationContext);
  const query = useQuery(options);

  // Asked aside: the page must not show as loading, which would take a half-filled form away.
  const ask = useEffectEvent(async () => {
    const { queryKey, queryFn } = options;
    const held = queryClient.getQueryCache().find({ queryKey, exact: true });
    if (!held || held.isDisabled() || !needsAnswer(held) || typeof queryFn !== 'function') return;
    const answer = await queryClient.fetchQuery({
      queryKey: [...queryKey, 'asked again'],
      queryFn: (context) => queryFn({ ...context, queryKey }),
      retry: false,
      staleTime: 0,
      gcTime: 0,
    });
    if (needsAnswer(held)) queryClient.setQueryData<unknown>(queryKey, answer);
  });
  const askAgain = () => void ask().catch(noop);
  const askInFront = () => {
    if (navigation?.isFocused() ?? true) askAgain();
  };

  const onFocus = useEffectEvent(askAgain);
  const onMinute = useEffectEvent(askInFront);
  useEffect(() => navigation?.addListener('focus', () => onFocus()), [navigation]);
  useEffect(() => {
    if (!query.isError) return;
    const timer = setInterval(() => onMinute(), ASK_AGAIN_MS);
    return () => clearInterval(timer);
  }, [query.isError]);
  useOnReconnect(askAgain);
  useOnForeground(askInFront);

  return query;
}
