import type { Locator, Page } from '@playwright/test';
import { acceptTerms, button } from './support/steps';
import { expect, test } from './support/test';

/** Of buttons with the same name, the last is on the page in front. */
async function press(page: Page, ...names: string[]) {
  for (const name of names) await button(page, name).last().click();
}

const scan = (page: Page, passport: string) =>
  press(page, 'Start scanning', passport, 'Read the chip', 'Continue', 'The holder');

async function add(page: Page, passport: string) {
  await page.getByRole('button', { name: /^Add n(ow|ew)$/ }).click();
  await scan(page, passport);
  await expect(page.getByText('Your travel document has been added to Tarvo')).toBeVisible();
  await press(page, 'Continue');
}

/** Each move is a single jump that lands far outside the card. */
async function flingToBothEdges(page: Page, card: Locator) {
  const { x = 0, height = 0 } = (await card.boundingBox()) ?? {};
  const heading = page.getByRole('heading', { name: /^Mobile check-in/ });
  const headingTop = async () => (await heading.boundingBox())?.y;
  const unscrolledTop = await headingTop();
  await card.hover({ position: { x: 100, y: height - 20 } });
  await page.mouse.down();
  await expect.poll(async () => (await card.boundingBox())?.height).toBeGreaterThan(height + 5);
  await page.mouse.move(x + 100, (page.viewportSize()?.height ?? 0) - 5);
  await expect(page.getByText(/^Coming soon/)).toBeInViewport({ ratio: 1 });
  await page.mouse.move(x + 100, 5);
  await expect.poll(headingTop).toBe(unscrolledTop);
  await page.mouse.up();
}

test('cards are reordered by dragging, and details show only to the owner', async ({ app, page }) => {
  test.slow();
  const cards = page.getByRole('button', { name: /Passport Digital travel document$/ });
  const order = [/^Norland/, /^Sundara/, /^Velmora/];
  await app.launch({ link: 'tarvo://digitalWallet' });
  for (const country of ['Velmora', 'Norland', 'Sundara']) await add(page, `${country} passport`);

  await expect(cards).toHaveCount(3);
  const { x = 0, y = 0, height = 0 } = (await cards.first().boundingBox()) ?? {};
  const writes = async () => (await app.calls('keychain.set')).length;
  const writesBefore = await writes();
  await cards.first().hover({ position: { x: 100, y: 20 } });
  await page.mouse.down();
  await expect.poll(() => app.calls('haptics.lightImpact')).toHaveLength(1);
  await page.mouse.move(x + 100, y + 20 + 0.7 * height, { steps: 8 });
  await page.mouse.up();
  await expect(cards).toHaveText(order);
  await expect.poll(writes).toBe(writesBefore + 1);

  await app.restart();
  await app.openLink('tarvo://digitalWallet');
  await expect(cards).toHaveText(order);
  await cards.last().click();
  await expect(page.getByText('O••••• M••• E•••')).toBeVisible();
  await expect(page.getByText('V48201736')).toHaveCount(0);
  await press(page, 'Approve');
  await expect(page.getByText('V48201736')).toBeVisible();
  // As the system takes its picture for the app switcher.
  await page.evaluate(() => window.device.appState.set('inactive'));
  await expect(page.getByText('V48201736')).toHaveCount(0);
  await page.evaluate(() => window.device.appState.set('active'));
  await expect(page.getByText('V48201736')).toBeVisible();

  await page.getByText('V48201736').hover();
  await page.mouse.move(x + 280, y + 300);
  await page.mouse.down();
  await page.mouse.move(x + 120, y + 300, { steps: 10 });
  await page.mouse.up();
  await expect(page.getByText('Travel document added')).toBeInViewport();

  await app.back();
  await expect(cards).toHaveText(order);
  await flingToBothEdges(page, cards.last());
});

for (const os of ['android', 'ios'] as const) {
  test(`${os}, first run: an import link leads through the terms and a scan to the airline`, async ({
    app,
    page,
    sandbox,
  }) => {
    const links = await sandbox.read('wallet/links');
    await app.launch({ os, link: links.import, storage: { tnc: {} } });
    await app.expectRoute('PersonaliseJourneyScreen');
    await acceptTerms(page);
    await scan(page, 'Velmora passport');
    await expect(page.getByText('Your travel document has been added to Tarvo')).toBeVisible();
    await press(page, 'Continue', 'Share document', 'Approve');
    await expect.poll(() => app.calls('urlOpener.open')).toEqual(['zumoair://wallet?shared=1']);
    expect(await sandbox.read('wallet/presentations')).toMatchObject([{ claims: { familyName: 'OKANDE' } }]);

    await app.openLink(links.import);
    await app.expectRoute('WalletWithTravelDocumentFlow');
    await expect(button(page, 'Share document')).toBeVisible();
    const countWrites = async () => (await app.calls('keychain.set')).length;
    const writes = await countWrites();
    await sandbox.fault({ operation: 'wallet', delayMs: 3000 });
    await press(page, 'Share document', 'Approve');
    await app.back();
    await expect(app.dialog).toContainText('Exit Digital Wallet flow?');
    await press(page, 'Confirm');
    await app.openLink('tarvo://me');
    await expect.poll(countWrites).toBe(writes + 1);
    expect(await app.calls('urlOpener.open')).toEqual(['zumoair://wallet?shared=1', 'zumoair://wallet']);
    await app.expectRoute('Me');
  });

  test(`${os}, first run: a save link stores the offer and returns to the airline`, async ({
    app,
    page,
    sandbox,
  }) => {
    await app.launch({ os, link: (await sandbox.read('wallet/links')).save, storage: { tnc: {} } });
    await expect(page.getByText('Zumo Air', { exact: true })).toBeVisible();
    await press(page, 'Continue');
    await expect(page.getByText('Verify your identity')).toBeVisible();
    await press(page, 'Continue', 'The holder');
    await expect(page.getByText('Travel document saved')).toBeVisible();
    await press(page, 'Back to the airline app');
    await app.expectRoute('Home');
    await expect.poll(() => app.calls('urlOpener.open')).toEqual(['zumoair://wallet']);
  });

  test(`${os}, first run: leaving the wallet after a lapsed offer leads to Home`, async ({
    app,
    page,
    sandbox,
  }) => {
    await app.launch({ os, link: (await sandbox.read('wallet/links')).expiredSave, storage: { tnc: {} } });
    await press(page, 'Continue');
    await expect(page.getByText('Your session has expired.')).toBeVisible();
    await press(page, 'Okay');
    await expect(page.getByText('No travel document yet')).toBeVisible();
    await press(page, 'Close', 'Confirm');
    await app.expectRoute('Home');
  });
}
