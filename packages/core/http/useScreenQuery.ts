import {
  type Query,
  type QueryKey,
  type UseQueryOptions,
  useQuery,
  useQueryClient,
} from '@tanstack/react-query';
import { useAnotherTry } from '../device/useAnotherTry';
import { useOnReturn } from '../device/useOnReturn';
import { needsAnswer } from './queryClient';
import { renew } from './renewal';

/** After a glance at another app or page nothing is asked again. */
const OLD_MS = 60_000;

function isOld({ state }: Query) {
  const answeredAt = Math.max(state.dataUpdatedAt, state.errorUpdatedAt);
  return answeredAt > 0 && Date.now() - answeredAt > OLD_MS;
}

/** Renews what the query holds, unless the screen itself asks for it at the same moment. */
export function useRenewal(queryKey: QueryKey) {
  const queryClient = useQueryClient();
  return async (isNeeded = (_held: Query) => true) => {
    // What the screen asks for comes first.
    await Promise.resolve();
    const held = queryClient.getQueryCache().find({ queryKey });
    if (held && isNeeded(held)) await renew(queryClient, held);
  };
}

/**
 * A query whose answer stays true: unless it is static, an old one is renewed when the line, the app or its screen comes
 * back. So is what nobody has answered, which is also asked for each minute that the screen is in front.
 */
export function useScreenQuery<Answer, Failure = Error, Data = Answer, Key extends QueryKey = QueryKey>(
  options: UseQueryOptions<Answer, Failure, Data, Key>,
) {
  const query = useQuery(options);
  const { queryKey, staleTime } = options;
  const renewHeld = useRenewal(queryKey);

  const renewIfNeeded = () =>
    void renewHeld((held) => needsAnswer(held) || (isOld(held) && staleTime !== 'static'));
  const isUnanswered = needsAnswer({ state: query });
  useAnotherTry(isUnanswered, renewIfNeeded);
  useOnReturn(() => {
    if (!isUnanswered) renewIfNeeded();
  });

  return query;
}
