/*
 * Opens the tag detail page and its link loader in the general stack, and checks what survives
 * when loading, renaming, unlinking or unregistering goes wrong or happens elsewhere. The sandbox
 * plays the server, so tests change a tag there with `control` or make an operation fail with
 * `fault`. Where these calls stand decides which request they affect: before the page opens for
 * the first load, after it for a reload.
 */
import { MINUTE_MS } from '@tarvo/core/dates/units';
import { connectDevice } from '@tarvo/core/domains/tags/pro/connections';
import { simulatedBluetooth } from '@tarvo/platform/bluetooth/simulatedBluetooth.web';
import { simulatedPull } from '@tarvo/platform/pullToRefresh/index.web';
import { deviceLog } from '@tarvo/platform/simulator/deviceLog';
import { SAMPLE_TAGS } from '@tarvo/sandbox/services/tags/sampleTags';
import { allowBluetooth } from '@tarvo/testing/bluetooth';
import { currentRoute, openInGeneralStack } from '@tarvo/testing/generalStack';
import { startAs } from '@tarvo/testing/member';
import { sandbox } from '@tarvo/testing/sandbox';
import { beAway, press } from '@tarvo/testing/steps';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { LuggoDetailLazyScreen } from './LuggoDetailLazyScreen';
import { LuggoDetailScreen } from './LuggoDetailScreen';

const UPDATE_ERROR = 'The tag could not be updated. Please try again.';
const tagId = SAMPLE_TAGS.linked.id;

/**
 * Passes on just the id, name and style, so everything else on the page has to come from the
 * server. Resolves to the name field, found by its value, which tests can type into.
 */
async function openDetail({ id, name, style } = SAMPLE_TAGS.linked) {
  await startAs('mira');
  await openInGeneralStack('LuggoDetailScreen', LuggoDetailScreen, { luggo: { id, name, style } });
  return screen.findByDisplayValue(name);
}

test('a link to a tag that nobody has registered leads back', async () => {
  await startAs('mira');
  const { id } = SAMPLE_TAGS.unregistered;
  await openInGeneralStack('LuggoDetailLazyModalScreen', LuggoDetailLazyScreen, { id });
  await waitFor(() => expect(currentRoute()?.name).toBe('BottomTab'));
});

// Four times are expected on the page; a battery report in the timeline would add a fifth. The
// belt text '3,11' is split for the map, and each number is padded to two digits: 3 becomes
// `baggage_03` and 11 becomes `baggage_11`.
test('the timeline leaves battery reports out, and its belts open the map', async () => {
  for (const event of [
    { eventType: 'ARRIVAL_TAG_LANDED' },
    { eventType: 'TAG_STATUS_LOW_BATTERY' },
    { eventType: 'ARRIVAL_TAG_BELT', belt: '3,11' },
  ])
    await sandbox.control('tags/event', { tagId, ...event });
  await openDetail();

  const link = await screen.findByText('belt 3,11');
  expect(screen.getAllByText(/ at \d\d:\d\d VMT/)).toHaveLength(1 + 3);
  await fireEvent.press(link);
  expect(currentRoute()?.params).toMatchObject({ params: { poiIds: ['baggage_03', 'baggage_11'] } });
});

test('a tag without a history is empty, not broken', async () => {
  await openDetail(SAMPLE_TAGS.proLow);
  await screen.findByText('No baggage records yet');
  await screen.findByText(/^Battery low/);
});

// The history fails from the start, but the tag itself fails only after the page has opened. The
// first load thus succeeds, and the reload has a tag that it must not throw away.
test('a failed reload is reported, and keeps the tag', async () => {
  sandbox.fault({ operation: 'luggoControllerGetBaggageHistory', status: 500 });
  await openDetail();
  sandbox.fault({ operation: 'luggoControllerGetTagByUserIdAndTagId', status: 500 });
  await press('Refresh');
  await screen.findByText(UPDATE_ERROR);
  expect(screen.getByDisplayValue('Weekender')).toBeVisible();
});

// Waits for the history before setting the fault, as otherwise the first load could fail and there
// would be nothing to keep.
test('a history that cannot be loaded again stays', async () => {
  await openDetail();
  await screen.findByText(/^Tag linked to flight/);
  sandbox.fault({ operation: 'luggoControllerGetBaggageHistory', status: 500 });
  await act(() => simulatedPull.emit(undefined));
  await screen.findByText(UPDATE_ERROR);
  expect(screen.getByText(/^Tag linked to flight/)).toBeVisible();
});

// Typing starts before the two minutes away, and the belt event happens during them. The return
// has to reload the history without letting the server's name overwrite the unsaved 'Blue'.
test('whoever returns to the app sees where the bag has got to, and the name that they were typing', async () => {
  jest.useFakeTimers();
  await fireEvent.changeText(await openDetail(), 'Blue');
  await screen.findByText(/^Tag linked to flight/);
  await beAway(2 * MINUTE_MS, () =>
    sandbox.control('tags/event', { tagId, eventType: 'ARRIVAL_TAG_BELT', belt: '3' }),
  );
  await screen.findByText('belt 3');
  expect(screen.getByDisplayValue('Blue')).toBeVisible();
});

test('the status of a bag whose flight cannot be loaded is not just blank', async () => {
  sandbox.fault({ operation: 'operatingFlightSegmentControllerGetFlightByIdentifier', status: 504 });
  await openDetail();
  await screen.findByRole('button', { name: 'Try Again' });
});

// The server fails with a 500, which says nothing about the name. The message is therefore the
// general one, and the typed text stays for another try.
test('a failed rename does not blame the name', async () => {
  sandbox.fault({ operation: 'luggoControllerPatchTagByUserIdAndTagId', status: 500 });
  const field = await openDetail();
  await fireEvent.changeText(field, 'Blue');
  await fireEvent(field, 'submitEditing');
  await screen.findByText(UPDATE_ERROR);
  expect(screen.getByDisplayValue('Blue')).toBeVisible();
});

// The settling is held first, so the pending link cannot complete by itself during the test. A
// pending link still counts as linked, which is why the button offers to untrack and Proceed can
// be pressed. The check comes after that press: it shows the notice and sends no delete request.
test('a link that is still on its way cannot be removed', async () => {
  await sandbox.control('tags/settling', { outcome: 'hold' });
  await sandbox.control('tags/link', { tagId, link: { linkStatus: 'ASSOCIATION_PENDING' } });
  await openDetail();
  await press('Untrack this flight');
  await press('Proceed');
  await screen.findByText('Flight link status change pending');
  expect(sandbox.requests('luggoControllerDeleteFlightLink')).toEqual([]);
});

// A basic tag has an event of its own with `tagid`, while a Pro tag sends the shared `link_tap`
// with `tag_id` and the names of screen and link. The last logged event is compared, as opening
// the page may log others before it.
test.each([
  [SAMPLE_TAGS.unlinked, 'luggo_detail_report_lost_tap', { tagid: SAMPLE_TAGS.unlinked.id }],
  [
    SAMPLE_TAGS.pro,
    'link_tap',
    { tag_id: SAMPLE_TAGS.pro.id, screen_name: 'Luggo Pro Detail', link_name: 'Report lost tag' },
  ],
])('each model reports a tap in its own way: $name', async (tag, name, parameters) => {
  await openDetail(tag);
  await press('Report lost');
  await waitFor(() =>
    expect(deviceLog('analytics.logEvent').at(-1)?.detail).toMatchObject({ name, parameters }),
  );
});

// The route hands over the tag as though it were still the member's, and the server knows better.
// The phone is connected beforehand, so that the empty list at the end proves the connection was
// dropped along with the page.
test.each([
  ['nobody', SAMPLE_TAGS.proUnregistered],
  ['somebody else', SAMPLE_TAGS.proForeign],
])('the page of a tag that now belongs to %s gives way to the tag centre', async (_, { id, style }) => {
  allowBluetooth();
  const deviceName = `LGP-${id.slice(-4)}`;
  await connectDevice({ id: deviceName, name: deviceName });
  await startAs('mira');
  await openInGeneralStack('LuggoDetailScreen', LuggoDetailScreen, {
    luggo: { id, name: 'Crate', style, deviceName },
  });
  await screen.findByText('Crate has been unregistered.');
  expect(currentRoute()?.name).toBe('LuggoCoordinatorScreen');
  expect(simulatedBluetooth.connected.get()).toEqual([]);
});

// The connected name has to be that of the sample tag's device, or the page would have no
// connection to release. 'Next' is the label of the confirming button in this sheet.
test('a Pro tag is let go of once it is unregistered, so that another phone can find it', async () => {
  allowBluetooth();
  await connectDevice({ id: 'LGP-0001', name: 'LGP-0001' });
  await openDetail(SAMPLE_TAGS.pro);
  await press('Unregister');
  await press('Next');
  await waitFor(() => expect(simulatedBluetooth.connected.get()).toEqual([]));
});

// The page closes on success, so the result is told by a message that is still visible at the tag
// centre.
test('a tag reported lost ends at the tag centre', async () => {
  await openDetail();
  await press('Report lost');
  await press('Next');
  await screen.findByText('Weekender has been reported lost.');
  expect(currentRoute()?.name).toBe('LuggoCoordinatorScreen');
});
