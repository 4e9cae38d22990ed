/*
 * Serves the inbox of the calling member or guest and offers controls that send sample messages.
 * Reads go through the retained messages and turn each into a record in one language, while
 * updates and deletions work on the mailbox by id. A sent letter is completed from the samples,
 * then goes out as one announcement or as a separate message to each registered caller.
 */
import { uniq } from 'es-toolkit';
import { Hono } from 'hono';
import { ApiFailure } from '../../frame/envelope';
import { defineService } from '../../frame/service';
import { callerOf } from '../identity/caller';
import { registeredCallers } from '../push/phones';
import { announcementOperations } from './announcements';
import type { Letter } from './letter';
import { mailboxOf, RETENTION_SECONDS, recordOf, retainedMessages, storeMessage } from './mailboxes';
import { announce, languageOf, notify } from './notify';
import { sampleAnnouncements } from './sampleAnnouncements';
import { sampleLetters } from './sampleLetters';

const samples = (): Letter[] => [
  ...sampleLetters(),
  ...sampleAnnouncements().map((announcement) => ({ type: 'announcement', ...announcement })),
];

/** What is not given comes from the first sample of that type. */
function send({ type = 'flight', ...given }: Partial<Letter>) {
  // An unknown type finds nothing, and spreading undefined below adds no fields.
  const sample = samples().find((letter) => letter.type === type);
  // Later entries win: a given title replaces the sample's while the sample's body stays. The type
  // comes last so that it is set even when no sample matched.
  const letter = { title: '', body: '', ...sample, ...given, type };
  if (type === 'announcement') return announce(letter);
  return registeredCallers().flatMap((callerId) => notify(callerId, letter));
}

export default defineService({
  operations: {
    ...announcementOperations,
    inboxControllerGetMessages({ headers }) {
      const { id } = callerOf(headers);
      const messages = retainedMessages(id).map((message) => recordOf(message, languageOf(id)));
      return { messages, retentionSeconds: RETENTION_SECONDS };
    },
    inboxControllerGetMessageByTypeAndUuid({ headers, path, query }) {
      // Both parts must match, so a known id under another type also ends in the 404.
      const message = retainedMessages(callerOf(headers).id).find(
        ({ type, contentId }) => type === path.type && contentId === path.uuid,
      );
      if (!message) throw new ApiFailure(404, 'No such message');
      return { message: recordOf(message, query.lang) };
    },
    inboxControllerCreateMessage: ({ headers, body }) =>
      recordOf(storeMessage(callerOf(headers).id, body, body.deliveryTimestamp, body.read)),
    inboxControllerUpdateMessages({ headers, query, body }) {
      const mailbox = mailboxOf(callerOf(headers).id);
      // Ids that are not in the mailbox drop out: for "a,x,b" without an x, a and b are still
      // changed. The stored objects are altered in place, and read can go back to false.
      for (const message of query.ids.split(',').flatMap((id) => mailbox.get(id) ?? []))
        message.read = body.read;
    },
    inboxControllerDeleteMessages({ headers, query }) {
      for (const id of query.ids.split(',')) mailboxOf(callerOf(headers).id).delete(id);
    },
  },
  controls: new Hono()
    .get('/sampleTypes', (context) => context.json(uniq(samples().map(({ type }) => type))))
    .post('/send', async (context) =>
      context.json({ pushes: send(await context.req.json<Partial<Letter>>()) }),
    ),
});
