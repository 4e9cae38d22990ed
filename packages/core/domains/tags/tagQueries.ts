import { keepPreviousData, useQueryClient } from '@tanstack/react-query';
import {
  firmwareInfoControllerGetLatestFirmware,
  luggoControllerGetAllTagsByUserId,
  luggoControllerGetBaggageHistory,
  luggoControllerGetTagByUserIdAndTagId,
} from '@tarvo/api/operations';
import { luggoControllerGetAllTagsByDeviceNameOptions } from '@tarvo/api/queries';
import { useOperationQuery, usePayloadQuery } from '../../http/payloadHooks';
import { historyQueryKey, LAZY_TAG_LIST_QUERY_KEY, tagQueryKey } from './tagCache';

/** Fetches only on `refetch`, whose result holds the payload at `data.data.data`. */
export function useLuggoGetTagsLazyQuery() {
  return useOperationQuery({
    queryKey: LAZY_TAG_LIST_QUERY_KEY,
    queryFn: () => luggoControllerGetAllTagsByUserId(),
    enabled: false,
    retry: false,
    staleTime: 0,
    gcTime: 0,
  });
}

export function useLuggoGetTagByTagIdQuery(tagId = '') {
  return useOperationQuery({
    queryKey: tagQueryKey(tagId),
    queryFn: () => luggoControllerGetTagByUserIdAndTagId({ path: { tagId } }),
    enabled: Boolean(tagId),
  });
}

export function useLuggoGetBaggageHistoryQuery(tagId = '') {
  return useOperationQuery({
    queryKey: historyQueryKey(tagId),
    queryFn: () => luggoControllerGetBaggageHistory({ path: { tagId } }),
    enabled: Boolean(tagId),
  });
}

export function useLuggoGetAllTagsByDeviceNamesQuery(deviceNames: string[]) {
  return usePayloadQuery({
    ...luggoControllerGetAllTagsByDeviceNameOptions({ query: { deviceNames } }),
    enabled: deviceNames.length > 0,
    // The list grows with every tag that a scan finds; those found so far must not vanish meanwhile.
    placeholderData: keepPreviousData,
  });
}

const LATEST_FIRMWARE = {
  queryKey: ['firmwareInfoControllerGetLatestFirmware'],
  queryFn: () => firmwareInfoControllerGetLatestFirmware(),
};

/** The third element waits for the payload, for an action that needs it. */
export function useLuggoGetLatestFirmwareInfoQuery() {
  const queryClient = useQueryClient();
  const waitForPayload = async () => (await queryClient.ensureQueryData(LATEST_FIRMWARE)).data.data;
  return [...useOperationQuery(LATEST_FIRMWARE), waitForPayload] as const;
}
