import { luggoControllerDeleteFlightLink, luggoControllerPostFlightLinks } from '@tarvo/api/operations';
import { DONE, usePayloadMutation } from '../../http/payloadHooks';
import { useWrite } from '../../http/useWrite';
import { isTagLinked } from './linkStatus';
import { readOwnTags } from './ownTags';
import { historyQueryKey, tagQueryKey, useInvalidateTags } from './tagCache';

export interface FlightLinkTarget {
  identifier: string;
  viaAirport: string;
}

function useInvalidateLinks() {
  const invalidate = useInvalidateTags();
  return (tagIds: string[]) => invalidate(...tagIds.flatMap((id) => [tagQueryKey(id), historyQueryKey(id)]));
}

const link = (tagId: string, body: FlightLinkTarget) =>
  luggoControllerPostFlightLinks({ path: { tagId }, body });

const unlink = (tagId: string, target: FlightLinkTarget) =>
  luggoControllerDeleteFlightLink({ path: { tagId, ...target } });

/** Whether that is so of every tag, as the backend has them now. Nothing when it is not. */
async function findLinked(tagIds: string[], { identifier }: FlightLinkTarget, isWanted: boolean) {
  const linked = (await readOwnTags())
    .filter((tag) => isTagLinked(tag) && tag.linkedFlight?.flightIdentifier === identifier)
    .map(({ id }) => id);
  return tagIds.every((id) => linked.includes(id) === isWanted) || undefined;
}

/** Waits for every answer, since what follows fetches the tags again. */
async function allAccepted(requests: Promise<{ status: number }>[], accepted: number[], refusal: string) {
  const answers = await Promise.allSettled(requests);
  if (answers.every((answer) => answer.status === 'fulfilled' && accepted.includes(answer.value.status)))
    return true;
  throw new Error(refusal);
}

/**
 * Links one tag. The link screen links several at once, so no screen calls this.
 * @public
 */
export function useLuggoPostFlightLinksMutation(tagId: string) {
  const invalidate = useInvalidateLinks();
  return usePayloadMutation({
    mutationKey: ['luggoControllerPostFlightLinks', tagId],
    mutationFn: async (target: FlightLinkTarget) => (await link(tagId, target)).data,
    findOut: async (target) => (await findLinked([tagId], target, true)) && DONE,
    onSuccess: () => invalidate([tagId]),
  });
}

export function useLuggoDeleteFlightLinkMutation(tagId: string, identifier: string, viaAirport: string) {
  const invalidate = useInvalidateLinks();
  const target = { identifier, viaAirport };
  return usePayloadMutation({
    mutationKey: ['luggoControllerDeleteFlightLink', tagId],
    mutationFn: async () => (await unlink(tagId, target)).data,
    findOut: async () => (await findLinked([tagId], target, false)) && DONE,
    onSuccess: () => invalidate([tagId]),
  });
}

/** A failure does not undo the links that were accepted, so the tags are fetched again either way. */
export function useLuggoBatchPostFlightLinksMutation(tagIds: string[]) {
  const invalidate = useInvalidateLinks();
  const mutation = useWrite({
    async mutationFn(target: FlightLinkTarget) {
      return allAccepted(
        tagIds.map((tagId) => link(tagId, target)),
        [200, 201],
        'Failed to post flight links',
      );
    },
    findOut: (target) => findLinked(tagIds, target, true),
    onSettled: () => invalidate(tagIds),
  });
  return [mutation.data ?? false, mutation] as const;
}

export function useLuggoBatchDeleteFlightLinksMutation() {
  const invalidate = useInvalidateLinks();
  const mutation = useWrite({
    mutationKey: ['luggoControllerBatchDeleteFlightLinks'],
    async mutationFn({ tagIds, ...target }: FlightLinkTarget & { tagIds: string[] }) {
      return allAccepted(
        tagIds.map((tagId) => unlink(tagId, target)),
        [200],
        'Failed to delete flight links',
      );
    },
    findOut: ({ tagIds, ...target }) => findLinked(tagIds, target, false),
    onSettled: (_result, _error, { tagIds }) => invalidate(tagIds),
  });
  return [mutation.data, mutation] as const;
}
