/*
 * Plays what a traveller does with a car park space: booking, changing, cancelling and rating.
 * Booking fills in the whole form, confirms it and passes through the payment page, while a change
 * confirms only the plate and the address again. Changing and cancelling start from the first
 * booking card, so they need a booking that is on the phone beforehand.
 */
import { simulatedWebPage } from '@tarvo/platform/webView/index.web';
import { SAMPLE_EMAIL } from '@tarvo/sandbox/services/parking/ledger';
import { TEST_IDS } from '@tarvo/ui/testIds';
import { pay } from '../../bookingRoad';
import type { Scenes } from '../scene';
import { happen, open, press, see, turn, type, until } from '../steps';

const { textInput, button } = TEST_IDS.parkingBookPersonalDetailPage.form;
const VERIFICATION = TEST_IDS.parkingBookDetailPage.verificationPage.EMAIL_INPUT;

/**
 * A web page has to be showing before the payment is made. The address that pay gives is then
 * visited in that page, which brings the traveller back to the app.
 */
export async function payAtGateway() {
  await until('the gateway', simulatedWebPage.props);
  const returnUrl = await pay();
  await happen(() => simulatedWebPage.visit(returnUrl));
}

/**
 * The plate must be the one that the form already holds: bookCarPark types AB1234 and confirms the
 * same.
 */
async function confirm(plate: string) {
  await type(textInput.CONFIRM_LICENSE_PLATE_NUMBER, plate);
  await type(textInput.CONFIRM_EMAIL_ADDRESS, SAMPLE_EMAIL);
  for (const position of [0, 1]) await turn(button.getAgreementButton(position), true);
  await press('Proceed', 'Confirm');
}

async function openBooking() {
  await open('ParkingBookingLandingScreen');
  await press('carParkBooking_BookingCard_item_0');
}

export async function bookCarPark() {
  await open('ParkingBookingSelectionScreen');
  await press('Check Availability', 'Car Park 4 (Indoor)', 'Book Now', button.PAYMENT_METHOD_VISA);
  await type(textInput.LICENCE_PLATE_NUMBER, 'AB1234');
  await type(textInput.EMAIL_ADDRESS, SAMPLE_EMAIL);
  await type(textInput.CONTACT_NUMBER, '91234567');
  await type(textInput.PAYMENT_METHOD_CREDIT_CARD, '4111221234');
  await confirm('AB1234');
  await payAtGateway();
  await see('Your payment is confirmed.');
}

export const CAR_PARK: Scenes = {
  'booking a space': {
    needs: [
      'parkingControllerCheckAvailability',
      'parkingControllerHoldSpace',
      'parkingControllerStoreDetails',
      'parkingControllerGetBooking',
    ],
    play: bookCarPark,
  },
  'changing a booking': {
    needs: [
      'parkingControllerGetBooking',
      'parkingControllerCheckAvailability',
      'parkingControllerCancelHoldSpace',
      'parkingControllerHoldSpace',
      'parkingControllerStoreDetails',
    ],
    // This change ends in a refund, so there is no visit to the gateway as there is in
    // bookCarPark.
    async play() {
      await openBooking();
      await press('Edit booking', 'Next');
      await type(VERIFICATION, SAMPLE_EMAIL);
      await press('Next', 'Check Availability', 'Car Park 4 (Outdoor)', 'Book Now');
      await confirm('VM2048');
      await see(/will be refunded/);
    },
  },
  'cancelling a booking': {
    needs: ['parkingControllerGetBookings', 'parkingControllerCancelBooking'],
    // The anchors accept "Cancelled" only as a whole text, so a longer one that merely contains
    // the word does not end the scene.
    async play() {
      await openBooking();
      await press('Cancel Booking', 'Yes');
      await type(VERIFICATION, SAMPLE_EMAIL);
      await press('Confirm to Cancel');
      await see(/will be refunded|^Cancelled$/);
    },
  },
  'rating a booking': {
    uses: ['contentfulControllerFindAllFeedbackConfig', 'feedbackControllerSubmitFeedback'],
    passing: ['contentfulControllerFindAllFeedbackConfig'],
    // The parameters open the screen as if a payment had just succeeded, which spares the scene a
    // booking of its own.
    async play() {
      await open('ParkingBookingLandingScreen', { isPaymentSuccess: true, bookRefNo: 'CP100001' });
      await press(/^4 /);
      await type(TEST_IDS.feedbackPage.COMMENT_INPUT, 'Plenty of room');
      await press('Submit');
    },
  },
};
