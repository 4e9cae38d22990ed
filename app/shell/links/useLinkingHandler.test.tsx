/*
 * Tests the manual links from their arrival to the screen, page or browser they end in. The first
 * group calls the registry directly, before the shell has started, and reads the route and the
 * logged events. The second sends links through the simulated link service, with subscribeToLinks
 * and the hook both in place, and checks where a web page opens, depending on who sent the link
 * and which site it names. There the navigation queue must be told that it is ready before a page
 * can show.
 */
import { processNotification } from '@tarvo/core/domains/notifications/routing';
import { openDeeplinkIfNecessary, openExternalBrowser } from '@tarvo/core/links/openLinks';
import { navigationQueue } from '@tarvo/core/navigation/navigationQueue';
import { navigationRef } from '@tarvo/core/navigation/navigationRef';
import { simulateLink } from '@tarvo/platform/links/index.web';
import { simulatedWebPage } from '@tarvo/platform/webView/index.web';
import { settings } from '@tarvo/settings';
import { Blank } from '@tarvo/testing/Blank';
import { deviceDetails } from '@tarvo/testing/deviceDetails';
import { renderHookInApp } from '@tarvo/testing/render';
import { startShell } from '@tarvo/testing/startShell';
import { act, waitFor } from '@testing-library/react-native';
import { Stack } from '../navigation/stack';
import { linkingHandlerRegistry } from './linkingHandlerRegistry';
import { subscribeToLinks } from './subscribeToLinks';
import { useLinkingHandler } from './useLinkingHandler';

/**
 * The map and Luggo handlers open screens inside these two stacks. With a blank in place of the
 * nested navigator, the target stays readable as the params of the stack's own route.
 */
const SCREENS = (
  <>
    <Stack.Screen name="GeneralStack" component={Blank} />
    <Stack.Screen name="MapStack" component={Blank} />
  </>
);

/** The system brings the link of a push back to the app, encoded. */
async function openAsPush(deepLink: string) {
  await processNotification({ data: { deepLink } });
  // Comes after processNotification, so that the link is known as the app's own by the time it
  // returns.
  simulateLink(encodeURI(deepLink));
}

const map = (...poiIds: string[]) => ({ screen: 'MapScreen', params: { poiIds } });

// Rows hold the path, the params of the route that is current afterwards, and parts of the event
// names. "G5" and "25" both end as three digits, gate_005 and gate_025. A flight link logs without
// opening a screen here, a gate link without a gate does neither, and "/luggoCenter/more" shows
// that a path has to match in full.
test.each([
  ['/gateLocation?gate=G5', map('gate_005'), ['live_activity_go_to_gate']],
  ['/gateLocation?gate=25&entrance=gateLocation', map('gate_025'), ['live_activity_gate_location']],
  [
    '/checkInDeskLocation?checkInDesk=A/B',
    map('checkIn_A', 'checkIn_B'),
    ['live_activity_check_in_counter_open'],
  ],
  [
    '/ShopAndDine',
    { screen: 'ShopAndDine', params: { scrollToNearby: true } },
    ['live_activity_shop_and_dine'],
  ],
  ['/luggoCenter', { screen: 'LuggoCoordinatorScreen' }, ['live_activity_luggos']],
  ['/flightDetailInfo?flightID=1&source=LiveActivity', undefined, ['live_activity']],
  ['/flightDetailInfo?flightID=1', undefined, []],
  ['/gateLocation', undefined, []],
  ['/luggoCenter/more', undefined, []],
])('%s, arriving during start-up', async (path, destination, events) => {
  // Called before the hook is mounted, so the registry has to keep the path until a handler
  // registers.
  linkingHandlerRegistry.call(path);
  await startShell(useLinkingHandler, SCREENS);

  expect(navigationRef.getCurrentRoute()?.params).toEqual(destination);
  // toMatchObject wants arrays of equal length, so an empty list also proves that nothing was
  // logged.
  expect(deviceDetails('analytics.logEvent')).toMatchObject(
    events.map((name) => ({ name: expect.stringContaining(name) })),
  );
});

describe('a link to a web page', () => {
  const foreign = 'https://a.example/apps/試す';
  const rewards = settings.login.rewardsOrigin;
  const linkTo = (url: string) => `tarvo://web?url=${url}`;
  const shown = () => simulatedWebPage.props()?.source.uri;
  let unsubscribe: () => void;

  beforeEach(async () => {
    // Navigation by route does nothing here, so whatever shows comes from the manual handler.
    unsubscribe = subscribeToLinks(() => {});
    await renderHookInApp(useLinkingHandler);
  });
  afterEach(() => unsubscribe());

  test('waits until the app is open', async () => {
    await act(() => simulateLink(linkTo(rewards)));
    expect(shown()).toBeUndefined();
    await act(() => navigationQueue.onReady());
    await waitFor(() => expect(shown()).toBe(`${rewards}/`));
  });

  // Text before an "@" is user information, so the address that poses as the rewards site names
  // another host. A backslash ends the host as a slash does, so the strange path still belongs to
  // the rewards site.
  test.each([
    ['a stranger to the rewards site', simulateLink, rewards, 'in the app'],
    // iOS would read this text as an address at evil.test.
    ['a stranger to a strange path of it', simulateLink, `${rewards}\\@evil.test/`, 'in the app'],
    ['a stranger to any other', simulateLink, foreign, 'in the browser'],
    ['a stranger to one that poses as it', simulateLink, `${rewards}@evil.test/`, 'in the browser'],
    ['content to any site', openDeeplinkIfNecessary, foreign, 'in the app'],
    ['content, by way of the phone, to any site', openExternalBrowser, foreign, 'in the app'],
    ['a push to any site', openAsPush, foreign, 'in the app'],
    ['content to a script', openDeeplinkIfNecessary, 'javascript:alert(1)', 'nowhere'],
    ['a stranger to a file', simulateLink, 'file:///etc/passwd', 'nowhere'],
  ])('from %s', async (_, open: (link: string) => unknown, url, place) => {
    await act(() => navigationQueue.onReady());
    // The openers return different things, and void keeps these from becoming the result of the
    // callback.
    await act(async () => void (await open(linkTo(url))));
    // The page gets the normalised address, with the backslash as a slash and characters outside
    // ASCII percent-encoded, so the expected one goes through URL too.
    if (place === 'in the app') await waitFor(() => expect(shown()).toBe(new URL(url).href));
    else expect(shown()).toBeUndefined();
    // Links in the app's own scheme may pass through the opener on their way back, and do not
    // count as leaving the app.
    const leftFor = deviceDetails('urlOpener.open').filter(
      (address) => !String(address).startsWith('tarvo:'),
    );
    expect(leftFor).toEqual(place === 'in the browser' ? [url] : []);
  });
});
