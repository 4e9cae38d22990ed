/*
 * Puts the whole app under strain instead of testing one feature: many screens stacked, a failing
 * backend, no connection, and corrupt storage. The tests share a list of screens that can be
 * opened without parameters, and a watcher that tells when their requests have ended. Tests that
 * compare or reuse stored data first let the start-up finish, since values are still being written
 * until then. Stored values are compared by length, not by content.
 */
import type { Page, Request } from '@playwright/test';
import type { createApp } from './support/app';
import { flightCards } from './support/steps';
import { expect, test } from './support/test';

type App = ReturnType<typeof createApp>;

/** The screens that open without a record handed to them. */
const ENTRY_SCREENS = [
  'Flights',
  'ShopAndDine',
  'Me',
  'MoreScreen',
  'ContactUsScreen',
  'ZUMOTipsScreen',
  'ArtAndCultureScreen',
  'CoachListScreen',
  'FerryListScreen',
  'InboxScreen',
  'SettingsScreen',
  'UniversalSearchScreen',
  'ShopScreen',
  'MyFavoriteScreen',
  'MyRewardScreen',
  'RedeemScreen',
  'LuggoCenterLandingScreen',
  'LuggoProSoftwareUpdateScreen',
  'ParkingBookingLandingScreen',
  'ParkingBookingSelectionScreen',
  'ValetParkingBookingLandingScreen',
  'ValetParkingBookingSelectionScreen',
  'TransportFromToAirportScreen',
  'PublicBusScreen',
  'ChatRoomScreen',
  'MapScreen',
  'TravelDocumentsFlow',
];

const PAGES = 'contentfulControllerFindAllPages';
const CARD = 'flightsListing_flightCard_item_0';

/**
 * Gives the length of the text under every key, with 0 for a value that cannot be read.
 */
const storedSizes = (page: Page) =>
  page.evaluate(() =>
    Object.fromEntries(
      window.device.storage.keys().map((key) => [key, window.device.storage.get(key)?.length ?? 0]),
    ),
  );

/** Lets the start-up fetch its other four languages without the wait. */
async function finishLoading(app: App, page: Page) {
  await app.expectRoute('Home');
  // Every attempt moves the page's clock on by two seconds, and the attempts go on until the trace
  // of the full load has stopped.
  await expect(async () => {
    await page.clock.fastForward(2000);
    expect(JSON.stringify(await app.calls('traces.trace.stop'))).toContain('Load app all data');
  }).toPass();
}

/** Gives a way to wait until the app has no script and no answer of the backend still to come. */
function watchRequests(page: Page) {
  // Requests begun before the watcher is set up are not counted, so it has to be created before
  // the navigation it should wait for.
  const open = new Set<Request>();
  page.on('request', (request) => {
    if (request.resourceType() === 'script' || request.url().includes('/api/')) open.add(request);
  });
  // A request ends in one of these two events. Without the second, a dropped request would stay in
  // the set and the wait would never reach zero.
  page.on('requestfinished', (request) => open.delete(request));
  page.on('requestfailed', (request) => open.delete(request));

  return async function settled() {
    // One empty moment is not enough: a script may arrive, leave the set empty, and then ask for
    // two answers once it is drawn. The loop then waits for those as well.
    do {
      await expect.poll(() => open.size, { intervals: [20] }).toBe(0);
      // What has arrived is drawn, and may ask for more.
      await page.evaluate(
        () => new Promise((drawn) => requestAnimationFrame(() => requestIdleCallback(drawn))),
      );
    } while (open.size > 0);
  };
}

async function visitEveryScreen(app: App, page: Page) {
  const settled = watchRequests(page);
  for (const name of ENTRY_SCREENS) {
    await test.step(name, async () => {
      await app.navigate(name, {});
      // Any route but Home will do, so a screen that leads on to another one passes as well.
      await expect.poll(async () => (await app.route())?.name).not.toBe('Home');
      // The screen's code and its first answers have to arrive before it can fail on them.
      await settled();
      // The check above relies on starting from Home, so each visit has to end there.
      await app.navigate('Home');
      await app.expectRoute('Home');
    });
  }
}

/** Tells what moves within a second, though it is not shown. On phones the player of the drawings stops by itself. */
const hiddenMotion = (page: Page) =>
  page.evaluate(async () => {
    const moving = new Set<string>();
    const observer = new MutationObserver((changes) => {
      for (const { target } of changes) {
        // Leaves out what is visible, and elements that are not HTML, such as the parts of an SVG.
        if (!(target instanceof HTMLElement) || target.checkVisibility()) continue;
        moving.add(target.closest('[data-testid]')?.getAttribute('data-testid') ?? target.outerHTML);
      }
    });
    // An attribute filter alone turns on the watching of attributes. Motion by CSS animation
    // changes no style attribute and is not seen here.
    observer.observe(document.body, { subtree: true, attributeFilter: ['style'] });
    await new Promise((done) => setTimeout(done, 1000));
    observer.disconnect();
    return [...moving];
  });

test('what lies behind another screen comes to rest', async ({ app, page }) => {
  await app.launch({ member: 'mira' });
  const settled = watchRequests(page);
  for (const name of ENTRY_SCREENS) {
    // There is no return to Home in between, so the screens opened earlier are left behind the
    // later ones.
    await app.navigate(name, {});
    await settled();
  }
  // Polled, so motion may still die down. The test passes at the first full second without any.
  await expect.poll(() => hiddenMotion(page)).toEqual([]);
});

const FAULTS = {
  'answers 500': { status: 500 },
  'does not answer': { drop: true },
  'answers without data': { status: 200 },
};

for (const [name, fault] of Object.entries(FAULTS)) {
  test(`no screen crashes and nothing stored is lost while the backend ${name}`, async ({
    app,
    page,
    sandbox,
  }) => {
    // Triples the time limit, as the whole list of screens is visited.
    test.slow();
    await app.launch({ member: 'mira' });
    await finishLoading(app, page);
    const before = await storedSizes(page);
    // One request for each language: the first and the four that follow. It also makes sure that
    // the sizes above were taken after the full load.
    expect(await sandbox.requests(PAGES)).toHaveLength(5);

    await sandbox.fault({ operation: '*', ...fault });
    await visitEveryScreen(app, page);
    // Ten minutes pass at once, and timers that are due fire at most once in such a jump. The ten
    // seconds after it reach timers that were set meanwhile.
    await page.clock.fastForward(600_000);
    await page.clock.fastForward(10_000);

    const after = await storedSizes(page);
    // Reports a key that fell below half its size: from 1000 characters, 499 is reported and 500
    // is not. A key that has gone counts as 0.
    expect(Object.keys(before).filter((key) => (after[key] ?? 0) < (before[key] ?? 0) / 2)).toEqual([]);
  });
}

test('after one start online, flights, tracked flights, shops, pages and buses show offline', async ({
  app,
  page,
}) => {
  await app.launch();
  await finishLoading(app, page);
  await app.navigate('Flights');
  await flightCards(page, '6').click();
  await page.getByTestId('flightDetailPage_bottom_track_button').click();
  const news = await page.getByText(/You are now tracking flight/).innerText();
  // Takes the word after "flight" from the message, so "tracking flight AB123" gives AB123.
  // Without a match the whole message is looked for.
  const trackedFlight = page.getByText(news.match(/flight (\w+)/)?.[1] ?? news).first();
  await app.navigate('Home');
  // An empty list is stored as two characters, so more than two means that the bookmark has been
  // written. Going offline earlier could lose it.
  await expect.poll(async () => (await storedSizes(page)).bookmarks).toBeGreaterThan(2);

  await app.setOnline(false);
  await app.restart();
  await expect(trackedFlight).toBeVisible();
  await app.navigate('Flights');
  await expect(page.getByTestId(CARD)).toBeVisible();
  await app.navigate('ShopScreen', {});
  await expect(page.getByText('Amberlane Jewellers').last()).toBeVisible();
  await app.navigate('ContentfulPageScreen', { pageId: 'services_and_facilities' });
  await expect(page.getByText('Medical services').last()).toBeVisible();
  await app.navigate('PublicBusScreen');
  // One or two capitals and one or two digits, such as A1 or NB12, as the whole text.
  await expect(page.getByText(/^[A-Z]{1,2}\d{1,2}$/).last()).toBeVisible();
});

test('the app starts with every stored value corrupt', async ({ app, page }) => {
  await app.launch();
  await finishLoading(app, page);
  // Offline first, so that no late answer replaces a broken value before the restart.
  await app.setOnline(false);
  await page.evaluate(() => {
    for (const key of window.device.storage.keys()) window.device.storage.set(key, '{"broken');
    // The simulator keeps its network switch here. Without the entry the next start is online
    // again and can fetch what it could not read.
    localStorage.removeItem('simulator:network');
  });

  await app.restart();
  await app.expectRoute('PersonaliseJourneyScreen');
  await app.navigate('Flights');
  await expect(page.getByTestId(CARD)).toBeVisible();
});
