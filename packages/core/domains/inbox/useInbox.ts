/*
 * Merges the inbox and the announcements into one list and offers functions to fetch either or
 * both. The queries are lazy, so the lists stay empty until one of the fetches has run or an
 * answer is already there. Lists and fetches are memoised on what the queries hand out, which is
 * what keeps their identity from one render to the next.
 */
import { useMemo, useState } from 'react';
import { debugLogger } from '../../logging/debugLogger';
import {
  useMetaAnnouncementGetMessagesLazyQuery,
  useMetaInboxGetMessagesLazyQuery,
} from '../content/queries/inbox';
import { mapAnnouncementMessagesToMessages, mapInboxMessagesToMessages } from './inboxMessage';

const debug = debugLogger('tarvo:core:hooks:useInbox');

const SECONDS_PER_DAY = 86_400;

type Refetch = () => Promise<unknown>;

/** None of them rejects: a failure shows in `isError`. */
function createFetches(inbox: Refetch, announcements: Refetch, setIsRefreshing: (value: boolean) => void) {
  async function fetchInboxMessages() {
    debug('fetchInboxMessages');
    await inbox();
  }
  async function fetchAnnouncementMessages() {
    debug('fetchAnnouncementMessages');
    await announcements();
  }
  async function fetchMessages() {
    debug('fetchMessages');
    // Both requests run side by side, and the slower one decides when this resolves.
    await Promise.all([fetchInboxMessages(), fetchAnnouncementMessages()]);
  }
  async function refreshMessages() {
    debug('refreshMessages');
    // The flag is reset without a `finally`, which relies on the refetches never rejecting. If one
    // did, `isRefreshing` would stay true.
    setIsRefreshing(true);
    await fetchMessages();
    setIsRefreshing(false);
  }
  return { fetchInboxMessages, fetchAnnouncementMessages, fetchMessages, refreshMessages };
}

/** Every user sees the same two lists. Effects may depend on the lists and the fetches: they keep their identity. */
export function useInbox() {
  const [inbox, inboxQuery] = useMetaInboxGetMessagesLazyQuery();
  const [notices, noticesQuery] = useMetaAnnouncementGetMessagesLazyQuery();
  const [isRefreshing, setIsRefreshing] = useState(false);

  // Undefined until the first answer, which the mapping turns into an empty list.
  const records = inbox?.messages;
  const announcements = notices?.announcements;
  const inboxMessages = useMemo(() => mapInboxMessagesToMessages(records), [records]);
  const announcementMessages = useMemo(
    () => mapAnnouncementMessagesToMessages(announcements),
    [announcements],
  );
  const messages = useMemo(
    () => [...inboxMessages, ...announcementMessages],
    [inboxMessages, announcementMessages],
  );
  // Depends on the refetch functions and not on the whole query objects, whose state changes
  // during a fetch.
  const fetches = useMemo(
    () => createFetches(inboxQuery.refetch, noticesQuery.refetch, setIsRefreshing),
    [inboxQuery.refetch, noticesQuery.refetch],
  );

  // `isRefreshing` is true only during `refreshMessages`, while `isFetching` covers any fetch. The
  // retention is rounded up to whole days, and is 0 without an answer.
  return {
    isFetching: inboxQuery.isFetching || noticesQuery.isFetching,
    isRefreshing,
    inboxQuery,
    announcementQuery: noticesQuery,
    isError: inboxQuery.isError || noticesQuery.isError,
    messages,
    inboxMessages,
    announcementMessages,
    inboxMessagesRetentionDays: Math.ceil((inbox?.retentionSeconds ?? 0) / SECONDS_PER_DAY),
    ...fetches,
  };
}
