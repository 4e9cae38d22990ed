import type { LuggoFlightLinkStatus, LuggoTag } from '@tarvo/api/records';

const LINKED = new Set<string>([
  'ASSOCIATION_SUCCESS',
  'ASSOCIATION_PENDING',
  'ASSOCIATION_SENT',
  'DISSOCIATION_FAILED',
] satisfies LuggoFlightLinkStatus[]);

const PENDING = new Set<LuggoFlightLinkStatus | undefined>([
  'ASSOCIATION_PENDING',
  'ASSOCIATION_SENT',
  'DISSOCIATION_PENDING',
  'DISSOCIATION_SENT',
]);

const TOO_LATE_TO_LINK = new Set([
  'flight_status_departed',
  'flight_status_landed',
  'flight_status_landed_at',
  'flight_status_at_gate',
  'flight_status_baggage_delayed',
  'flight_status_first_baggage_on_belt',
  'flight_status_last_baggage_on_belt',
]);

/** A link that is on its way counts, and so does one that could not be removed. */
export const isLuggoFlightLinked = (linkStatus?: string | null) => LINKED.has(linkStatus ?? '');

export const isTagLinked = (tag: LuggoTag) => isLuggoFlightLinked(tag.linkedFlight?.linkStatus);

export const isAnyLuggoFlightLinkStatusPending = (tags: LuggoTag[]) =>
  tags.some((tag) => PENDING.has(tag.linkedFlight?.linkStatus));

export const isFlightStatusLuggoLinkCompatible = (statusLabel?: string | null) =>
  !TOO_LATE_TO_LINK.has(statusLabel ?? '');
