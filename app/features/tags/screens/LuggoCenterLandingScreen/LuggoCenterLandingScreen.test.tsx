/*
 * Tests the tag centre as a member sees it, against the sandbox services. State is changed through
 * sandbox controls and faults, either before opening, to shape the first load, or afterwards, to
 * show what a pull brings. Covered are the order of the tags, their latest event, the retry of a
 * failed link, refreshes that fail, and maintenance.
 */
import { LAZY_TAG_LIST_QUERY_KEY } from '@tarvo/core/domains/tags/tagCache';
import { navigationRef } from '@tarvo/core/navigation/navigationRef';
import { simulatedNetwork } from '@tarvo/platform/network/index.web';
import { simulatedPull } from '@tarvo/platform/pullToRefresh/index.web';
import { SAMPLE_TAGS } from '@tarvo/sandbox/services/tags/sampleTags';
import { aFlight } from '@tarvo/testing/flights';
import { startAs } from '@tarvo/testing/member';
import { testQueryClient } from '@tarvo/testing/queryClient';
import { renderInStack } from '@tarvo/testing/renderStack';
import { sandbox } from '@tarvo/testing/sandbox';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { LuggoCenterLandingScreen } from './LuggoCenterLandingScreen';

const tagId = SAMPLE_TAGS.linked.id;

/**
 * The tracking screen is registered as a target because the retry test presses through to it.
 */
async function openCentre() {
  await startAs('mira');
  await renderInStack('LuggoCenterLandingScreen', LuggoCenterLandingScreen, {
    leadsTo: ['LuggoTrackBaggageScreen'],
  });
}

/**
 * Checks names and order together, and retries until the list has settled. The count comes first,
 * so a surplus row fails there and is not compared with an empty name.
 */
const expectNames = (names: string[]) =>
  waitFor(() => {
    const rows = screen.getAllByTestId(/Item_name/);
    expect(rows).toHaveLength(names.length);
    for (const [index, row] of rows.entries()) expect(row).toHaveTextContent(names[index] ?? '');
  });

// The 0 in the last id is the index of the row, which shows that the linked tag, the one with a
// flight number, stands first.
test('lists the active basic tags, the linked one first and with its latest event', async () => {
  await sandbox.control('tags/event', { tagId, eventType: 'ARRIVAL_TAG_BELT', belt: '3' });
  await openCentre();
  await expectNames(['Weekender', 'backpack']);
  await screen.findByText('Baggage ready for pick-up');
  await screen.findByTestId(/flightNumber_button_0/);
});

// The event is added after the first status is on the screen, so the new text has to come from the
// refresh.
test('a pull brings the latest event too', async () => {
  await openCentre();
  await screen.findByText('Tag linked');
  await sandbox.control('tags/event', { tagId, eventType: 'ARRIVAL_TAG_BELT', belt: '3' });
  await act(() => simulatedPull.emit(undefined));
  await screen.findByText('Baggage ready for pick-up');
});

// The offer lists the parameters expected besides the tag id. An on-time flight can be linked
// again and is passed along; a departed one cannot, so nothing is added.
test.each([
  ['the same flight again', 'flight_status_on_time', { flightInfo: { id: 'F' }, viaAirport: 'XSK' }],
  ['another flight once that one has gone', 'flight_status_departed', {}],
])('a failed link sorts with the unlinked tags, and offers %s', async (_, statusLabel, offer) => {
  const link = { linkStatus: 'ASSOCIATION_FAILED', viaAirport: 'XSK' };
  await sandbox.control('tags/link', { tagId, link });
  sandbox.fault({
    operation: 'operatingFlightSegmentControllerGetFlightByIdentifier',
    data: { flight: aFlight('F', { statusLabel }) },
  });
  await openCentre();
  await expectNames(['backpack', 'Weekender']);

  // The press is repeated inside waitFor because the row ignores presses while its flight is still
  // loading.
  await waitFor(async () => {
    await fireEvent.press(screen.getByText('Link failed'));
    expect(navigationRef.getCurrentRoute()?.name).toBe('LuggoTrackBaggageScreen');
  });
  const params = navigationRef.getCurrentRoute()?.params;
  expect(params).toMatchObject({ preselectedLuggoId: tagId, ...offer });
  // toMatchObject tolerates extra keys, so the count rules them out: 1 + 2 = 3 for the same
  // flight, 1 + 0 = 1 for another.
  expect(Object.keys(params ?? {})).toHaveLength(1 + Object.keys(offer).length);
});

test.each([
  ['fails', () => sandbox.fault({ operation: 'luggoControllerGetAllTagsByUserId', status: 500 })],
  ['is made offline', () => simulatedNetwork.set(false)],
])('a refresh that %s keeps the tags, and ends', async (_, breakIt) => {
  await openCentre();
  await expectNames(['Weekender', 'backpack']);
  // Broken only once the tags are shown, so that there is something to keep.
  await act(() => void breakIt());
  await act(() => simulatedPull.emit(undefined));
  // Waiting for the recorded error first proves that the refresh took place. Without it, the check
  // for the missing "Refreshing" label could pass before the refresh had begun.
  await waitFor(() =>
    expect(testQueryClient().getQueryState(LAZY_TAG_LIST_QUERY_KEY)?.errorUpdateCount).toBe(1),
  );
  await waitFor(() => expect(screen.queryByLabelText('Refreshing')).toBeNull());
  await expectNames(['Weekender', 'backpack']);
});

// The three names stand for a tag's own button, an action button inside a row, and the add button.
// The check is retried, as the maintenance state may arrive after the first render.
test('under maintenance the rows and the add button are dead', async () => {
  await sandbox.control('maintenance/set', { features: ['Luggo'] });
  await openCentre();
  await waitFor(() => {
    for (const name of ['Weekender', 'Tap here to track your bag', 'Add a Luggo tag'])
      expect(screen.getByRole('button', { name })).toBeDisabled();
  });
});
