/*
 * Renders the whole inbox over the sandbox's sample messages and checks the chips, the texts and
 * the requests sent. The numbers in the chips count unread messages, and a changed number is the
 * sign that an action has reached the list. The samples start at "All (5)", of which two are
 * important notices, one is a flight message and one a baggage notice. Tests of a failing action
 * set the fault after the list has loaded; the test of failing fetches sets it before rendering.
 */
import { simulatedNetwork } from '@tarvo/platform/network/index.web';
import { renderScreen } from '@tarvo/testing/render';
import { sandbox } from '@tarvo/testing/sandbox';
import { leaveAndReturn, press } from '@tarvo/testing/steps';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { InboxScreen } from './InboxScreen';

/**
 * Shown when an action fails. A failed fetch has a different text, which the last test looks for.
 */
const ERROR = 'Oops, something went wrong. Please try again.';

const manage = () => fireEvent.press(screen.getByTestId('inboxPage_headerRightButton_button'));
/**
 * Gives one entry per request; several ids within a request are a single comma-separated string.
 */
const sentIds = (operation: string) => sandbox.requests(operation).map(({ query }) => query.ids);

/** The first sample message shares its id with the older announcement. */
async function open() {
  await renderScreen('InboxScreen', InboxScreen);
  await screen.findByText('Check-in is open');
}

/**
 * Choosing the category first leaves a single row, so that "Delete" can mean only one button.
 */
async function deleteFlightMessage() {
  await press('Flights (1)');
  await press('Delete');
}

test('marking a category read sends only its unread messages', async () => {
  await open();
  expect(screen.getByText('Personalised messages will be kept for 30 days.')).toBeOnTheScreen();
  await press('Baggage Arrival Notices (1)');
  await manage();
  await press('Mark all baggage arrival notices as read');
  // One unread baggage notice is marked, so 5 becomes 4.
  await screen.findByText('All (4)');
  expect(sentIds('inboxControllerUpdateMessages')).toEqual(['3']);
  expect(sandbox.requests('announcementsControllerPatchMessages')).toEqual([]);
});

test('important notices have no retention banner, and can only be marked read', async () => {
  await open();
  await press('Important Notices (2)');
  await manage();
  // One pattern covers the banner, the delete option of the sheet and the delete buttons of the
  // rows.
  expect(screen.queryByText(/kept for|Delete/)).toBeNull();
  await press('Mark all important notices as read');
  await screen.findByText('Important Notices (0)');
  // Announcements have an endpoint of their own, so the inbox one must stay unused.
  expect(sentIds('inboxControllerUpdateMessages')).toEqual([]);
});

test('deleting all leaves the announcements; a failure leaves everything', async () => {
  await open();
  sandbox.fault({ operation: 'inboxControllerDeleteMessages', status: 500, times: 1 });
  await manage();
  await press('Delete all messages');
  await press('Yes');
  await screen.findByText(ERROR);
  expect(screen.getByText('All (5)')).toBeOnTheScreen();

  await manage();
  await press('Delete all messages');
  await press('Yes');
  // The three unread inbox messages are gone from the 5, and the two unread announcements remain.
  await screen.findByText('All (2)');
  // Index 1 is the second attempt, after the refused one. It names eight ids although only three
  // of the messages were unread: deletion covers read ones too.
  expect(sentIds('inboxControllerDeleteMessages')[1]).toBe('1,2,3,4,5,6,7,8');
});

test('deleting a message spares the announcement with the same id', async () => {
  await open();
  await deleteFlightMessage();
  // Only the flight message is gone: "All" drops from 5 to 4 while the important notices stay at
  // 2, though one of them has the deleted id.
  for (const text of ['Message deleted', 'The inbox is empty', 'Important Notices (2)', 'All (4)'])
    expect(await screen.findByText(text)).toBeOnTheScreen();
  await waitFor(() => expect(sentIds('inboxControllerDeleteMessages')).toEqual(['1']));
});

test.each([
  ['is refused', () => sandbox.fault({ operation: 'inboxControllerDeleteMessages', status: 500 })],
  ['is made offline', () => simulatedNetwork.set(false)],
])('a message whose deletion %s comes back, and is not called deleted', async (_, breakIt) => {
  await open();
  await act(() => void breakIt());
  await deleteFlightMessage();
  await screen.findByText(ERROR);
  expect(screen.getByText('Check-in is open')).toBeOnTheScreen();
  expect(screen.queryByText('Message deleted')).toBeNull();
});

test.each([
  ['a deletion', deleteFlightMessage],
  [
    'the deletion of all',
    async () => {
      await manage();
      await press('Delete all messages');
      await press('Yes');
    },
  ],
])('%s whose answer is lost shows in the list all the same', async (_, remove) => {
  await open();
  // The deletion takes effect but its answer does not arrive. The user sees an error, and the list
  // has to be fetched again to show what really happened.
  sandbox.fault({ operation: 'inboxControllerDeleteMessages', loseAnswer: true });
  await remove();
  await screen.findByText(ERROR);
  await waitFor(() => expect(screen.queryByText('Check-in is open')).toBeNull());
});

test('failed fetches are not called an empty inbox, and are made again when the app returns', async () => {
  for (const operation of ['inboxControllerGetMessages', 'announcementsControllerGetMessages'])
    sandbox.fault({ operation, drop: true });
  await renderScreen('InboxScreen', InboxScreen);
  await screen.findByText('An error occurred. Please try again.');
  // The dash stands for a count that is not known; a 0 would claim that nothing is unread.
  expect(screen.getByText('All (-)')).toBeOnTheScreen();
  expect(screen.queryByText('The inbox is empty')).toBeNull();
  expect(screen.queryByTestId('inboxPage_headerRightButton_button')).toBeNull();

  sandbox.clearFaults();
  await leaveAndReturn();
  await screen.findByText('Check-in is open');
});
