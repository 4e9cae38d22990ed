/*
 * Runs the home screen inside the general stack against a sandboxed server and simulated devices.
 * Tests put stored choices, flights or announcements in place first, then open the screen and
 * check atoms, routes, requests and device logs. The order matters, because much of what is tested
 * happens at the start: what the screen finds in storage, what it asks for, and what it registers
 * with the platform.
 */
import { bookmarksAtom } from '@tarvo/core/domains/bookmarks/bookmarkAtoms';
import { flightsAtom } from '@tarvo/core/domains/flights/flightAtoms';
import { withFlightRecords } from '@tarvo/core/domains/flights/mergeFlights';
import { permissionCheckAtom } from '@tarvo/core/domains/home/onboarding/permissionCheckAtom';
import { personaAtom } from '@tarvo/core/domains/home/personas/personaAtom';
import { selectedPersonaAtom } from '@tarvo/core/domains/home/personas/selectedPersonaAtom';
import { isAtAirportAtom } from '@tarvo/core/domains/map/mapAtoms';
import { goBack, navigationRef } from '@tarvo/core/navigation/navigationRef';
import type { ScreenProps } from '@tarvo/core/navigation/routes';
import { useTypedNavigation } from '@tarvo/core/navigation/useTypedNavigation';
import { globalStore } from '@tarvo/core/storage/globalStore';
import { mmkvStorage } from '@tarvo/core/storage/mmkvStorage';
import { simulatedIndoorMap } from '@tarvo/platform/indoorMap/index.web';
import { simulatedQuickActions } from '@tarvo/platform/quickActions/index.web';
import { deviceLog } from '@tarvo/platform/simulator/deviceLog';
import { deviceDetails } from '@tarvo/testing/deviceDetails';
import { aFlight } from '@tarvo/testing/flights';
import { currentRoute, openInGeneralStack } from '@tarvo/testing/generalStack';
import { switchLanguage } from '@tarvo/testing/language';
import { startAs } from '@tarvo/testing/member';
import { sandbox } from '@tarvo/testing/sandbox';
import { TEST_IDS } from '@tarvo/ui/testIds';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { useEffect } from 'react';
import { HomeScreen } from './HomeScreen';

const persona = (id: string) => ({ id, persona: id, carousels: [] });

/**
 * Opens the screen as a guest with the permission check already marked as done. Waiting for the
 * label with its count makes sure the inbox has been answered before a test goes on.
 */
async function openHome(os: 'android' | 'ios' = 'android') {
  globalStore.set(permissionCheckAtom, true);
  await startAs('guest');
  await openInGeneralStack('Home', HomeScreen, undefined, { os });
  await screen.findByLabelText('Inbox, 5 unread');
}

/**
 * Writes straight to storage, in the form the atom is stored in, so that the screen meets the
 * choice as if left by an earlier run. By default it is valid for another hour.
 */
function storeChoice(id: string, isUserLastAction: boolean, expiry = Date.now() + 3_600_000) {
  const selection = { persona: persona(id), category: null, expiry, isUserLastAction };
  mmkvStorage.setItem('selectedPersonaAtom', JSON.stringify(selection));
}

/**
 * Puts flight 'a' and its bookmark into the atoms, and lets the sandbox answer the bookmark query
 * with the same list. Without that answer a refetch could replace the bookmark during the test.
 */
function track(fields: Parameters<typeof aFlight>[1]) {
  const bookmarkList = [{ id: 'a', type: 'FLIGHT' }];
  globalStore.set(flightsAtom, (store) => withFlightRecords(store, [aFlight('a', fields)]));
  globalStore.set(bookmarksAtom, bookmarkList);
  sandbox.fault({ operation: 'bookmarkControllerGetBookmarks', data: { bookmarkList } });
}

test.each([
  [
    'keeps its persona and follows the flight',
    false,
    undefined,
    { persona: persona('family'), category: 'arrival' },
  ],
  ["keeps the traveller's own category", true, undefined, { persona: persona('family'), category: null }],
  ['is dropped once it has expired', true, 1, { persona: null, category: 'arrival' }],
])(
  'at a start with a tracked arrival, a stored choice %s',
  async (_name, isUserLastAction, expiry, selection) => {
    // An undefined expiry falls back to the default of one hour from now, while 1 is a millisecond
    // after the epoch and so long past. This has to come before openHome, which starts the screen
    // that reads the choice.
    storeChoice('family', isUserLastAction, expiry);
    track({ arrival: true });
    await openHome();
    expect(globalStore.get(selectedPersonaAtom)).toMatchObject(selection);
  },
);

test('the menu offers every persona when the chosen one has left the list', async () => {
  // The list holds 'first' and 'last' but not the stored 'retired', so the chosen persona cannot
  // be found in it.
  storeChoice('retired', true);
  globalStore.set(personaAtom, { en: { personaList: [persona('first'), persona('last')] } });
  await openHome();
  await fireEvent.press(await screen.findByRole('tab', { name: 'Experience your way' }));
  await fireEvent.press(screen.getByRole('button', { name: 'Change traveller type' }));
  await fireEvent.press(screen.getByRole('button', { name: 'last' }));

  expect(globalStore.get(selectedPersonaAtom).persona?.id).toBe('last');
  // Choosing a persona also folds the menu shut.
  expect(screen.getByRole('button', { name: 'Change traveller type' })).toBeCollapsed();
});

test('the announcement and the card of a tag that were last heard of stand there before any answer', async () => {
  const announcement = { id: 1, title: 'Belt 4 is closed', body: '', deliveryTimestamp: 1 };
  mmkvStorage.setItem('announcements', JSON.stringify({ en: [announcement] }));
  const linkedFlight = { flightIdentifier: 'a', linkStatus: 'ASSOCIATION_SUCCESS' };
  mmkvStorage.setItem('tags', JSON.stringify([{ id: 'T1', name: 'Weekender', linkedFlight }]));
  globalStore.set(flightsAtom, (store) => withFlightRecords(store, [aFlight('a')]));
  await startAs('guest');
  // From here on no operation gets an answer, so what appears below must come from storage and the
  // atoms. That is also why openHome is not used: it waits for an unread count.
  sandbox.fault({ operation: '*', drop: true });
  await openInGeneralStack('Home', HomeScreen);

  expect(screen.getByText('Belt 4 is closed')).toBeOnTheScreen();
  expect(
    screen.getByTestId(TEST_IDS.homePage.trackedFlight.getHomePageTrackedFlightCardItem(0)),
  ).toBeOnTheScreen();

  // The stored announcements are kept by language and only 'en' has any. After the switch to 'ko'
  // the English text must not linger.
  await act(() => switchLanguage('ko'));
  expect(screen.queryByText('Belt 4 is closed')).toBeNull();
});

test('an announcement makes way for the next only once it is marked read', async () => {
  const operation = 'announcementsControllerPatchMessage';
  const close = () => fireEvent.press(screen.getByTestId('homepage_landingPage_announcement_close_button'));
  await openHome();

  // The fault applies once: the first close fails with a 500 and the second goes through.
  sandbox.fault({ operation, status: 500, times: 1 });
  await close();
  // Waiting for the request first gives the next check its meaning. Without it, the banner could
  // still be there merely because nothing had been sent yet.
  await waitFor(() => expect(sandbox.requests(operation)).toHaveLength(1));
  expect(screen.getByText('Allow extra time for security')).toBeOnTheScreen();

  await close();
  await waitFor(() => expect(screen.queryByText('Allow extra time for security')).toBeNull());
  // This close concerns the next announcement. Once it is marked read too, no banner is left.
  await close();
  await waitFor(() => expect(screen.queryByTestId('homepage_landingPage_announcement')).toBeNull());
});

test('the banner of a far gate opens the map there', async () => {
  track({ terminal: 'T2', gate: 'G15', displayTime: '01:00' });
  await openHome();
  expect(await screen.findByText(/people mover has closed/)).toBeOnTheScreen();

  // Gate 'G15' of the flight must arrive at the map as the point 'gate_015'.
  await fireEvent.press(screen.getByText(/Terminal 2 security to Gate G15/));
  expect(currentRoute()).toMatchObject({ name: 'MapStack', params: { params: { poiIds: ['gate_015'] } } });
});

test('a proximity event without texts still leaves a message and a notification', async () => {
  await openHome();
  // Both text maps are empty, so each output has to fall back on a text of its own.
  await act(() =>
    simulatedIndoorMap.emit({ type: 'EventType_ProximityDetected', message: { titles: {}, messages: {} } }),
  );

  await waitFor(() =>
    expect(deviceDetails('localNotifications')).toContainEqual(
      expect.objectContaining({ title: 'Tarvo', data: { type: 'campaign', contentId: expect.any(String) } }),
    ),
  );
  // The stored message gets an empty title and a fixed body, whereas the notification above falls
  // back to 'Tarvo' as its title.
  expect(sandbox.requests('inboxControllerCreateMessage')).toMatchObject([
    { body: { title: '', body: 'Proximity Detected' } },
  ]);
});

/** As when a link leads elsewhere at the start. */
function HomeLeftAtOnce(props: ScreenProps<'Home'>) {
  const navigation = useTypedNavigation();
  // React runs the effects of a child before those of its parent, so HomeScreen has already asked
  // for its background work when this navigates away.
  useEffect(() => navigation.navigate('InboxScreen'), [navigation]);
  return <HomeScreen {...props} />;
}

test('a link that leads elsewhere at once stops no work, and the tracked flights are fresh at the return', async () => {
  await startAs('guest');
  await openInGeneralStack('Home', HomeLeftAtOnce);
  // Home is no longer in front here, yet the event must still reach the atom. This shows that the
  // listeners do not depend on focus.
  await act(() => simulatedIndoorMap.emit({ type: 'EventType_EnterAirport' }));
  expect(globalStore.get(isAtAirportAtom)).toBe(true);

  // No bookmarks are asked for while another screen is in front. The single request comes with the
  // return, so leaving early neither loses nor doubles the refresh.
  expect(sandbox.requests('bookmarkControllerGetBookmarks')).toEqual([]);
  await act(goBack);
  await waitFor(() => expect(sandbox.requests('bookmarkControllerGetBookmarks')).toHaveLength(1));
});

test('on iOS the shortcuts follow the language and lead to their screens', async () => {
  await openHome('ios');
  expect(mmkvStorage.getItem('MAP_LANGUAGE')).toBe('en');

  await act(() => switchLanguage('ja'));
  expect(simulatedQuickActions.items.get().map(({ title }) => title)).toContain('空港マップ');
  // Leaves the home screen first, so that the shortcut has to work from another screen.
  await act(() => navigationRef.navigate('SettingsScreen'));
  await act(() => simulatedQuickActions.choose('com.tarvo.map'));
  expect(currentRoute()?.name).toBe('MapStack');
});

test('on Android the map starts without a stored language, and no shortcut is registered', async () => {
  await openHome();
  expect(deviceLog('indoorMap.mapInit')).toMatchObject([{ detail: { language: 'en', userId: 'userId' } }]);
  // Here the language goes to the map's start, as the log above shows, and nothing is stored. On
  // iOS the same key holds 'en'.
  expect(mmkvStorage.getItem('MAP_LANGUAGE')).toBeNull();
  expect(deviceLog('quickActions')).toEqual([]);
});
