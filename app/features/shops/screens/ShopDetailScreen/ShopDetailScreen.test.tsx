/*
 * Draws the shop page against the sandbox and checks what is shown, what is sent and what is
 * opened. Before each test the clock is set to late evening and the sample shops are stored, so a
 * brand id is enough to open a page. The brands stand for the cases: cedar has one store, aster
 * three, and basil a link for pre-orders.
 */
import { deviceLog } from '@tarvo/platform/simulator/deviceLog';
import { startAs, storeSessionOf } from '@tarvo/testing/member';
import { renderScreen } from '@tarvo/testing/render';
import { sandbox } from '@tarvo/testing/sandbox';
import { lateInTheEvening, storeShops } from '@tarvo/testing/shops';
import { wakeAt } from '@tarvo/testing/steps';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { ShopDetailScreen } from './ShopDetailScreen';

const BUTTON = 'shopAndDineCard_shop_now_button';
/**
 * A function, so that each call sees the requests made up to then.
 */
const visits = () => sandbox.requests('contentVisitsControllerPostContentVisits');
const open = (brandId: string) =>
  renderScreen('ShopDetailScreen', ShopDetailScreen, { params: { shopDetail: { brandId } } });

beforeEach(() => {
  lateInTheEvening();
  storeShops();
});

test('the opening status is right again after the phone has slept', async () => {
  await open('cedar');
  const hours = screen.getByTestId('shopAndDineCard_opening_hours_row');
  expect(hours).toHaveTextContent('Closing at 22:00 • 10:00 - 22:00');
  // At 23:30 the closing time of 22:00 has passed, so the same row has to turn from the closing to
  // the next opening at 10:00.
  await wakeAt('2031-05-14T23:30:00+08:00');
  expect(hours).toHaveTextContent('Open at 10:00 • 10:00 - 22:00');
});

test('a single store shows its rows, counts one visit and can be bookmarked', async () => {
  await open('cedar');
  expect(screen.getByTestId('shopAndDineCard_location_row')).toHaveTextContent(
    /Shop 0, Terminal 1\s+Non-restricted/,
  );

  // Looked up anew at each use, because the name is expected to change once the bookmark is
  // written.
  const bookmark = () => screen.getByTestId('shopAndDineCard_bookmark_icon');
  await fireEvent.press(bookmark());
  await waitFor(() => expect(bookmark()).toHaveAccessibleName(/remove/i));
  // The visit carries the store's id, cedar_0, and not the brand's. An array in toMatchObject must
  // also match in length, so a second visit would fail here.
  expect(visits()).toMatchObject([{ body: { contentId: 'cedar_0', type: 'SHOP' } }]);
});

test('whoever logs in from the shop’s page sees that it is a favourite', async () => {
  await startAs('guest');
  await open('cedar');
  // Set before the login, so that the bookmarks fetched for the member already include cedar.
  sandbox.fault({ operation: 'bookmarkControllerGetBookmarks', data: { bookmarkList: [{ id: 'cedar' }] } });
  await act(() => storeSessionOf('mira'));
  const bookmark = screen.getByTestId('shopAndDineCard_bookmark_icon');
  await waitFor(() => expect(bookmark).toHaveAccessibleName(/remove/i));
});

test('a chain has a closed section for each store', async () => {
  await open('aster');
  expect(screen.getAllByRole('button', { expanded: false })).toHaveLength(3);
  await fireEvent.press(screen.getByText('Shop 2'));
  // getByTestId fails on more than one match, so this also shows that the two closed sections draw
  // no rows.
  expect(screen.getByTestId('shopAndDineCard_location_row')).toHaveTextContent(/Terminal 2/);
  expect(screen.queryByTestId('shopAndDineCard_phone_row')).toBeNull();
});

test('a restaurant with only an online shop gets no button', async () => {
  // The link is chosen by category, so a restaurant's shop link does not count.
  await open('cedar');
  expect(screen.queryByTestId(BUTTON)).toBeNull();
});

test('a pre-order opens outside the app', async () => {
  await open('basil');
  await fireEvent.press(screen.getByTestId(BUTTON));
  expect(deviceLog('urlOpener.open')).toMatchObject([{ detail: 'https://basil.example' }]);
});

test('an unknown brand gives an empty page and no visit', async () => {
  await open('nobody');
  expect(screen.queryByTestId('shopAndDineCard_location_row')).toBeNull();
  expect(screen.queryByTestId(BUTTON)).toBeNull();
  // Without a store there is no content id, and the visit is left out.
  expect(visits()).toEqual([]);
});

test('a brand that only its caller knows is drawn from what the caller gave', async () => {
  const sketch = { brandId: 'elm', name: 'Elm', letter: 'E', building: '', openingHours: '', storeCount: 0 };
  const item = { ...sketch, brandCategory: 'all', shopCategory: [], address: 'Level 5' };
  // Given as item and not as shopDetail, because an id alone would find nothing among the stored
  // shops.
  await renderScreen('ShopDetailScreen', ShopDetailScreen, { params: { item } });
  expect(screen.getByTestId('shopAndDineCard_location_row')).toHaveTextContent('Level 5');
});
