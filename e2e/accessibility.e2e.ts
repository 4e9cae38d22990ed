/*
 * Walks through the app's screens and audits them with axe for serious and critical violations. A
 * test brings a screen up and names a text or locator that shows its content is there; `auditorOf`
 * waits for that and repeats `seriousViolations` until the list is empty or time runs out. The
 * pinned clock keeps the dates that the tests pick, such as 18 and 27 December, ahead of the app's
 * present.
 */
import AxeBuilder from '@axe-core/playwright';
import type { Locator, Page } from '@playwright/test';
import { bookingSteps, button, flightCards } from './support/steps';
import { expect, test } from './support/test';

test.use({ now: '2026-12-17T10:10:00+08:00' });

const EMAIL = 'driver@mail.example';

/**
 * The wallet's banner is named by its link alone, so that it is announced as the action it is. Its description
 * is a hint, which a phone speaks and a browser does not know.
 */
const isWalletBannerName = (violation: string) =>
  /^label-content-name-mismatch: <div aria-label="Add"/.test(violation);

/**
 * Gives one string for each offending element, so a failed audit prints the rule and the markup. A
 * rule broken by two buttons gives two entries.
 */
async function seriousViolations(page: Page) {
  // Frames hold other people's sites. The legacy mode saves opening a second page for every audit.
  const axe = new AxeBuilder({ page })
    .setLegacyMode()
    .options({ iframes: false, resultTypes: ['violations'] });
  const { violations } = await axe.analyze();
  // Classes are cut out before the banner is filtered, because its pattern wants `aria-label`
  // right after `<div`: `<div class="x" aria-label="Add"` becomes `<div aria-label="Add"`.
  return violations
    .filter(({ impact }) => impact === 'serious' || impact === 'critical')
    .flatMap(({ id, nodes }) => nodes.map(({ html }) => `${id}: ${html.replace(/ class="[^"]*"/g, '')}`))
    .filter((violation) => !isWalletBannerName(violation));
}

/** Audits the screen once it shows the content, which lacks contrast while it fades in: hence the polling. */
const auditorOf = (page: Page) => async (content: string | RegExp | Locator) => {
  const isText = typeof content === 'string' || content instanceof RegExp;
  // A text is looked up in the whole page, a locator is used as it comes. Hidden matches are left
  // out first, since the first match in the document may be one that is not on show.
  await expect((isText ? page.getByText(content) : content).filter({ visible: true }).first()).toBeVisible();
  // Ends at the first clean audit. A violation that is still there after 30 seconds fails the
  // test, and the message tells at which content.
  await expect.poll(() => seriousViolations(page), { message: `at ${content}`, timeout: 30_000 }).toEqual([]);
};

test.describe('no serious accessibility violation', () => {
  // Triples the time limit of the tests in this group, as they audit several screens and may
  // repeat each audit.
  test.slow();

  /** Each tab, with a text that shows once its content is there. */
  const TABS = {
    'a guest': [
      ['Home', "What's new?"],
      ['Me', 'Log in'],
    ],
    'a member': [
      ['Home', "What's new?"],
      ['Flights', /^Gate \d+$/],
      ['Shop & Dine', 'What are you looking for?'],
      ['Me', 'Point Balance'],
      ['Quick menu', 'Parking'],
    ],
  } as const;

  for (const [user, tabs] of Object.entries(TABS)) {
    test(`on the tabs of ${user}`, async ({ app, page }) => {
      // Only the member's run signs in; `undefined` leaves the other one a guest.
      await app.launch({ member: user === 'a member' ? 'mira' : undefined });
      for (const [name, text] of tabs) {
        await page.getByRole('tab', { name, exact: true }).click();
        await auditorOf(page)(text);
      }
    });
  }

  // Each row holds a tab, a text from the details of its flights, and the place that the sandbox
  // assigns later: gate 23 for a departure, belt 4 for an arrival.
  for (const [direction, text, place] of [
    ['Departures', /^Travel tips for/, { gate: '23' }],
    ['Arrivals', 'Baggage belt', { baggageBelt: '4' }],
  ] as const) {
    test(`on one of the ${direction}, and on Home once it is tracked`, async ({ app, page, sandbox }) => {
      const audit = auditorOf(page);
      // The stored value is JSON text, hence the second pair of quotes.
      await app.launch({ storage: { flightSourceAtom: '"ASI"' } });
      await app.navigate('Flights');
      await page.getByRole('tab', { name: direction }).click();
      await page.getByRole('tab', { name: '18 Fri' }).click();
      // Waits for the chosen day's heading, or the click below could land on a card of the day
      // shown before.
      await expect(page.getByRole('heading', { name: /^18 Dec/ })).toBeVisible();
      // Dropping the last letter turns the tab's name into the word on the cards: 'Departures'
      // becomes 'Departure', 'Arrivals' becomes 'Arrival'.
      await flightCards(page)
        .filter({ hasText: direction.slice(0, -1) })
        .first()
        .click();
      await app.expectRoute('FlightInfoScreen');
      await audit(text);

      // A known gate or belt puts a map button on the flight's cards.
      const id = Reflect.get((await app.route())?.params ?? {}, 'flightId');
      await sandbox.control('flights/change', { id, ...place });
      // Moves the page's clock on by a minute, which sets off the timers due by then and lets the
      // app learn of the change.
      await page.clock.fastForward(60_000);
      await page.getByTestId('flightDetailPage_bottom_track_button').click();
      await app.expectRoute('FlightBookmarkSuccessScreen');
      await audit(/^View (shop|eShop|art|facilities|virtual)/);
      await app.navigate('Home');
      await app.expectRoute('Home');
      // The map button depends on the gate or belt set above, so this also waits for the change to
      // reach Home.
      await audit(button(page, 'Show on the map'));
      // One pattern serves both directions; the tracked flight must lead back to its details.
      await page.getByRole('button', { name: /(Departure|Arrival) time/i }).click();
      await app.expectRoute('FlightInfoScreen');
    });
  }

  test('in the flight search and the universal search', async ({ app, page }) => {
    const audit = auditorOf(page);
    await app.launch({ storage: { flightSourceAtom: '"ASI"' } });
    await app.navigate('Flights');
    await page.getByTestId('transportSearch_search_inputText').fill('fjellby');
    await expect(page.getByTestId('flightSearch_airport_item_0')).toBeVisible();
    await audit('Fjellby');
    await page.keyboard.press('Enter');
    // The suggestions contain the same text as the results. Unless they are gone first, the next
    // audit could look at them a second time.
    await expect(page.getByTestId('transportSearch_landingPage_pageView')).toBeHidden();
    await audit('Fjellby');

    await app.navigate('UniversalSearchScreen');
    const input = page.getByTestId('universal-search-screen').getByRole('searchbox');
    // The queries bring up different states of one screen: a match of another name, a match from
    // an unfinished word, no match, and the recent searches once the field is emptied.
    for (const [query, text] of [
      ['Yunhai', 'Ferry Schedule'],
      ['basi', 'Basil'],
      ['zzzz', 'No results found'],
      ['', /^Recent/],
    ] as const) {
      await input.fill(query);
      await input.press('Enter');
      await audit(text);
    }
  });

  test('in the steps of a car park booking', async ({ app, page }) => {
    const { press, field, pick, agreeAndProceed, gateway } = bookingSteps(page);
    const audit = auditorOf(page);
    await app.launch();
    await app.navigate('ParkingBookingLandingScreen');
    await audit('Book Parking (Private Cars)');
    await press('Book Parking (Private Cars)');
    await pick('carParkBooking_entryDateAndTime_filterBar', '2026-12-27', '11:40');
    await audit('Check Availability');
    await press('Check Availability');
    await page.getByRole('radio', { name: 'Car Park 4 (Indoor)' }).click();
    await audit('Book Now');
    await press('Book Now');

    await page.getByRole('radio', { name: 'Credit Card' }).click();
    await field('Credit Card').fill('4111221234');
    await field('Licence Plate Number*').fill('ab1234');
    await field('Confirm Licence Plate Number*').fill('ab1234');
    // An unfinished address brings up the error, so the form is audited in its invalid state
    // before the proper address replaces it.
    await field('Email Address*').fill('driver');
    await field('Local Contact Number*').fill('91234567');
    await audit(/valid email/i);
    await field('Email Address*').fill(EMAIL);
    await field('Confirm Email Address*').fill(EMAIL);
    await agreeAndProceed();
    // Anchored, because a plain 'Confirm' could also match the form's 'Confirm Email Address*'
    // before the next screen is there.
    await audit(/^Confirm$/);
    await press('Confirm');
    // Passed as a locator, since a text would be looked up with `page.getByText` and not within
    // `gateway`.
    await audit(gateway.getByText('Card payment'));
    await gateway.getByRole('button', { name: 'Pay' }).click();
    await audit('Your payment is confirmed.');
  });

  test('in the steps of a valet booking', async ({ app, page }) => {
    const { press, field, pick, agreeAndProceed, gateway } = bookingSteps(page);
    const audit = auditorOf(page);
    await app.launch();
    await app.navigate('ValetParkingBookingLandingScreen');
    await audit('Book Valet Parking');
    await press('Book Valet Parking');
    await pick('valetParkingBooking_dropOffDateAndTime_filterBar', '2026-12-20', '12:15');
    await pick('valetParkingBooking_pickUpDateAndTime_filterBar', '2026-12-23', '12:15');
    await audit('Check Availability');
    await press('Check Availability');
    // Anchored so that only a text that is exactly 'Next' counts as the sign that the choice can
    // go on.
    await audit(/^Next$/);
    await press('Next');

    await field('Name*').fill('Kim Oneil');
    // The labels differ from those of the car park form, which has 'Licence Plate Number*', so its
    // steps cannot be reused here as they are.
    await field('License Plate Number').fill('ab1234');
    await field('Local Contact Number*').fill('91234567');
    await field('Confirm Local Contact Number*').fill('91234567');
    await field('Email Address').fill(EMAIL);
    await field('Discount Code').fill('SAVE50');
    await press('Apply');
    await audit('VMC$280');
    await agreeAndProceed();
    await audit(/^Confirm$/);
    await press('Confirm');
    await gateway.getByRole('button', { name: 'Pay' }).click();
    await audit('Your payment is confirmed.');
  });
});
