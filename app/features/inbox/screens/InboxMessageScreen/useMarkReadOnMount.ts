/*
 * Reports a message as read when its screen mounts, through the announcement or the inbox
 * endpoint, and then fetches the matching list again. A failed update is swallowed, and no list is
 * fetched after it.
 */
import {
  useMetaAnnouncementUpdateMessageMutation,
  useMetaInboxUpdateMessagesMutation,
} from '@tarvo/core/domains/content/queries/inbox';
import { isAnnouncementMessage } from '@tarvo/core/domains/inbox/inboxMessage';
import { useInbox } from '@tarvo/core/domains/inbox/useInbox';
import { noop } from 'es-toolkit';
import { useEffect, useEffectEvent } from 'react';

export function useMarkReadOnMount(message: { id: string | number; type?: string; read?: boolean }) {
  const [, announcementUpdate] = useMetaAnnouncementUpdateMessageMutation();
  const [, inboxUpdate] = useMetaInboxUpdateMessagesMutation();
  const { fetchInboxMessages, fetchAnnouncementMessages } = useInbox();

  // As an effect event this can read `message` without being a dependency, so a new message object
  // does not send the update again. The promise from `mutateAsync` is used because its
  // continuation still runs after the screen has unmounted.
  const markRead = useEffectEvent(() => {
    if (message.read) return;
    const id = String(message.id);
    const body = { read: true };
    // On a slow line the reader may be back at the list, and that fetched, before the backend knows.
    if (isAnnouncementMessage(message))
      announcementUpdate
        .mutateAsync({ path: { announcementId: id }, body })
        .then(fetchAnnouncementMessages, noop);
    else inboxUpdate.mutateAsync({ query: { ids: id }, body }).then(fetchInboxMessages, noop);
  });

  useEffect(() => markRead(), []);
}
