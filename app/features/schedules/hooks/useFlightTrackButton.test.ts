/*
 * Tests the track button of a flight together with useUntrackFlight, in an app whose server,
 * network and device are simulated. showButton prepares one flight 'F' and one tag, renders the
 * hooks and returns a way to press the button. The tests then check the button's state, the
 * question before untracking, and what remains when requests fail or answer late.
 */
import type { LuggoFlightLinkStatus, OperatingFlightSegment } from '@tarvo/api/records';
import { refreshFlightsOfDay } from '@tarvo/core/domains/flights/applyFlightAnswers';
import { flightsAtom } from '@tarvo/core/domains/flights/flightAtoms';
import { flightInfoConfigAtom } from '@tarvo/core/domains/flights/flightConfigAtoms';
import { TrackButtonStatus } from '@tarvo/core/domains/flights/trackButton';
import { useLuggoGetTagsQuery } from '@tarvo/core/domains/tags/useLuggoGetTagsQuery';
import { globalStore } from '@tarvo/core/storage/globalStore';
import { simulatedNetwork } from '@tarvo/platform/network/index.web';
import { deviceLog } from '@tarvo/platform/simulator/deviceLog';
import { aFlight } from '@tarvo/testing/flights';
import { renderHookInApp } from '@tarvo/testing/render';
import { sandbox } from '@tarvo/testing/sandbox';
import { act, screen, waitFor } from '@testing-library/react-native';
import { useFlightTrackButton } from './useFlightTrackButton';
import { useUntrackFlight } from './useUntrackFlight';

const DELETE = 'bookmarkControllerDeleteBookmark';
const FAILURE = 'Oops, something went wrong. Please try again.';

/**
 * The tag answer and the atoms must be in place before the hooks are rendered. Without a
 * linkStatus the tag exists but is linked to no flight.
 */
async function showButton(fields: Partial<OperatingFlightSegment>, linkStatus?: LuggoFlightLinkStatus) {
  const linkedFlight = linkStatus && { flightIdentifier: 'F', viaAirport: 'XVN', linkStatus };
  const tags = [{ id: 'tag', name: '', style: '', linkedFlight }];
  sandbox.fault({ operation: 'luggoControllerGetAllTagsByUserId', data: { tags } });
  globalStore.set(flightInfoConfigAtom, { flightCard: { isBookmarkButtonEnabled: true } });
  globalStore.set(flightsAtom, (store) => ({ ...store, idMap: { F: aFlight('F', fields) } }));
  const askHost = jest.fn();
  const { result } = await renderHookInApp(() => ({
    ...useFlightTrackButton('F', askHost),
    untrack: useUntrackFlight(),
    tagList: useLuggoGetTagsQuery()[0],
  }));
  // Whether a press asks first depends on the tag's link, so no press may happen before the tags
  // have arrived.
  await waitFor(() => expect(result.current.tagList).toBeTruthy());
  // Looks the handler up at the moment of the press, so a second press uses the one from the
  // latest render.
  return { result, askHost, press: () => act(() => result.current.handleTrackButtonPress()) };
}

// A landed flight can no longer be tracked, but one that is already tracked keeps its button so
// that it can be untracked. The upper-case label shows that case does not matter.
test.each([
  [{ statusLabel: 'flight_status_boarding' }, TrackButtonStatus.UnBookmarked],
  [{ statusLabel: 'FLIGHT_STATUS_LANDED' }, TrackButtonStatus.Disabled],
  [{ statusLabel: 'flight_status_landed', isTracked: true }, TrackButtonStatus.Bookmarked],
])('the button of %j has the state %i, unless it is switched off', async (fields, status) => {
  const { result } = await showButton(fields);
  expect(result.current.trackButtonStatus).toBe(status);
  await act(() => globalStore.set(flightInfoConfigAtom, {}));
  expect(result.current.trackButtonStatus).toBeUndefined();
});

// The question needs both an arrival and a completed link; the other two rows each lack one of
// them and untrack at once.
test.each([
  [true, 'ASSOCIATION_SUCCESS', true],
  [true, 'ASSOCIATION_PENDING', false],
  [false, 'ASSOCIATION_SUCCESS', false],
] as const)('arrival %s with a tag in %s asks before untracking: %s', async (arrival, link, isAsked) => {
  sandbox.fault({ operation: DELETE, status: 200 });
  const { result, askHost, press } = await showButton({ isTracked: true, arrival }, link);
  await press();
  expect(askHost.mock.calls).toEqual(isAsked ? [[{ flightId: 'F' }]] : []);
  // When the question is asked, the press itself changes nothing: the flight stays bookmarked
  // until the answer.
  expect(result.current.isBookmarked).toBe(isAsked);
  await waitFor(() => expect(deviceLog('indoorMap.setEnableMonitoring')).toHaveLength(isAsked ? 0 : 1));
});

test('a second press of the button does not track the flight again', async () => {
  sandbox.fault({ operation: DELETE, status: 200 });
  const { result, press } = await showButton({ isTracked: true });
  // No other screen exists here, so an attempt to open one is reported.
  const complain = jest.spyOn(console, 'error').mockReturnValue();
  await press();
  await press();
  expect(result.current.isBookmarked).toBe(false);
  expect(JSON.stringify(complain.mock.calls)).not.toContain('FlightInfoScreen');
});

// Calls untrack directly, as after a confirmed question. The expected path is made of the flight
// identifier and the via airport that showButton put into the tag.
test('a confirmed untrack unlinks the tag too', async () => {
  const { result } = await showButton({ isTracked: true, arrival: true }, 'ASSOCIATION_SUCCESS');
  await act(() => result.current.untrack('F', true));
  await waitFor(() => expect(JSON.stringify(sandbox.requests())).toContain('/tag/flight-links/F/XVN'));
});

test('a day that was asked for before the untracking does not undo it', async () => {
  sandbox.fault({ operation: DELETE, status: 200 });
  const { result, press } = await showButton({ isTracked: true });
  const flights = [aFlight('F', { isTracked: true })];
  const operation = 'operatingFlightSegmentControllerGetFlightListByFilter';
  // The order matters: the answer is held back before the refresh asks for it, and released only
  // after the press. It still says that the flight is tracked, and that outdated value must not
  // win.
  const answer = sandbox.hold({ operation, data: { flights } });
  const refresh = refreshFlightsOfDay('2031-05-10');
  await press();
  answer();
  await act(() => refresh);
  expect(result.current.isBookmarked).toBe(false);
});

// The last column counts the delete requests: a refusal needs one to have been sent, while offline
// none goes out. Both end with the same message.
test.each([
  ['the server refuses', () => sandbox.fault({ operation: DELETE, status: 400 }), 1],
  ['the phone is offline', () => simulatedNetwork.set(false), 0],
])('the flight stays tracked when %s', async (_, breakIt, requests) => {
  const { result, press } = await showButton({ isTracked: true });
  // Broken only after the button is ready, since showButton needs the network for its tags.
  await act(() => void breakIt());
  await press();
  await screen.findByText(FAILURE);
  expect(result.current.isBookmarked).toBe(true);
  expect(sandbox.requests(DELETE)).toHaveLength(requests);
});
