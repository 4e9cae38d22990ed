/*
 * Leads a member through login, token refresh, a parking payment, a passport and a password
 * change, then searches everything the app has written for the secrets used on the way. Each
 * helper ends by waiting for a visible result, so its secret has really passed through the app
 * before the next step begins. Stores and logs are read twice, during the login and after it, and
 * console output is gathered throughout.
 */
import type { Page } from '@playwright/test';
import { SAMPLE_MEMBERS, SAMPLE_PASSWORD } from '@tarvo/sandbox/services/identity/sampleMembers';
import { expect, test } from './support/test';

const { email } = SAMPLE_MEMBERS.mira;
const CARD = '4111 2200 0000 1234';
const NEW_PASSWORD = 'Abcdefg1';

/** The card in full and as the booking form masks it; the passport's number and holder. */
const SECRETS = [
  SAMPLE_PASSWORD,
  NEW_PASSWORD,
  CARD,
  CARD.replaceAll(' ', ''),
  '4111221234',
  '411122*1234',
  'V48201736',
  'OKANDE',
];

/**
 * Each click waits for its button to appear, so one list of names can lead through several
 * screens.
 */
async function press(page: Page, ...names: string[]) {
  for (const name of names) await page.getByRole('button', { name, exact: true }).click();
}

async function logIn(page: Page) {
  const site = page.frameLocator('iframe');
  await page.getByTestId('me_logIn_button').click();
  await site.locator('[name=email]').fill(email);
  await site.locator('[name=password]').fill(SAMPLE_PASSWORD);
  await site.getByRole('button', { name: 'Log in' }).click();
  await expect(page.getByText('Hi Mira,')).toBeVisible();
}

async function bookAndPay(page: Page) {
  await press(page, 'Check Availability');
  await page.getByRole('radio', { name: 'Car Park 4 (Indoor)' }).click();
  await press(page, 'Book Now');
  await page.getByRole('radio', { name: 'Credit Card' }).click();
  // The keys are the fields' full names, asterisks included, because they are matched exactly. The
  // form takes the card's first six and last four digits: 411122 and 1234 give 4111221234.
  for (const [name, text] of Object.entries({
    'Licence Plate Number*': 'AB1234',
    'Confirm Licence Plate Number*': 'AB1234',
    'Email Address*': email,
    'Confirm Email Address*': email,
    'Local Contact Number*': '91234567',
    'Credit Card': '4111221234',
  }))
    await page.getByRole('textbox', { name, exact: true }).fill(text);
  for (const consent of [0, 1]) await page.getByRole('switch').nth(consent).click();
  await press(page, 'Proceed', 'Confirm');

  // The full card number is entered only here, in the payment page's own frame.
  const gateway = page.frameLocator('iframe');
  await gateway.getByLabel('Card number').fill(CARD);
  await gateway.getByRole('button', { name: 'Pay' }).click();
  await expect(page.getByText('Your payment is confirmed.')).toBeVisible();
}

async function addAndViewPassport(page: Page) {
  await press(
    page,
    'Add now',
    'Start scanning',
    'Velmora passport',
    'Read the chip',
    'Continue',
    'The holder',
  );
  await expect(page.getByText('Your travel document has been added to Tarvo')).toBeVisible();
  await press(page, 'Continue');
  await page.getByRole('button', { name: /^Velmora Passport/ }).click();
  await press(page, 'Approve');
  // The number has to be on screen, so it has been in the app's hands before the search.
  await expect(page.getByText('V48201736')).toBeVisible();
}

async function changePassword(page: Page) {
  await page.getByTestId('me_myProfilePage_newPassword_input').fill(NEW_PASSWORD);
  await page.getByTestId('me_myProfilePage_confirmPassword_input').fill(NEW_PASSWORD);
  await press(page, 'Submit');
  await expect(page.getByTestId('me_logIn_button')).toBeVisible();
}

/**
 * The keychain is where the tokens are kept, so it supplies the values to look for and is left out
 * of what is searched.
 */
const tokensOf = (page: Page) =>
  page.evaluate(() => {
    const { ACCESS_TOKEN_KEY = '', REFRESH_TOKEN_KEY = '' } = window.device.keychain.entries.get();
    return [ACCESS_TOKEN_KEY, REFRESH_TOKEN_KEY];
  });

/**
 * Turns the stored values and three logs into one JSON text, in which a plain substring search
 * also finds values nested deep inside.
 */
const written = (page: Page) =>
  page.evaluate(() => {
    const { storage, log } = window.device;
    return JSON.stringify([
      storage.keys().map(storage.get),
      ['crashLog', 'analytics', 'traces'].map((port) => log(port)),
    ]);
  });

test('a member’s journey leaves no token, password, card or passport in a store, a log or the console', async ({
  app,
  page,
  sandbox,
}) => {
  test.slow();
  const printed: Promise<unknown>[] = [];
  // The arguments are read as well as the text, since the text may shorten an object. Reading them
  // is asynchronous, so the promises are collected and awaited at the end. An argument that can no
  // longer be read counts as empty and does not fail the test.
  page.on('console', (message) =>
    printed.push(
      Promise.resolve(message.text()),
      ...message.args().map((value) =>
        value
          .jsonValue()
          .then(JSON.stringify)
          .catch(() => ''),
      ),
    ),
  );
  // Has to be registered before the launch: an init script runs on each later page load, ahead of
  // the page's own scripts.
  await page.addInitScript(() => localStorage.setItem('debug', '*'));

  await app.launch();
  await app.navigate('Me');
  await logIn(page);
  const firstTokens = await tokensOf(page);
  // The refresh is the one request that carries the tokens in its body.
  await sandbox.control('identity/expire-access-tokens');
  await app.navigate('RedeemScreen');
  await expect(page.getByTestId('redeem_cardItem_0')).toBeVisible();
  // Both pairs are kept, because the tokens from before the refresh must not turn up anywhere
  // either.
  const tokens = [...firstTokens, ...(await tokensOf(page))];

  await app.navigate('ParkingBookingSelectionScreen');
  await bookAndPay(page);
  await app.navigate('TravelDocumentsFlow');
  await addAndViewPassport(page);
  // Taken before the password change ends the login, since entries might be cleared along with it.
  const whileLoggedIn = await written(page);
  await app.navigate('Me');
  await app.navigate('EditPasswordScreen');
  await changePassword(page);

  const everything = [whileLoggedIn, await written(page), ...(await Promise.all(printed))].join();
  // Proves that the search sees real content. Without a text that must be found, an empty result
  // would pass the next check.
  expect(everything).toContain('CP200001');
  // Comparing the list of secrets that were found with an empty one makes a failure name them.
  expect([...tokens, ...SECRETS].filter((secret) => everything.includes(secret))).toEqual([]);
});
