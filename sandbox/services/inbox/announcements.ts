/*
 * Keeps one list of announcements for all callers and answers the operations that read and mark
 * them. Each announcement holds the ids of its readers, from which the answer derives the caller's
 * own `read` flag; the set itself is not sent.
 */
import { HOUR_MS } from '../../frame/airportClock';
import { now } from '../../frame/clock';
import type { OperationHandlers } from '../../frame/service';
import { defineState } from '../../frame/state';
import { callerOf } from '../identity/caller';
import { type Letter, worded } from './letter';
import { sampleAnnouncements } from './sampleAnnouncements';

const announcementOf = ({ title, body }: Pick<Letter, 'title' | 'body'>, id: number, time: number) => ({
  id,
  title,
  body,
  deliveryTimestamp: time,
  readers: new Set<string>(),
});

/** Newest first. */
const announcements = defineState(() =>
  sampleAnnouncements().map((sample, index, all) =>
    announcementOf(sample, all.length - index, now() - sample.hoursAgo * HOUR_MS),
  ),
);

/**
 * Samples are numbered downwards, so three get 3, 2 and 1, and the next stored one gets 4. This
 * stays unique only as long as announcements are never removed.
 */
export function storeAnnouncement(letter: Letter) {
  const announcement = announcementOf(letter, announcements().length + 1, now());
  announcements().unshift(announcement);
  return announcement;
}

/**
 * Without `onlyId` it marks the whole list. An unknown id changes nothing.
 */
function mark(headers: Headers, read: boolean, onlyId?: string) {
  for (const { id, readers } of announcements())
    if (!onlyId || String(id) === onlyId) readers[read ? 'add' : 'delete'](callerOf(headers).id);
}

export const announcementOperations: OperationHandlers = {
  announcementsControllerGetMessages: ({ headers, query }) => ({
    announcements: announcements().map(({ readers, title, body, ...announcement }) => ({
      ...announcement,
      title: worded(title, query.lang),
      body: worded(body, query.lang),
      read: readers.has(callerOf(headers).id),
    })),
  }),
  announcementsControllerPatchMessages: ({ headers, body }) => mark(headers, body.read),
  announcementsControllerPatchMessage: ({ headers, body, path }) =>
    mark(headers, body.read, path.announcementId),
};
