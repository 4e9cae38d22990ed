/*
 * Walks the shop and dine screens as a visitor would: filters, the letter index, the choice of a
 * gate, a banner and the way in from the map. The tests launch the app first and then move by
 * route or by press, reading the result from what is visible and from the route. Where a test
 * needs prepared data, the sandbox is given it before the launch, so that the app's first request
 * already meets it. Visible controls are picked out through two small locator helpers, because
 * screens that were left can still hold controls with equal identifiers.
 */
import type { Page } from '@playwright/test';
import { aFlight } from '@tarvo/testing/flights';
import { expect, test } from './support/test';

/** Screens lower in the stack stay in the page, with controls of the same identifiers. */
const shown = (page: Page, testId: string | RegExp) => page.getByTestId(testId).filter({ visible: true });
/**
 * Counts from 0 in the order shown, so index 0 tells which shop the present filter and tab put
 * first.
 */
const row = (page: Page, index: number) => shown(page, `shopAndDineListing_cards_item_${index}`);

test('a filter set on the landing tab opens the list, and one reset there keeps its tab', async ({
  app,
  page,
}) => {
  await app.launch();
  await app.navigate('ShopAndDine');
  await shown(page, 'shopAndDineLanding_filter_button').click();
  await shown(page, 'shopAndDineFilter_location_tap').click();
  await shown(page, 'shopAndDineFilter_location_t2_tap').click();
  await shown(page, 'shopAndDineFilter_select_button').click();
  // A plain string in toHaveText has to match the whole text, so this checks the name and the
  // terminal together. The later rows are checked for a part of their text.
  await expect(row(page, 0)).toHaveText('Amberlane JewellersTerminal 2');

  await shown(page, 'shopAndDineListing_entertainment_filterBar').click();
  await expect(row(page, 0)).toContainText('Little Runway');
  // The list's filter button bears the landing's identifier. A click fails when its locator
  // matches several elements, so last() takes the one latest in the document.
  await shown(page, 'shopAndDineLanding_filter_button').last().click();
  await shown(page, 'shopAndDineFilter_resetAll_tap').click();
  await shown(page, 'shopAndDineFilter_select_button').click();
  // The first row has to change from Little Runway once the location is reset, which shows that
  // the reset reached the list.
  await expect(row(page, 0)).toContainText('Dome');

  await shown(page, 'shopAndDineListing_searchBar_inputText').fill('zzz');
  await expect(page.getByText('No results found')).toBeVisible();
  await shown(page, 'shopAndDineListing_back_icon').click();
  await app.expectRoute('ShopAndDine');
  await shown(page, 'shopAndDineLanding_dine_button').click();
  // Looking for the name inside row 0 also checks the order: the click waits until this shop is
  // the first one.
  await row(page, 0).getByText('Anchor Crumb Bakery').click();
  await app.expectRoute('ShopDetailScreen');
});

test('the index scrolls the list by tap and by drag, and the header slides with it', async ({
  app,
  page,
}) => {
  await app.launch({ os: 'ios' });
  await app.navigate('ShopScreen');
  const search = shown(page, 'shopAndDineListing_searchBar_inputText');
  const letter = page.getByRole('button', { name: 'Go to M' });
  await letter.click();
  await expect(page.getByText('Marrowsilk')).toBeInViewport();
  await expect(search).not.toBeInViewport();

  // Playwright gives null for an element that is not visible. The check stops the test with a
  // clear message and lets the lines below use the box.
  const top = await page.getByRole('button', { name: 'Go to B' }).boundingBox();
  if (!top) throw new Error('The index is not drawn');
  // Puts the pointer on the middle of M, so that the press below begins the drag there.
  await letter.hover();
  await page.mouse.down();
  // Ends 200 pixels above the upper edge of B, so past that letter: with B at y 300 the pointer
  // stops at y 100. The 60 steps send moves along the way, as a finger would, instead of one jump.
  await page.mouse.move(top.x + top.width / 2, top.y - 200, { steps: 60 });
  await page.mouse.up();
  await expect(page.getByText('7 Bells')).toBeInViewport();
  await expect(search).toBeInViewport();
});

test('a gate stays chosen across its own screens, but not across tabs', async ({ app, page, sandbox }) => {
  const flight = aFlight('ZQ012-20990510-D', { gate: 'G5', displayDate: '2099-05-10' });
  // A fault can also replace an answer. Here the bookmarks become a single flight with gate G5.
  await sandbox.fault({
    operation: 'bookmarkControllerGetBookmarks',
    data: { bookmarkList: [{ id: flight.id, flight }] },
  });
  const seeAll = page.getByRole('button', { name: /Feast your way/ });
  await app.launch();
  await app.navigate('ShopAndDine');
  const gate = page.getByRole('tab', { name: 'Gate of Q7101' });
  const lastRow = page.getByRole('button', { name: /^Basil/ });
  // What comes late above the choice would move it.
  await expect(page.getByRole('button', { name: 'Offers at the airport' })).toBeVisible();
  await expect(lastRow).toBeVisible();
  // The wheel acts where the pointer is, so the pointer has to be over the page's content before
  // the scrolling.
  await gate.hover();
  // As far down as the page can be while a finger still reaches the choice.
  await expect(async () => {
    // Scrolls by the distance still missing: a tab at y 500 gives 360, which brings it to 140.
    // Without a box the check below fails and the step is tried again.
    await page.mouse.wheel(0, ((await gate.boundingBox())?.y ?? 0) - 140);
    // A precision of -1 allows a difference of less than 5, so about 135 to 145 pixels will do.
    expect((await gate.boundingBox())?.y).toBeCloseTo(140, -1);
  }).toPass();
  const place = await gate.boundingBox();
  await gate.click();
  await expect(lastRow).toBeHidden();
  // Compared once and exactly, after the old rows have gone. Swapping the rows below must not
  // shift the tab under the finger.
  expect(await gate.boundingBox()).toEqual(place);
  await seeAll.click();
  await app.expectRoute('NearbyDetailScreen');
  await expect.poll(() => app.calls('indoorMap.getKDXPoisWithFlightGate')).toHaveLength(3);

  await app.back();
  await expect(seeAll).toBeVisible();
  await app.navigate('Flights');
  await app.expectRoute('Flights');
  await app.navigate('ShopAndDine');
  // Waits for the rows of the other choice first. On a page not drawn yet, the hidden check below
  // would pass at once.
  await expect(page.getByRole('button', { name: /^7 Bells/ })).toBeVisible();
  await expect(seeAll).toBeHidden();
});

test('a closed banner stays closed after a restart', async ({ app, page, sandbox }) => {
  const banner = page.getByRole('button', { name: 'Track your flight' });
  await app.launch();
  await app.navigate('ShopAndDine');
  await expect(banner).toBeVisible();
  await shown(page, 'shopAndDineLanding_landingPage_pageView')
    .getByRole('button', { name: 'Close', exact: true })
    .click();
  await expect(banner).toBeHidden();

  await app.restart();
  await app.navigate('ShopAndDine');
  await expect(page.getByRole('tab', { name: 'Nearby Airport' })).toBeVisible();
  // One request for each of the two starts. The sandbox keeps its log while the app restarts, so
  // the count shows that the banner was asked for again and still stayed closed.
  expect(await sandbox.requests('contentfulControllerFindImageBanner')).toHaveLength(2);
  await expect(banner).toBeHidden();
});

test('a shop found from the map opens a second map, which leads back to the shop', async ({ app, page }) => {
  await app.launch();
  await app.expectRoute('Home');
  // The map has to be initialised once before the test goes on to the map screen.
  await expect.poll(() => app.calls('indoorMap.mapInit')).toHaveLength(1);
  await app.navigate('MapScreen');
  await page.getByRole('button', { name: 'Shop & Dine' }).last().click();
  await shown(page, 'shopAndDineLanding_dine_button').click();
  await page.getByRole('button', { name: /^Basil/ }).click();
  await shown(page, 'shopAndDineCard_location_row').click();
  await app.expectRoute('MapScreen');
  // Both maps and the shop may have a Back button in the page. The last one belongs to the screen
  // opened latest.
  await page.getByRole('button', { name: 'Back', exact: true }).last().click();
  await app.expectRoute('ShopDetailScreen');
});
