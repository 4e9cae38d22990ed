/*
 * Drives the in-app browser against a simulated page, network and cookie store. The helpers open
 * the browser, as a guest or as a member, then move the page or post messages from it. The tests
 * read the outcome from the stored credentials, the cookies, the profile requests and the
 * callbacks. Together they fix which addresses may complete a login, end it or close the browser.
 */
import { getUserCredentialsStore } from '@tarvo/core/auth/credentials';
import { SUPPORTED_SSO_URLS } from '@tarvo/core/auth/singleSignOn';
import { PROFILE_COMPLETED_URL } from '@tarvo/core/browser/addresses';
import { simulatedDevice } from '@tarvo/platform/device/index.web';
import { simulatedNetwork } from '@tarvo/platform/network/index.web';
import { deviceLog } from '@tarvo/platform/simulator/deviceLog';
import { webCookies } from '@tarvo/platform/webCookies';
import { simulatedCookies } from '@tarvo/platform/webCookies/index.web';
import { simulatedWebPage } from '@tarvo/platform/webView/index.web';
import { settings } from '@tarvo/settings';
import { startAs } from '@tarvo/testing/member';
import { renderInApp } from '@tarvo/testing/render';
import { sandbox } from '@tarvo/testing/sandbox';
import { act, screen, waitFor } from '@testing-library/react-native';
import { event } from '../../providers/modal/modalEvents';
import type { InAppBrowserModalProps } from './browserProps';
import { InAppBrowserModal } from './InAppBrowserModal';

const rewards = settings.login.rewardsOrigin;
const foreign = 'https://evil.test';
/**
 * As a message this ends the login when the rewards site posts it, and must not when a foreign
 * page does.
 */
const NO_LOGIN = '{"tarvoaccesstoken":""}';

async function open(props: Partial<InAppBrowserModalProps>) {
  await renderInApp(<InAppBrowserModal url={rewards} closeModal={jest.fn()} {...props} />);
  // The page is mounted only after the connection and cookies are ready, and until then there is
  // nothing to visit or post from.
  await waitFor(() => expect(simulatedWebPage.props()).toBeDefined());
}

const visit = (url: string) => act(() => void simulatedWebPage.visit(url));
/**
 * The second argument is the address that the message claims as its sender.
 */
const post = (data: string, url: string) => act(() => simulatedWebPage.props()?.onMessage?.({ data, url }));
const profileRequests = () => sandbox.requests('userControllerGetProfile').length;

async function openAsMember(props: Partial<InAppBrowserModalProps>) {
  await startAs('mira');
  await open(props);
  // Waits for the member's first profile request, so that a test starts with the login in use.
  await waitFor(() => expect(profileRequests()).toBeGreaterThan(0));
}

test('a login code is taken from the redirect address only, and once', async () => {
  const loginCallback = jest.fn();
  await open({ login: true, loginInitiator: 'generic', loginCallback });

  await visit(`${foreign}/?next=${rewards}&code=1`);
  // Both this address and the next begin with the text of the rewards origin but lead elsewhere:
  // the added 0 changes the origin, and the "@" turns everything before it into user information
  // for evil.test. Comparing prefixes would accept them.
  await visit(`${rewards}0/?code=2`);
  await visit(`${rewards}@evil.test/?code=3`);
  await visit(`${rewards}/?code=4%3D`);
  // The same redirect again must not hand over the code a second time. The expected "4=" also
  // shows that %3D is decoded.
  await visit(`${rewards}/?code=4%3D`);

  expect(loginCallback.mock.calls).toEqual([['4=']]);
});

test('a foreign page gets no cookies and cannot end the login', async () => {
  await openAsMember({ url: foreign });
  await visit(`${foreign}/logout`);
  // Even the rewards site's own logout address must not count when it is reached from a foreign
  // page.
  await visit(`${rewards}/logout`);
  await post(NO_LOGIN, foreign);

  expect(simulatedCookies.get()).toEqual([]);
  expect((await getUserCredentialsStore())?.accessToken).toBeTruthy();
});

test('a page on iOS cannot end the login by asking for the rewards site on its way to the logout', async () => {
  simulatedDevice.os.set('ios');
  await openAsMember({ url: foreign });
  await visit(foreign);
  // The rewards site is only asked for here, not visited, so it must not count as the page from
  // which the logout was reached.
  await act(() => void simulatedWebPage.ask(rewards));
  await visit(`${rewards}/logout`);
  expect((await getUserCredentialsStore())?.accessToken).toBeTruthy();
});

test('neither a link to the logout page, nor its name in a query, nor a message about something else logs out', async () => {
  await openAsMember({ url: `${rewards}/logout` });
  // No other rewards page was visited before this one, unlike in the logout case below, which
  // visits the site first and does log out.
  await visit(`${rewards}/logout`);
  await visit(`${rewards}/?next=/logout`);
  await post('{"height":640}', rewards);
  await post('not JSON', rewards);
  expect((await getUserCredentialsStore())?.accessToken).toBeTruthy();
});

test.each([
  [
    'a logout address',
    {},
    async () => {
      await visit(rewards);
      await visit(`${rewards}/en_US/logout`);
    },
  ],
  ['a message without credentials', {}, () => post(NO_LOGIN, rewards)],
  [
    'closing an unfinished account form',
    { url: `${rewards}/en_US/account/incomplete`, logoutOnUserDismiss: true },
    () => act(() => event.emit('close', {})),
  ],
])('the rewards site gets the cookies, and %s logs out', async (_, props, action) => {
  await openAsMember(props);
  // Three cookies are expected for each supported address.
  expect(simulatedCookies.get()).toHaveLength(3 * SUPPORTED_SSO_URLS.length);

  await action();
  // The clearing finishes some time after the action, hence the wait before the credentials are
  // read.
  await waitFor(() => expect(simulatedCookies.get()).toEqual([]));
  expect((await getUserCredentialsStore())?.accessToken).toBeFalsy();
});

test('a private browser carries the cookies too, and keeps none of them', async () => {
  await openAsMember({ preserveCache: false });
  expect(simulatedCookies.get()).toHaveLength(3 * SUPPORTED_SSO_URLS.length);
  // Unmounting is what clears the cookies of a private browser. Until then it carries as many as
  // an ordinary one.
  await screen.unmount();
  expect(simulatedCookies.get()).toEqual([]);
});

test('a phone that never takes the cookies shows the page after a moment', async () => {
  await startAs('mira');
  jest.useFakeTimers();
  // A promise that never settles stands for the phone's missing answer, so only a time limit can
  // bring the page, and it must pass within the 4000 ms below.
  jest.spyOn(webCookies, 'set').mockReturnValue(new Promise(() => {}));
  await renderInApp(<InAppBrowserModal url={rewards} closeModal={jest.fn()} />);
  await act(() => jest.advanceTimersByTimeAsync(4000));
  expect(simulatedWebPage.props()).toBeDefined();
});

/**
 * The same form logs out when it is closed unfinished. Here a visit to a completion address comes
 * first, and the login must survive.
 */
const ACCOUNT_FORM = { url: `${rewards}/en_US/account/incomplete`, logoutOnUserDismiss: true };

test.each<[string, Partial<InAppBrowserModalProps>]>([
  [`${rewards}/en_US/account/completed`, ACCOUNT_FORM],
  [PROFILE_COMPLETED_URL, ACCOUNT_FORM],
  [`${rewards}/en_US/profile/edit`, {}],
])('closing the browser at %s loads the profile', async (url, props) => {
  await openAsMember(props);
  await visit(url);
  // Counted after the visit, so that only a request made later, on closing, can satisfy the check.
  const before = profileRequests();

  await act(() => event.emit('close', {}));
  await waitFor(() => expect(profileRequests()).toBeGreaterThan(before));
  expect((await getUserCredentialsStore())?.accessToken).toBeTruthy();
});

test('a coupon link, even a broken one, is refused, and closes the browser once', async () => {
  jest.useFakeTimers();
  const closeModal = jest.fn();
  await open({ closeModal });
  // The first path merely begins like the coupon path and is allowed. The second address cannot be
  // parsed and is refused all the same, and neither a query nor capitals get a coupon link
  // through.
  const links = [
    `${rewards}/apps/ecouponlistold`,
    'http://[x/apps/ecouponlist',
    `${rewards}/apps/ecouponlist?offerId=7`,
    `${rewards}/APPS/ECOUPONLIST`,
  ];

  expect(links.map((url) => simulatedWebPage.props()?.shouldStartLoad?.(url))).toEqual([
    true,
    false,
    false,
    false,
  ]);
  // Three links were refused, yet the browser may be closed only once.
  expect(closeModal).toHaveBeenCalledTimes(1);
  // Runs the timers due in the next 400 ms, so that an error thrown in one of them would fail the
  // test.
  expect(() => jest.advanceTimersByTime(400)).not.toThrow();
});

test('the page view is reported, and so is every load failure', async () => {
  await open({ pageTrackingName: 'externalLink' });

  // The page view is the first event, so the first failure brings the count to 2 and the second,
  // with the same description, to 3.
  for (const count of [2, 3]) {
    await act(() => simulatedWebPage.props()?.onError?.('down', false));
    await waitFor(() => expect(deviceLog('analytics.logEvent')).toHaveLength(count));
    // Gives pending work one turn of the timer queue before the next failure.
    await act(() => new Promise((resolve) => setTimeout(resolve)));
  }
});

test('whoever opens a page offline reads why it is missing, and gets it with the line', async () => {
  // Set before rendering, so that the browser starts offline.
  simulatedNetwork.set(false);
  await renderInApp(<InAppBrowserModal url={rewards} closeModal={jest.fn()} />);
  const notice = await screen.findByText(/No internet connection/);
  expect(simulatedWebPage.props()).toBeUndefined();
  // Nobody presses the retry button: the returning connection alone must bring the page and remove
  // the notice.
  await act(() => simulatedNetwork.set(true));
  await waitFor(() => expect(simulatedWebPage.props()).toBeDefined());
  expect(notice).not.toBeOnTheScreen();
});
