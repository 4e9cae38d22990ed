import type { LuggoTag } from '@tarvo/api/records';
import { isAnyLuggoFlightLinkStatusPending } from '@tarvo/core/domains/tags/linkStatus';
import { useLuggoGetTagsQuery } from '@tarvo/core/domains/tags/useLuggoGetTagsQuery';
import { unlessStalled } from '@tarvo/core/startup/unlessStalled';

/** Tells whether a link of these tags is still being changed. What was read of them before may be over by now. */
export function useLinkChangeCheck() {
  const [, { refetch, isFetching }] = useLuggoGetTagsQuery({ enabled: false });

  async function isLinkChanging(tags: LuggoTag[]) {
    if (!isAnyLuggoFlightLinkStatusPending(tags)) return false;
    const latest = (await unlessStalled(refetch()))?.data?.data?.data?.tags;
    return isAnyLuggoFlightLinkStatusPending(
      tags.map((tag) => latest?.find(({ id }) => id === tag.id) ?? tag),
    );
  }

  return [isLinkChanging, isFetching] as const;
}
