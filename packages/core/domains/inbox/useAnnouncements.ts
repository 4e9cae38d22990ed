/*
 * Gives the announcements as inbox messages, taken from the latest answer or from the records kept
 * for the language.
 */
import { mendAs, mendMap } from '@tarvo/api/mend';
import type { AnnouncementRecord } from '@tarvo/api/records';
import { useMemo } from 'react';
import type { LanguageCode } from '../../language/languages';
import { useLastHeardText } from '../../language/useLastHeardText';
import { createJSONStorage } from '../../storage/createJSONStorage';
import { persistedAtom } from '../../storage/persistedAtom';
import { useMetaAnnouncementGetMessagesLazyQuery } from '../content/queries/inbox';
import { mapAnnouncementMessagesToMessages } from './inboxMessage';

/**
 * Partial, since a language has no entry until announcements were kept for it.
 */
const announcementsAtom = persistedAtom<Partial<Record<LanguageCode, AnnouncementRecord[]>>>(
  'announcements',
  {},
  createJSONStorage(mendMap(mendAs('AnnouncementRecord[]'))),
);

export function useAnnouncements() {
  // The query is lazy: this hook reads its answer but does not ask for one.
  const [answer] = useMetaAnnouncementGetMessagesLazyQuery();
  const records = useLastHeardText(announcementsAtom, answer?.announcements);
  // The list keeps its identity across renders as long as the records do.
  return useMemo(() => mapAnnouncementMessagesToMessages(records), [records]);
}
