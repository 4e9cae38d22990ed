/*
 * Holds the writes on a member's tags: register, rename or mark as lost, unregister, and refresh
 * device info. The first three pair the request with a `findOut` that reads the tag back and
 * yields DONE only if its state shows that the write took effect. On success they mark both tag
 * lists and the tag's own entry stale.
 */
import {
  luggoControllerDeleteTagByUserIdAndTagId,
  luggoControllerPatchTagByUserIdAndTagId,
  luggoControllerRefreshDeviceInfo,
  luggoControllerRegisterTag,
} from '@tarvo/api/operations';
import { isMatch } from 'es-toolkit/compat';
import { refusalOf } from '../../http/failure';
import { DONE, usePayloadMutation } from '../../http/payloadHooks';
import { useWrite } from '../../http/useWrite';
import { readOwnTag } from './ownTags';
import { tagQueryKey, useInvalidateTags } from './tagCache';

type TagChange = { name: string } | { lost: boolean };

const change = async (tagId: string, body: TagChange) =>
  (await luggoControllerPatchTagByUserIdAndTagId({ path: { tagId }, body })).data;

/** An earlier try, of which nobody told, may have registered the tag under another name. */
async function register(body: { id: string; name: string }) {
  try {
    return (await luggoControllerRegisterTag({ body })).data;
  } catch (error) {
    // Only a refusal leads here, and only if the tag already belongs to the member; the new name
    // is then patched onto it. Other errors are rethrown unchanged.
    if (refusalOf(error) && (await readOwnTag(body.id))) return change(body.id, { name: body.name });
    throw error;
  }
}

export function useLuggoRegisterTagMutation() {
  const invalidate = useInvalidateTags();
  return usePayloadMutation({
    mutationKey: ['luggoControllerRegisterTag'],
    mutationFn: register,
    findOut: async ({ id }) => (await readOwnTag(id)) && DONE,
    onSuccess: (_, { id }) => invalidate(tagQueryKey(id)),
  });
}

export function useLuggoUpdateTagMutation(tagId: string) {
  const invalidate = useInvalidateTags();
  return usePayloadMutation({
    mutationFn: (body: TagChange) => change(tagId, body),
    // A partial match: `{ lost: true }` is confirmed whatever the tag's name is. A tag that is not
    // found becomes an empty object, which matches no change.
    findOut: async (body) => (isMatch((await readOwnTag(tagId)) ?? {}, body) ? DONE : undefined),
    onSuccess: () => invalidate(tagQueryKey(tagId)),
  });
}

export function useLuggoUnregisterTagMutation() {
  const invalidate = useInvalidateTags();
  return usePayloadMutation({
    mutationFn: async (tagId: string) =>
      (await luggoControllerDeleteTagByUserIdAndTagId({ path: { tagId } })).data,
    // The proof is reversed here: the tag must be gone.
    findOut: async (tagId) => ((await readOwnTag(tagId)) ? undefined : DONE),
    onSuccess: (_, tagId) => invalidate(tagQueryKey(tagId)),
  });
}

/** Resolves with whether every request was accepted; a refusal is no failure. */
export function useLuggoRefreshDeviceInfoMutation() {
  const mutation = useWrite({
    mutationKey: ['luggoControllerRefreshDeviceInfo'],
    async mutationFn(tagIds: string[]) {
      const refresh = (tagId: string) => luggoControllerRefreshDeviceInfo({ path: { tagId } });
      // Waits for every answer, so one rejection neither rejects the mutation nor cuts the others
      // short.
      const answers = await Promise.allSettled(tagIds.map(refresh));
      // With three tags and one rejection this is false, as it is for a fulfilled answer other
      // than 201. An empty list gives true.
      return answers.every((answer) => answer.status === 'fulfilled' && answer.value.status === 201);
    },
  });
  // False also stands for no result yet.
  return [mutation.data ?? false, mutation] as const;
}
