import { mendAs } from '@tarvo/api/mend';
import type { AnnouncementRecord } from '@tarvo/api/records';
import { useMemo } from 'react';
import { createJSONStorage } from '../../storage/createJSONStorage';
import { persistedAtom } from '../../storage/persistedAtom';
import { useLastHeard } from '../../storage/useLastHeard';
import { useMetaAnnouncementGetMessagesLazyQuery } from '../content/queries/inbox';
import { mapAnnouncementMessagesToMessages } from './inboxMessage';

const announcementsAtom = persistedAtom<AnnouncementRecord[]>(
  'announcements',
  [],
  createJSONStorage(mendAs('AnnouncementRecord[]')),
);

export function useAnnouncements() {
  const [answer] = useMetaAnnouncementGetMessagesLazyQuery();
  const records = useLastHeard(announcementsAtom, answer?.announcements);
  return useMemo(() => mapAnnouncementMessagesToMessages(records), [records]);
}
