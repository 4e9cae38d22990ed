/*
 * Keeps the state of the luggage tags, seeded from the samples, and finds tags by id or owner. The
 * three lookups build on one another, from any tag, to one the caller may claim, to one that is
 * registered.
 */
import type { LuggoBaggageHistory, LuggoLinkedFlight } from '@tarvo/api/records';
import { DAY_MS } from '../../frame/airportClock';
import { now } from '../../frame/clock';
import { ApiFailure } from '../../frame/envelope';
import { defineState } from '../../frame/state';
import { callerOf } from '../identity/caller';
import { sampleJourneys } from './sampleJourneys';
import { SAMPLE_TAGS, type SampleTag } from './sampleTags';

export interface Tag extends SampleTag {
  addedAt?: number;
  reportedAt: number;
  link?: LuggoLinkedFlight;
  /** When the change of the link that is under way was asked for. */
  linkChangedAt?: number;
  history: LuggoBaggageHistory[];
}

/**
 * Owned samples count as added 30 days ago, and every tag reported an hour ago (a day divided by
 * 24). The linked sample's journeys are spread last, so they override the empty history if they
 * carry one.
 */
export const tags = defineState((): Tag[] =>
  Object.values<SampleTag>(SAMPLE_TAGS).map((sample) => ({
    ...sample,
    addedAt: sample.owner ? now() - 30 * DAY_MS : undefined,
    reportedAt: now() - DAY_MS / 24,
    history: [],
    ...(sample === SAMPLE_TAGS.linked && sampleJourneys(sample.id)),
  })),
);

export const deviceNameOf = ({ id, style }: Tag) => (style.startsWith('LGP_') ? `LGP-${id.slice(-4)}` : null);

export const tagsOf = (owner: string) => tags().filter((tag) => tag.owner === owner);

export function findTag(id: string) {
  const tag = tags().find((candidate) => candidate.id === id);
  if (!tag) throw new ApiFailure(404, 'No tag has this id');
  return tag;
}

export function ownOrFreeTag(id: string, headers: Headers) {
  const tag = findTag(id);
  // The caller is resolved only when the tag has an owner.
  if (tag.owner && tag.owner !== callerOf(headers).id)
    throw new ApiFailure(403, 'The tag is registered to another account');
  return tag;
}

export function ownTag(id: string, headers: Headers) {
  const tag = ownOrFreeTag(id, headers);
  if (!tag.owner) throw new ApiFailure(404, 'The tag is not registered');
  return tag;
}
