/*
 * Checks that the app, its keychain and the push registrations agree on who is using the phone,
 * however logins and logouts overlap, fail or expire. The scenes drive the app and a simulated
 * rewards site, often with one operation slowed so that a second change arrives while the first is
 * unfinished. After a settling time, CHANGES is judged by the profile, the registered callers and
 * the stored id together. The other tests ask whether member screens close when the login ends,
 * and whether slow or failing services leave the traveller stranded or moved elsewhere.
 */
import { userProfileAtom } from '@tarvo/core/auth/loginState';
import { navigationRef } from '@tarvo/core/navigation/navigationRef';
import { globalStore } from '@tarvo/core/storage/globalStore';
import { keychain } from '@tarvo/platform/keychain';
import { simulatedKeychain } from '@tarvo/platform/keychain/index.web';
import { simulatedWebPage } from '@tarvo/platform/webView/index.web';
import type { OperationId } from '@tarvo/sandbox/frame/service';
import { memberNamed } from '@tarvo/sandbox/services/identity/members';
import type { SampleMemberName } from '@tarvo/sandbox/services/identity/sampleMembers';
import { openSession, salesforceIdOf } from '@tarvo/sandbox/services/identity/tokens';
import { registeredCallers } from '@tarvo/sandbox/services/push/phones';
import { SAMPLE_TAGS } from '@tarvo/sandbox/services/tags/sampleTags';
import { settings } from '@tarvo/settings';
import { TEST_IDS } from '@tarvo/ui/testIds';
import { delay } from 'es-toolkit';
import { sandbox } from '../sandbox';
import { setUpReturningUser } from './returningUser';
import { enterLogin, logIn, logOut } from './scenes/member';
import { answer, happen, open, press, see, type, until } from './steps';
import { launch, pass, quit } from './wholeApp';

const { rewardsOrigin } = settings.login;

/** The time after which everything agrees, whatever was late or refused on the way. */
const SETTLING_MS = 30_000;

/**
 * Waits until the web page has props, that is, until it is mounted, because a visit before that
 * would have no page to act on.
 */
async function openRewardsSite() {
  await open('Me');
  await press('me_earnPoint_button');
  await until('the site', simulatedWebPage.props);
  await happen(() => simulatedWebPage.visit(rewardsOrigin));
}

/**
 * Opens a session of its own for the member and passes its tokens to the page's message handler as
 * JSON. If no page is mounted, nothing is posted, so openRewardsSite has to come first.
 */
const postCookiesOf = (member: SampleMemberName) =>
  happen(() => {
    const { accessToken, refreshToken, id } = openSession(memberNamed(member));
    const cookies = {
      tarvoaccesstoken: accessToken,
      tarvorefreshtoken: refreshToken,
      tarvosalesforceid: id,
    };
    simulatedWebPage.props()?.onMessage?.({ data: JSON.stringify(cookies), url: rewardsOrigin });
  });

const logOutOnSite = () => happen(() => simulatedWebPage.visit(`${rewardsOrigin}/logout`));

const lapse = () => sandbox.control('identity/expire-sessions');

/**
 * Six seconds are long enough for the next step to overtake the operation, and well within
 * SETTLING_MS, so the late answer has arrived before the final checks.
 */
const slowDown = (operation: OperationId) => sandbox.fault({ operation, delayMs: 6000 });

async function logOutWhileSitePosts(member: SampleMemberName) {
  await openRewardsSite();
  // Slowed before the logout, so that the logout is still unfinished when the cookies arrive.
  // Whose cookies they are decides the outcome: Mira's own must not bring her back, Teo's count as
  // a new login.
  slowDown('userControllerDeleteEndpoints');
  await logOutOnSite();
  await postCookiesOf(member);
}

/** Each ends as the user whom it names. */
const CHANGES: Record<string, [SampleMemberName | 'guest', () => Promise<unknown>]> = {
  'a logout on the site, while its cookies are still taken over': [
    'guest',
    async () => {
      await openRewardsSite();
      slowDown('userControllerDeleteEndpoints');
      // The reverse order of logOutWhileSitePosts: the logout comes last here, so it wins and a
      // guest remains.
      await postCookiesOf('teo');
      await logOutOnSite();
    },
  ],
  'the cookies of the member who is logging out': ['guest', () => logOutWhileSitePosts('mira')],
  'another login on the site, while a logout is under way': ['teo', () => logOutWhileSitePosts('teo')],
  'a logout straight after a login': [
    'guest',
    async () => {
      await logOut();
      // Lets the first logout settle before registrations are slowed, so that the delay falls on
      // Teo's login and the second logout can overtake it.
      await pass(20_000);
      slowDown('userControllerCreateEndpoints');
      await logIn('teo');
      await logOut();
    },
  ],
  'a login given up on the page that completes the profile': [
    'guest',
    async () => {
      await logOut();
      await enterLogin('ines');
      await until('the page', () => simulatedWebPage.props()?.source.uri.includes('incomplete'));
      await pass(30_000);
      await press('Close');
    },
  ],
  'a logout while the push service is down for a minute': [
    'guest',
    async () => {
      // Both removing the old registration and creating the new one fail for 60 seconds. Once the
      // faults are cleared, the app has SETTLING_MS to catch up unprompted.
      for (const operation of ['userControllerDeleteEndpoints', 'userControllerCreateEndpoints'])
        sandbox.fault({ operation, status: 503 });
      await logOut();
      await pass(60_000);
      sandbox.clearFaults();
    },
  ],
  'a login that expires': [
    'guest',
    async () => {
      await lapse();
      await open('RedeemScreen');
      await answer('Log out');
    },
  ],
};

test.each(Object.entries(CHANGES))('%s ends as one user everywhere', async (_, [user, change]) => {
  await setUpReturningUser();
  await launch();
  await pass(20_000);
  // Establishes that Mira is the one registered caller at the start. The same exact comparison at
  // the end then fails if she is left beside the new user.
  expect(registeredCallers()).toEqual([memberNamed('mira').id]);
  await change();
  await pass(SETTLING_MS);

  // A guest's id is not known in advance, just its beginning, so a matcher stands where a member
  // has a fixed id. It works in both comparisons below.
  const id = user === 'guest' ? expect.stringMatching(/^guest/) : memberNamed(user).id;
  expect(globalStore.get(userProfileAtom)).toMatchObject({ id });
  expect(registeredCallers()).toEqual([id]);
  expect(simulatedKeychain.entries.get().SALESFORCE_ID_KEY).toBe(
    user === 'guest' ? undefined : salesforceIdOf(memberNamed(user)),
  );
});

test.each<[string, () => Promise<unknown>]>([
  [
    'a coupon’s code',
    async () => {
      await open('MyRewardScreen');
      await press('myRewards_couponCard_active_1_selectButton', /^Use VMC/);
      // The code has to be on the screen before the login lapses, or its disappearance would show
      // nothing.
      await see('couponRedeem_qrCodeImage');
      await lapse();
    },
  ],
  [
    'a new password',
    async () => {
      await open('EditPasswordScreen');
      for (const field of ['New Password', 'Confirm New Password']) await type(field, 'Abcdefg1');
      await lapse();
      await press('Submit');
    },
  ],
  [
    'a new tag, which would go to the phone’s guest,',
    async () => {
      await open('LuggoRegisterScanQRCodeScreen');
      await open('LuggoRegisterNamingScreen', { id: SAMPLE_TAGS.unregistered.id });
      await type('e.g. Blue suitcase', 'Red');
      await lapse();
      await press('Confirm');
    },
  ],
  [
    'what the tags and a message tell the member',
    async () => {
      await open('LuggoCenterLandingScreen');
      await open('LuggoTrackBaggageScreen');
      await open('LuggoDetailScreen', { luggo: SAMPLE_TAGS.linked });
      // The message is passed in as a parameter, so its title shows without being fetched and has
      // to be removed by the loss of the login.
      const message = { id: '1', deliveryTimestamp: 0, title: 'For you', body: '', read: true };
      await open('InboxMessageScreen', { message: { ...message, source: 'inbox' } });
      await see('For you');
      await lapse();
    },
  ],
  [
    'a member’s profile',
    async () => {
      await press('me_afterLoginPage_editProfile_button', 'Edit profile');
      await until('the site', simulatedWebPage.props);
      await happen(() => simulatedWebPage.visit(rewardsOrigin));
      await logOutOnSite();
    },
  ],
])('%s does not stay on the screen without the login', async (_, play) => {
  await setUpReturningUser();
  await launch();
  await open('Me');
  await play();
  await see('me_logIn_button');
  // The login button could also belong to a page lying beneath another; the route name shows that
  // Me is the one in front.
  expect(navigationRef.getCurrentRoute()?.name).toBe('Me');
});

test('a phone whose keychain is slow stays registered for its member', async () => {
  await setUpReturningUser();
  await launch();
  await pass(20_000);
  await quit();
  // Taken before the spy is set, since the replacement calls it; reading it from keychain inside
  // would call the replacement again without end.
  const { get } = keychain;
  jest.spyOn(keychain, 'get').mockImplementation(async (service) => {
    await delay(15_000);
    return get(service);
  });
  await launch();
  // The first wait is shorter than the keychain's 15-second delay, to catch an app that registers
  // a guest while it is waiting; the second looks again after the answer has had time to arrive.
  for (const ms of [13_000, SETTLING_MS]) {
    await pass(ms);
    expect(registeredCallers()).toEqual([memberNamed('mira').id]);
  }
});

test('a lapsed login lets nobody into an app that is closed for maintenance', async () => {
  await setUpReturningUser();
  await lapse();
  await sandbox.control('maintenance/set', { app: true });
  await launch();
  await answer('Log out');
  await see('Click');
});

test('a lapsed login empties no inbox', async () => {
  await setUpReturningUser();
  await launch();
  await pass(20_000);
  await lapse();
  await open('InboxScreen');
  await answer('Log out');
  // The first digit must be 1 to 9, so "All (3)" passes and "All (0)" does not.
  await see(/^Important Notices \([1-9]/);
  await see(/^All \([1-9]/);
});

test('a login whose profile fails shows the member a way out, and the profile once it loads', async () => {
  await setUpReturningUser({ isGuest: true });
  await launch();
  sandbox.fault({ operation: 'userControllerGetProfile', status: 503 });
  // The helper waits for the greeting and therefore rejects, yet the login itself stands, as the
  // logout button shows. Nothing is pressed after the faults clear, so the app must load the
  // profile again by itself.
  await expect(logIn('mira')).rejects.toThrow('No "Hi Mira,"');
  await see('me_logOut_button');
  sandbox.clearFaults();
  await see('Hi Mira,');
});

test('a traveller who does not wait for a slow logout or login stays where they went', async () => {
  await setUpReturningUser();
  await launch();
  await pass(20_000);
  slowDown('userControllerDeleteEndpoints');
  await open('Me');
  await press('me_logOut_button');
  await answer('Yes');
  // Leaves while the logout still waits for its slowed request. When that ends, it must not pull
  // the traveller back to Me.
  await open('Flights');
  await pass(SETTLING_MS);
  expect(navigationRef.getCurrentRoute()?.name).toBe('Flights');

  sandbox.clearFaults();
  slowDown('userControllerGetProfile');
  await enterLogin('mira');
  // The same for a login with a slow profile: the traveller goes home and on to the rewards site,
  // which must still be there once the login has finished.
  await press(TEST_IDS.global.modalHomeIcon);
  await openRewardsSite();
  await pass(SETTLING_MS);
  expect(simulatedWebPage.props()?.source.uri).toContain(rewardsOrigin);
});
