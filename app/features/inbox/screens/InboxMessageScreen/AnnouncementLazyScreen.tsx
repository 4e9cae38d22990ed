/*
 * Opens an announcement of which only the id is known. It looks in the cached list first, fetches
 * the list if the id is not there, and shows the pending view until the announcement turns up.
 */
import { useInbox } from '@tarvo/core/domains/inbox/useInbox';
import type { ScreenProps } from '@tarvo/core/navigation/routes';
import { useEffect, useState } from 'react';
import { InboxMessageScreenView } from './InboxMessageScreenView';
import { PendingMessage } from './PendingMessage';

export function AnnouncementLazyScreen({ route }: ScreenProps<'AnnouncementLazyScreen'>) {
  const { announcementId } = route.params;
  const { announcementMessages, announcementQuery, fetchAnnouncementMessages } = useInbox();
  const [fetchedFor, setFetchedFor] = useState<string>();
  const announcement = announcementMessages.find(({ id }) => id === announcementId);
  const isMissing = !announcement;

  // The announcement behind a push is newer than the cached list.
  useEffect(() => {
    // If the fetched list lacks the id too, isMissing stays true and the effect does not run
    // again, as long as the fetch function keeps its identity.
    if (isMissing) void fetchAnnouncementMessages().then(() => setFetchedFor(announcementId));
  }, [isMissing, announcementId, fetchAnnouncementMessages]);

  if (announcement) return <InboxMessageScreenView key={announcementId} message={announcement} />;
  const { error, isFetching, refetch } = announcementQuery;
  // Before the effect has run the query may be idle, so isFetching alone would show a failure too
  // early. After a change from id '7' to '8', fetchedFor is still '7' and counts as loading.
  const isLoading = isFetching || fetchedFor !== announcementId;
  return (
    <PendingMessage question={{ data: undefined, error: isLoading ? null : error, isLoading, refetch }} />
  );
}
