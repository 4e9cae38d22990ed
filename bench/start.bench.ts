/*
 * Measures in a browser how much JavaScript the app loads before Home and how long a returning
 * start takes. `timeToHome` supplies the times, `repeat` gathers them and `report` prints the
 * verdict. Two of the figures are ratios between two kinds of start on the same machine, so they
 * depend less on its speed than seconds would.
 */
import { gzipSync } from 'node:zlib';
import { expect, type Page } from '@playwright/test';
import { createApp } from '../e2e/support/app';
import { percentile, repeat, report } from './report';
import { bench } from './rig';

const REFERENCE_DATA = [
  'contentfulControllerFindAllAirport',
  'contentfulControllerFindAllAirline',
  'contentfulControllerFindAllCarousel',
  'contentfulControllerFindAllPages',
  'contentfulControllerFindAllPersona',
  'contentfulControllerFindAllCoaches',
  'contentfulControllerFindAllFerries',
  'contentfulControllerFindAllBus',
  'contentfulControllerFindExternalLinkById',
  'shopAndDineControllerGetShopAndDineData',
  'artAndCultureControllerGetArtAndCultureData',
  'virtualServicesControllerGetVirtualServices',
  'eshopsControllerGetEshopsData',
  'facilitiesControllerGetFacilitiesData',
];
const STRIP_DAYS = 16;
/** Long enough for the other four languages to arrive. */
const SETTLE_MS = 10_000;

/** Seconds from the page's start, or from a mark, until Home is drawn and the splash has gone. */
async function timeToHome(page: Page, mark?: string) {
  // The function is polled in the page: false keeps the wait going, and the elapsed milliseconds
  // end it and become the result. While the mark is missing the difference is NaN, which is falsy
  // too, so the wait goes on.
  const time = await page.waitForFunction((name) => {
    const since = name ? (performance.getEntriesByName(name)[0]?.startTime ?? Number.NaN) : 0;
    const text = document.body.textContent ?? '';
    const isHomeDrawn = document.querySelector('[data-testid^="hotPick_"]') !== null;
    return (
      isHomeDrawn && !/Getting the latest airport|First time loading/.test(text) && performance.now() - since
    );
  }, mark);
  return Number(await time.jsonValue()) / 1000;
}

bench('JavaScript before Home', async ({ app, page }) => {
  const sizes: Promise<number>[] = [];
  // Listens before the launch, so that the first scripts are counted. Bodies arrive later than
  // their responses, hence the list of promises that is awaited once Home is there.
  page.on('response', (response) => {
    if (response.url().endsWith('.js')) sizes.push(response.body().then((body) => gzipSync(body).length));
  });
  await app.launch();
  await timeToHome(page);
  const bytes = (await Promise.all(sizes)).reduce((sum, size) => sum + size, 0);
  // Without this, a run that caught no script would report 0 kB and hold the target.
  expect(bytes).toBeGreaterThan(0);
  report('JavaScript loaded before Home, gzipped (kB)', [bytes / 1000], 1150);
});

bench('returning start', async ({ app, page, sandbox, devTools }) => {
  const restart = () => app.restart().then(() => timeToHome(page));
  await app.launch();
  await page.waitForTimeout(SETTLE_MS);

  // The slowing stays in force until the rate is set back to 1, which must happen before the next
  // samples.
  await devTools.send('Emulation.setCPUThrottlingRate', { rate: 4 });
  report('Returning start to Home, CPU slowed 4 times (s)', await repeat(restart), 3);
  await devTools.send('Emulation.setCPUThrottlingRate', { rate: 1 });

  // Taken before the delays are set, or they would be part of the baseline. With a prompt median
  // of 2 s, a late start of 2.2 s gives 1.1, just within the target.
  const prompt = percentile(await repeat(restart), 0.5);
  for (const operation of REFERENCE_DATA) await sandbox.fault({ operation, delayMs: 5000 });
  const late = await repeat(restart);
  report(
    'Returning start, reference data 5 s late against prompt (times)',
    late.map((time) => time / prompt),
    1.1,
  );
});

bench('returning start with a full flight store', async ({ app, page, sandbox, browser }) => {
  await app.launch();
  await app.navigate('Flights', { type: 'flight' });
  // Opens the days of the calendar one by one and gives each two seconds for its flights to arrive
  // and be stored.
  for (let day = 0; day < STRIP_DAYS; day++) {
    await page.getByTestId(`global_calendarBarDate_item_${day}`).click();
    await page.waitForTimeout(2000);
  }
  // A page opened from the browser gets a context of its own, so clearing flights there leaves the
  // full store alone.
  const other = await browser.newPage();
  const empty = createApp(other, sandbox);
  await empty.launch();
  await other.waitForTimeout(SETTLE_MS);

  /** The second start of two, since the first finds the browser's caches cold. */
  async function timeStart(target: typeof app, tab: Page, { isCleared = false } = {}) {
    await target.restart();
    // Removed between the two starts, so that the measured one finds no stored flights, whatever
    // the first has left.
    if (isCleared) await tab.evaluate(() => window.device.storage.remove('flightsAtom'));
    await target.restart();
    // From when the simulated phone is ready: a real one does not load its whole storage first.
    const time = await timeToHome(tab, 'app start');
    // Leaves the app, so that it does no work in this tab while the other one is timed.
    await tab.goto('about:blank');
    return time;
  }
  const timeEmpty = () => timeStart(empty, other, { isCleared: true });

  // They take turns in going first.
  const ratios = await repeat(async (run) => {
    // Even runs time the empty app first. In odd runs `early` is false, so the empty start follows
    // the full one. A full start of 2.3 s against an empty one of 2 s gives 1.15, just within the
    // target.
    const early = run % 2 === 0 && (await timeEmpty());
    const full = await timeStart(app, page);
    return full / (early || (await timeEmpty()));
  });
  report('Returning start, 16 days of flights stored against none (times)', ratios, 1.15);
});
