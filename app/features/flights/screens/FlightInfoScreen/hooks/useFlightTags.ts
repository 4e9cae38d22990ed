/*
 * Works out from the traveller's tags and the flight's airport whether a bag can be linked, and
 * which tag is linked already. The results are derived anew at each render from the tags query,
 * with no state kept here. unlink reports its outcome through the shared overlays.
 */
import type { OperatingFlightSegment } from '@tarvo/api/records';
import { useFlightMetaUtil } from '@tarvo/core/domains/flights/useFlightMetaUtil';
import { tagsLinkedTo } from '@tarvo/core/domains/tags/linkedTags';
import { linkOf, useLuggoBatchDeleteFlightLinksMutation } from '@tarvo/core/domains/tags/linkMutations';
import { isFlightStatusLuggoLinkCompatible } from '@tarvo/core/domains/tags/linkStatus';
import { isLuggoLinkSupported } from '@tarvo/core/domains/tags/tagModel';
import { useLuggoGetTagsQuery } from '@tarvo/core/domains/tags/useLuggoGetTagsQuery';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import type { Overlays } from './useOverlays';

export type FlightTags = ReturnType<typeof useFlightTags>;

/** How the traveller's baggage tags stand to the flight. */
export function useFlightTags(flight: OperatingFlightSegment | undefined, overlays: Overlays) {
  const { t } = useSprintfTranslation();
  const { airport } = useFlightMetaUtil(flight);
  const tags = useLuggoGetTagsQuery()[0]?.tags;
  const [, { mutate: deleteLinks }] = useLuggoBatchDeleteFlightLinksMutation();

  const isSupported = tags?.some((tag) =>
    isLuggoLinkSupported(tag, airport?.luggoLinkSupported, airport?.luggoProLinkSupported),
  );
  // False until the tags have loaded. After that, one supported tag is enough, and a flight with
  // arrival set needs none: an empty tag list still gives true there.
  const isLinkable = Boolean(tags && (isSupported || flight?.arrival));
  const linkedTags = flight ? tagsLinkedTo(flight.id, tags) : [];
  // Only the first linked tag is exposed, and none when the flight is not linkable, even if links
  // exist. isLinked and unlink both follow this value.
  const linkedTag = isLinkable ? linkedTags[0] : undefined;

  function unlink() {
    if (!linkedTag) return;
    // Deletes the links of all tags on this flight, not just the one exposed: with two linked
    // tags, both go in one call.
    deleteLinks(linkedTags.map(linkOf), {
      onSuccess: () => overlays.setSuccess(t('flight_detail_unlink_luggo_success_message')),
      onError: () => overlays.setError(t('luggo_register_lost_error')),
    });
  }

  return {
    isLinkable,
    isLinked: linkedTag !== undefined,
    linkedTag,
    isStatusCompatible: isFlightStatusLuggoLinkCompatible(flight?.statusLabel),
    /** Does nothing while no tag is linked. */
    unlink,
  };
}
