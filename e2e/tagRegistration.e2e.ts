import type { Page } from '@playwright/test';
import { button, sampleFlight } from './support/steps';
import { expect, test } from './support/test';

const sheet = (page: Page) => page.getByRole('dialog');
const scan = async (page: Page, code: string) =>
  page.evaluate((value) => window.device.camera.scan(value), code);
const dayAfter = (day: string | null) =>
  new Date(Date.parse(day ?? '') + 86_400_000).toISOString().slice(0, 10);

async function pickTomorrow(page: Page) {
  await page.getByRole('button', { name: /Arrival flight date/ }).click();
  const input = page.locator('input[type=date]');
  await input.fill(dayAfter(await input.getAttribute('min')));
}

async function chooseFlightFrom(page: Page, city: string) {
  await page.getByTestId(/flightSearch_input/).fill(city);
  await page
    .getByTestId(/flightListItem/)
    .filter({ hasText: `from ${city}` })
    .first()
    .click();
}

test('a guest verifies an address, registers a basic tag and links it to a flight', async ({ app, page }) => {
  await app.launch();
  await app.navigate('LuggoCoordinatorScreen');
  await button(page, 'Register').last().click();

  const address = page.getByPlaceholder('name@example.com');
  await address.fill('ada@mail.example');
  await button(page, 'Get code').click();
  await expect(address).not.toBeEditable();
  const code = page.getByPlaceholder('6-digit code');
  await code.fill('111111');
  await button(page, 'Confirm').click();
  await expect(page.getByText('This code is not valid.')).toBeVisible();
  await code.fill('246810');
  await button(page, 'Confirm').click();

  await button(page, 'Scan QR code').click();
  await expect(async () => {
    await scan(page, '100000000004');
    await expect(page.getByPlaceholder('e.g. Blue suitcase')).toBeVisible({ timeout: 1000 });
  }).toPass();
  await page.getByPlaceholder('e.g. Blue suitcase').fill('Red');
  await button(page, 'Confirm').click();
  await expect(page.getByText(/ada@mail.example/)).toBeVisible();

  await page.getByTestId(/luggoItem_trackBaggage_button/).click();
  await pickTomorrow(page);
  await app.dialog.getByRole('button', { name: 'OK' }).click();
  await chooseFlightFrom(page, 'Hoshimi');
  await expect(page.getByRole('checkbox', { name: 'Red' })).toBeChecked();
  await button(page, 'Done').click();
  await expect(sheet(page)).toContainText('Red is now linked to flight');
  await page.getByTestId(/successModal_ok_button/).click();
  await app.expectRoute('LuggoCenterLandingScreen');
  await expect(sheet(page)).toBeHidden();
  await app.back();
  await app.expectRoute('Home');
});

test('a Pro tag is paired, named, updated, reconnected and linked', async ({ app, page }) => {
  await app.launch({
    member: 'mira',
    os: 'ios',
    link: 'tarvo://luggopro/instructions',
    phone: { 'permission.notifications': 'blocked' },
  });
  await button(page, 'Next').click();
  await expect(page.getByText('Press Twice')).toBeInViewport({ ratio: 1 });
  await button(page, 'Next').click();
  await page.getByRole('button', { name: /200000000005/ }).click();

  const name = page.getByPlaceholder('e.g. Blue suitcase');
  await name.fill('Crate');
  await name.pressSequentially('❤');
  await expect(name).toHaveValue('Crate');
  await button(page, 'Confirm').click();
  await button(page, 'Maybe later').click();
  await button(page, 'Update').click();
  await button(page, 'Proceed').click();
  await expect(page.getByText('Not connected')).toBeVisible({ timeout: 30_000 });
  await button(page, 'Connect').last().click();
  await button(page, 'Next').click();
  await expect(page.getByText('Press Twice').last()).toBeInViewport({ ratio: 1 });
  await button(page, 'Next').click();
  await expect(page.getByText('Version 1.2.0 - Up to date')).toBeVisible();
  await app.back();

  await button(page, 'Track my bag now').click();
  await pickTomorrow(page);
  await expect(page.locator('input[type=date]')).toBeHidden();
  await chooseFlightFrom(page, 'Hoshimi');
  await button(page, 'Done').click();
  await button(page, 'Maybe later').click();
  await expect(sheet(page)).toContainText([/Crate is now linked.*properly charged/]);
  await page.getByTestId(/successModal_ok_button/).click();
  await app.expectRoute('LuggoProLinkedUpsellingScreen');
  await expect(sheet(page)).toHaveCount(0);
});

test('a tag opened by a link is renamed, untracked and unregistered', async ({ app, page }) => {
  await app.launch({ member: 'mira' });
  await app.expectRoute('Home');
  await app.openLink('tarvo://luggo/baggageArrivalStatus/100000000001');

  await button(page, 'Rename tag').click();
  await page.getByTestId(/luggoDetailScreen_close_button/).click();
  await expect(page.getByText('The name cannot be empty.')).toBeVisible();
  await page.getByLabel('Tag name').fill(' Blue ');
  await page.keyboard.press('Enter');
  await expect(page.getByRole('heading', { name: 'Blue', exact: true })).toBeVisible();

  await button(page, 'Unregister').click();
  await sheet(page).getByRole('button', { name: 'OK' }).click();
  await button(page, 'Untrack this flight').click();
  await button(page, 'Proceed').click();
  await expect(button(page, 'Track flight')).toBeVisible();
  await button(page, 'Unregister').click();
  await button(page, 'Next').click();

  await expect(page.getByTestId(/luggoItem_name/)).toHaveText(['backpack']);
  await expect(sheet(page)).toBeHidden();
  await app.back();
  await app.expectRoute('Home');
});

test('a flight hands over to the tag choice, and gets the traveller back', async ({ app, page, sandbox }) => {
  const { id } = await sampleFlight(sandbox);
  await app.launch({ member: 'mira' });
  await app.navigate('FlightInfoScreen', { flightId: id });
  await page.getByRole('button', { name: 'Track this flight and my bag' }).click();
  await button(page, 'Proceed').click();

  await page.getByRole('checkbox', { name: 'backpack' }).click();
  await button(page, 'Done').click();
  await app.expectRoute('FlightBookmarkSuccessScreen');
  await app.back();
  await app.expectRoute('FlightInfoScreen');
});

test('the tag centre leads to a registration, a failed link and a health check, and each leads back', async ({
  app,
  page,
  sandbox,
}) => {
  await sandbox.control('tags/link', { tagId: '100000000001', link: { linkStatus: 'ASSOCIATION_FAILED' } });
  await app.launch({ member: 'mira' });
  await app.navigate('LuggoCoordinatorScreen');
  await page.getByRole('button', { name: /^Add/ }).click();
  await expect(button(page, 'Scan QR code')).toBeVisible();
  await app.back();

  await button(page, 'Link failed').click();
  await expect(page.getByRole('checkbox', { name: 'Weekender' })).toBeChecked();
  await button(page, 'Done').click();
  await app.expectRoute('LuggoCenterLandingScreen');
  await expect(page.getByText('Tag linked')).toBeVisible();

  await app.navigate('LuggoDetailScreen', { luggo: { id: '200000000002' } });
  await button(page, 'Health check').click();
  await button(page, 'Connect Tag').click();
  await page.evaluate(() => window.device.bluetooth.keepInRange(['LGP-0002']));
  await button(page, 'Next').click();
  await expect(page.getByText('Press Twice')).toBeInViewport({ ratio: 1 });
  await button(page, 'Next').click();
  await expect(button(page, 'Perform Health Check')).toBeVisible();
});
