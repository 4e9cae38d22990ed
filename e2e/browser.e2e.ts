/*
 * Tests the browser inside the app, which shows its sites in an iframe: history, the question
 * before leaving, failed loads, uploads and the login shared with the app. Most tests open a site
 * by a link from `webLink` and then look at both sides. The site's text tells whom it takes the
 * visitor for, and the recorded phone calls, such as `links.logout`, tell what the app has done.
 */
import { SAMPLE_PASSWORD } from '@tarvo/sandbox/services/identity/sampleMembers';
import { expect, test } from './support/test';

/**
 * The address is encoded whole, so that its own separators stay part of `url`: `/en_US/receipt`
 * becomes `%2Fen_US%2Freceipt`.
 */
const webLink = (url: string) => `tarvo://web?url=${encodeURIComponent(url)}`;

for (const os of ['android', 'ios'] as const) {
  test(`the booking site has a history, and asks before it is left (${os})`, async ({ app, page }) => {
    const site = page.frameLocator('iframe');
    const back = page.getByRole('button', { name: 'Previous page' });
    const home = page.getByTestId('inAppBrowserModal_home_closeButton');
    await app.launch({ os, link: 'tarvo://bookAirportServices' });
    // Nothing comes before the first page, so there is no way back until a link has been followed.
    await expect(back).toBeDisabled();

    await site.getByRole('link', { name: 'Services and prices' }).click();
    await expect(site.getByText('Porter')).toBeVisible();
    await back.click();
    await expect(site.getByRole('heading', { name: 'Book airport services' })).toBeVisible();
    // Goes forward to the prices again. 'Porter' then marks the page that must survive both
    // refusals to leave.
    await page.getByRole('button', { name: 'Next page' }).click();

    await home.click();
    await page.getByRole('button', { name: 'Stay' }).click();
    await expect(site.getByText('Porter')).toBeVisible();

    // A link to another screen asks the same question as the home button. Neither the refusal nor
    // losing and regaining the connection may replace the page.
    await app.setOnline(false);
    await app.openLink('tarvo://me');
    await page.getByRole('button', { name: 'Stay' }).click();
    await app.setOnline(true);
    await expect(site.getByText('Porter')).toBeVisible();

    await home.click();
    await page.getByRole('button', { name: 'Exit' }).click();
    await expect(home).toBeHidden();
  });
}

test('a page that could not be loaded says so, and comes at the next try', async ({ app, page, sandbox }) => {
  const retry = page.getByRole('button', { name: 'Try Again' });
  await sandbox.fault({ operation: 'rewards', drop: true });
  await app.launch({ link: webLink(sandbox.origin('rewards')) });
  await expect(retry).toBeVisible();
  // Cleared before the press, so that the new attempt gets an answer.
  await sandbox.clearFaults();
  await retry.click();
  await expect(page.frameLocator('iframe').getByRole('heading')).toBeVisible();
  await expect(retry).toBeHidden();
});

test('an upload control explains a missing camera permission once, and opens all the same', async ({
  app,
  page,
  sandbox,
}) => {
  // Selects the input by an attribute that marks the listener as attached. Waiting for it matters,
  // as an earlier click would open the chooser without the explanation.
  const input = page.frameLocator('iframe').locator('input[data-camera-permission-listener-attached]');
  await app.launch({
    link: webLink(`${sandbox.origin('rewards')}/en_US/receipt`),
    phone: { 'permission.camera': 'blocked' },
  });

  await input.waitFor();
  // An ordinary field must not bring up the camera dialog; only the upload control may.
  await page.frameLocator('iframe').getByLabel('Receipt number').click();
  await expect(app.dialog).toBeHidden();
  await input.click();
  await expect(app.dialog).toContainText('Camera permission disabled');
  // The wait starts before the click, since the chooser may open at once and an event that nobody
  // awaits is lost. Cancelling the dialog still has to open it.
  await Promise.all([
    page.waitForEvent('filechooser'),
    app.dialog.getByRole('button', { name: 'Cancel' }).click(),
  ]);
  // The second click goes to the chooser directly, without the dialog in between.
  await Promise.all([page.waitForEvent('filechooser'), input.click()]);
  await expect(app.dialog).toBeHidden();
});

test('a coupon link leads a guest through the login, and the sites then know the member', async ({
  app,
  page,
  sandbox,
}) => {
  const site = page.frameLocator('iframe');
  await app.launch({ link: webLink(sandbox.origin('rewards')) });
  await site.getByRole('link', { name: 'My e-coupons' }).click();
  await site.getByRole('button', { name: /Mira/ }).click();
  // The browser closes by itself once the login is done. Waiting for that keeps the next link from
  // opening into the old view.
  await expect(page.getByTestId('inAppBrowserModal_view')).toBeHidden();

  await app.openLink(webLink(sandbox.origin('food')));
  await expect(site.getByText('Welcome back, Mira.')).toBeVisible();

  await app.openLink(webLink(sandbox.origin('rewards')));
  await site.getByRole('link', { name: 'Log out' }).click();
  // The logout reaches the app some time after the click. Opening the shop sooner could still show
  // the member's session.
  await expect.poll(() => app.calls('links.logout')).not.toHaveLength(0);
  await app.openLink(webLink(sandbox.origin('shop')));
  await expect(site.getByText('You are browsing as a guest.')).toBeVisible();
});

test('a foreign site gets no cookies, and cannot log the member out', async ({ app, page, sandbox }) => {
  const site = page.frameLocator('iframe');
  // The app's port under another host: the sandbox can answer, while the page counts as a
  // different site.
  const foreign = `http://elsewhere.localhost:${new URL(sandbox.appUrl).port}`;
  await app.launch({ member: 'mira', link: webLink(sandbox.origin('rewards')) });
  await expect(site.getByText('Welcome back, Mira.')).toBeVisible();

  // Navigates from inside the frame, as a script of the site would. The heading is not used
  // itself; it only makes `evaluate` run where `location` is the frame's.
  await site.getByRole('heading').evaluate((_, url) => location.assign(url), foreign);
  await expect(site.getByText('Cookies received: none')).toBeVisible();
  await site.getByRole('button', { name: 'Send empty credentials' }).click();
  await site.getByRole('link', { name: 'Go to a logout address' }).click();
  await expect(site.getByText('Page /logout')).toBeVisible();

  // The member must still be known on the next site. The empty call list is checked after that,
  // when a wrongly triggered logout would have had time to show up.
  await app.openLink(webLink(sandbox.origin('food')));
  await expect(site.getByText('Welcome back, Mira.')).toBeVisible();
  expect(await app.calls('links.logout')).toEqual([]);
});

test('a login on a site opened from the tag series page leads to Me, and a mere visit does not', async ({
  app,
  page,
  sandbox,
}) => {
  const site = page.frameLocator('iframe');
  const openShop = () => page.getByRole('button', { name: /^Buy/ }).first().click();
  async function closeBrowser() {
    await page.getByTestId('inAppBrowserModal_home_closeButton').click();
    await expect(page.getByTestId('inAppBrowserModal_view')).toBeHidden();
  }
  await app.launch();
  await app.navigate('LuggoTrackMyBaggageScreen');
  await openShop();
  await closeBrowser();
  // Nobody has logged in during the first visit, so closing leads back to the screen it started
  // from.
  await app.expectRoute('LuggoTrackMyBaggageScreen');

  await openShop();
  // The sandbox's shop has no login link of its own.
  await site
    .getByText('You are browsing as a guest.')
    .evaluate((_, url) => location.assign(url), `${sandbox.origin('rewards')}/en_US/login`);
  await site.getByLabel('Email').fill('mira.solvang@mail.example');
  await site.getByLabel('Password').fill(SAMPLE_PASSWORD);
  await site.getByRole('button', { name: 'Log in' }).click();
  // The write to the keychain shows that the app has taken over the login. Closing before it could
  // pass for a mere visit.
  await expect.poll(() => app.calls('keychain.set')).not.toHaveLength(0);
  await closeBrowser();
  await app.expectRoute('Me');
  await expect(page.getByText('Hi Mira,')).toBeVisible();
});
