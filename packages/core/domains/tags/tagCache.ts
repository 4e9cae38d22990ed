import { type QueryClient, type QueryKey, useQueryClient } from '@tanstack/react-query';
import { renewOperations } from '../../http/renewal';
import { TAG_LIST_QUERY_KEY } from './useLuggoGetTagsQuery';

export const LAZY_TAG_LIST_QUERY_KEY = [...TAG_LIST_QUERY_KEY, 'lazy'];

export const tagQueryKey = (tagId: string) => ['luggoControllerGetTagByUserIdAndTagId', tagId];

export const historyQueryKey = (tagId: string) => ['luggoControllerGetTagBaggageHistory', tagId];

/** Marks both tag lists and the given entries stale. A write does not wait for the refetches that follow. */
export function useInvalidateTags() {
  const queryClient = useQueryClient();
  return (...entries: QueryKey[]) => {
    for (const queryKey of [LAZY_TAG_LIST_QUERY_KEY, TAG_LIST_QUERY_KEY, ...entries])
      void queryClient.invalidateQueries({ queryKey, exact: true });
  };
}

/** Asks again for all that shows of the tags and the bags. */
export const renewTags = (queryClient: QueryClient) => renewOperations(queryClient, /^luggoController/);
