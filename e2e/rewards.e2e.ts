/*
 * Follows points through the store: spent on coupons and gifts, used at the till or with a code,
 * and earned from receipts. Each test launches with a member already logged in, and the sandbox
 * plays the till. Many expected numbers and positions rest on what the sample members own at the
 * start, so a change to those has to be matched here.
 */
import { expect, test } from './support/test';

test('points buy a coupon, which the till then takes', async ({ app, page, sandbox }) => {
  // Positions count from zero among the active cards, so 0 and 2 are the first and third cards as
  // listed after the purchase.
  const card = (position: number, part: string) =>
    page.getByTestId(`myRewards_couponCard_active_${position}_${part}`);
  await app.launch({ member: 'mira' });
  await app.navigate('BottomTab', { screen: 'Me' });
  await page.getByTestId('me_redeem_button').click();
  await page.getByTestId('redeem_cardItem_0').click();
  await page.getByTestId('redeem_detailPage_redeemButton').click();
  await page.getByTestId('redeem_confirmPage_confirmButton').click();
  await page.getByTestId('redeem_confirmPage_viewMyCouponsButton').click();

  await expect(card(2, 'price')).toHaveText('VMC$100');
  await card(0, 'selectButton').click();
  await card(0, 'selectButton').getByRole('button', { name: 'One more' }).click();
  await card(2, 'selectButton').click();
  // The first card was selected and then raised by one, the third selected once. With VMC$100 for
  // the third, the two pieces of the first make up the other 40, or 20 each.
  await page.getByRole('button', { name: 'Use VMC$140 Coupon' }).click();
  await expect(page.getByTestId('couponRedeem_qrCodeImage')).toBeVisible();

  // The till refuses first and accepts on the second call, while the code stays open. A refusal
  // must therefore not end the attempt.
  await sandbox.control('rewards/till', { status: 'Invalid' });
  await expect(page.getByText('The coupons could not be used.')).toBeVisible();
  await sandbox.control('rewards/till');
  await expect(page.getByText('Coupons have been used successfully.')).toBeVisible();
  await expect(card(0, 'totalPieces')).toHaveText('Total 2 pcs');
  // With the coupon used up, the list no longer reaches a third card.
  await expect(card(2, 'price')).toBeHidden();

  await page.getByTestId('myRewards_landingPage_backIcon').click();
  // The member starts with 12,480 points, so the purchase cost 1,000. The count of requests below
  // makes sure that it was made once.
  await expect(page.getByTestId('redeem_pointTotalPoint_text')).toHaveText('11,480');
  expect(await sandbox.requests('issControllerRedeemMemberStoresOffer')).toHaveLength(1);
});

test('a gift bought from the empty list shows there, and is collected with its code', async ({
  app,
  page,
}) => {
  const code = page.getByTestId('myRewards_giftVerificationScreen_codeInput');
  const confirm = page.getByTestId('myRewards_giftVerificationScreen_confirmButton');
  await app.launch({ member: 'teo', os: 'ios' });
  await app.navigate('MyRewardScreen', { tabType: 'GIFT' });
  await page.getByRole('button', { name: 'Redeem' }).click();
  await page.getByTestId('redeem_cardItem_0').click();
  await page.getByTestId('redeem_detailPage_redeemButton').click();
  await page.getByTestId('redeem_confirmPage_confirmButton').click();
  await page.getByRole('button', { name: 'View My Gifts' }).click();

  await page.getByRole('button', { name: 'Select' }).click();
  // Three of the four digits are tried first. The error must leave the field usable, because the
  // full code is entered on the same screen.
  await code.fill('482');
  await confirm.click();
  await expect(page.getByText('Invalid verification code')).toBeVisible();
  await code.fill('4821');
  await confirm.click();
  await page.getByRole('button', { name: 'Back to My Rewards' }).click();
  await page.getByTestId('myRewards_used_filterBar').click();
  await expect(page.getByText(/^Used on/)).toBeVisible();
});

test('a receipt earns points once, and a product code sends nothing', async ({ app, page, sandbox }) => {
  const receipt = 'https://receipts.example/r/R1001';
  const sheet = page.getByRole('dialog');
  await app.launch({ member: 'teo' });
  await app.navigate('ScanToEarnPointsScreen');

  for (const [code, title, button] of [
    [receipt, 'Your receipt has been registered', 'Scan more receipts'],
    ['4901234567894', 'This code is not valid', 'Cancel'],
    [receipt, 'This receipt is already registered', 'Check point balance'],
  ] as const) {
    // The sheet of the round before has to be gone, or its text could be taken for the answer to
    // the next code.
    await expect(sheet).toBeHidden();
    // A scan may come before the camera screen is ready for it, so it is repeated until the sheet
    // answers, with a second for each try.
    await expect(async () => {
      await page.evaluate((value) => window.device.camera.scan(value), code);
      await expect(sheet).toContainText(title, { timeout: 1_000 });
    }).toPass();
    await sheet.getByRole('button', { name: button }).click();
  }

  // The member starts with 640 points, so the receipt is worth 260. Counted twice, it would give
  // 1,160.
  await expect(page.frameLocator('iframe').getByText('Points: 900')).toBeVisible();
  // Three codes lead to two requests: the receipt is sent both times and refused by the answer the
  // second time, while the product code never leaves the app.
  expect(await sandbox.requests('issControllerCreatePurchase')).toHaveLength(2);
});

test('after a redemption the back buttons lead through the store and out', async ({ app, page }) => {
  await app.launch({ member: 'teo' });
  // The second parameter stands in for a finished redemption, so the test needs no purchase. The
  // first step back must then reach the store, and the second Home.
  await app.navigate('MyRewardScreen', { tabType: 'GIFT', successfulConfirm: true });
  await page.getByTestId('myRewards_landingPage_backIcon').click();
  await expect(page.getByText('Barista Coffee')).toBeVisible();
  await page.getByTestId('redeem_landingPage_backIcon').click();
  await app.expectRoute('Home');
});

test('a store that is still open comes back on the kind that an empty list asks for', async ({
  app,
  page,
}) => {
  await app.launch({ member: 'teo' });
  // The store is left open on coupons underneath the rewards screen. The empty gift list must
  // bring it back switched to gifts, not as it was left.
  await app.navigate('RedeemScreen', { tabType: 'COUPON' });
  await expect(page.getByTestId('redeem_cardItem_0')).toBeVisible();
  await app.navigate('MyRewardScreen', { tabType: 'GIFT' });
  // An exact name keeps out other buttons whose names merely contain the word.
  await page.getByRole('button', { name: 'Redeem', exact: true }).click();
  await expect(page.getByText('Barista Coffee')).toBeVisible();
  await expect(page.getByRole('tab', { name: 'Gift', selected: true })).toBeVisible();
});
