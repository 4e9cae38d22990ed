import { luggoControllerDeleteFlightLink, luggoControllerPostFlightLinks } from '@tarvo/api/operations';
import type { LuggoTag } from '@tarvo/api/records';
import { filterAsync } from 'es-toolkit';
import { useWrite } from '../../http/useWrite';
import { historyQueryKey, tagQueryKey, useInvalidateTags } from './tagCache';
import { useTagMutation } from './useTagMutation';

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

/** Not every tag was changed. What was accepted stands. */
export class BatchRefusal extends Error {
  constructor(
    message: string,
    readonly refusedIds: string[],
  ) {
    super(message);
  }
}

/** Waits for every answer, since what follows fetches the tags again. */
async function allAccepted<Tag extends Pick<LuggoTag, 'id'>>(
  tags: Tag[],
  change: (tag: Tag) => Promise<{ status: number }>,
  accepted: number[],
  refusal: string,
) {
  const isRefused = (tag: Tag) =>
    change(tag).then(
      ({ status }) => !accepted.includes(status),
      () => true,
    );
  const refused = await filterAsync(tags, isRefused);
  if (refused.length === 0) return true;
  throw new BatchRefusal(
    refusal,
    refused.map(({ id }) => id),
  );
}

/**
 * Links one tag. The link screen links several at once, so no screen calls this.
 * @public
 */
export function useLuggoPostFlightLinksMutation(tagId: string) {
  const invalidate = useInvalidateLinks();
  return useTagMutation({
    mutationKey: ['luggoControllerPostFlightLinks', tagId],
    mutationFn: (target: FlightLinkTarget) => link(tagId, target),
    onSuccess: () => invalidate([tagId]),
  });
}

export function useLuggoDeleteFlightLinkMutation(tagId: string, identifier: string, viaAirport: string) {
  const invalidate = useInvalidateLinks();
  return useTagMutation({
    mutationKey: ['luggoControllerDeleteFlightLink', tagId],
    mutationFn: () => unlink(tagId, { identifier, viaAirport }),
    onSuccess: () => invalidate([tagId]),
  });
}

/** A failure does not undo the links that were accepted, so the tags are fetched again either way. */
export function useLuggoBatchPostFlightLinksMutation(tagIds: string[]) {
  const invalidate = useInvalidateLinks();
  const mutation = useWrite({
    async mutationFn(target: FlightLinkTarget) {
      return allAccepted(
        tagIds.map((id) => ({ id })),
        ({ id }) => link(id, target),
        [200, 201],
        'Failed to post flight links',
      );
    },
    onSettled: () => invalidate(tagIds),
  });
  return [mutation.data ?? false, mutation] as const;
}

/** Takes the tags with their links: two on one flight may be followed to different airports. */
export function useLuggoBatchDeleteFlightLinksMutation() {
  const invalidate = useInvalidateLinks();
  const mutation = useWrite({
    mutationKey: ['luggoControllerBatchDeleteFlightLinks'],
    async mutationFn(tags: LuggoTag[]) {
      return allAccepted(
        tags,
        ({ id, linkedFlight }) =>
          unlink(id, {
            identifier: linkedFlight?.flightIdentifier ?? '',
            viaAirport: linkedFlight?.viaAirport ?? '',
          }),
        [200],
        'Failed to delete flight links',
      );
    },
    onSettled: (_result, _error, tags) => invalidate(tags.map(({ id }) => id)),
  });
  return [mutation.data, mutation] as const;
}
