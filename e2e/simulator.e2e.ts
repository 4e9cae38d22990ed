/*
 * Checks the simulated phone and the sandbox that the other tests stand on: the network switch,
 * the storage, the file server and the panel shown on a desktop. The first tests work through
 * window.device inside the page. Those on a desktop use the panel in the outer page, while the
 * app's own screen is reached through an iframe.
 */
import { expect, test } from './support/test';

test('going offline makes requests fail', async ({ app, page, sandbox }) => {
  // fetch resolves for any HTTP status, so an error status would count as answered too. It rejects
  // when no usable response comes back.
  const reach = () =>
    page.evaluate(
      (url) =>
        fetch(url).then(
          () => 'answered',
          () => 'failed',
        ),
      sandbox.origin('api'),
    );
  await app.launch();

  await app.setOnline(false);
  expect(await reach()).toBe('failed');
  await app.setOnline(true);
  expect(await reach()).toBe('answered');
});

test('a value larger than localStorage survives a restart, and so do the small ones', async ({
  app,
  page,
}) => {
  await app.launch();
  await page.evaluate(async () => {
    // Browsers commonly limit localStorage to about five million characters for an origin, so this
    // value cannot fit there.
    window.device.storage.set('large', 'x'.repeat(8_000_000));
    window.device.storage.set('small', 'kept');
    // A read waits for the writes before it.
    await new Promise((resolve) => {
      // Without this wait the restart could load the page anew while the large value is still
      // being written.
      const opening = indexedDB.open('app-storage');
      opening.onsuccess = () => {
        opening.result.transaction('values').objectStore('values').count().onsuccess = resolve;
      };
    });
  });
  await app.restart();

  // Returns the length instead of the text, so that eight million characters need not travel to
  // the test.
  const stored = await page.evaluate(() => [
    window.device.storage.get('large')?.length,
    window.device.storage.get('small'),
  ]);
  expect(stored).toEqual([8_000_000, 'kept']);
});

test('the sandbox serves no file outside the web build', async ({ app, page }) => {
  await app.launch();
  // The slashes are encoded because the browser resolves plain ../ steps before it sends the
  // request. In this form the dots reach the server.
  const status = await page.evaluate(async () => (await fetch('/..%2f..%2fpackage.json')).status);
  expect(status).toBe(404);
});

test.describe('on a desktop', () => {
  test.use({ viewport: { width: 1280, height: 920 } });

  test('the panel beside the phone controls it', async ({ app, page }) => {
    await app.launch({ os: 'ios' });
    await expect(page.getByRole('combobox', { name: 'System' }).locator(':checked')).toHaveText('ios');

    await page.getByRole('combobox', { name: 'Network' }).selectOption('offline');
    expect(await page.evaluate(() => window.device.network.get())).toBe(false);
  });

  test('the panel changes the gate of a tracked departure, and the push arrives', async ({
    app,
    page,
    sandbox,
  }) => {
    const phone = page.frameLocator('iframe');
    const changeGate = page.getByRole('button', { name: 'Change the gate' });
    const samples: { topic: string; label: string }[] = await sandbox.read('samples');
    // Takes the last word of the label: "Boarding pass AB123" would give AB123. The flight's id is
    // built from it below.
    const number = samples
      .find(({ topic }) => topic === 'Boarding passes')
      ?.label.split(' ')
      .at(-1);
    await app.launch();
    // Pressed before anything is tracked, to see the refusal. The same button has to work after
    // the tracking.
    await changeGate.click();
    await expect(phone.getByText('Track a departure first.')).toBeVisible();

    await app.navigate('FlightInfoScreen', { flightId: `${number}-20261217-D` });
    await phone.getByTestId('flightDetailPage_bottom_track_button').click();
    // Being in the page is enough here, visible or not. It shows that the tracking has taken hold
    // before the gate changes.
    await expect(phone.getByText('Untrack this flight')).toBeAttached();
    await changeGate.click();
    await expect(page.getByRole('button', { name: `Gate change: ${number}` })).toBeVisible();
  });
});
