/*
 * Deletes a list of inbox messages or marks it as read. Personal messages are addressed by their
 * ids, while announcements are updated all together by a mutation of their own. Both actions
 * resolve to a boolean instead of rejecting.
 */
import {
  useMetaAnnouncementUpdateAllMessagesMutation,
  useMetaInboxDeleteMessagesMutation,
  useMetaInboxUpdateMessagesMutation,
} from '@tarvo/core/domains/content/queries/inbox';
import { type InboxMessage, isAnnouncementMessage } from '@tarvo/core/domains/inbox/inboxMessage';

const READ = { read: true };

/** Announcements can be neither deleted nor marked by id. */
const personalIds = (messages: InboxMessage[]) =>
  messages.flatMap((message) => (isAnnouncementMessage(message) ? [] : message.id)).join(',');

/**
 * A request that is not needed arrives here as a falsy value, which allSettled counts as
 * fulfilled, so having nothing to do is a success.
 */
const allSucceed = async (requests: unknown[]) =>
  (await Promise.allSettled(requests)).every(({ status }) => status === 'fulfilled');

/** Each action sends only the requests that it needs, and tells whether they all succeeded. */
export function useBulkActions(messages: InboxMessage[]) {
  const [, deletion] = useMetaInboxDeleteMessagesMutation();
  const [, inboxUpdate] = useMetaInboxUpdateMessagesMutation();
  const [, announcementsUpdate] = useMetaAnnouncementUpdateAllMessagesMutation();

  function deleteAll() {
    const ids = personalIds(messages);
    return allSucceed([ids && deletion.mutateAsync({ query: { ids } })]);
  }

  function markAllRead() {
    const unread = messages.filter(({ read }) => !read);
    const ids = personalIds(unread);
    // With unread personal messages 'a' and 'b' and no unread announcement, only the inbox update
    // goes out, with the ids 'a,b'.
    return allSucceed([
      unread.some(isAnnouncementMessage) && announcementsUpdate.mutateAsync({ body: READ }),
      ids && inboxUpdate.mutateAsync({ query: { ids }, body: READ }),
    ]);
  }

  return {
    deleteAll,
    markAllRead,
    isDeleting: deletion.isPending,
    isMarking: inboxUpdate.isPending || announcementsUpdate.isPending,
  };
}
