import {
  useMetaAnnouncementUpdateMessageMutation,
  useMetaInboxUpdateMessagesMutation,
} from '@tarvo/core/domains/content/queries/inbox';
import { isAnnouncementMessage } from '@tarvo/core/domains/inbox/inboxMessage';
import { useEffect, useEffectEvent } from 'react';

export function useMarkReadOnMount(message: { id: string | number; type?: string; read?: boolean }) {
  const [, announcementUpdate] = useMetaAnnouncementUpdateMessageMutation();
  const [, inboxUpdate] = useMetaInboxUpdateMessagesMutation();

  const markRead = useEffectEvent(() => {
    if (message.read) return;
    const id = String(message.id);
    const body = { read: true };
    if (isAnnouncementMessage(message)) announcementUpdate.mutate({ path: { announcementId: id }, body });
    else inboxUpdate.mutate({ query: { ids: id }, body });
  });

  useEffect(() => markRead(), []);
}
