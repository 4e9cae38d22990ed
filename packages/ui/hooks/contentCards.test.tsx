/*
 * Feeds stored shops, products and facilities to the hooks behind content cards, and checks what a
 * card shows and where a press on it leads. Presses are observed in two ways: as navigation
 * requests, read from the navigator's complaints, and as addresses handed to the device's URL
 * opener. The shops are stored anew before each test, and the recommendation tests add their own
 * products and facilities. One test also runs the sign-in script against a made-up page.
 */
import type { ContentfulLink, ShopBrand } from '@tarvo/api/records';
import { useAuth } from '@tarvo/core/auth/authContext';
import { SUPPORTED_SSO_URLS } from '@tarvo/core/auth/singleSignOn';
import { signInPrefillScript } from '@tarvo/core/browser/signInPrefillScript';
import { AIRPORT_URL } from '@tarvo/core/domains/content/airportUrl';
import { eShopsAtom, facilitiesAtom } from '@tarvo/core/domains/content/stores';
import type { RecommendationItem } from '@tarvo/core/domains/home/recommendations/recommendationItem';
import { shopAtom } from '@tarvo/core/domains/shops/shopAtom';
import { globalStore } from '@tarvo/core/storage/globalStore';
import { simulatedWebPage } from '@tarvo/platform/webView/index.web';
import { deviceDetails } from '@tarvo/testing/deviceDetails';
import { startAs } from '@tarvo/testing/member';
import { renderHookInApp } from '@tarvo/testing/render';
import { act, waitFor } from '@testing-library/react-native';
import { cardPicture } from '../assets/cardPicture';
import { useRecommandationItemInfo } from './recommendations/useRecommandationItemInfo';
import { useCarouselImageTitleHandler } from './useCarouselImageTitleHandler';
import { useCarouselItemHandler } from './useCarouselItemHandler';
import { useContentfulQuickLinkItem } from './useContentfulQuickLinkItem';

/**
 * One id serves as both `externalId` and `uniqueId`. The term `T1` is what the expected texts show
 * as `Terminal 1`.
 */
const store = (externalId: string, open: string) => ({
  externalId,
  uniqueId: externalId,
  open,
  term: 'T1',
  addr: '',
  building: '',
});
/**
 * The first store is open round the clock, so `Open now` holds at whatever time the test runs.
 */
const ASTER: ShopBrand = {
  name: 'Aster',
  category: 'Shopping',
  shopFrontImg: '/aster.svg',
  shop: { 1: store('shop_1', '00:00 - 24:00'), 2: store('shop_2', '10:00 - 22:00') },
};
/**
 * Has a logo but no front picture, so its card must fall back on the logo and say so.
 */
const BASIL: ShopBrand = { name: 'Basil', category: 'dining', shopLogoImg: '/basil.svg', shop: {} };
const PAGE = { id: 'taxis', title: 'Taxis' };
const mapLink = (type: string, mapId: string): ContentfulLink => ({ contentType: 'map-link', type, mapId });

// Only English is stored, so a card in Japanese has to take its shop from there.
beforeEach(() => globalStore.set(shopAtom, { en: { brand: { aster: ASTER, basil: BASIL } } }));

/** The test's navigator has none of these routes, so each request is read from its complaint. */
async function navigationsDuring(press: () => Promise<unknown>) {
  const requests: unknown[] = [];
  // The spy keeps the expected complaints off the console and collects them at the same time.
  const complaint = jest.spyOn(console, 'error').mockImplementation();
  await act(press);
  // The request is the JSON between `payload` and `was not` in the message. A complaint of another
  // kind adds `null` instead of being skipped, so it fails the comparison.
  for (const [message] of complaint.mock.calls)
    requests.push(JSON.parse(/payload (\{.*\}) was not/.exec(message)?.[1] ?? 'null'));
  complaint.mockRestore();
  return requests;
}

/**
 * The map screen sits inside a stack, so its own params are one level further down.
 */
const onMap = (params: object) => ({ name: 'MapStack', params: { screen: 'MapScreen', params } });

// Each row has a link, the navigation requests it should cause and the addresses it should open
// outside. An address wins over a page, and an unknown brand leaves both lists empty.
test.each<[string, ContentfulLink | undefined, object[], string[]]>([
  [
    'a page',
    { page: PAGE },
    [{ name: 'ContentfulPageScreen', params: { pageId: 'taxis', previousScreen: 'home' } }],
    [],
  ],
  ['a web address and a page', { url: 'https://a.example/', page: PAGE }, [], ['https://a.example/']],
  ['a page without id', { page: { id: '', title: 'Taxis' } }, [], []],
  ['places', mapLink('POI ID', 'a,b'), [onMap({ poiIds: ['a', 'b'] })], []],
  [
    'a brand',
    mapLink('Brand ID', 'aster'),
    [{ params: { screen: 'ShopDetailScreen', params: { item: { name: 'Aster' }, prevRouteName: 'home' } } }],
    [],
  ],
  ['an unknown brand', mapLink('Brand ID', 'nobody'), [], []],
  ['a page of the app', { url: `${AIRPORT_URL}/apps/home` }, [], []],
  ['nothing', undefined, [], []],
])('a carousel card that links to %s', async (_, link, navigations, opened) => {
  const { result } = await renderHookInApp(useCarouselItemHandler);
  // `toMatchObject` lets a request hold more than the row names, but the number of requests must
  // agree, so an empty list does prove that none was made.
  expect(await navigationsDuring(() => result.current.onPress({ link }, 'home'))).toMatchObject(navigations);
  expect(deviceDetails('urlOpener.open')).toEqual(opened);
});

test('a quick link to a page without id opens nothing', async () => {
  const { result } = await renderHookInApp(useContentfulQuickLinkItem);
  expect(
    await navigationsDuring(() => result.current.onPress({ contentType: 'page', title: 'Lost' })),
  ).toEqual([]);
});

test("a member's address is filled in on the operator's sign-in pages only", async () => {
  await startAs('mira');
  const { result } = await renderHookInApp(() => ({
    ...useCarouselItemHandler(),
    profile: useAuth().userProfile,
  }));
  // The press has to wait for the profile's address, since the script expected below is built
  // around one.
  await waitFor(() => expect(result.current.profile?.decryptedProfileEmail).toBeTruthy());
  await act(() =>
    result.current.onPress({ link: { url: 'https://a.example/', openUsingInAppBrowser: true } }),
  );
  // This shows only that the page is given the script. What the script does is tried out
  // separately below.
  await waitFor(() => expect(simulatedWebPage.props()?.injectedJavaScript).toContain('getElementById'));

  // Runs the script as if on a page of the given host. `location` and `document` are parameters of
  // the new function, so the script sees the made-up ones, and the value left in the input tells
  // whether it was filled in.
  const filledInOn = (hostname: string) => {
    const element = { value: '' };
    // The quote in the address checks the escaping: put in raw, it could end the string in the
    // script early.
    const script = signInPrefillScript('o"hara@tarvo.example');
    // A page can redefine built-in methods. Here `indexOf` claims to find everything at 0, so a
    // script that relied on it to look up the host would fill in the address anywhere.
    const pageThatClaimsToBeAny = jest.spyOn(Array.prototype, 'indexOf').mockReturnValue(0);
    new Function('location', 'document', script)({ hostname }, { getElementById: () => element });
    // Must come before any `expect`, which would otherwise run with the altered `indexOf` too.
    pageThatClaimsToBeAny.mockRestore();
    return element.value;
  };
  expect([filledInOn(SUPPORTED_SSO_URLS[0] ?? ''), filledInOn('a.example')]).toEqual([
    'o"hara@tarvo.example',
    '',
  ]);
});

// A brand is described by its number of stores, a single store by its opening hours, and a
// subtitle wins over the brand's text. Two ids name no single store, so that card keeps its own
// picture and body.
test.each([
  [mapLink('Brand ID', 'aster'), 'Aster', `${AIRPORT_URL}/aster.svg`, '2 stores'],
  [mapLink('POI ID', 'shop_1'), 'Aster', `${AIRPORT_URL}/aster.svg`, 'Open now • 00:00 - 24:00 • Terminal 1'],
  [{ ...mapLink('Brand ID', 'aster'), subtitle: 'New' }, 'Aster', `${AIRPORT_URL}/aster.svg`, 'New'],
  [mapLink('POI ID', 'shop_1,shop_2'), '', 'https://images.example/own.svg', 'Own words'],
])('a card with the link %j shows "%s"', async (link, title, uri, description) => {
  const { result } = await renderHookInApp(useCarouselImageTitleHandler);
  const card = { identifier: 'a', body: 'Own words', image: { url: '//images.example/own.svg' }, link };
  // The hook returns three functions in a fixed order, for title, picture and description, and
  // each gets the same card.
  expect(result.current.map((get) => get(card))).toEqual([title, { uri }, description]);
});

describe('a recommendation', () => {
  beforeEach(() => {
    // Japanese below has a title, an empty brand and no pictures. So the title must stay Japanese
    // while brand and picture come from English.
    const english = { Title: 'Kettle', Brand: 'Hillkiln', PicUrlList: ['https://shop.example/k.svg'] };
    globalStore.set(eShopsAtom, {
      en: { products: { k: english } },
      ja: { products: { k: { Title: 'やかん', Brand: '' } } },
    });
    // The toilets have only an empty `externalId`, so the map can be asked just for their
    // category. The garden has an id to point at.
    globalStore.set(facilitiesAtom, {
      en: {
        facilitiesDetails: {
          wc: { mapCat: 'toilets', locationArray: [{ externalId: '' }] },
          garden: { locationArray: [{ externalId: 'g' }] },
        },
      },
    });
  });

  // The last item has a picture of its own, but its map link rules that out, and no place is
  // stored for `a`, so no address is left.
  test.each<[RecommendationItem, string, string, string | undefined, boolean]>([
    [{ type: 'eShops', identifier: 'k' }, 'やかん', 'Hillkiln', 'https://shop.example/k.svg', false],
    [{ type: 'shops', identifier: 'basil' }, 'Basil', '', `${AIRPORT_URL}/basil.svg`, true],
    [{ type: 'artCulture', identifier: 'gone' }, '', '', undefined, false],
    [
      { identifier: 'a', title: 'Own', image: { url: '//i.example/a' }, link: mapLink('POI ID', 'a') },
      'Own',
      '',
      undefined,
      false,
    ],
  ])('%j takes from English what Japanese lacks', async (item, title, description, url, isLogoFallback) => {
    const { result } = await renderHookInApp(useRecommandationItemInfo, { language: 'ja' });
    const { getTitle, getDescription, getImage } = result.current;
    expect([getTitle(item), getDescription(item), getImage(item)]).toEqual([
      title,
      description,
      { source: cardPicture(url), isLogoFallback },
    ]);
  });

  // A facility that is not stored still opens the map, with empty params that lack even the
  // maintenance flag.
  test.each([
    ['garden', { poiIds: ['g'], isMaintenanceEnabled: false }],
    ['wc', { poiCategory: 'toilets', isMaintenanceEnabled: false }],
    ['gone', {}],
  ])('of the facility "%s" opens the map with %j', async (identifier, params) => {
    const { result } = await renderHookInApp(useRecommandationItemInfo);
    expect(await navigationsDuring(() => result.current.onPress({ type: 'facilities', identifier }))).toEqual(
      [onMap(params)],
    );
  });
});
