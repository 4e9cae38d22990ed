/*
 * Checks links in three stages: the path table that turns a link into a screen with its params,
 * the reduction of a link to an app path, and the subscription that receives links and passes them
 * on. There a link goes to the manual handler, to `navigate` or to both. The handler registry
 * belongs to its module and outlives a single test, so each test has to leave it without a
 * handler.
 */
import { findFocusedRoute } from '@react-navigation/native';
import { navigationQueue } from '@tarvo/core/navigation/navigationQueue';
import { simulatedAppState } from '@tarvo/platform/appState/index.web';
import { simulatedDevice } from '@tarvo/platform/device/index.web';
import { simulateLink } from '@tarvo/platform/links/index.web';
import { settings } from '@tarvo/settings';
import { extractPathFromURL } from './appPath';
import { linkingHandlerRegistry } from './linkingHandlerRegistry';
import { getStateFromLink } from './navigateToLink';
import { subscribeToLinks } from './subscribeToLinks';

const site = settings.content.airportUrl;

// Each row holds a link, the screen it must open and that screen's exact params. Values are
// decoded after the query is split, so `a%2Fb%3FautoTrack%3D1` stays one value, `a/b?autoTrack=1`.
// Queries that a screen does not take are dropped, like `source=LiveActivity`, and an id in the
// path wins over one in the query: `shopDetail/42?item=abc&shopDetail=9` gives brand 42.
test.each([
  ['tarvo://me', 'Me', undefined],
  [`${site}/apps/home`, 'Home', undefined],
  ['tarvo://localtransport', 'TransportFromToAirportScreen', { activeTab: 'airportTransport' }],
  ['tarvo://localtransport/taxi', 'ContentfulPageScreen', { pageId: 'taxis' }],
  ['tarvo://carpark/availability', 'TransportFromToAirportScreen', { activeTab: 'carpark' }],
  ['tarvo://flightDetail?flightID=123', 'FlightInfoScreen', { flightId: '123' }],
  ['tarvo://flightDetailInfo?flightID=1&source=LiveActivity', 'FlightInfoScreen', { flightId: '1' }],
  [
    'tarvo://flightDetail?flightNO=AB1&flightSchedule=2025-01-31T10%3A00',
    'FlightInfoScreen',
    { flightNO: 'AB1', flightSchedule: '2025-01-31T10:00' },
  ],
  [
    'tarvo://flightDetail?flightID=a%2Fb%3FautoTrack%3D1',
    'FlightInfoScreen',
    { flightId: 'a/b?autoTrack=1' },
  ],
  ['tarvo://map?poiIDS=gate_001,%20gate_002', 'MapScreen', { poiIds: ['gate_001', 'gate_002'] }],
  ['tarvo://map/gate_001', 'MapScreen', { poiIds: ['gate_001'] }],
  ['tarvo://map', 'MapScreen', {}],
  [
    `${site}/apps/luggopro/instructions`,
    'LuggoRegisterCoordinatorScreen',
    { isLuggoPro: true, isAccountReconnect: false },
  ],
  ['tarvo://contentful/abc?title=Hello', 'ContentfulPageScreen', { pageId: 'abc', title: 'Hello' }],
  ['tarvo://shopDetail/42?item=abc&shopDetail=9', 'ShopDetailScreen', { shopDetail: { brandId: '42' } }],
  ['tarvo://flightInfo/1?autoTrack=1', 'FlightInfoScreen', { flightId: '1' }],
  ['tarvo://localtransport/bus?tab=to_airport', 'PublicBusScreen', { tab: 'to_airport' }],
  ['tarvo://shopdetail?externalId=42', 'ShopDetailScreen', { shopDetail: { brandId: '42' } }],
  ['tarvo://ferryDetails?ferryID=7', 'FerryInfoScreen', { ferryInfo: { id: '7' } }],
  ['tarvo://coachDetails?coach=8', 'CoachInfoScreen', { coachInfo: { id: '8' } }],
  ['tarvo://contentPage?pageId=faq', 'ContentfulPageScreen', { pageId: 'faq' }],
  ['tarvo://searchflight', 'Flights', undefined],
  ['tarvo://shopndine', 'ShopAndDine', undefined],
  ['tarvo://localtransport/bus', 'PublicBusScreen', undefined],
  ['tarvo://localtransport/ael', 'ContentfulPageScreen', { pageId: 'airport_express' }],
  ['tarvo://valetparking/booking', 'TransportFromToAirportScreen', { activeTab: 'valetparking' }],
  ['tarvo://inbox-message/flight/9', 'InboxMessageLazyScreen', { type: 'flight', contentId: '9' }],
  ['tarvo://announcement/9', 'AnnouncementLazyScreen', { announcementId: '9' }],
  ['tarvo://ArrivalBaggageNotice', 'LuggoCoordinatorScreen', undefined],
  ['tarvo://luggo/baggageArrivalStatus/T1', 'LuggoDetailLazyModalScreen', { id: 'T1' }],
  ['tarvo://luggopro/healthcheck/T1', 'LuggoProHealthCheckLazyModalScreen', { id: 'T1' }],
  [
    'tarvo://luggo/instructions',
    'LuggoRegisterCoordinatorScreen',
    { isLuggoPro: false, isAccountReconnect: false },
  ],
  [
    'tarvo://luggo/instructions/false/true',
    'LuggoRegisterCoordinatorScreen',
    { isLuggoPro: false, isAccountReconnect: true },
  ],
])('%s opens %s', (url, name, params) => {
  // A link may lead into nested navigators, so the innermost focused route is compared.
  const route = findFocusedRoute(getStateFromLink(url) ?? { routes: [] });
  expect([route?.name, route?.params]).toEqual([name, params]);
});

// An unknown path, an empty one, a known one with a query it has no use for, and a known path on a
// foreign site.
test.each(['tarvo://nowhere', 'tarvo://', 'tarvo://localtransport?x=1', 'https://evil.test/apps/me'])(
  '%s opens nothing',
  (url) => {
    expect(getStateFromLink(url)).toBeUndefined();
  },
);

// `/apps` goes only as a whole first segment: it stays inside the query of the first row and at
// the start of `/appstore`. The second row loses its fragment too, since only the path and the
// query are kept.
test.each([
  ['tarvo://web?url=https://x.example/apps/a', '/web?url=https://x.example/apps/a'],
  [`${site}/apps/digitalWallet/import?a=b#c`, '/digitalWallet/import?a=b'],
  ['/appstore', '/appstore'],
])('the app path of %s is %s', (url, path) => {
  expect(extractPathFromURL(url)).toBe(path);
});

describe('the subscription', () => {
  const navigate = jest.fn();
  const handleManually = jest.fn();
  let unsubscribe: () => void;

  beforeEach(() => {
    jest.clearAllMocks();
    unsubscribe = subscribeToLinks(navigate);
  });
  afterEach(() => {
    unsubscribe();
    // Otherwise the next test's manual links would go straight to this handler instead of waiting.
    linkingHandlerRegistry.unregister();
  });

  test('holds links, in order, until the handler and the main stack are there', () => {
    // Here `me` waits for the main stack, `web` for the manual handler, and `flightDetailInfo` for
    // both.
    for (const path of ['me', 'web?url=x', 'flightDetailInfo?flightID=1']) simulateLink(`tarvo://${path}`);
    expect(navigate).not.toHaveBeenCalled();

    linkingHandlerRegistry.register(handleManually);
    // This hits `me`, the first link to be released. `flightDetailInfo` must still arrive after
    // it.
    navigate.mockImplementationOnce(() => {
      throw new Error('A bad link must not block the next');
    });
    navigationQueue.onReady();

    // `flightDetailInfo` appears in both lists because its entry has `withDefaultNavigation:
    // true`, while `web` goes to the handler alone. The handler gets app paths, `navigate` gets
    // whole links.
    expect(handleManually.mock.calls.map(([path]) => path)).toEqual([
      '/web?url=x',
      '/flightDetailInfo?flightID=1',
    ]);
    expect(navigate.mock.calls).toEqual([['tarvo://me'], ['tarvo://flightDetailInfo?flightID=1']]);
  });

  test('drops the link that Android repeats at a return, but not a new one', () => {
    navigationQueue.onReady();
    simulatedAppState.set('background');
    simulatedAppState.set('active');
    simulateLink('tarvo://home');
    simulateLink('', { params: { '+non_branch_link': 'tarvo://me' } });

    expect(navigate.mock.calls).toEqual([['tarvo://home']]);
  });

  test('follows a failed delivery on iOS, and drops its repetition, but nothing that someone opens', async () => {
    simulatedDevice.os.set('ios');
    navigationQueue.onReady();
    simulateLink('tarvo://me', { error: 'offline' });
    // Only what someone opens is announced with its address.
    simulateLink('', { params: { '+non_branch_link': 'tarvo://me' } });
    // A timeout runs after the promise callbacks already queued, so this delivery is settled
    // before the next one starts.
    await new Promise((resolve) => setTimeout(resolve));
    simulateLink('https://short.test/x', {
      params: { '+clicked_branch_link': true, '+url': 'tarvo://home' },
    });

    simulateLink('tarvo://me', { error: 'offline' });
    // This one has an address and no error, so it counts as opened by someone, although it equals
    // the failed link just before it.
    simulateLink('tarvo://me');
    simulateLink('tarvo://searchflight');
    await new Promise((resolve) => setTimeout(resolve));

    expect(navigate.mock.calls.map(([url]) => url)).toEqual([
      'tarvo://me',
      'tarvo://home',
      'tarvo://me',
      'tarvo://me',
      'tarvo://searchflight',
    ]);
  });
});
