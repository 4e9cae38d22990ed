import { mendAs } from '@tarvo/api/mend';
import type { AnnouncementRecord } from '@tarvo/api/records';
import { isEqual } from 'es-toolkit';
import { useAtom } from 'jotai';
import { useEffect, useMemo } from 'react';
import { useLanguage } from '../../language/useLanguage';
import { perLanguageAtom } from '../content/perLanguageAtom';
import { useMetaAnnouncementGetMessagesLazyQuery } from '../content/queries/inbox';
import { mapAnnouncementMessagesToMessages } from './inboxMessage';

const announcementsAtom = perLanguageAtom<AnnouncementRecord[]>(
  'announcements',
  mendAs('AnnouncementRecord[]'),
);

/** The announcements as last heard: at a start those of the last one, so that nothing moves when the answer comes. */
export function useAnnouncements() {
  const language = useLanguage();
  const [answer] = useMetaAnnouncementGetMessagesLazyQuery();
  const [stored, setStored] = useAtom(announcementsAtom);
  const latest = answer?.announcements;
  const held = stored[language];

  useEffect(() => {
    if (latest && !isEqual(latest, held)) setStored((lists) => ({ ...lists, [language]: latest }));
  }, [latest, held, language, setStored]);

  return useMemo(() => mapAnnouncementMessagesToMessages(latest ?? held ?? []), [latest, held]);
}
