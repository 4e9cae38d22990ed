/*
 * Checks that a second press right after untracking a flight adds no bookmark. The flight starts
 * out as tracked in the global store, the button is pressed under both of its titles, and the
 * requests are then read back from the sandbox.
 */
import { flightsAtom } from '@tarvo/core/domains/flights/flightAtoms';
import { globalStore } from '@tarvo/core/storage/globalStore';
import { aFlight } from '@tarvo/testing/flights';
import { renderInApp } from '@tarvo/testing/render';
import { sandbox } from '@tarvo/testing/sandbox';
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { useAtomValue } from 'jotai';
import { TrackFlightButton } from './TrackFlightButton';

/**
 * Reads the flight from the atom, so the same mounted button gets its new title when the store
 * changes; a fixed prop would stay at 'Tracking'.
 */
function ButtonOfStoredFlight() {
  const flight = useAtomValue(flightsAtom).idMap?.F;
  return flight && <TrackFlightButton flight={flight} onChanged={() => {}} />;
}

test('a second press does not track the flight again', async () => {
  jest.useFakeTimers();
  sandbox.fault({ operation: 'bookmarkControllerDeleteBookmark', status: 200 });
  globalStore.set(flightsAtom, (store) => ({ ...store, idMap: { F: aFlight('F', { isTracked: true }) } }));
  await renderInApp(<ButtonOfStoredFlight />);

  await fireEvent.press(screen.getByRole('button', { name: 'Tracking' }));
  await fireEvent.press(await screen.findByRole('button', { name: 'Track flight' }));
  // The list is fetched once the last change has been answered.
  await waitFor(() => expect(sandbox.requests('bookmarkControllerGetBookmarks')).not.toEqual([]));
  // This comes after the wait because an empty list proves little while requests may still be on
  // their way.
  expect(sandbox.requests('bookmarkControllerAddBookmark')).toEqual([]);
});
