import { accountWithId } from '../profile/accounts';
import { type Push, sendPush } from '../push/delivery';
import { registeredCallers } from '../push/phones';
import { storeAnnouncement } from './announcements';
import { type Letter, worded } from './letter';
import { storeMessage } from './mailboxes';

export const languageOf = (callerId: string) => accountWithId(callerId).profile.language;

/** A push shows plain text, and only the first paragraph. */
function pushTo(callerId: string, { type, title, body, deepLink }: Letter, ids: Push['data']) {
  const lang = languageOf(callerId);
  const lead = worded(body, lang).replace(/\n\n.*|\*/gs, '');
  return sendPush(callerId, { title: worded(title, lang), body: lead, data: { type, deepLink, ...ids } });
}

/** Puts a message into the inbox of a member or guest, and pushes it to their phones. */
export function notify(callerId: string, letter: Letter) {
  return pushTo(callerId, letter, { contentId: storeMessage(callerId, letter).contentId });
}

/** Publishes an announcement, and pushes it to every phone. */
export function announce(letter: Letter) {
  const id = String(storeAnnouncement(letter).id);
  return registeredCallers().flatMap((callerId) => pushTo(callerId, letter, { id }));
}
