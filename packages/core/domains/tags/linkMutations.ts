import { luggoControllerDeleteFlightLink, luggoControllerPostFlightLinks } from '@tarvo/api/operations';
import type { LuggoTag } from '@tarvo/api/records';
import { filterAsync } from 'es-toolkit';
import { DONE, usePayloadMutation } from '../../http/payloadHooks';
import { useWrite } from '../../http/useWrite';
import { isTagLinked } from './linkStatus';
import { readOwnTags } from './ownTags';
import { historyQueryKey, tagQueryKey, useInvalidateTags } from './tagCache';

export interface FlightLinkTarget {
  identifier: string;
  viaAirport: string;
}

interface FlightLink extends FlightLinkTarget {
  tagId: string;
}

/** Only what tells it apart: the rest of a tag's record changes while a link is being removed. */
export const linkOf = ({ id, linkedFlight }: LuggoTag): FlightLink => ({
  tagId: id,
  identifier: linkedFlight?.flightIdentifier ?? '',
  viaAirport: linkedFlight?.viaAirport ?? '',
});

function useInvalidateLinks() {
  const invalidate = useInvalidateTags();
  return (tagIds: string[]) => invalidate(...tagIds.flatMap((id) => [tagQueryKey(id), historyQueryKey(id)]));
}

const link = ({ tagId, ...body }: FlightLink) => luggoControllerPostFlightLinks({ path: { tagId }, body });

const unlink = (path: FlightLink) => luggoControllerDeleteFlightLink({ path });

/** Whether all of them stand, or none, as the backend has it now. Nothing when it is not so. */
async function findLinked(links: FlightLink[], isWanted: boolean) {
  const standing = (await readOwnTags()).filter(isTagLinked).map(linkOf);
  const stands = ({ tagId, identifier }: FlightLink) =>
    standing.some((each) => each.tagId === tagId && each.identifier === identifier);
  return links.every((each) => stands(each) === isWanted) || undefined;
}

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
async function changeAll(
  links: FlightLink[],
  change: (link: FlightLink) => Promise<{ status: number }>,
  accepted: number[],
  refusal: string,
) {
  const refused = await filterAsync(links, (each) =>
    change(each).then(
      ({ status }) => !accepted.includes(status),
      () => true,
    ),
  );
  if (refused.length === 0) return true;
  throw new BatchRefusal(
    refusal,
    refused.map(({ tagId }) => tagId),
  );
}

/**
 * Links one tag. The link screen links several at once, so no screen calls this.
 * @public
 */
export function useLuggoPostFlightLinksMutation(tagId: string) {
  const invalidate = useInvalidateLinks();
  return usePayloadMutation({
    mutationKey: ['luggoControllerPostFlightLinks', tagId],
    mutationFn: async (target: FlightLinkTarget) => (await link({ tagId, ...target })).data,
    findOut: async (target) => (await findLinked([{ tagId, ...target }], true)) && DONE,
    onSuccess: () => invalidate([tagId]),
  });
}

export function useLuggoDeleteFlightLinkMutation(tagId: string, identifier: string, viaAirport: string) {
  const invalidate = useInvalidateLinks();
  const target = { tagId, identifier, viaAirport };
  return usePayloadMutation({
    mutationKey: ['luggoControllerDeleteFlightLink', tagId],
    mutationFn: async () => (await unlink(target)).data,
    findOut: async () => (await findLinked([target], false)) && DONE,
    onSuccess: () => invalidate([tagId]),
  });
}

/** A failure does not undo the links that were accepted, so the tags are fetched again either way. */
export function useLuggoBatchPostFlightLinksMutation(tagIds: string[]) {
  const invalidate = useInvalidateLinks();
  const linksTo = (target: FlightLinkTarget) => tagIds.map((tagId) => ({ tagId, ...target }));
  const mutation = useWrite({
    mutationFn: (target: FlightLinkTarget) =>
      changeAll(linksTo(target), link, [200, 201], 'Failed to post flight links'),
    findOut: (target) => findLinked(linksTo(target), true),
    onSettled: () => invalidate(tagIds),
  });
  return [mutation.data ?? false, mutation] as const;
}

/** Two tags on one flight may be followed to different airports, so each goes with its own. */
export function useLuggoBatchDeleteFlightLinksMutation() {
  const invalidate = useInvalidateLinks();
  const mutation = useWrite({
    mutationKey: ['luggoControllerBatchDeleteFlightLinks'],
    mutationFn: (links: FlightLink[]) => changeAll(links, unlink, [200], 'Failed to delete flight links'),
    findOut: (links) => findLinked(links, false),
    onSettled: (_result, _error, links) => invalidate(links.map(({ tagId }) => tagId)),
  });
  return [mutation.data, mutation] as const;
}
