/*
 * Opens the image browser on the third of four pictures (index 2, counted from zero), drags to the
 * last one and closes the browser.
 */
import { expect } from '@playwright/test';
import { test } from './support/test';

test('the image browser starts at the given picture and pages under a mouse', async ({ app, page }) => {
  await app.launch();
  // The pictures' host is derived from the page's own by swapping the "app." part, so the
  // addresses follow wherever the app is served.
  const imageHost = new URL(page.url()).host.replace('app.', 'images.');
  const urls = ['coffee', 'plane', 'bus', 'ship'].map(
    (subject) => `https://${imageHost}/scene/banner/${subject}/1.svg`,
  );
  await app.navigate('ImagesBroswerScreen', { urls, index: 2 });
  await expect(page.locator('img[src*="/banner/bus/"]')).toBeInViewport({ ratio: 0.9 });

  // A drag made in the viewer's very first moments can be lost. Repeating it is harmless at the last picture.
  await expect(async () => {
    await page.mouse.move(350, 400);
    await page.mouse.down();
    // Ten steps over 320 pixels make this a drag to the left instead of one jump.
    await page.mouse.move(30, 400, { steps: 10 });
    await page.mouse.up();
    await expect(page.locator('img[src*="/banner/ship/"]')).toBeInViewport({ ratio: 0.9, timeout: 2000 });
  }).toPass();

  await page.getByRole('button', { name: 'Close' }).click();
  await expect.poll(async () => (await app.route())?.name).not.toBe('ImagesBroswerScreen');
});
