/*
 * Treats the flight list as something that scrolls: where it opens, how wheel, clicks and drags
 * move it, and whether its place survives a visit to a flight. listOn gathers the locators and
 * scroll helpers that the tests share. The list opens at the next flight, so shown() is awaited
 * before an offset is measured. Offsets are compared with a start value read in the same test,
 * never with fixed numbers.
 */
import type { Page } from '@playwright/test';
import { flightCards } from './support/steps';
import { expect, test } from './support/test';

/**
 * Limits the cards present in the page at one time, so that a day of 1,200 flights does not put
 * 1,200 cards into it.
 */
const MOST_CARDS_MOUNTED = 40;

/**
 * Locators look up their elements anew at each use, so one result serves a whole test, even after
 * the screen has been left and opened again.
 */
function listOn(page: Page) {
  const nextCard = page.getByTestId('flightsListing_flightCard_item_0');
  const rows = page.getByTestId('transport_listingPage_scrollView');
  return {
    nextCard,
    cards: page.getByTestId(/^flightsListing_flightCard_item_/),
    input: page.getByTestId('transportSearch_search_inputText'),
    offset: () => rows.evaluate((element) => element.scrollTop),
    shown: () => expect(flightCards(page, '0')).toBeInViewport({ timeout: 20_000 }),
    async wheel(distance: number) {
      // The wheel acts on whatever lies under the pointer, so the pointer is put over the rows
      // first.
      await page.mouse.move(200, 600);
      await page.mouse.wheel(0, distance);
    },
  };
}

for (const os of ['android', 'ios'] as const) {
  test(`${os}: a day of 1,200 flights opens at now and scrolls by wheel`, async ({ app, page, sandbox }) => {
    await sandbox.control('flights/set', { flightsPerDay: 1200 });
    await app.launch({ os, storage: { flightSourceAtom: '"ASI"' } });
    await app.navigate('Flights');
    const list = listOn(page);
    await expect(page.getByTestId('flightsListing_promotionBanner_item_0')).toBeInViewport();
    await expect(page.getByText(/^12\d\d$/)).toBeInViewport();
    await list.shown();
    // Accepts 10:00 to 10:09 as the time of the next flight.
    await expect(list.nextCard.getByTestId('transportCard_time_text')).toHaveText(/^10:0/);

    // The day in the header lies over cards that have gone by.
    const start = await list.offset();
    // The forced click skips the check that nothing covers the text, and it leaves the pointer
    // there for the wheel. The rows must still scroll by the full 100 pixels, and the route check
    // shows that no card beneath was opened.
    await page.getByText('17 Dec (VMT)').click({ force: true });
    await page.mouse.wheel(0, -100);
    await expect.poll(list.offset).toBe(start - 100);
    await app.expectRoute('Flights');

    await list.wheel(600);
    await expect(list.input).not.toBeInViewport();
    // From 100 above the start, 600 down and 500 up end exactly at the start, with earlier cards
    // still above. The search field must thus return on the way up, not just at the top.
    await list.wheel(-500);
    await expect(list.input).toBeInViewport();

    // Far more than the list's height, so the browser stops at the end.
    await list.wheel(1_000_000);
    await expect(page.getByText(/subject to changes/).last()).toBeInViewport({ ratio: 1 });
    expect(await list.cards.count()).toBeLessThanOrEqual(MOST_CARDS_MOUNTED);

    // Pressing the day's tab at the very end must bring the list back to the next flight.
    await page.getByRole('tab', { name: '17 Thu' }).click();
    await list.shown();
  });
}

test('a flight detail leaves the list where it was, and another tab resets it', async ({ app, page }) => {
  await app.launch({ storage: { flightSourceAtom: '"ASI"' } });
  await app.navigate('Flights');
  const list = listOn(page);
  await page.getByRole('tab', { name: 'Departures' }).click();
  await expect(list.nextCard).toContainText('DEPARTURE');
  await list.shown();
  const start = await list.offset();
  await list.wheel(340);
  await expect.poll(list.offset).toBe(start + 340);

  await page.getByTestId('flightsListing_flightCard_item_3').click();
  await app.expectRoute('FlightInfoScreen');
  await app.back();
  await app.expectRoute('Flights');
  await expect(page.getByTestId('flightsListing_flightCard_item_3')).toBeInViewport();
  // Read once and without polling, so the place must already be right when the card is in view.
  expect(await list.offset()).toBe(start + 340);

  // Unlike the detail screen, a visit to another tab resets both the place and the filter, from
  // Departures back to All.
  await app.navigate('Me');
  await app.expectRoute('Me');
  await app.navigate('Flights');
  await list.shown();
  await expect(page.getByRole('tab', { name: 'All', selected: true })).toBeInViewport();
});

test('a click on a suggestion shows its flights, and a mouse drags the date strip', async ({ app, page }) => {
  await app.launch({ storage: { flightSourceAtom: '"ASI"' } });
  await app.navigate('Flights');
  const list = listOn(page);
  await list.shown();
  await list.input.fill('fjellby');
  await page.getByTestId('flightSearch_airport_item_0').click();
  await expect(page.getByTestId('transportSearch_landingPage_pageView')).toBeHidden();
  // Waits for at least one match, because the next check would also pass while the list is empty.
  await expect(
    page.getByTestId('transportCard_location_text').filter({ hasText: 'Fjellby' }),
  ).not.toHaveCount(0);
  await expect(page.getByTestId('transportCard_location_text').filter({ hasNotText: 'Fjellby' })).toHaveCount(
    0,
  );

  // Drags the strip to the left from its item 3. Later dates must come into view while item 1
  // stays selected, so the drag is not taken for a press.
  await page.getByTestId('global_calendarBarDate_item_3').hover();
  await page.mouse.down();
  await page.mouse.move(20, 170, { steps: 8 });
  await page.mouse.up();
  await expect(page.getByTestId('global_calendarBarDate_item_6')).toBeInViewport();
  await expect(page.getByTestId('global_calendarBarDate_item_1')).toHaveAttribute('aria-selected', 'true');
});

test('a flight opened while the rows still move leaves them in place', async ({ app, page }) => {
  await app.launch();
  await app.navigate('Flights');
  const list = listOn(page);
  await list.shown();
  const card = page.getByTestId('flightsListing_flightCard_item_5');
  // The first visit loads the screen's code, which gives the rows time to come to rest.
  for (const opened of [list.nextCard, card]) {
    await opened.click();
    await app.expectRoute('FlightInfoScreen');
    await page.getByTestId('flightDetailPage_contactAirline_tap').waitFor();
    // Lets timers that are due within half a second run while the flight covers the list, since
    // they could still move the rows.
    await page.clock.runFor(500);
    await app.back();
    await expect(opened).toBeInViewport();
  }
});
