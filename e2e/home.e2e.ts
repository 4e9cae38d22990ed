/*
 * Checks what greets a user on the home screen and when: an advertisement, a persona's cards, a
 * rating sheet and the screen behind a launch shortcut. The conditions are set through launch
 * options, sandbox settings and the page's clock, so hours or a week pass at once. Restarts in the
 * middle of a test separate what the app stores from what it merely holds in memory.
 */
import { expect, test } from './support/test';

const CONFIG = 'contentfulControllerFindRemoteConfigById';

test('the advertisement waits for the permission prompts, and one that is unwanted never returns', async ({
  app,
  page,
  sandbox,
}) => {
  await sandbox.control('advertisements/set', { isRunning: true });
  await app.launch({ isFirstRun: true, storage: { tnc: { tc_main: '2099-01-01T00:00:00.000Z' } } });
  const advertisement = page.getByTestId('crazyAd_landingPage_pageView');

  // Two prompts about the location follow the one about notifications. The advertisement is
  // checked before each answer, so it may show only after the third.
  for (const topic of [/notifications/i, /location/i, /location/i]) {
    await expect(app.dialog).toContainText(topic);
    await expect(advertisement).toBeHidden();
    // A prompt can have more than one button that matches, and a click on several matches would
    // fail, hence first().
    await app.dialog
      .getByRole('button', { name: /^(Allow|While)/ })
      .first()
      .click();
  }
  await advertisement.getByRole('checkbox').click();
  await page.getByTestId('crazyAd_close_button').click();
  await expect(advertisement).toBeHidden();

  // Once the pause is over, the sandbox's other advertisement has its turn.
  await page.clock.fastForward('05:00:00');
  await app.restart();
  await advertisement.getByRole('checkbox').click();
  await page.getByTestId('crazyAd_explore_button').click();
  await expect(page.locator('iframe')).toBeVisible();
  await expect(app.dialog).toBeHidden();
  const unwanted = await page.evaluate(() => localStorage.getItem('app-storage:crazyAdBlacklistedIds'));
  // The first advertisement was left by its close button and the second by its explore button,
  // both with the box ticked, and both must be stored. Sorting makes the order in which they were
  // stored irrelevant.
  expect(JSON.parse(unwanted ?? '').sort()).toEqual(['flight-token', 'offers']);
});

test('a chosen persona is narrowed by category, survives a restart and expires after a week', async ({
  app,
  page,
}) => {
  await app.launch();
  const personaTab = page.getByRole('tab', { name: 'Experience your way' });
  const businessCard = page.getByTestId('hotPick_experienceYourWay_categoryList_persona_business');
  await personaTab.click();
  await businessCard.click();
  await page.getByTestId('burger_button').click();
  await page.getByRole('checkbox', { name: 'Arrivals' }).click();

  await app.restart();
  await personaTab.click();
  await page.getByRole('button', { name: /Travel at ease/ }).click();
  await app.expectRoute('CarouselSecondaryScreen');
  // The path reaches into the route's params: six items are expected there, with the category that
  // was ticked before the restart still applied.
  expect((await app.route())?.params).toHaveProperty('items.length', 6);

  // This moves the date without firing any timers, so the expiry can only be noticed by the
  // restart that follows.
  await page.clock.setSystemTime('2026-12-24T11:00:00+08:00');
  await app.restart();
  await personaTab.click();
  await expect(businessCard).toBeVisible();
});

test('enough tab presses bring the rating sheet', async ({ app, page, sandbox }) => {
  // Lowers the trigger to 2 for this one config id. It is set before the launch so that the app's
  // first reading already gets it.
  await sandbox.fault({
    operation: CONFIG,
    query: { id: 'generalFeedback' },
    data: { json: { screenViewCountTrigger: 2 } },
  });
  await app.launch({ storage: { lastFeedbackRequestDate: -1 } });
  const sheet = page.getByRole('dialog');

  // The sheet must be hidden after 0, 1 and 2 presses and open after the third, because the next
  // step clicks inside it.
  for (let presses = 0; presses < 3; presses += 1) {
    await expect(sheet).toBeHidden();
    await page.getByLabel('Home', { exact: true }).click();
    await page.clock.runFor(200);
  }
  await sheet.getByLabel(/^4 /).click();
  await sheet.getByRole('button', { name: 'Submit' }).click();
  await expect
    .poll(async () => (await sandbox.requests('feedbackControllerSubmitFeedback')).map(({ body }) => body))
    .toEqual([{ category: 'GENERAL_FEEDBACK', scaleRating: 4 }]);
});

test('a shortcut that launches the app on iOS leads to its screen', async ({ app }) => {
  await app.launch({ os: 'ios', phone: { launchShortcut: 'com.tarvo.flightsearch' } });
  // The route is polled because the app may still be on its way to the screen when the launch
  // returns.
  await expect
    .poll(app.route)
    .toMatchObject({ name: 'Flights', params: { type: 'flight', isFromHome: true } });
});
