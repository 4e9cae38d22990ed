/*
 * Plays valet parking from both ends: making a new booking up to its payment, and finding an
 * existing one to amend, cancel or ask about. The scenes for existing bookings begin with the same
 * search, and three helpers hold the steps that several scenes share. Each of these scenes takes a
 * booking reference of its own, so that what one does to its booking does not touch another's.
 * Where the sandbox has to be prepared, that comes before the first screen opens.
 */
import { SAMPLE_EMAIL } from '@tarvo/sandbox/services/parking/ledger';
import { TEST_IDS } from '@tarvo/ui/testIds';
import { fireEvent, screen } from '@testing-library/react-native';
import { sandbox } from '../../sandbox';
import type { Scenes } from '../scene';
import { open, press, reach, see, turn, type, until } from '../steps';
import { payAtGateway } from './carPark';

/**
 * These are test identifiers, which the steps try before placeholders, labels and texts.
 */
const { textInput, button } = TEST_IDS.valetParkingBookPersonalDetailPage.form;
const { emailVerification, bookingAlmostExpired } = TEST_IDS.valetParkingBookDetailPage;

/**
 * Accepts both agreements and then passes the two buttons that follow. Booking and amending both
 * end their forms this way.
 */
async function confirm() {
  // The switches are set one after the other, each to true rather than to the opposite of what it
  // was, so one that is already on stays on.
  for (const position of [0, 1]) await turn(button.getAgreementButton(position), true);
  await press('Proceed', 'Confirm');
}

/**
 * Fills the search through the route's params instead of typing. It returns after the press
 * without waiting for the booking; the caller's next step does that by looking for its own button.
 */
async function find(bookRefNo: string) {
  await open('ValetParkingBookingSearchScreen', { bookRefNo, emailAddress: SAMPLE_EMAIL });
  await press('Search');
}

/**
 * Gives the address and goes on. It waits for nothing afterwards, so the caller has to look for
 * what comes next.
 */
async function verify() {
  await type(emailVerification.EMAIL_INPUT, SAMPLE_EMAIL);
  await press(emailVerification.EMAIL_NEXT_BUTTON);
}

export const VALET: Scenes = {
  'the valet’s bookings': {
    uses: ['valetParkingControllerGetBookings'],
    play: () => open('ValetParkingBookingLandingScreen'),
  },
  'booking the valet': {
    needs: [
      'valetParkingControllerCheckAvailability',
      'valetParkingControllerParkingInfo',
      'valetParkingControllerHoldSpace',
      'valetParkingControllerProcessCoupon',
      'valetParkingControllerStoreDetail',
      'valetParkingControllerGetBooking',
    ],
    async play() {
      // Comes before the screen opens, so that it is in force for the screen's first request.
      await sandbox.control('valet/full', {});
      await open('ValetParkingBookingSelectionScreen');
      await press('Check Availability', 'Next');
      await type(textInput.NAME, 'Kim');
      await type(textInput.LICENCE_NUMBER, 'AB1234');
      await type(textInput.LOCAL_CONTACT_NUMBER, '91234567');
      await type(textInput.CONFIRM_LOCAL_CONTACT_NUMBER, '91234567');
      await type(textInput.EMAIL, SAMPLE_EMAIL);
      await type(textInput.DISCOUNT_CODE, 'SAVE50');
      await press('Apply');
      // Waits for the discount to be accepted before going on, so that the booking is not
      // confirmed while the code is still being checked.
      await see('Discount code has been applied');
      await confirm();
      await payAtGateway();
      await see(/Your payment is confirmed/);
    },
  },
  'days on which the valet is full': {
    uses: ['valetParkingControllerFullBookList'],
    async play() {
      // An empty list of locations is an answer and not an error: the check succeeds but offers
      // nowhere to park. It has to be set before the button below sends the request.
      sandbox.fault({
        operation: 'valetParkingControllerCheckAvailability',
        data: { availableParkingLocations: [] },
      });
      await open('ValetParkingBookingSelectionScreen');
      await press('Check Availability');
    },
  },
  'amending a valet booking': {
    needs: [
      'valetParkingControllerGetBooking',
      'valetParkingControllerCancelHoldSpace',
      'valetParkingControllerStoreDetail',
    ],
    async play() {
      await sandbox.control('valet/full', {});
      await find('VP100003');
      await press('Amend Booking', 'Next');
      await verify();
      await press('Check Availability');
      // The box is found by its role, which press cannot do since it takes only words. until waits
      // for it to be drawn and hands over the element to be pressed directly.
      await fireEvent.press(await until('the car wash', () => screen.queryByRole('checkbox')));
      // The same label as before the verification, but on a later step. It is looked up afresh, so
      // the earlier button is not reused.
      await press('Next');
      await confirm();
      await see('Your booking is amended.');
    },
  },
  'cancelling a valet booking': {
    needs: ['valetParkingControllerCancelBooking'],
    async play() {
      await find('VP100001');
      await press('Cancel booking', 'Next');
      await verify();
      await reach('ValetParkingBookingCancelOrUpdateResultScreen');
    },
  },
  'an enquiry': {
    needs: ['valetParkingControllerLeaveMessage'],
    async play() {
      await find('VP100004');
      await press('Others');
      // This field is looked for only after 'Others' has been chosen, and typing waits until it is
      // there.
      await type(bookingAlmostExpired.other.OTHER_INPUT, 'I will be late');
      await press('Send');
      await see(/Your enquiry has been sent/);
    },
  },
};
