/*
 * Simulates linking a tag to a flight as a change that takes time. Starting a change stores a
 * pending status and the start time in linkChangedAt. No timer runs: settleLink works out the
 * present status from the clock when a tag is read, so the operations here call it before they
 * look at the link or the history. When the time is up it clears linkChangedAt, which marks the
 * tag as free for the next change.
 */
import type { LuggoBaggageHistoryEvent } from '@tarvo/api/records';
import { now } from '../../frame/clock';
import { ApiFailure } from '../../frame/envelope';
import type { OperationHandlers } from '../../frame/service';
import { defineState } from '../../frame/state';
import { findFlight } from '../flights/timetable';
import { ownTag, type Tag } from './catalogue';

export const linkSwitches = defineState((): { outcome: 'succeed' | 'fail' | 'hold'; settleMs: number } => ({
  outcome: 'succeed',
  settleMs: 2000,
}));

export function addEvent(tag: Tag, event: LuggoBaggageHistoryEvent) {
  if (!tag.link) throw new ApiFailure(409, 'The tag is not linked to a flight');
  const { flightIdentifier, viaAirport } = tag.link;
  const record = tag.history.find((candidate) => candidate.flightIdentifier === flightIdentifier);
  // Events stand newest first within a flight's record, and a flight that is new to the tag gets
  // its record at the front of the history.
  if (record) record.events.unshift(event);
  else tag.history.unshift({ tagId: tag.id, flightIdentifier, viaAirport, events: [event] });
}

/** Moves a change that is under way on to where the clock has brought it: pending, sent, then its outcome. */
export function settleLink(tag: Tag) {
  const { link, linkChangedAt } = tag;
  if (!link || linkChangedAt === undefined) return tag;

  const { outcome, settleMs } = linkSwitches();
  const change = link.linkStatus.startsWith('ASSOCIATION') ? 'ASSOCIATION' : 'DISSOCIATION';
  const age = now() - linkChangedAt;
  // With settleMs at 2000, an age of 500 gives PENDING, 1000 to 1999 gives SENT, and 2000 goes on
  // to the outcome. Under 'hold' the status stays SENT however old the change becomes.
  if (outcome === 'hold' || age < settleMs) {
    link.linkStatus = `${change}_${age < settleMs / 2 ? 'PENDING' : 'SENT'}`;
    return tag;
  }

  // Without this, the next read would settle the same change again and add a second event.
  tag.linkChangedAt = undefined;
  // The event is dated to when the change was due, not to when it was noticed: a start at 10000
  // with settleMs 2000 gives 12000, even if the tag is first read at 60000.
  const recordTimestamp = linkChangedAt + settleMs;
  if (outcome === 'fail') {
    link.linkStatus = `${change}_FAILED`;
  } else if (change === 'ASSOCIATION') {
    link.linkStatus = 'ASSOCIATION_SUCCESS';
    addEvent(tag, { eventType: 'TAG_LINKED', recordTimestamp });
  } else {
    // The event has to be added before the link goes, since addEvent takes the flight from
    // tag.link and throws a 409 without it.
    addEvent(tag, { eventType: 'TAG_UNLINKED', recordTimestamp });
    tag.link = undefined;
  }
  return tag;
}

/**
 * Settling first lets a change whose time has passed finish here, so that it does not block the
 * new one.
 */
function idleTag(id: string, headers: Headers) {
  const tag = settleLink(ownTag(id, headers));
  if (tag.linkChangedAt !== undefined) throw new ApiFailure(409, 'The link of this tag is being changed');
  return tag;
}

export const linkOperations: OperationHandlers = {
  luggoControllerPostFlightLinks({ path, body: { identifier, viaAirport }, headers }) {
    const tag = idleTag(path.tagId, headers);
    if (!findFlight(identifier)) throw new ApiFailure(400, 'No such flight');
    tag.link = { flightIdentifier: identifier, viaAirport, linkStatus: 'ASSOCIATION_PENDING' };
    tag.linkChangedAt = now();
  },
  luggoControllerDeleteFlightLink({ path, headers }) {
    const tag = idleTag(path.tagId, headers);
    if (tag.link?.flightIdentifier !== path.identifier || tag.link.viaAirport !== path.viaAirport)
      throw new ApiFailure(404, 'The tag has no such link');
    tag.link.linkStatus = 'DISSOCIATION_PENDING';
    tag.linkChangedAt = now();
  },
  luggoControllerGetBaggageHistory({ path, headers }) {
    const { history } = settleLink(ownTag(path.tagId, headers));
    if (history.length === 0) throw new ApiFailure(404, 'Baggage history not found!');
    return { history };
  },
};
