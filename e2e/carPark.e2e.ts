/*
 * Takes one booking through its whole life in a single test: booking, payment, a longer stay with
 * a second payment, and cancellation. Each stage needs the booking that the one before has left.
 * The inner functions hold what the first booking and the extension have in common, and
 * `finishAtLanding` restarts the app after each payment, so the booking cannot simply come from
 * memory.
 */
import { bookingSteps } from './support/steps';
import { expect, test } from './support/test';

test.use({ now: '2026-12-17T10:10:00+08:00' });

const EMAIL = 'driver@mail.example';

test('a driver books a space, pays, extends the stay, pays again and cancels', async ({
  app,
  page,
  sandbox,
}) => {
  test.slow();
  const { text, press, field, gateway, pick, agreeAndProceed } = bookingSteps(page);
  // Takes the card on show only, as a screen further down may hold one with the same id.
  const bookingCard = page.getByTestId('carParkBooking_BookingCard_item_0').filter({ visible: true });

  async function chooseIndoorCarPark() {
    await press('Check Availability');
    await page.getByRole('radio', { name: 'Car Park 4 (Indoor)' }).click();
    await press('Book Now');
  }

  async function confirmDetails() {
    // Typed in capitals here and in small letters before: the two must pass as the same address.
    await field('Confirm Email Address*').fill(EMAIL.toUpperCase());
    await field('Confirm Licence Plate Number*').fill('ab1234');
    await agreeAndProceed();
    await press('Confirm');
  }

  // Ends with the booking opened, which the presses on 'Edit booking' and 'Cancel Booking' rely
  // on.
  async function finishAtLanding() {
    await expect(text('Your payment is confirmed.')).toBeVisible();
    await press('Done');
    await expect(text('Tap a star to rate your experience.')).toBeVisible();
    await app.restart();
    await app.navigate('ParkingBookingLandingScreen');
    await expect(bookingCard).toContainText('Confirmed');
    await bookingCard.click();
  }

  // As an operator's set that is older than most of the texts on the way.
  const published = { parking_index_page_link_new_booking: 'Book a space for your car' };
  // Published before the launch, so that the set is there from the start. The landing button must
  // bear its text, while those missing from it, such as 'Check Availability', must still appear.
  await sandbox.control('translations/publish', { language: 'en', texts: published });
  await app.launch();
  await app.navigate('ParkingBookingLandingScreen');
  await press('Book a space for your car');
  await pick('carParkBooking_entryDateAndTime_filterBar', '2026-12-27', '11:40');
  await chooseIndoorCarPark();

  await expect(text('27 Dec 2026 at 12:00 VMT')).toBeVisible();
  await field('Licence Plate Number*').fill('ab1234');
  await field('Email Address*').fill(EMAIL);
  await field('Local Contact Number*').fill('9123 4567');
  await page.getByRole('radio', { name: 'Credit Card' }).click();
  await field('Credit Card').fill('4111');
  // The error that this press brings up must not push the switch from under the finger.
  await page.getByRole('switch').nth(2).click({ delay: 100 });
  await expect(page.getByRole('switch').nth(2)).toBeChecked();
  // Removes the unfinished 4111, since `pressSequentially` types on after what is already there.
  await field('Credit Card').fill('');
  // The whole number, of which the first six and the last four digits count.
  await field('Credit Card').pressSequentially('4111 2200 0000 1234');
  // The six digits in the middle are masked: 4111 22 and 1234 stay, 00 0000 turns into stars.
  await expect(field('Credit Card')).toHaveValue('4111 22** **** 1234');
  await confirmDetails();

  // This card leads through the issuer's page, whose address carries a status of its own.
  await gateway.getByLabel('Card number').fill('4111 2200 0000 3333');
  await gateway.getByRole('button', { name: 'Pay' }).click();
  await gateway.getByText('Your bank has checked this payment').waitFor();
  await gateway.getByRole('link', { name: 'Continue' }).click();
  await finishAtLanding();

  await press('Edit booking');
  await press('Next');
  await field('Email Address').fill(EMAIL);
  await page.getByTestId('carParkManageBooking_verificationSubmit_button').click();
  // Only the day changes; the extension then goes through the same choice of car park as a new
  // booking.
  await pick('carParkManageBooking_exitDateAndTime_filterBar', '2026-12-31');
  await chooseIndoorCarPark();
  await expect(text('Pay extra')).toBeVisible();
  await confirmDetails();
  await gateway.getByRole('button', { name: 'Pay' }).click();
  await finishAtLanding();
  // The array must match in length too, so exactly two forms were sent. The second asks for the
  // extra 160 and not for the new total of 640.
  expect(await sandbox.read('payment/forms')).toMatchObject([
    { amount: '480', lang: 'E' },
    { amount: '160' },
  ]);

  await press('Cancel Booking');
  await press('Yes');
  await field('Email Address').fill(EMAIL);
  await press('Confirm to Cancel');
  // 480 and 160 make 640 paid, of which 590 comes back, so 50 is kept.
  await expect(text('VMC $590 will be refunded.')).toBeVisible();
  await press('Continue');
  await expect(bookingCard).toContainText('Cancelled');
});
