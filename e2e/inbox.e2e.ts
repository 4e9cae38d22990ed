/*
 * Covers two ways of handling an inbox message: deleting it by a swipe and opening it from a push.
 * The swipe is made of raw mouse moves on a row that is found by its title. The push test runs
 * once for each phone setup and follows a message from the sandbox to the phone's tray, on to the
 * open screen, and back to the sandbox as a status.
 */
import type { Locator, Page } from '@playwright/test';
import { expect, test } from './support/test';

/**
 * hover() comes first because it scrolls the row into view, so the box measured afterwards matches
 * what the mouse can reach. The drag begins 10 pixels inside the right edge, at mid height, and
 * goes left in 12 steps.
 */
async function swipeLeft(page: Page, row: Locator, distance: number) {
  await row.hover();
  const box = await row.boundingBox();
  if (!box) throw new Error('The row is not on screen');
  const start = { x: box.x + box.width - 10, y: box.y + box.height / 2 };
  await page.mouse.move(start.x, start.y);
  await page.mouse.down();
  await page.mouse.move(start.x - distance, start.y, { steps: 12 });
  await page.mouse.up();
}

const rowOf = (page: Page, title: string) => page.getByTestId(/inboxItem/).filter({ hasText: title });
/**
 * The button is not inside the row but elsewhere under the same parent, hence the step up.
 */
const deleteButtonOf = (row: Locator) => row.locator('..').getByRole('button', { name: 'Delete' });

test('a swipe uncovers Delete without opening the message; announcements stay put', async ({ app, page }) => {
  await app.launch();
  await app.navigate('InboxScreen');

  const notice = rowOf(page, 'Allow extra time');
  await swipeLeft(page, notice, 200);
  expect((await notice.boundingBox())?.x).toBe(0);

  const row = rowOf(page, 'Check-in is open');
  await swipeLeft(page, row, 200);
  await expect(deleteButtonOf(row)).toBeInViewport({ ratio: 0.95 });
  await app.expectRoute('InboxScreen');
  await deleteButtonOf(row).click();
  await expect(row).toBeHidden();
  // The list hands the deleted row's views to another message.
  for (const button of await page.getByRole('button', { name: 'Delete' }).all())
    await expect(button).not.toBeInViewport({ ratio: 0.1 });

  await app.restart();
  await app.navigate('InboxScreen');
  // Seeing the notice proves that the list has loaded. Without it, the check for the deleted row
  // would also pass on an empty screen.
  await expect(notice).toBeVisible();
  await expect(row).toBeHidden();
});

for (const [phone, launch] of [
  ['Android', {}],
  ['iOS', { os: 'ios' }],
  ['Android without Google services', { phone: { hasGoogleServices: false } }],
] as const) {
  test(`a push from the sandbox opens its message on ${phone}`, async ({ app, page, sandbox }) => {
    await app.launch(launch);
    await app.navigate('SettingsScreen');
    await page.getByTestId('settings_allTheTime_button').click();
    await page.getByRole('button', { name: 'Back to Tarvo' }).click();
    // The phone has to be registered before anything is sent. The array must match in length too,
    // so a second phone would fail here.
    await expect.poll(() => sandbox.read('push/phones')).toMatchObject([{ settings: {} }]);

    // Sent again until one arrives after the app has begun to listen.
    await expect(async () => {
      await sandbox.control('inbox/send', { type: 'flight', title: 'Gate change' });
      // If no status arrives within 3 seconds, this fails and the block around it sends another
      // message.
      await expect.poll(() => sandbox.read('push/statuses'), { timeout: 3000 }).not.toEqual([]);
    }).toPass();
    await page.evaluate(() => window.device.tray.press());

    await expect(page.getByRole('heading', { name: 'Gate change' })).toBeVisible();
    await expect.poll(() => sandbox.requests('inboxControllerUpdateMessages')).toHaveLength(1);
    // Received messages leave statuses as well, possibly several after repeated sending, so only
    // the openings are counted: one press, one opening.
    const opened = async () =>
      (await sandbox.read('push/statuses')).filter(({ status }: { status: string }) => status === 'OPENED');
    await expect.poll(opened).toHaveLength(1);
  });
}
