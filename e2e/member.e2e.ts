/*
 * Follows a member's login from its start through renewal to its end, in the app's Me tab and in
 * the site that it shows in an iframe. Small helpers keep apart what belongs to the app and what
 * belongs to that site. Failing services and expired tokens are arranged in the sandbox just
 * before the step that has to cope with them. A login is judged by the greeting, and its end by
 * the return of the login button or the Home route.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './support/test';

const greeting = (page: Page) => page.getByTestId('me_afterLoginPage_welcomeMessage_text');
const logInButton = (page: Page) => page.getByTestId('me_logIn_button');
const site = (page: Page) => page.frameLocator('iframe');

/**
 * Needs the Me tab with nobody logged in. The app's button opens the site, where a button carrying
 * the member's name completes the login without a password.
 */
async function logInAs(page: Page, name: string) {
  await logInButton(page).click();
  await site(page).getByRole('button', { name }).click();
}

for (const os of ['android', 'ios'] as const) {
  // The first member's points, tier and card are all brought on screen before the logout, so that
  // there is something that could be carried over to the second.
  test(`nothing of one member shows to the next (${os})`, async ({ app, page, sandbox }) => {
    const openCard = () => page.getByTestId('me_afterLoginPage_barCode_button').click();
    await app.launch({ os });
    await app.navigate('BottomTab', { screen: 'Me' });
    await logInAs(page, 'Mira Solvang');
    await expect(greeting(page)).toHaveText('Hi Mira,');
    await expect(page.getByText('12,480', { exact: true })).toBeVisible();

    await openCard();
    await expect(page.getByText('Gold', { exact: true })).toBeVisible();
    await page.getByRole('button', { name: 'Add to wallet' }).click();
    await expect(app.dialog).toContainText('The pass was added.');
    await app.dialog.getByRole('button', { name: 'OK' }).click();

    await page.getByTestId('me_logOut_button').click();
    await app.dialog.getByRole('button', { name: 'No' }).click();
    await expect(app.dialog).toBeHidden();
    await expect(greeting(page)).toHaveText('Hi Mira,');
    // Answering No must not reach the logout at all. The calls are read once, after the greeting
    // has been seen still in place.
    expect(await app.calls('links.logout')).toEqual([]);

    // Set before the tap, so that any request the logout makes to this operation fails. The user
    // must reach Home all the same.
    await sandbox.fault({ operation: 'rewards-api', status: 500 });
    await page.getByTestId('me_logOut_button').click();
    await app.dialog.getByRole('button', { name: 'Yes' }).click();
    await app.expectRoute('Home');

    // With the second member's tier request failing, no fresh answer can cover up an old one: a
    // "Gold" kept from the first member would show on the card.
    await sandbox.fault({ operation: 'issControllerGetMemberTier', status: 500 });
    await app.navigate('BottomTab', { screen: 'Me' });
    await logInAs(page, 'Teo Karvany');
    await expect(page.getByText('640', { exact: true })).toBeVisible();
    await openCard();
    await expect(page.getByText('Mr. Teo Karvany')).toBeVisible();
    // The name is awaited first, so the card is known to be open when the tier is found missing.
    await expect(page.getByText('Gold', { exact: true })).toBeHidden();
  });
}

test('an expired token is renewed unseen, and an expired session ends the login', async ({
  app,
  page,
  sandbox,
}) => {
  await app.launch({ member: 'mira' });
  await app.navigate('BottomTab', { screen: 'Me' });
  await expect(page.getByText('12,480', { exact: true })).toBeVisible();

  // Only the access tokens expire here and the session lives on, so the next screen must load
  // after a single refresh and without a dialog.
  await sandbox.control('identity/expire-access-tokens');
  await page.getByTestId('me_redeem_button').click();
  await expect(page.getByTestId('redeem_cardItem_0')).toBeVisible();
  expect(await sandbox.requests('issControllerRefreshAccessToken')).toHaveLength(1);
  await expect(app.dialog).toBeHidden();

  // Now the session itself is over and a refresh cannot help. Going back is enough to bring up the
  // dialog, and its button must lead to the logged-out tab.
  await sandbox.control('identity/expire-sessions');
  await app.back();
  await expect(app.dialog).toContainText('Login expired');
  await app.dialog.getByRole('button', { name: 'Log out' }).click();
  await expect(logInButton(page)).toBeVisible();
  await expect(app.dialog).toBeHidden();
});

test.describe('a login with an incomplete profile', () => {
  const phone = (page: Page) => site(page).locator('input[name=phone]');
  const close = (page: Page) => page.getByRole('button', { name: 'Close' }).click();

  // Leaves each test in the middle of a login: the member has been chosen, but the site is asking
  // for a phone number.
  test.beforeEach(async ({ app, page }) => {
    await app.launch();
    await app.navigate('BottomTab', { screen: 'Me' });
    await logInAs(page, 'Ines Halloway');
    await expect(phone(page)).toBeVisible();
  });

  test('ends when the completion page is closed', async ({ page }) => {
    await close(page);
    await expect(page.locator('iframe')).toHaveCount(0);
    await expect(logInButton(page)).toBeVisible();
  });

  test('succeeds once the profile is completed', async ({ page }) => {
    await phone(page).fill('61230000');
    await site(page).getByRole('button').click();
    // The link shows that the site has answered the form. Closing any earlier could cut off the
    // submission and end the login, as in the test above.
    await expect(site(page).getByRole('link')).toBeVisible();
    await close(page);
    await expect(greeting(page)).toHaveText('Hi Ines,');
  });
});

test('a member edits the profile without another login, and a new password logs them out', async ({
  app,
  page,
}) => {
  await app.launch({ member: 'mira' });
  await app.navigate('BottomTab', { screen: 'Me' });
  await page.getByTestId('me_afterLoginPage_editProfile_button').click();
  await expect(page.getByText('+999 61234567')).toBeVisible();
  await page.getByRole('button', { name: 'Edit profile' }).click();
  await expect(site(page).locator('[name=firstname]')).toHaveValue('Mira');
  await page.getByTestId('inAppBrowserModal_home_closeButton').click();
  // While a window slides away, the browser gives no other field the focus.
  await expect(site(page).locator('body')).toBeHidden();
  await page.getByTestId('me_myProfilePage_changePassword_editButton').click();
  await page.getByTestId('me_myProfilePage_newPassword_input').fill('Abcdefg1');
  await page.getByTestId('me_myProfilePage_confirmPassword_input').fill('Abcdefg1');
  await page.getByRole('button', { name: 'Submit' }).click();

  // Finding this button shows that the password change ended the login. Logging in through the
  // form, and not by a member's button, then proves that the new password is in force.
  await logInButton(page).click();
  await site(page).locator('[name=email]').fill('mira.solvang@mail.example');
  await site(page).locator('[name=password]').fill('Abcdefg1');
  await site(page).getByRole('button', { name: 'Log in' }).click();
  await expect(greeting(page)).toHaveText('Hi Mira,');
});
