/*
 * Gathers the inbox state and actions for the home screen. The announcement in front is held by
 * its id and looked up among the unread ones at each render, so it vanishes once it is no longer
 * there. Polling does not begin by itself: the caller has to start it and stop it.
 */
import { useMetaAnnouncementUpdateMessageMutation } from '@tarvo/core/domains/content/queries/inbox';
import type { InboxMessage } from '@tarvo/core/domains/inbox/inboxMessage';
import { useAnnouncements } from '@tarvo/core/domains/inbox/useAnnouncements';
import { useInbox } from '@tarvo/core/domains/inbox/useInbox';
import { debugLogger } from '@tarvo/core/logging/debugLogger';
import { useTypedNavigation } from '@tarvo/core/navigation/useTypedNavigation';
import { useRef, useState } from 'react';

const debug = debugLogger('tarvo:app:screens:HomeScreen:useHomeScreenInbox');

const isUnread = ({ read }: InboxMessage) => !read;

/** The first of the list, again each time a fetch brings another list. */
function useCurrentAnnouncement(unread: InboxMessage[]) {
  // The filtered array is new at each render, so the joined ids serve for comparison. A fetch that
  // brings the same ids in the same order leaves the choice alone.
  const listKey = unread.map(({ id }) => id).join();
  const [current, setCurrent] = useState({ listKey, id: unread[0]?.id });
  // React repeats the render at once with the new state, before anything is shown. The condition
  // ends the loop, as the new state carries the new key.
  if (current.listKey !== listKey) setCurrent({ listKey, id: unread[0]?.id });

  // Keeps the list key, so moving on is not taken for a new list. Without a message no id matches
  // and no announcement is current.
  const show = (message?: InboxMessage) => setCurrent((held) => ({ ...held, id: message?.id }));
  return [unread.find(({ id }) => id === current.id), show] as const;
}

export function useHomeScreenInbox({
  announcementsPollingInterval,
}: {
  announcementsPollingInterval: number;
}) {
  const navigation = useTypedNavigation();
  const { messages, fetchAnnouncementMessages, refreshMessages, isRefreshing } = useInbox();
  const [, markRead] = useMetaAnnouncementUpdateMessageMutation();
  const unreadAnnouncements = useAnnouncements().filter(isUnread);
  const [currentAnnouncement, show] = useCurrentAnnouncement(unreadAnnouncements);
  const poll = useRef<ReturnType<typeof setInterval>>(undefined);

  const stopPollingAnnouncements = () => clearInterval(poll.current);

  function startPollingAnnouncements() {
    // A second start replaces the timer. Otherwise the first would run on with its id lost.
    stopPollingAnnouncements();
    poll.current = setInterval(() => void fetchAnnouncementMessages(), announcementsPollingInterval);
  }

  async function onAnnouncementClose({ id }: InboxMessage) {
    // Past the last announcement this is undefined, which leaves none in front.
    const next = unreadAnnouncements[unreadAnnouncements.findIndex((message) => message.id === id) + 1];
    // A failed update is logged and the announcement stays in front.
    await markRead.mutateAsync({ path: { announcementId: id }, body: { read: true } }).then(
      () => show(next),
      (error: unknown) => debug('Failed to mark the announcement read: %O', error),
    );
  }

  return {
    unreadMessageCount: messages.filter(isUnread).length,
    unreadAnnouncements,
    currentAnnouncement,
    startPollingAnnouncements,
    stopPollingAnnouncements,
    refreshMessages,
    isRefreshing,
    onAnnouncementPress: (message: InboxMessage) =>
      navigation.navigate('GeneralStack', { screen: 'InboxMessageScreen', params: { message } }),
    onAnnouncementClose,
  };
}

export type HomeInbox = ReturnType<typeof useHomeScreenInbox>;
