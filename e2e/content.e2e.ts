/*
 * Tests the editorial content: guides, tips, terms and art programmes. The tests first let the app
 * fetch a page and then change the conditions, by going offline or by making an operation fail, to
 * see what stays on the screen. The clock stands at 21:30 on 16 December 2026, and the opening
 * hours depend on it.
 */
import { expect } from '@playwright/test';
import { test } from './support/test';

test.use({ now: '2026-12-16T21:30:00+08:00' });

test('a guide leads to a page whose links work, whose share link comes back to it, and which shows offline', async ({
  app,
  page,
}) => {
  await app.launch({ os: 'ios' });
  await app.navigate('MoreScreen');
  await page.getByRole('button', { name: 'Departures' }).click();
  await page.getByRole('button', { name: 'Check-in' }).click();

  // At 21:30 there is half an hour left until 22:00, so the status names the closing time.
  await expect(page.getByText('Closing at 22:00 • 10:00 - 22:00', { exact: true })).toBeVisible();
  await page.getByTestId('5550 0100').click();
  // The whole list is compared: one call, with the space taken out of 5550 0100.
  await expect.poll(() => app.calls('urlOpener.open')).toEqual(['tel:55500100']);
  await page.getByRole('button', { name: 'Share' }).click();
  const shared = JSON.stringify(await app.calls('share'));
  // Cuts the link out of the recorded call's JSON, from `http` up to the next quotation mark, so
  // the field that holds it does not matter.
  const [link = ''] = shared.match(/http[^"]+/) ?? [];

  // Offline before the restart, so that the page can come only from what the app has kept.
  await app.setOnline(false);
  await app.restart();
  await app.expectRoute('Home');
  await app.openLink(link);
  await expect(page.getByText('Be at the airport at least two hours')).toBeVisible();
});

test('tips leave out the expired card, and each card opens only what it links to', async ({ app, page }) => {
  await app.launch();
  await app.navigate('ZUMOTipsScreen');
  await page.getByRole('button', { name: 'Security check' }).click();
  await app.expectRoute('ContentfulPageScreen');
  await app.back();
  // Checked after another card has been used. On tips that had not loaded yet, the absence would
  // prove nothing.
  await expect(page.getByText('Important notices')).toHaveCount(0);

  await page.getByRole('button', { name: 'Offers and services' }).click();
  await app.expectRoute('ContentfulCarouselScreen');
  await page.getByRole('button', { name: 'Offers at the airport' }).click();
  await expect(page.frameLocator('iframe').getByText('double points')).toBeVisible();
});

test('terms stay readable while they cannot be fetched again', async ({ app, page, sandbox }) => {
  const TERMS = 'contentfulControllerFindTermsAndConditionsById';
  const firstClause = page.getByText('What we collect');
  await app.launch();
  await app.navigate('ContentfulTncScreen', { id: 'tc_privacypolicy' });
  await expect(firstClause).toBeVisible();

  await app.navigate('ContactUsScreen');
  await app.expectRoute('ContactUsScreen');
  // Set while another screen is in front: the terms have already been fetched once, and the
  // requests made on the return fail.
  await sandbox.fault({ operation: TERMS, status: 503 });
  await app.back();
  // The first answer, and two that failed.
  await expect.poll(async () => (await sandbox.requests(TERMS)).length).toBeGreaterThan(2);
  await expect(firstClause).toBeVisible();
});

test('an art programme is reached by a drag, counted, bookmarked and viewed', async ({
  app,
  page,
  sandbox,
}) => {
  await app.launch();
  await app.navigate('ArtAndCultureScreen');
  await expect(page.getByTestId('artAndCultureItem_view')).toHaveCount(5);

  await page
    .getByTestId('artAndCultureItem_view')
    .first()
    .hover({ position: { x: 200, y: 60 } });
  await page.mouse.down();
  // `force` skips the check that the list itself would receive the pointer, as its cards lie on
  // top of it.
  await page
    .getByTestId('carousel_list')
    .filter({ visible: true })
    .hover({ position: { x: 120, y: 60 }, force: true });
  await page.mouse.up();
  // The pointer moves far less than 270 pixels, so the carousel must have snapped on to this
  // position after the release.
  await expect(page.getByTestId('carousel_list').filter({ visible: true })).toHaveJSProperty(
    'scrollLeft',
    270,
  );

  await page.getByText('Sails of the Old Harbour').click();
  await page.getByRole('button', { name: 'Add to favorites' }).click();
  const remove = page.getByRole('button', { name: 'Remove from favorites' });
  await expect(remove).toBeVisible();
  // Opening the programme counts as one visit; a second request would make the array too long to
  // match.
  expect(await sandbox.requests('contentVisitsControllerPostContentVisits')).toMatchObject([
    { body: { type: 'ART_CULTURE' } },
  ]);

  await sandbox.fault({ operation: 'bookmarkControllerDeleteBookmark', status: 503 });
  await remove.click();
  // Waits until the deletion has been tried. Before that the button would still be there anyway,
  // and the check below would say nothing about the failure.
  await expect.poll(() => sandbox.requests('bookmarkControllerDeleteBookmark')).toHaveLength(1);
  await expect(remove).toBeVisible();

  await page.getByRole('button', { name: 'Picture 2 of 3' }).click();
  // The label counts from one and the route from zero, so picture 2 is index 1.
  await expect.poll(app.route).toMatchObject({ name: 'ImagesBroswerScreen', params: { index: 1 } });
});
