/*
 * Measures the flight list in a running app: opening time by number of flights, smoothness of
 * scrolling and searching, blocking during a re-sync, and heap growth. Each benchmark launches the
 * app and lets it settle before it takes figures, so startup work stays out of them. Most of the
 * timing runs inside the page, where frames and timers can be watched directly.
 */
import { expect, type Page } from '@playwright/test';
import { percentile, repeat, report } from './report';
import { bench } from './rig';

/**
 * Set by the init script of the re-sync benchmark; the others must not call it.
 */
declare global {
  interface Window {
    syncFlightsNow(): void;
  }
}

const CARD = '[data-testid^="flightsListing_flightCard_item_"]';
/**
 * Joined without a space, so both conditions apply to the same element. `CARD` alone also matches
 * cards without the button role.
 */
const SHOWN_CARD = `[role="button"]${CARD}`;
/**
 * Recognises the app's sync timer by its period. It has to equal the period that the app passes to
 * `setInterval`, or `syncFlightsNow` is never set.
 */
const SYNC_INTERVAL_MS = 121_000;
const SETTLE_MS = 10_000;

/** Milliseconds from asking for the Flights tab until a card shows. */
function openFlights(page: Page) {
  return page.evaluate(async (selector) => {
    const start = performance.now();
    window.device.navigate('Flights', { type: 'flight' });
    // Looks once at the start and then once per frame, so the result is accurate to about a frame.
    while (!document.querySelector(selector)) await new Promise(requestAnimationFrame);
    return performance.now() - start;
  }, SHOWN_CARD);
}

async function settle(page: Page) {
  await page.waitForTimeout(SETTLE_MS);
  await openFlights(page);
  await page.waitForTimeout(2000);
}

bench('opening a stored day', async ({ app, page, sandbox }) => {
  async function openings(flightsPerDay: number) {
    await sandbox.control('flights/set', { flightsPerDay });
    // Clears the day stored at the previous size; the restart and `settle` then store one of the
    // new size before any timing.
    await page.evaluate(() => window.device.storage.remove('flightsAtom'));
    await app.restart();
    await settle(page);
    return repeat(async () => {
      await app.restart();
      await page.waitForTimeout(3000);
      return openFlights(page);
    });
  }
  await app.launch();
  // The median of the small runs is the divisor for each large run: 280 ms against a median of 200
  // ms is reported as 1.4. The two sizes run one after the other, as they share the sandbox's
  // setting.
  const small = percentile(await openings(120), 0.5);
  const large = await openings(1200);
  report(
    'Opening a stored day, 1,200 flights against 120 (times)',
    large.map((time) => time / small),
    1.5,
  );
});

bench('scrolling and searching', async ({ app, page }) => {
  await app.launch();
  await settle(page);

  const mounted: number[] = [];
  const slowFrames = await repeat(async (run) => {
    const share = await page.getByTestId('transport_listingPage_scrollView').evaluate(
      async (list, step) => {
        // At 40 pixels a frame, a run covers up to 8,000 pixels, and the direction alternates so
        // that the list does not stay at one end. Six slow frames of 200 give 3%.
        const frames = 200;
        let slow = 0;
        let last = await new Promise(requestAnimationFrame);
        for (let frame = 0; frame < frames; frame++) {
          list.scrollTop += step;
          const time = await new Promise(requestAnimationFrame);
          // Two frames of a 60 Hz screen are 33.3 ms.
          if (time - last > 33) slow += 1;
          last = time;
        }
        return (100 * slow) / frames;
      },
      run % 2 === 0 ? -40 : 40,
    );
    mounted.push(await page.locator(CARD).count());
    return share;
  });
  report('Flight cards mounted', mounted, 40);
  report('Frames over 33 ms while scrolling (%)', slowFrames, 5);

  const input = page.getByTestId('transportSearch_search_inputText');
  await input.focus();
  await page.waitForTimeout(1000);
  const work = await repeat(async (run) => {
    await input.fill('');
    await page.waitForTimeout(1000);
    // Not awaited, so that the probe is under way when the key is pressed. The pause before it
    // keeps the work of clearing the field out of the figure.
    const longest = longestTask(page, 1500);
    await input.press('zxqfmzxqfm'.charAt(run));
    return longest;
  });
  // Confirms that typing did bring up suggestions, so the figures do not describe an idle field.
  await expect(page.getByTestId(/^flightSearch_.*_item_0$/).first()).toBeVisible();
  report('Key press to suggestions, longest stretch of work (ms)', work, 50);
});

/** The longest that the script thread is kept from a timer, within the time given. */
function longestTask(page: Page, durationMs: number) {
  // Sets one timer after another and keeps the longest wait. A task that blocks the thread for 80
  // ms delays the pending timer by about as much; an idle page still shows the timers' own small
  // delay.
  return page.evaluate(async (duration) => {
    let longest = 0;
    for (const end = performance.now() + duration; performance.now() < end; ) {
      const before = performance.now();
      await new Promise((resolve) => setTimeout(resolve));
      longest = Math.max(longest, performance.now() - before);
    }
    return longest;
  }, durationMs);
}

bench('re-syncing seven days', async ({ app, page, sandbox }) => {
  // Has to be registered before the launch, as the app's timers must be created through the
  // wrapper. The matching callback is kept for calling on demand, and the real interval is
  // scheduled all the same.
  await page.addInitScript((period) => {
    const schedule = window.setInterval;
    Reflect.set(window, 'setInterval', (callback: () => void, ms: number) => {
      if (ms === period) window.syncFlightsNow = callback;
      return schedule(callback, ms);
    });
  }, SYNC_INTERVAL_MS);
  await app.launch();
  await settle(page);
  for (let day = 2; day <= 6; day++) {
    await page.getByTestId(`global_calendarBarDate_item_${day}`).click();
    await page.waitForTimeout(2000);
  }
  await app.navigate('Home');

  const requestCount = async () =>
    (await sandbox.requests('operatingFlightSegmentControllerGetFlightListByFilter')).length;
  const tasks = await repeat(async () => {
    await page.waitForTimeout(1000);
    const before = await requestCount();
    const longest = longestTask(page, 5000);
    await page.evaluate(() => window.syncFlightsNow());
    // Counts from the number before the sync: with 20 requests so far, it waits for 27. The
    // probe's window of 5 seconds opened before the sync was triggered.
    await expect.poll(requestCount).toBeGreaterThanOrEqual(before + 7);
    return longest;
  });
  report('Longest task while seven stored days re-sync (ms)', tasks, 100);
});

bench('opening and closing a flight', async ({ app, page, devTools }) => {
  async function heapAfter(openings: number) {
    for (let opening = 0; opening < openings; opening++) {
      await page.getByTestId('flightsListing_flightCard_item_0').click();
      await app.expectRoute('FlightInfoScreen');
      await page.waitForTimeout(600);
      await app.back();
      await app.expectRoute('Flights');
      await page.waitForTimeout(500);
    }
    // Garbage not yet collected would otherwise count as growth.
    await devTools.send('HeapProfiler.collectGarbage');
    return (await devTools.send('Runtime.getHeapUsage')).usedSize;
  }
  await app.launch();
  await settle(page);
  const early = await heapAfter(5);
  // The second call adds 45 openings to the first 5, which makes 50. A heap of 46 MB after 40 MB
  // is reported as 1.15.
  report('Heap after 50 openings of a flight against after 5 (times)', [(await heapAfter(45)) / early], 1.2);
});
