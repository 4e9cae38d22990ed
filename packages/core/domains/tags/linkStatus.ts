import type { LuggoFlightLinkStatus, LuggoTag } from '@tarvo/api/records';
import type { TranslationKey } from '@tarvo/i18n/keys';
import { UNBOOKMARKABLE_STATUSES } from '../flights/trackButton';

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

/** An arrival can still be tracked while its bags are on their way, but not linked any more. */
const TOO_LATE_TO_LINK = new Set([
  ...UNBOOKMARKABLE_STATUSES,
  'flight_status_landed_at',
  'flight_status_at_gate',
  'flight_status_baggage_delayed',
  'flight_status_first_baggage_on_belt',
]);

/** A link that is on its way counts, and so does one that could not be removed. */
export const isLuggoFlightLinked = (linkStatus?: string | null) => LINKED.has(linkStatus ?? '');

export const isTagLinked = (tag: LuggoTag) => isLuggoFlightLinked(tag.linkedFlight?.linkStatus);

export const isAnyLuggoFlightLinkStatusPending = (tags: LuggoTag[]) =>
  tags.some((tag) => PENDING.has(tag.linkedFlight?.linkStatus));

export const isFlightStatusLuggoLinkCompatible = (statusLabel?: string | null) =>
  !TOO_LATE_TO_LINK.has(statusLabel?.toLowerCase() ?? '');

/** Why a flight with such a status cannot be linked. */
export const linkRefusalKeyOf = (statusLabel?: string | null): TranslationKey =>
  statusLabel?.toLowerCase() === 'flight_status_canceled'
    ? 'luggo_flight_link_flight_cancelled_message'
    : 'luggo_flight_link_flight_status_not_supported_message';
