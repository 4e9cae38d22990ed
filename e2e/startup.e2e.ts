/*
 * Follows the app from its launch to the first screen, under terms, links, maintenance, updates
 * and lost connections. The sandbox is set up before the launch or restart that should meet the
 * change, and the route reached tells which way the start went. Delayed answers fix the order in
 * which the app learns things. A return from the background stands for the user coming back to a
 * running app.
 */
import type { Page } from '@playwright/test';
import { acceptTerms } from './support/steps';
import { expect, test } from './support/test';

const TERMS = 'contentfulControllerFindTermsAndConditionsById';
const MAINTENANCE = 'contentfulControllerFindAppMaintenance';

test('a first start leads through the terms to where its link points, and asks again only for newer terms', async ({
  app,
  page,
  sandbox,
}) => {
  // A first run seeds neither accepted terms nor granted permissions, so tracking is the one
  // permission granted here.
  await app.launch({
    isFirstRun: true,
    os: 'ios',
    phone: { 'permission.tracking': 'granted' },
    link: 'tarvo://carpark/availability',
  });
  const accept = page.getByTestId('tnc_accept_button');
  await expect(accept).toBeDisabled();

  await acceptTerms(page);
  await app.expectRoute('TransportFromToAirportScreen');

  // Terms dated the 18th leave the start at Home, while the 17th below brings the question back.
  await sandbox.control('terms/revise', { activeSince: '2026-12-18' });
  await app.restart();
  await app.expectRoute('Home');

  await sandbox.control('terms/revise', { activeSince: '2026-12-17' });
  await app.restart();
  await app.expectRoute('PersonaliseJourneyScreen');

  // The newer terms were not accepted above. Offline, the start must still reach Home instead of
  // stopping at them.
  await app.setOnline(false);
  await app.restart();
  await app.expectRoute('Home');
});

test('a first start offline offers another try, and goes on once the line is back', async ({
  app,
  page,
  sandbox,
}) => {
  // Status 200 without data makes the answer empty instead of failed.
  await sandbox.fault({ operation: 'contentfulControllerFindAppInitConfig', status: 200 });
  await app.launch({ isFirstRun: true, phone: { network: false } });

  await page.getByRole('button', { name: 'Try Again' }).click();
  await expect(page.getByText('Oops, something went wrong.')).toBeVisible();
  // The second try must not have reached the sandbox for the terms while the phone was offline.
  expect(await sandbox.requests(TERMS)).toEqual([]);

  // No further press on Try Again: the return of the network alone has to carry the start on.
  await app.setOnline(true);
  await app.expectRoute('PersonaliseJourneyScreen');
});

test('a connection that is lost behind the splash ends the wait', async ({ app, sandbox }) => {
  await sandbox.fault({ operation: TERMS, delayMs: 60_000 });
  // Not awaited yet, because launch resolves when the splash has gone, and the terms are held back
  // for a minute.
  const launch = app.launch();
  // The connection has to break while the request is under way, so the test waits until the
  // sandbox has logged it.
  await expect.poll(() => sandbox.requests(TERMS)).not.toEqual([]);

  await app.setOnline(false);
  await launch;
  await app.expectRoute('Home');
});

const returnToForeground = (page: Page) =>
  page.evaluate(() => {
    // The app is already active, so it has to leave that state first for the return to be a
    // change.
    window.device.appState.set('background');
    window.device.appState.set('active');
  });

// The operation named here is delayed by a second, so the other one answers first. Delaying the
// terms makes the maintenance known before them.
for (const [order, operation] of [
  ['before', TERMS],
  ['after', MAINTENANCE],
] as const) {
  test(`a link waits out a maintenance that is known ${order} the terms`, async ({ app, page, sandbox }) => {
    await sandbox.control('maintenance/set', { app: true });
    await sandbox.fault({ operation, delayMs: 1000 });
    await app.launch({ link: 'tarvo://me' });
    await expect(page.getByRole('button', { name: 'Click' })).toBeVisible();

    // Sent without settings, this ends the maintenance. The link is not opened again, so reaching
    // Me shows that it was kept.
    await sandbox.control('maintenance/set');
    await returnToForeground(page);
    await app.expectRoute('Me');
  });
}

test('a maintenance that takes the terms down too is told at a first start', async ({
  app,
  page,
  sandbox,
}) => {
  await sandbox.control('maintenance/set', { app: true });
  // The terms fail as well, so the start has to show the maintenance without having them.
  await sandbox.fault({ operation: TERMS, status: 503 });
  await app.launch({ isFirstRun: true });
  await expect(page.getByRole('button', { name: 'Click' })).toBeVisible();
});

test('an update is asked for at each return', async ({ app, page, sandbox }) => {
  await sandbox.control('maintenance/set', { softUpdateMinimalVersion: '2.10.0' });
  await app.launch();
  await expect(app.dialog).toContainText('App Update Available');
  await app.dialog.getByRole('button', { name: 'Not Now' }).click();
  await returnToForeground(page);
  // The click waits for the dialog, so it passes only if the return has brought the question up
  // again.
  await app.dialog.getByRole('button', { name: 'Not Now' }).click();

  await sandbox.control('maintenance/set', { minimalVersion: '2.2.1', softUpdateMinimalVersion: '2.10.0' });
  await app.restart();
  // A list of texts has to match the number of buttons too, so Not Now must be gone.
  await expect(app.dialog.getByRole('button')).toHaveText(['Update Now']);
  await app.dialog.getByRole('button').click();
  expect(await app.calls('urlOpener.open')).toHaveLength(1);
});

test('a press on the tab in front leaves no trace running', async ({ app, page }) => {
  const traces = async (call: string) =>
    (await app.calls(`traces.trace.${call}`)).filter((trace) =>
      JSON.stringify(trace).includes('Screen navigation'),
    );
  await app.launch();

  await page.getByRole('tab', { name: 'Me', exact: true }).click();
  await app.expectRoute('Me');
  // Moves the page's clock on before the second press, so that the two presses are apart in time.
  await page.clock.fastForward(200);
  await page.getByRole('tab', { name: 'Me', exact: true }).click();

  // The second press goes to the screen already shown. A start without its stop would make the two
  // counts differ.
  expect(await traces('start')).toHaveLength(1);
  expect(await traces('stop')).toHaveLength(1);
});

test('the browser is told the language, and keeps Korean words whole', async ({ app, page }) => {
  await app.launch({ language: 'ko' });
  await expect(page.locator('html')).toHaveAttribute('lang', 'ko');
  // Without keep-all, browsers may break a Korean line between any two syllables.
  await expect(page.getByText('환영합니다')).toHaveCSS('word-break', 'keep-all');
});
