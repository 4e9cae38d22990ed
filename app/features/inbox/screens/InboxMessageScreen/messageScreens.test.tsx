/*
 * Runs the two lazy message screens in a native stack over the sandbox backend, and judges them by
 * the text on screen, the current route and the requests that the sandbox recorded. The stack
 * starts on a blank inbox route, so that going back has somewhere to land and can be seen by the
 * route name. Faults and held answers are set before the step whose request they are meant for.
 * Where a request or a departure follows from an effect or an answer, the test waits for it.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { navigationRef } from '@tarvo/core/navigation/navigationRef';
import type { RouteTable } from '@tarvo/core/navigation/routes';
import { deviceLog } from '@tarvo/platform/simulator/deviceLog';
import { memberNamed } from '@tarvo/sandbox/services/identity/members';
import type { Letter } from '@tarvo/sandbox/services/inbox/letter';
import { storeMessage } from '@tarvo/sandbox/services/inbox/mailboxes';
import { Blank } from '@tarvo/testing/Blank';
import { startAs } from '@tarvo/testing/member';
import { renderInApp } from '@tarvo/testing/render';
import { sandbox } from '@tarvo/testing/sandbox';
import { leaveAndReturn, pressButton } from '@tarvo/testing/steps';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { AnnouncementLazyScreen } from './AnnouncementLazyScreen';
import { InboxMessageLazyScreen } from './InboxMessageLazyScreen';

const Stack = createNativeStackNavigator<RouteTable>();

const hasGoneBack = () => waitFor(() => expect(navigationRef.getCurrentRoute()?.name).toBe('InboxScreen'));
const link = (title: string, url: string) => ({ title, url, useInternalBrowser: false });

beforeEach(async () => {
  await startAs('mira');
  await renderInApp(
    <Stack.Navigator>
      <Stack.Screen name="InboxScreen" component={Blank} />
      <Stack.Screen name="InboxMessageLazyScreen" component={InboxMessageLazyScreen} />
      <Stack.Screen name="AnnouncementLazyScreen" component={AnnouncementLazyScreen} />
    </Stack.Navigator>,
  );
});

/**
 * Stores a letter for the member that `beforeEach` starts as, and opens it as a link would, by
 * type and content id. The wait for the body also proves that its entities are decoded: the text
 * matcher collapses the no-break space to a plain one. The id is returned as a string, the form in
 * which requests carry it.
 */
async function openMessage(links?: Letter['links']) {
  const letter = { type: 'campaign', title: 'Hello', body: 'Tea&nbsp;&amp; cake', links };
  const { id, type, contentId } = storeMessage(memberNamed('mira').id, letter);
  await act(() => navigationRef.navigate('InboxMessageLazyScreen', { type, contentId }));
  await screen.findByText('Tea & cake');
  return String(id);
}

const openAnnouncement = (announcementId: string) =>
  act(() => navigationRef.navigate('AnnouncementLazyScreen', { announcementId }));

test('an announcement that is not cached is fetched, shown and marked read', async () => {
  await openAnnouncement('2');
  await screen.findByText('Allow extra time for security');
  await waitFor(() => expect(sandbox.requests('announcementsControllerPatchMessage')).toHaveLength(1));
  // An announcement can be read but not deleted.
  expect(screen.queryByRole('button', { name: 'Delete' })).toBeNull();
});

test('an unknown announcement closes the screen after one fetch', async () => {
  await openAnnouncement('99');
  await hasGoneBack();
  // A single request shows that the screen takes the first answer as final and does not ask again
  // before it leaves.
  expect(sandbox.requests('announcementsControllerGetMessages')).toHaveLength(1);
});

test('an unknown message closes the screen as soon as the backend says so', async () => {
  // A failure says nothing about whether the message exists, so the screen has to stay and offer
  // another try. Only the later answer, without the fault, may close it.
  sandbox.fault({ operation: 'inboxControllerGetMessageByTypeAndUuid', status: 500 });
  await act(() => navigationRef.navigate('InboxMessageLazyScreen', { type: 'flight', contentId: 'gone' }));
  await screen.findByText('Try Again');

  sandbox.clearFaults();
  await leaveAndReturn();
  await hasGoneBack();
});

test('a message that is marked read when its reader has left is read in the list too', async () => {
  const answer = sandbox.hold({ operation: 'inboxControllerUpdateMessages' });
  await openMessage();
  await act(() => navigationRef.goBack());
  // The answer to the update is still held here. A list fetched now could show the message as
  // unread, so the fetch has to wait for that answer.
  expect(sandbox.requests('inboxControllerGetMessages')).toEqual([]);
  answer();
  await waitFor(() => expect(sandbox.requests('inboxControllerGetMessages')).toHaveLength(1));
});

test('a message is marked read once, and stays until a deletion succeeds', async () => {
  const ids = await openMessage();
  // Only the first deletion fails, so the second attempt below goes through without clearing the
  // fault.
  sandbox.fault({ operation: 'inboxControllerDeleteMessages', status: 500, times: 1 });
  await pressButton('Delete');
  await pressButton('Yes');
  await waitFor(() => expect(screen.queryByText('Confirm to Delete?')).toBeNull());
  expect(sandbox.requests('inboxControllerDeleteMessages')).toMatchObject([{ status: 500 }]);
  expect(screen.getByText('Tea & cake')).toBeOnTheScreen();

  await pressButton('Delete');
  await pressButton('Yes');
  await hasGoneBack();
  // An array given to `toMatchObject` must match in length too, so this also proves that the
  // failed deletion caused no second update.
  expect(sandbox.requests('inboxControllerUpdateMessages')).toMatchObject([{ query: { ids } }]);
});

test('only a known feedback link opens the sheet, and answering it deletes the message', async () => {
  // One feedback type without a topic, one ordinary address and one feedback type that has a
  // topic.
  const ids = await openMessage([
    link('Other', 'tarvo://feedback?type=other'),
    link('Site', 'https://site.example/'),
    link('Rate', 'tarvo://feedback?type=luggo'),
  ]);
  for (const title of ['Other', 'Site']) await fireEvent.press(screen.getByText(title));
  // Two links were pressed but one was opened: the unknown feedback link neither reaches the URL
  // opener nor shows the sheet.
  expect(deviceLog('urlOpener.open')).toMatchObject([{ detail: 'https://site.example/' }]);
  expect(screen.queryByText(/Tap a star/)).toBeNull();

  await fireEvent.press(screen.getByText('Rate'));
  await fireEvent.press(await screen.findByLabelText(/^5/));
  await pressButton('Submit');
  await pressButton('Rate Tarvo');
  await hasGoneBack();
  expect(sandbox.requests('feedbackControllerSubmitFeedback')).toMatchObject([
    { body: { category: 'LUGGO', scaleRating: 5 } },
  ]);
  expect(sandbox.requests('inboxControllerDeleteMessages')).toMatchObject([{ query: { ids } }]);
});
