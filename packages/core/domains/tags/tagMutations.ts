import {
  luggoControllerDeleteTagByUserIdAndTagId,
  luggoControllerPatchTagByUserIdAndTagId,
  luggoControllerRefreshDeviceInfo,
  luggoControllerRegisterTag,
} from '@tarvo/api/operations';
import type { LuggoTag } from '@tarvo/api/records';
import { useWrite } from '../../http/useWrite';
import { letGoOfTag } from './pro/connections';
import { tagQueryKey, useInvalidateTags } from './tagCache';
import { useTagMutation } from './useTagMutation';

export function useLuggoRegisterTagMutation() {
  const invalidate = useInvalidateTags();
  return useTagMutation({
    mutationKey: ['luggoControllerRegisterTag'],
    mutationFn: (body: { id: string; name: string }) => luggoControllerRegisterTag({ body }),
    onSuccess: (_, { id }) => invalidate(tagQueryKey(id)),
  });
}

export function useLuggoUpdateTagMutation(tagId: string) {
  const invalidate = useInvalidateTags();
  return useTagMutation({
    mutationFn: (body: { name: string } | { lost: boolean }) =>
      luggoControllerPatchTagByUserIdAndTagId({ path: { tagId }, body }),
    onSuccess: () => invalidate(tagQueryKey(tagId)),
  });
}

export function useLuggoUnregisterTagMutation() {
  const invalidate = useInvalidateTags();
  return useTagMutation({
    mutationFn: ({ id }: LuggoTag) => luggoControllerDeleteTagByUserIdAndTagId({ path: { tagId: id } }),
    onSuccess(_, { id, deviceName }) {
      if (deviceName) letGoOfTag(deviceName);
      invalidate(tagQueryKey(id));
    },
  });
}

/** Resolves with whether every request was accepted; a refusal is no failure. */
export function useLuggoRefreshDeviceInfoMutation() {
  const mutation = useWrite({
    mutationKey: ['luggoControllerRefreshDeviceInfo'],
    async mutationFn(tagIds: string[]) {
      const refresh = (tagId: string) => luggoControllerRefreshDeviceInfo({ path: { tagId } });
      const answers = await Promise.allSettled(tagIds.map(refresh));
      return answers.every((answer) => answer.status === 'fulfilled' && answer.value.status === 201);
    },
  });
  return [mutation.data ?? false, mutation] as const;
}
