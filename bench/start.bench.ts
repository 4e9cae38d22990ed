import { gzipSync } from 'node:zlib';
import { expect, type Page } from '@playwright/test';
import { bench, percentile, repeat, report } from './rig';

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
/** Long enough for the other four languages to arrive. */
const SETTLE_MS = 10_000;

/** Seconds from the page's start until Home is drawn and the splash has gone. */
async function timeToHome(page: Page) {
  const time = await page.waitForFunction(() => {
    const text = document.body.textContent ?? '';
    const isHomeDrawn = document.querySelector('[data-testid^="hotPick_"]') !== null;
    return isHomeDrawn && !/Getting the latest airport|First time loading/.test(text) && performance.now();
  });
  return Number(await time.jsonValue()) / 1000;
}

bench('JavaScript before Home', async ({ app, page }) => {
  const sizes: Promise<number>[] = [];
  page.on('response', (response) => {
    if (response.url().endsWith('.js')) sizes.push(response.body().then((body) => gzipSync(body).length));
  });
  await app.launch();
  await timeToHome(page);
  const bytes = (await Promise.all(sizes)).reduce((sum, size) => sum + size, 0);
  expect(bytes).toBeGreaterThan(0);
  report('JavaScript loaded before Home, gzipped (kB)', [bytes / 1000], 1150);
});

bench('returning start', async ({ app, page, sandbox, devTools }) => {
  const restart = () => app.restart().then(() => timeToHome(page));
  await app.launch();
  await page.waitForTimeout(SETTLE_MS);

  await devTools.send('Emulation.setCPUThrottlingRate', { rate: 4 });
  report('Returning start to Home, CPU slowed 4 times (s)', await repeat(restart), 3);
  await devTools.send('Emulation.setCPUThrottlingRate', { rate: 1 });

  const prompt = percentile(await repeat(restart), 0.5);
  for (const operation of REFERENCE_DATA) await sandbox.fault({ operation, delayMs: 5000 });
  const late = await repeat(restart);
  report(
    'Returning start, reference data 5 s late against prompt (times)',
    late.map((time) => time / prompt),
    1.1,
  );
});
