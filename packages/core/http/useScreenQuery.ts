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

/**
 * A query whose answer stays true: unless it is static, an old one is renewed when the line, the app or its screen comes
 * back. So is what nobody has answered, which is also asked for each minute that the screen is in front.
 */
export function useScreenQuery<Answer, Failure = Error, Data = Answer, Key extends QueryKey = QueryKey>(
  options: UseQueryOptions<Answer, Failure, Data, Key>,
) {
  const queryClient = useQueryClient();
  const query = useQuery(options);
  const { queryKey, staleTime } = options;

  async function renewIfNeeded() {
    // What the screen itself asks for at the same moment comes first.
    await Promise.resolve();
    const held = queryClient.getQueryCache().find({ queryKey, exact: true });
    if (held && (needsAnswer(held) || (isOld(held) && staleTime !== 'static')))
      await renew(queryClient, held);
  }
  const isUnanswered = needsAnswer({ state: query });
  useAnotherTry(isUnanswered, () => void renewIfNeeded());
  useOnReturn(() => {
    if (!isUnanswered) void renewIfNeeded();
  });

  return query;
}
