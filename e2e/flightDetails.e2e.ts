/*
 * Drives the flight detail screen from two entrances: a scanned pass and a direct navigation by
 * flight id. Both tests take their flight from the sandbox, so ids and expected texts follow what
 * it holds, and then compare the page, the app's route and the recorded requests with it. The
 * sandbox is also the way to change a flight while the app has it open.
 */
import { sampleFlight } from './support/steps';
import { expect, test } from './support/test';

test('a scanned flight is tracked, and leads on to its returning flights', async ({ app, page, sandbox }) => {
  const { number, codeSharePass } = await sampleFlight(sandbox);
  await app.launch();
  await page.getByTestId('homepage_scanIcon_scanIcon').click();
  await page.getByPlaceholder('Type or pick a code').fill(codeSharePass);
  await page.getByRole('button', { name: 'Scan', exact: true }).click();
  await app.expectRoute('FlightInfoScreen');

  await page.getByTestId('flightDetailPage_bottom_track_button').click();
  await expect(page.getByText(`You are now tracking flight ${number}`)).toBeVisible();
  // The recorded requests are read once, without a retry, so this has to come after the
  // confirmation has been awaited. One tap must make exactly one request.
  expect(await sandbox.requests('bookmarkControllerAddBookmark')).toHaveLength(1);

  await page.getByRole('button', { name: 'Add a returning flight' }).click();
  await app.expectRoute('Flights');
  // The tab is shown for the first time here, which otherwise starts it on today.
  await expect(page.getByRole('heading', { name: /^18 Dec/ })).toBeVisible();
  await expect(page.getByRole('tab', { name: '18 Fri', selected: true })).toBeInViewport();
  await expect(page.getByRole('tab', { name: 'Arrivals', selected: true })).toBeVisible();
  const places = page.getByTestId('transportCard_location_text');
  await expect(places.first()).toContainText('Fjellby');
  // A count of zero also holds for an empty list, which is why the first place is awaited above.
  await expect(places.filter({ hasNotText: 'Fjellby' })).toHaveCount(0);
});

test('an open flight follows a gate change, and its shared link opens it again', async ({
  app,
  page,
  sandbox,
}) => {
  const { id } = await sampleFlight(sandbox);
  await app.launch({ os: 'ios' });
  await app.navigate('FlightInfoScreen', { flightId: id });
  await expect(page.getByText(/^Travel tips for/)).toBeVisible();

  await sandbox.control('flights/change', { id, gate: 'G523' });
  // Moves the page's clock on by a minute, so the timers due by then fire without a real wait.
  await page.clock.fastForward(60_000);
  await expect(page.getByText('G523')).toBeVisible();

  await page.getByRole('button', { name: 'Share' }).click();
  const [link = ''] = (await app.dialog.innerText()).match(/http\S+/) ?? [];
  await app.restart();
  await app.expectRoute('Home');
  await app.openLink(link);
  await expect(page.getByText('G523')).toBeVisible();
});
