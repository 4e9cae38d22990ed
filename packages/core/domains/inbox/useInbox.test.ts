/*
 * Covers the inbox from the hook down to its helpers: how the two server lists are merged and keep
 * their identity, how messages are told apart, and how they are ordered and counted for the chips.
 */
import { renderHookInApp } from '@tarvo/testing/render';
import { sandbox } from '@tarvo/testing/sandbox';
import { act, waitFor } from '@testing-library/react-native';
import { categoryChips, messagesInCategory } from './categories';
import { mapAnnouncementMessagesToMessages, mapInboxMessagesToMessages, messageKey } from './inboxMessage';
import { useInbox } from './useInbox';

const record = (id: number, type: string, deliveryTimestamp = 0) => ({
  id,
  type,
  deliveryTimestamp,
  title: '',
  body: '',
  read: false,
  contentId: `c${id}`,
});

test('the lists keep their identity through an equal answer and through a failure', async () => {
  // 90,000 seconds are a little over one day of 86,400, which the hook rounds up to 2.
  const data = { messages: [record(42, 'coupon')], retentionSeconds: 90_000 };
  sandbox.fault({ operation: 'inboxControllerGetMessages', data });
  const { result } = await renderHookInApp(useInbox);
  // Nothing is fetched until it is asked for.
  expect(result.current).toMatchObject({ messages: [], inboxMessagesRetentionDays: 0, isFetching: false });

  await act(result.current.refreshMessages);
  // One message is the coupon above. The other two are the sandbox's own announcements, which
  // follow the inbox messages.
  await waitFor(() => expect(result.current.messages).toHaveLength(3));
  const { messages } = result.current;
  expect(messages[0]).toMatchObject({ id: '42', type: 'ungrouped' });
  expect(messages[1]).toMatchObject({ type: 'announcement', links: [], contentId: null });
  expect(result.current.inboxMessagesRetentionDays).toBe(2);

  sandbox.fault({ operation: 'announcementsControllerGetMessages', status: 500 });
  await act(result.current.refreshMessages);
  await waitFor(() => expect(result.current).toMatchObject({ isError: true, isRefreshing: false }));
  // Compares identity, not content: a new but equal array would fail here and would run effects
  // that depend on the list.
  expect(result.current.messages).toBe(messages);
});

test('a message without a content id is told apart from the announcement of its number', () => {
  const [message] = mapInboxMessagesToMessages([{ ...record(1, 'flight'), contentId: null }]);
  const [notice] = mapAnnouncementMessagesToMessages([record(1, '')]);
  expect(message && notice && messageKey(message) !== messageKey(notice)).toBe(true);
});

test('"all" lists the newest first, ties by type, and messages of an unknown type too', () => {
  // 'Flight' and 'constructor' are both unknown to the app, the first by its capital letter. The
  // second would match an inherited member if the types were looked up in a plain object.
  const messages = mapInboxMessagesToMessages([
    record(1, 'Flight'),
    record(2, 'traffic'),
    record(3, 'flight'),
    record(4, 'constructor', 1),
  ]);
  // Message 4 is the newest. The others share the moment 0 and follow the order of types: flight,
  // traffic, then the unknown one as ungrouped.
  expect(messagesInCategory(messages, 'all').map(({ id }) => id)).toEqual(['4', '3', '2', '1']);
  expect(categoryChips(messages)).toEqual([
    { category: 'all', unread: 4 },
    { category: 'importantNotices', unread: 0 },
    { category: 'flights', unread: 1 },
    { category: 'trafficConditions', unread: 1 },
  ]);
});
