import { type QueryKey, useQueryClient } from '@tanstack/react-query';
import { TAG_LIST_QUERY_KEY } from './useLuggoGetTagsQuery';

export const LAZY_TAG_LIST_QUERY_KEY = [...TAG_LIST_QUERY_KEY, 'lazy'];

export const tagQueryKey = (tagId: string) => ['luggoControllerGetTagByUserIdAndTagId', tagId];

const HISTORIES_QUERY_KEY = ['luggoControllerGetTagBaggageHistory'];

export const historyQueryKey = (tagId: string) => [...HISTORIES_QUERY_KEY, tagId];

/** Marks both tag lists and the given entries stale. A write does not wait for the refetches that follow. */
export function useInvalidateTags() {
  const queryClient = useQueryClient();
  return (...entries: QueryKey[]) => {
    for (const queryKey of [LAZY_TAG_LIST_QUERY_KEY, TAG_LIST_QUERY_KEY, ...entries])
      void queryClient.invalidateQueries({ queryKey, exact: true });
  };
}

/** Asks again for the histories behind what is shown of the bags. */
export function useRefetchHistories() {
  const queryClient = useQueryClient();
  return () =>
    queryClient.refetchQueries({ queryKey: HISTORIES_QUERY_KEY, type: 'active' }, { cancelRefetch: false });
}
