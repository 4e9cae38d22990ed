/*
 * Follows one phone's registration for pushes through a first start, a login and a gate change, on
 * both systems. The sandbox tells which phones are registered and which requests were made, while
 * the tray on window.device tells what reached the phone. The steps build on each other: the
 * flight has to be tracked by the registered phone before its gate changes, or no message could be
 * expected.
 */
import type { Page } from '@playwright/test';
import { sampleFlight } from './support/steps';
import { expect, test } from './support/test';

const FIRST_RUN = { isFirstRun: true, storage: { tnc: { tc_main: '2099-01-01T00:00:00.000Z' } } };
const DEFAULTS = 'FLIGHTS_ONLY';

/** The two systems ask a different number of questions. */
async function allowEverything(page: Page) {
  const allow = page
    .getByRole('alertdialog')
    .getByRole('button', { name: /^(Allow|While)/ })
    .first();
  // Each round answers a prompt if one is showing and then looks for the stored mark that ends the
  // loop. isVisible() does not wait, so a gap between two prompts only costs another round, 250 ms
  // later.
  await expect(async () => {
    if (await allow.isVisible()) await allow.click();
    expect(await page.evaluate(() => localStorage.getItem('app-storage:permissionCheck'))).toBe('true');
  }).toPass({ intervals: [250] });
}

for (const os of ['android', 'ios'] as const) {
  test(`a new phone registers once, follows a login, and hears of a gate change (${os})`, async ({
    app,
    page,
    sandbox,
  }) => {
    // Triples the time limit, since one test covers registration, login and a push.
    test.slow();
    await app.launch({ ...FIRST_RUN, os });
    await allowEverything(page);
    const settings = { announcement: DEFAULTS, flights: DEFAULTS, traffic: DEFAULTS, user: DEFAULTS };
    await expect.poll(() => sandbox.read('push/phones')).toMatchObject([{ settings }]);
    expect(await sandbox.requests('userControllerCreateEndpoints')).toMatchObject([
      { body: { payloadTypes: ['notification'] } },
    ]);

    // Past the pause that must lie between two registrations.
    await page.clock.fastForward(11_000);
    await page.getByTestId('bottomMenu_Me_button').click();
    await page.getByTestId('me_logIn_button').click();
    await page.frameLocator('iframe').getByRole('button', { name: 'Mira Solvang' }).click();
    // The phone now belongs to the member, and the list still has a single entry: the earlier
    // registration was deleted, exactly once, as the next line checks.
    await expect.poll(() => sandbox.read('push/phones')).toMatchObject([{ callerId: 'VR80412267' }]);
    expect(await sandbox.requests('userControllerDeleteEndpoints')).toHaveLength(1);
    await expect(page.getByText('Hi Mira,')).toBeVisible();

    const { id } = await sampleFlight(sandbox);
    await app.navigate('FlightInfoScreen', { flightId: id });
    await page.getByTestId('flightDetailPage_bottom_track_button').click();
    await expect(page.getByText(/^You are now tracking/)).toBeVisible();

    await sandbox.control('flights/change', { id, gate: 'G523' });
    // The message must be in the tray before it can be pressed.
    await expect.poll(() => page.evaluate(() => window.device.tray.entries.get())).toHaveLength(1);
    await page.evaluate(() => window.device.tray.press());
    await app.expectRoute('InboxMessageLazyScreen');
    // The gate can occur in several elements, hidden ones among them, so the first visible one is
    // taken.
    await expect(page.getByText(/G523/).filter({ visible: true }).first()).toBeVisible();
    // The order and the length both count: received, then opened, and nothing else.
    await expect
      .poll(() => sandbox.read('push/statuses'))
      .toMatchObject([{ status: 'RECEIVED' }, { status: 'OPENED' }]);
  });
}
