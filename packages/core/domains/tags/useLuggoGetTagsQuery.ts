import { luggoControllerGetAllTagsByUserId } from '@tarvo/api/operations';
import { useOperationQuery } from '../../http/payloadHooks';

export const TAG_LIST_QUERY_KEY = ['luggoControllerGetAllTagsByUserId'];

/** When not enabled it only shows what another user of the list has fetched. */
export function useLuggoGetTagsQuery({ enabled = true } = {}) {
  return useOperationQuery({
    queryKey: TAG_LIST_QUERY_KEY,
    queryFn: () => luggoControllerGetAllTagsByUserId(),
    enabled,
    staleTime: 0,
    gcTime: 0,
  });
}
