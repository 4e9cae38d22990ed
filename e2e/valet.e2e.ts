import { bookingSteps } from './support/steps';
import { expect, test } from './support/test';

test.use({ now: '2026-12-17T10:10:00+08:00' });

const EMAIL = "o'neil@mail.example";

test('a driver books valet parking with a coupon, pays, amends and cancels', async ({
  app,
  page,
  sandbox,
}) => {
  test.slow();
  const { text, press, field, gateway, pick, agreeAndProceed } = bookingSteps(page);
  const pressInSheet = (name: string) =>
    page.getByRole('dialog').getByRole('button', { name, exact: true }).click();
  const amount = page.getByTestId('valetParkingBooking_payment_amount');
  const card = page.getByTestId('valetParkManageBooking_bookingCard_item_0').filter({ visible: true });

  async function agreeAndConfirm() {
    await agreeAndProceed();
    await pressInSheet('Confirm');
  }

  async function finishAtLanding() {
    await press('Done');
    await expect(text('Tap a star to rate your experience.')).toBeVisible();
    await app.restart();
    await app.navigate('ValetParkingBookingLandingScreen');
    await expect(card).toContainText('Booking is confirmed');
  }

  async function passEmailCheck(action: string) {
    await press(action);
    await pressInSheet('Next');
    await expect(page.getByRole('dialog')).toBeHidden();
    await field('Email Address').fill(EMAIL);
    await press('Next');
  }

  await app.launch();
  await app.navigate('ValetParkingBookingLandingScreen');
  await press('Book Valet Parking');
  await pick('valetParkingBooking_dropOffDateAndTime_filterBar', '2026-12-20', '12:15');
  await pick('valetParkingBooking_pickUpDateAndTime_filterBar', '2026-12-23', '12:15');
  await press('Check Availability');
  await expect(page.getByRole('checkbox')).toBeChecked();
  await press('Next');

  await field('Name*').fill('Kim Oneil');
  await field('License Plate Number').fill('ab1234');
  await field('Local Contact Number*').fill('9123 4567');
  await field('Confirm Local Contact Number*').fill('91234567');
  await field('Email Address').fill(EMAIL);
  await field('Discount Code').fill('SAVE50');
  await press('Apply');
  await expect(amount).toHaveText('VMC$280');
  await press('Cancel');
  await expect(amount).toHaveText('VMC$330');
  await field('Discount Code').fill('SAVE50');
  await press('Apply');
  await expect(amount).toHaveText('VMC$280');
  await agreeAndConfirm();
  await gateway.getByRole('button', { name: 'Pay' }).click();
  await expect(text('Your payment is confirmed.')).toBeVisible();
  await expect(text('- VMC$50')).toBeVisible();
  await finishAtLanding();

  await card.getByRole('button', { name: /QR/ }).click();
  await press('Close');
  await expect(card).toBeVisible();
  await card.getByText('AB1234').click();
  await passEmailCheck('Amend Booking');
  await pick('valetParkManageBooking_pickDateAndTime_filterBar', '2026-12-24', '15:00');
  await press('Check Availability');
  await press('Next');
  await expect(amount).toHaveText('VMC$0');
  await agreeAndConfirm();
  await expect(text('Your booking is amended.')).toBeVisible();
  await finishAtLanding();

  await card.getByText('24 Dec 2026 at 15:00').click();
  await expect(text('Your booking has been amended.')).toBeVisible();
  await expect(page.getByRole('button', { name: 'Amend Booking' })).toBeHidden();
  await passEmailCheck('Cancel booking');
  await expect(text('Your booking has been successfully cancelled.')).toBeVisible();
  await press('Done');
  await expect(card).toContainText('Booking Cancelled');
  expect(await sandbox.requests('valetParkingControllerStoreDetail')).toHaveLength(2);
});
