/*
 * Runs the provider against the sandbox's services and a simulated device, and checks what each
 * way of gaining or losing a login does to the profile, the bookings, the cached answers and the
 * push end point. A small component copies the auth context into `auth`, through which the tests
 * act and which `settlesAs` polls. Sessions and faults that should affect the start must be set up
 * before `start`. Outcomes are checked after `settlesAs`, since a profile arrives later than the
 * call that asked for it.
 */
import { issControllerGetMemberTierOptions } from '@tarvo/api/queries';
import { simulatedKeychain } from '@tarvo/platform/keychain/index.web';
import { simulatedNetwork } from '@tarvo/platform/network/index.web';
import { failDeviceCall } from '@tarvo/platform/simulator/deviceLog';
import { simulatedDialogs } from '@tarvo/platform/simulator/dialogs';
import { memberNamed } from '@tarvo/sandbox/services/identity/members';
import { issueCode, openSession, salesforceIdOf } from '@tarvo/sandbox/services/identity/tokens';
import { registeredCallers } from '@tarvo/sandbox/services/push/phones';
import { aFlight } from '@tarvo/testing/flights';
import { storeSessionOf } from '@tarvo/testing/member';
import { testQueryClient } from '@tarvo/testing/queryClient';
import { renderInApp } from '@tarvo/testing/render';
import { sandbox } from '@tarvo/testing/sandbox';
import { leaveAndReturn } from '@tarvo/testing/steps';
import { act, screen, waitFor } from '@testing-library/react-native';
import { useEffect } from 'react';
import { type Auth, type IncompleteProfileCallback, useAuth } from '../../../auth/authContext';
import { getUserCredentialsStore, UserCredentialsSingleton } from '../../../auth/credentials';
import { globalStore } from '../../../storage/globalStore';
import { addParkingBookingRecord, parkingBookingRecordsAtom } from '../../booking/bookingRecords';
import { bookmarksAtom } from '../../bookmarks/bookmarkAtoms';
import { flightsAtom } from '../../flights/flightAtoms';
import { NotificationProvider } from '../../notifications/NotificationProvider';
import { AuthProvider } from './AuthProvider';

/**
 * A guest has a profile too, recognised by its id. Where a test expects `userProfile: null`, no
 * profile is loaded at all.
 */
const GUEST = { isLoggedIn: false, wasLoggedIn: false, userProfile: { id: expect.stringMatching(/^guest/) } };
const loggedInAs = (firstname: string) => ({
  isLoggedIn: true,
  wasLoggedIn: true,
  userProfile: { firstname },
});

let auth: Auth;

function Reader({ onIncomplete }: { onIncomplete?: IncompleteProfileCallback }) {
  const value = useAuth(onIncomplete);
  // Without a dependency list this runs after each render, so `auth` holds the latest functions
  // and state. Tests should read from it anew and not keep an old copy.
  useEffect(() => {
    auth = value;
  });
  return null;
}

const start = (onIncomplete?: IncompleteProfileCallback) =>
  renderInApp(
    <NotificationProvider>
      <AuthProvider>
        <Reader onIncomplete={onIncomplete} />
      </AuthProvider>
    </NotificationProvider>,
  );

/**
 * Also waits for the profile request to end, so that a state seen in passing does not count as the
 * outcome.
 */
const settlesAs = (state: object) =>
  waitFor(() => expect(auth).toMatchObject({ ...state, isFetchingUserProfile: false }), { timeout: 20_000 });

/**
 * The code comes straight from the sandbox's identity service, with no login page involved. The
 * call resolves with the answer of the exchange, or with undefined when the exchange fails.
 */
const logInAs = (name: string) => act(() => auth.onRequestAccessToken(issueCode(memberNamed(name))));

/**
 * Gives the requests after the first `count` with their callers, such as 'issControllerLogin
 * guest'. Subscription requests are removed before the slice, so they do not shift the count.
 */
const requestsSince = (count: number) =>
  sandbox
    .requests()
    .filter(({ operation }) => !operation.startsWith('subscriptionController'))
    .slice(count)
    .map(({ operation, headers }) => `${operation} ${headers['salesforce-id'] ?? 'guest'}`);

async function startAsMira() {
  const session = await storeSessionOf('mira');
  await start();
  await settlesAs(loggedInAs('Mira'));
  return session;
}

// Compiling the sandbox blocks the thread, which must not count against the first test's waits.
beforeAll(() => sandbox.control('reset'), 180_000);

test('a login by code moves the push end point to the member, and a logout moves it back', async () => {
  globalStore.set(flightsAtom, (store) => ({ ...store, idMap: { F: aFlight('F', { isTracked: true }) } }));
  await start();
  await settlesAs(GUEST);
  expect(await logInAs('mira')).toMatchObject({ status: 201 });
  await settlesAs(loggedInAs('Mira'));
  expect(auth.userProfile).toMatchObject({
    decryptedProfileEmail: 'mira.solvang@mail.example',
    decryptedProfilePhoneNumber: '61234567',
  });
  // What the guest has tracked is not the member's.
  expect(globalStore.get(flightsAtom).idMap?.F).toMatchObject({ isTracked: false });
  // The login does not wait for its language update, nor for the end point.
  const mira = salesforceIdOf(memberNamed('mira'));
  // The one request skipped belongs to the guest's start. The five of the login are sorted because
  // their order is not fixed, and the later check skips 1 + 5 = 6.
  await waitFor(() =>
    expect(requestsSince(1).sort()).toEqual([
      'issControllerLogin guest',
      `userControllerCreateEndpoints ${mira}`,
      'userControllerDeleteEndpoints guest',
      `userControllerGetProfile ${mira}`,
      `userControllerPatchProfile ${mira}`,
    ]),
  );

  // End points can be moved only once in ten seconds. Fake timers would rush the waits past their limit.
  const realNow = Date.now;
  // The real function has to be kept beforehand, as calling `Date.now` inside its own replacement
  // would never end. Adding to it lets the clock run on.
  jest.spyOn(Date, 'now').mockImplementation(() => realNow() + 10_000);
  // The logout has to move the end point even though the access token has expired by then.
  await sandbox.control('identity/expire-access-tokens');
  await act(() => auth.logout());
  await settlesAs(GUEST);
  await waitFor(() => expect(requestsSince(6)).toContain('userControllerCreateEndpoints guest'));
  // Exactly one caller may remain: the member's registration must be gone, not merely joined by
  // the guest's.
  expect(registeredCallers()).toEqual([expect.stringMatching(/^guest/)]);
});

test('a logout on a silent line is complete at once, for the next run too', async () => {
  await startAsMira();
  // With each answer two seconds away, the state right after the logout is seen before a guest's
  // profile can arrive, hence the null below.
  sandbox.fault({ operation: '*', delayMs: 2_000 });
  await act(() => auth.logout());
  // With nothing left in the keychain, the next run finds no login to resume.
  expect(simulatedKeychain.entries.get()).toEqual({});
  expect(auth).toMatchObject({ isLoggedIn: false, wasLoggedIn: false, userProfile: null });
});

// A refusal, a dropped connection, and a success whose body lacks the credentials.
test.each([{ status: 400 }, { drop: true }, { data: {} }])(
  'an exchange answered with %j changes nothing, and the member hears of it',
  async (fault) => {
    await startAsMira();
    sandbox.fault({ operation: 'issControllerLogin', ...fault });
    expect(await logInAs('teo')).toBeUndefined();
    await settlesAs(loggedInAs('Mira'));
    expect(simulatedDialogs.front()?.title).toBe('An error occurred. Please try again.');
  },
);

test('an offline start knows of the login, and loads the profile once online', async () => {
  simulatedNetwork.set(false);
  await storeSessionOf('teo');
  await start();
  // The stored session is enough for `wasLoggedIn`, but `isLoggedIn` stays false while no profile
  // has been loaded.
  await settlesAs({ wasLoggedIn: true, isLoggedIn: false, userProfile: null });
  await act(() => simulatedNetwork.set(true));
  await settlesAs(loggedInAs('Teo'));
  expect(auth.userProfile?.decryptedProfilePhoneNumber).toBe('');
});

test('a member whom the locked keychain hid at the start is recognised once it can be read', async () => {
  await storeSessionOf('mira');
  // Clears the credentials held in memory, so that the provider depends on the keychain, which
  // fails from the next line on.
  UserCredentialsSingleton.getInstance().setValue(null);
  failDeviceCall('keychain.get');
  await start();
  await settlesAs({ ...GUEST, wasLoggedIn: false });
  failDeviceCall('keychain.get', false);
  // Coming back to the app is the occasion on which the keychain is read again.
  await leaveAndReturn();
  await settlesAs(loggedInAs('Mira'));
});

// Mira finds her own booking again beside the guest's. Teo gets only the guest's, because P1
// belongs to the member whose login expired.
test.each([
  ['mira', 'Mira', ['P1', 'GUEST1']],
  ['teo', 'Teo', ['GUEST1']],
] as const)(
  'a login that the backend no longer knows ends in one alert, and %s then finds the bookings of %s: %j',
  async (next, firstname, bookings) => {
    const keptBookings = () => globalStore.get(parkingBookingRecordsAtom).map(({ bookRefNo }) => bookRefNo);
    addParkingBookingRecord({ bookRefNo: 'P1', emailAddress: 'mira@mail.example' });
    await storeSessionOf('mira');
    // The app still holds its credentials and learns from the backend that they are no longer
    // valid.
    await sandbox.control('identity/expire-sessions');
    await start();
    await settlesAs(GUEST);
    await act(() => simulatedDialogs.press('Log out'));
    await settlesAs(GUEST);
    // A second alert would show up here, behind the one just answered.
    expect(simulatedDialogs.front()).toBeUndefined();
    // The expiry itself removes nothing. Who logs in next decides about P1.
    expect(keptBookings()).toEqual(['P1']);
    addParkingBookingRecord({ bookRefNo: 'GUEST1', emailAddress: 'kim@mail.example' });

    await logInAs(next);
    await settlesAs(loggedInAs(firstname));
    expect(keptBookings()).toEqual(bookings);
  },
);

// Mira is logged in either through the provider or by a stored session that it finds at its start.
// In the second case this run never sees her log in.
test.each([
  [
    'in this run',
    async () => {
      await start();
      await logInAs('mira');
      await settlesAs(loggedInAs('Mira'));
    },
  ],
  ['with an earlier version', startAsMira],
])(
  'the bookings of a member who logged in %s, and whom the keychain has lost, are not for the next one',
  async (_, setUp) => {
    await setUp();
    addParkingBookingRecord({ bookRefNo: 'P1', emailAddress: 'mira@mail.example' });
    // Keychain and memory are both emptied, so no credentials say whose booking P1 is. It must
    // still be recognised as a member's and kept from Teo.
    simulatedKeychain.entries.set({});
    UserCredentialsSingleton.getInstance().setValue(null);

    await logInAs('teo');
    await settlesAs(loggedInAs('Teo'));
    expect(globalStore.get(parkingBookingRecordsAtom)).toEqual([]);
  },
);

describe('an incomplete profile', () => {
  test.each([
    ['completes', true, loggedInAs('Ines')],
    ['abandons', false, GUEST],
  ])('that the member %s during a login', async (_, completes, outcome) => {
    const showCompletionPage = jest.fn(async () => {
      // Changes the sandbox's own record of the member, so that the reload in the next line
      // receives a complete profile.
      memberNamed('ines').isIncomplete = !completes;
      await (completes ? auth.loadUserProfile() : auth.logout());
    });
    await start(showCompletionPage);
    await logInAs('ines');
    await settlesAs(outcome);
    // Reloading the profile from within the callback must not call for the page a second time.
    expect(showCompletionPage).toHaveBeenCalledTimes(1);
    expect(simulatedDialogs.front()).toBeUndefined();
  });

  test('found at the start counts as an expired login', async () => {
    const showCompletionPage = jest.fn();
    await storeSessionOf('ines');
    await start(showCompletionPage);
    await waitFor(() => expect(simulatedDialogs.front()?.title).toBe('Login expired'));
    await act(() => simulatedDialogs.press('Log out'));
    await settlesAs(GUEST);
    // The page belongs to a login under way. At a start there is none, so the alert appears in its
    // place.
    expect(showCompletionPage).not.toHaveBeenCalled();
  });
});

describe("a web site's cookies", () => {
  // Hands over the two cookies as read from a web page. The member id may be missing, which the
  // tests below use as the sign of a logout on the site.
  const handOver = (tarvoaccesstoken: string, tarvosalesforceid?: string) =>
    act(() => auth.updateCredentialsFromWebViewData({ tarvoaccesstoken, tarvosalesforceid }));

  test('of another member replace everything of the first', async () => {
    await startAsMira();
    globalStore.set(bookmarksAtom, [{ id: 'CX1' }]);
    addParkingBookingRecord({ bookRefNo: 'P1', emailAddress: 'mira@mail.example' });
    const { accessToken, id } = openSession(memberNamed('teo'));
    // '%56' is the percent-encoded form of 'V'. The id must be decoded before it is stored, as the
    // check below expects it in plain form.
    await handOver(accessToken, id.replace('V', '%56'));
    await settlesAs(loggedInAs('Teo'));
    // The cookies bring no refresh token, and Mira's must not remain beside Teo's access token.
    expect(await getUserCredentialsStore()).toEqual({ accessToken, refreshToken: '', salesforceId: id });
    expect([globalStore.get(bookmarksAtom), globalStore.get(parkingBookingRecordsAtom)]).toEqual([[], []]);
  });

  test('of another member hide the first even when the new profile does not load', async () => {
    await startAsMira();
    sandbox.fault({ operation: 'userControllerGetProfile', status: 500 });
    const { accessToken, id } = openSession(memberNamed('teo'));
    await handOver(accessToken, id);
    // Neither Mira's profile nor a guest's may show while Teo's is missing.
    await settlesAs({ userProfile: null });
  });

  test('are taken once, log out when the member id is missing, and count again after that', async () => {
    const { accessToken, id } = await startAsMira();
    await handOver(accessToken, id);
    await handOver(accessToken, id);
    // These are the credentials already in use, so neither hand-over causes a request after the
    // one made at the start.
    expect(requestsSince(1)).toEqual([]);
    await handOver(accessToken);
    await settlesAs(GUEST);
    // The same pair as before the logout. It must be accepted again, so the memory of cookies
    // already taken may not outlast a logout.
    await handOver(accessToken, id);
    await settlesAs(loggedInAs('Mira'));
  });

  test('without a login take nothing from a guest', async () => {
    await start();
    await settlesAs(GUEST);
    addParkingBookingRecord({ bookRefNo: 'P1', emailAddress: 'kim@mail.example' });
    // For a member a missing id means a logout, but a guest has no login to end, and the booking
    // stays.
    await handOver('');
    await settlesAs(GUEST);
    expect(globalStore.get(parkingBookingRecordsAtom)).toHaveLength(1);
  });
});

test('a profile that arrives after the logout does not undo it', async () => {
  await storeSessionOf('mira');
  // Keeps Mira's profile back until `answer()` is called, which places the logout between request
  // and answer. Only one request is held, so the guest's own profile can load.
  const answer = sandbox.hold({ operation: 'userControllerGetProfile', times: 1 });
  await start();
  await waitFor(() => expect(sandbox.requests('userControllerGetProfile')).toHaveLength(1));
  await act(() => auth.logout());
  answer();
  // Makes sure that the late answer has been sent. Otherwise the guest state could be reached
  // before that answer had a chance to undo the logout.
  await waitFor(() => expect(sandbox.requests('userControllerGetProfile')[0]?.status).toBe(200));
  await settlesAs(GUEST);
});

test("a logout drops the member's cached answers and keeps everyone's", async () => {
  await startAsMira();
  const cache = testQueryClient();
  const tier = issControllerGetMemberTierOptions();
  // The first two answers depend on the member who asks, while the list of airports is the same
  // for everyone.
  const keys = [
    tier.queryKey,
    ['userControllerGenerateMembershipCard', 'en'],
    ['contentfulControllerFindAllAirport', 'en'],
  ];
  for (const key of keys) cache.setQueryData<string>(key, 'cached');
  await act(() => auth.logout());
  await settlesAs(GUEST);
  expect(keys.map((key) => cache.getQueryData(key))).toEqual([undefined, undefined, 'cached']);
});

test('a profile that comes and is logged out between two renders is loaded again', async () => {
  // Fails just once, so the guest starts without a profile and the load further down is the first
  // to succeed.
  sandbox.fault({ operation: 'userControllerGetProfile', status: 404, times: 1 });
  await start();
  await waitFor(() => expect(sandbox.requests('userControllerGetProfile')).toMatchObject([{ status: 404 }]));
  await settlesAs({ userProfile: null });
  // Both calls share one act, so the profile can come and go without a render that shows it. The
  // provider must not need such a render to notice that a new profile is due.
  await act(async () => {
    await auth.loadUserProfile();
    await auth.logout();
  });
  await settlesAs(GUEST);
});

test('a provider that takes over from a crashed one loads the profile afresh at once', async () => {
  await startAsMira();
  // Removes the components only: the stored session is still there for the next provider.
  await screen.unmount();
  await start();
  await settlesAs(loggedInAs('Mira'));
  // One request from each provider, so the second did not settle for the first one's answer.
  expect(sandbox.requests('userControllerGetProfile')).toHaveLength(2);
});
