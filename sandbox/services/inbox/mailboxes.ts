/*
 * Stores each caller's messages, creating a mailbox with the sample letters on first use. Wordings
 * are kept in all their languages, and `recordOf` picks one when a message is read.
 */
import { randomUUID } from 'node:crypto';
import type { InboxRecord, LanguageCode } from '@tarvo/api/records';
import { HOUR_MS } from '../../frame/airportClock';
import { now } from '../../frame/clock';
import { defineState } from '../../frame/state';
import { type Letter, worded } from './letter';
import { sampleLetters } from './sampleLetters';

export const RETENTION_SECONDS = 30 * 86_400;

interface StoredMessage extends Letter {
  id: number;
  contentId: string;
  deliveryTimestamp: number;
  read: boolean;
}

/**
 * The counter is shared by all mailboxes, so an id is never used for two callers.
 */
const post = defineState(() => ({ lastId: 0, mailboxes: new Map<string, Map<string, StoredMessage>>() }));

function file(mailbox: Map<string, StoredMessage>, letter: Letter, deliveryTimestamp: number, read: boolean) {
  const message = { ...letter, id: ++post().lastId, contentId: randomUUID(), deliveryTimestamp, read };
  mailbox.set(String(message.id), message);
  return message;
}

/** A member's or guest's messages by id. A mailbox starts with the samples. */
export function mailboxOf(callerId: string) {
  const known = post().mailboxes.get(callerId);
  if (known) return known;
  const mailbox = new Map<string, StoredMessage>();
  // The ages count from the moment the mailbox is first opened: `hoursAgo` of 5 means five hours
  // before that.
  for (const { hoursAgo, isRead = false, ...letter } of sampleLetters())
    file(mailbox, letter, now() - hoursAgo * HOUR_MS, isRead);
  post().mailboxes.set(callerId, mailbox);
  return mailbox;
}

/**
 * For a new caller, `mailboxOf` files the samples first, so this message gets a higher id than
 * they do.
 */
export const storeMessage = (callerId: string, letter: Letter, deliveryTimestamp = now(), read = false) =>
  file(mailboxOf(callerId), letter, deliveryTimestamp, read);

/**
 * Old messages are left out but not deleted. One that is exactly 30 days old is already gone from
 * the result.
 */
export const retainedMessages = (callerId: string) =>
  [...mailboxOf(callerId).values()].filter(
    ({ deliveryTimestamp }) => now() - deliveryTimestamp < RETENTION_SECONDS * 1000,
  );

/**
 * `deepLink` is not part of the record, and a letter without links keeps `links` undefined.
 */
export function recordOf(message: StoredMessage, lang?: LanguageCode): InboxRecord {
  const { id, contentId, type, deliveryTimestamp, read, title, body, links } = message;
  return {
    id,
    contentId,
    type,
    deliveryTimestamp,
    read,
    title: worded(title, lang),
    body: worded(body, lang),
    links: links?.map((link) => ({ ...link, title: worded(link.title, lang) })),
  };
}
