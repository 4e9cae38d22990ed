/*
 * Walks through the valet booking flow in the real navigation stack against a simulated backend
 * and payment gateway. The helpers bring the app to a given step, and the tests then inject
 * faults, delays or expiry and check what the driver sees and which requests were sent. Where a
 * fault is set matters: it must come after the helper calls that need the same operation to
 * succeed. Prices recur throughout: three days cost VMC$250, the car wash adds 80 and the SAVE50
 * coupon takes off 50.
 */
import { valetParkingControllerCancelBooking, valetParkingControllerGetBooking } from '@tarvo/api/operations';
import { addDays } from '@tarvo/core/dates/arithmetic';
import { HOUR_MS } from '@tarvo/core/dates/units';
import { valetParkingBookingRecordsAtom } from '@tarvo/core/domains/booking/bookingRecords';
import { navigationRef } from '@tarvo/core/navigation/navigationRef';
import type { RouteParams } from '@tarvo/core/navigation/routes';
import { globalStore } from '@tarvo/core/storage/globalStore';
import { simulatedDialogs } from '@tarvo/platform/simulator/dialogs';
import { SAMPLE_EMAIL } from '@tarvo/sandbox/services/parking/ledger';
import { locationFor } from '@tarvo/sandbox/services/valet/offer';
import { atGateway, expire, pay, seen, type, visit } from '@tarvo/testing/bookingRoad';
import { testQueryClient } from '@tarvo/testing/queryClient';
import { renderScreen } from '@tarvo/testing/render';
import { sandbox } from '@tarvo/testing/sandbox';
import { drawAnswers, leaveAndReturn, press } from '@tarvo/testing/steps';
import { TEST_IDS } from '@tarvo/ui/testIds';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { GeneralStack } from '../../shell/navigation/GeneralStack';

const { form, landingPage: step } = TEST_IDS.valetParkingBookPersonalDetailPage;
const { emailVerification, bookingAlmostExpired } = TEST_IDS.valetParkingBookDetailPage;
const OOPS = 'Oops, something went wrong. Please try again.';

// Each test passes through several screens and requests, hence the generous limit.
jest.setTimeout(60_000);
// Clears the list of full hours, so that no test inherits them.
beforeEach(() => sandbox.control('valet/full', {}));

const open = (params: RouteParams['GeneralStack']) => renderScreen('GeneralStack', GeneralStack, { params });
const remembered = () => globalStore.get(valetParkingBookingRecordsAtom);
/**
 * Returns the bodies of the recorded requests for one operation, including those the test helpers
 * send themselves.
 */
const bodiesOf = (operation: string) =>
  sandbox.requests(`valetParkingController${operation}`).map(({ body }) => body);
/**
 * Waits for the text in the foremost system dialog, which is not part of the rendered screen.
 */
const alerted = (text: string) => waitFor(() => expect(simulatedDialogs.front()?.message).toContain(text));
const amountIs = (text: string) =>
  waitFor(() => expect(screen.getByTestId(step.HEADER_PAYMENT_AMOUNT)).toHaveTextContent(text));

/**
 * Opens the service selection directly, skipping the date screen. The drop-off is five days ahead
 * and the stay lasts the given number of days. Whether this is an amendment depends on a reference
 * being passed, though the booking is requested in both cases.
 */
async function openServices(days: number, amendedRef?: string) {
  const body = { lang: 'en', bookRefNo: amendedRef ?? '', emailAddress: SAMPLE_EMAIL } as const;
  const bookingDetails = (await valetParkingControllerGetBooking({ body })).data.data;
  const dropOffDate = addDays(Date.now(), 5);
  const parkingLocation = locationFor({ entryDateTime: '202701011200', exitDateTime: '202701021200' }, 'en');
  await open({
    screen: 'ValetParkingBookingServiceSelectionScreen',
    params: {
      dropOffDate,
      pickUpDate: addDays(dropOffDate, days),
      parkingLocation,
      bookingDetails,
      isEditBooking: !!amendedRef,
    },
  });
}

/**
 * There are two agreements, and each is switched on by its change event.
 */
async function agree() {
  for (const position of [0, 1])
    await fireEvent(await screen.findByTestId(form.button.getAgreementButton(position)), 'valueChange', true);
}

async function fillInNewBooking() {
  await openServices(3);
  await press('Next');
  await type(form.textInput.NAME, 'Kim');
  await type(form.textInput.LICENCE_NUMBER, 'ab1234');
  await type(form.textInput.LOCAL_CONTACT_NUMBER, '91234567');
  await type(form.textInput.CONFIRM_LOCAL_CONTACT_NUMBER, '91234567');
  await type(form.textInput.EMAIL, 'Kim@mail.example');
  await agree();
}

/**
 * Proceed opens a note, and the Confirm inside it submits the booking.
 */
async function confirm() {
  await press('Proceed');
  await press('Confirm');
}

/**
 * Waits until the button is enabled again, so that the next step does not run into a coupon
 * request still under way.
 */
async function applyCoupon(code: string, message: string) {
  await type(form.textInput.DISCOUNT_CODE, code);
  await press('Apply');
  await seen(message);
  await waitFor(() => expect(screen.getByTestId(form.button.DISCOUNT_APPLY_BUTTON)).toBeEnabled());
}

/**
 * The address is sent in capitals by default, so a successful search also shows that case does not
 * matter.
 */
async function find(bookRefNo: string, emailAddress = SAMPLE_EMAIL.toUpperCase()) {
  await open({ screen: 'ValetParkingBookingSearchScreen', params: { bookRefNo, emailAddress } });
  await press('Search');
}

describe('a new booking', () => {
  test('offers a retry instead of Next while the prices are missing', async () => {
    // The fault covers two calls and is used up by the time the prices appear.
    sandbox.fault({ operation: 'valetParkingControllerParkingInfo', status: 500, times: 2 });
    await openServices(3);
    await seen(OOPS);
    expect(screen.queryByText('Next')).toBeNull();
    await press('Try Again');
    await seen('VMC$330');
    // The wash is ticked from the start, so this press removes it: 330 - 80 = 250.
    await fireEvent.press(screen.getByRole('checkbox'));
    await press('Next');
    await amountIs('VMC$250');
  });

  test('explains each refused coupon, and keeps one that cannot be removed', async () => {
    await fillInNewBooking();
    await applyCoupon('', 'Please enter a valid discount code');
    // An empty code is refused on the device, without a request.
    expect(bodiesOf('ProcessCoupon')).toEqual([]);
    await applyCoupon('NOPE', 'Coupon record not found');
    await applyCoupon('USED50', 'Discount code is invalid');
    await applyCoupon('OLD50', 'Discount code has been expired');
    await applyCoupon('SAVE50', 'Discount code has been applied');
    sandbox.fault({ operation: 'valetParkingControllerProcessCoupon', drop: true });
    await press('Cancel');
    await seen(/could not be removed/);
    // The failed removal leaves the discount in place: 330 - 50 = 280.
    await amountIs('VMC$280');
  });

  test('reports a refusal, or a request without an answer, with the note still open', async () => {
    await fillInNewBooking();
    sandbox.fault({ operation: 'valetParkingControllerStoreDetail', drop: true, times: 1 });
    await confirm();
    await alerted('Unknown Error');
    sandbox.fault({ operation: 'valetParkingControllerStoreDetail', status: 409 });
    // The first attempt must have ended before Confirm can be pressed again.
    await waitFor(() => expect(screen.getByTestId(step.CONFIRM_BUTTON)).toBeEnabled());
    await press('Confirm');
    await seen('Conflict');
    await seen('Note');
  });

  test('lists a booking that was paid for without a return from the gateway', async () => {
    await fillInNewBooking();
    await confirm();
    await pay();
    // The address that pay() yields is not visited here. The landing screen has to learn of the
    // payment without it.
    await open({ screen: 'ValetParkingBookingLandingScreen' });
    await seen('Booking is confirmed');
    expect(remembered()).toEqual([{ bookRefNo: 'VP200001', emailAddress: 'kim@mail.example' }]);
  });

  test('says so when the paid booking cannot be read, and reads again on request', async () => {
    await fillInNewBooking();
    await confirm();
    // Set after the submission, so that it hits the first reading of the paid booking. The dialog
    // must still name the reference, and a second reading succeeds.
    sandbox.fault({ operation: 'valetParkingControllerGetBooking', drop: true, times: 1 });
    await visit(await pay());
    await alerted('VP200001');
    await act(async () => simulatedDialogs.press('Try Again'));
    await seen(/Your payment is confirmed/);
    await seen('AB1234');
  });

  test('takes a booking that is still pending for neither paid nor unpaid, and remembers it', async () => {
    await fillInNewBooking();
    await confirm();
    await visit(await atGateway({ choice: 'pay', card: '4111 2200 0000 4444' }));
    await alerted('please do not pay again');
    // The reference is kept although the payment is not settled.
    expect(remembered()).toEqual([{ bookRefNo: 'VP200001', emailAddress: 'kim@mail.example' }]);
  });

  test('fails with its payment, though the backend has not heard of that yet', async () => {
    await fillInNewBooking();
    await confirm();
    // The gateway reports the cancellation before the backend knows of it. The result page follows
    // the gateway, while the page after Done still shows the payment as pending.
    await sandbox.control('payment/set', { isLate: true });
    await visit(await atGateway({ choice: 'cancel' }));
    await seen('Your payment was unsuccessful. Please try again.');
    await press('Done');
    await seen('Payment pending');
    await drawAnswers();
  });

  test('is not begun on a hold that could not be paid for', async () => {
    await openServices(3);
    // The answer reports success and has a fee, but both payment fields are null. Going on would
    // lead to a form whose booking cannot be paid, so Next has to end in an alert.
    const hold = {
      bookRefNo: 'VP1',
      resultCode: 200,
      totalParkingFee: 330,
      refNoForPay: null,
      secureHash: null,
    };
    const times = { entryDateTime: '202612201200', exitDateTime: '202612231200' };
    sandbox.fault({ operation: 'valetParkingControllerHoldSpace', data: { ...hold, ...times } });
    await press('Next');
    await alerted('Unknown Error');
  });

  test('pays the order that counts after the answer to a coupon was lost', async () => {
    await fillInNewBooking();
    await type(form.textInput.DISCOUNT_CODE, 'SAVE50');
    // Here the reply to the coupon is lost, so the app cannot tell from it which payment order is
    // current. The payment must go through all the same.
    sandbox.fault({ operation: 'valetParkingControllerProcessCoupon', loseAnswer: true, times: 1 });
    await press('Apply');
    await seen(/An error occurred/);
    await confirm();
    await visit(await pay());
    await seen(/Your payment is confirmed/);
    await seen('VMC$330');
  });

  test('keeps the order of its hold when a coupon brings no new one', async () => {
    await fillInNewBooking();
    // The answer names the coupon but has no payment reference, so the one from the hold must stay
    // in use.
    sandbox.fault({ operation: 'valetParkingControllerProcessCoupon', data: { couponCode: 'SAVE50' } });
    await applyCoupon('SAVE50', 'Discount code has been applied');
    await confirm();
    await visit(await pay());
    await seen(/Your payment is confirmed/);
  });

  test('holds the space anew at expiry, applies the coupon again and asks until the driver answers', async () => {
    await fillInNewBooking();
    await applyCoupon('SAVE50', 'Discount code has been applied');
    expire();
    await seen('Act quick!');
    // The reduced price shows that the coupon was applied to the new hold as well.
    await amountIs('VMC$280');
    // Closing the sheet by its backdrop does not count as an answer: Proceed brings the question
    // back, and only Continue settles it.
    await fireEvent.press(screen.getByTestId('sheet-backdrop'));
    await press('Proceed');
    await press('Continue');
    await confirm();
    await waitFor(() =>
      expect(bodiesOf('StoreDetail')).toMatchObject([{ bookRefNo: 'VP200002', couponCode: 'SAVE50' }]),
    );
  });

  test('says so when the new hold does not take the coupon', async () => {
    await fillInNewBooking();
    await applyCoupon('SAVE50', 'Discount code has been applied');
    // Set once the coupon has been accepted, so only its second application fails and the price
    // returns to the full VMC$330.
    sandbox.fault({ operation: 'valetParkingControllerProcessCoupon', status: 400, code: 403 });
    expire();
    await press('Continue');
    await seen('Discount code has been expired');
    await amountIs('VMC$330');
  });

  test('leads back to the dates when the space cannot be held again', async () => {
    await fillInNewBooking();
    // The first hold has already succeeded, so the fault strikes only the renewal. The Confirm
    // below answers the expiry prompt, as the booking note was never opened.
    sandbox.fault({ operation: 'valetParkingControllerHoldSpace', status: 400 });
    expire();
    await press('Confirm');
    await seen('When would you like to park at the airport?');
  });
});

describe('an amendment', () => {
  test('that adds the car wash charges it and shows no refund', async () => {
    await openServices(3, 'VP100001');
    // This booking has no car wash yet, and only the added 80 is charged, not the whole stay.
    await fireEvent.press(await screen.findByRole('checkbox', { checked: false }));
    await press('Next');
    await amountIs('VMC$80');
    await agree();
    await confirm();
    await visit(await pay());
    await seen('Your booking is amended.');
    expect(screen.queryByText('Refund Amount')).toBeNull();
  });

  test('that costs nothing is under way until its outcome is known', async () => {
    await openServices(3, 'VP100002');
    await press('Next');
    await amountIs('VMC$0');
    await agree();
    // Registered after openServices, whose own reading of the booking must succeed. The reading
    // that follows the submission waits until answer() is called and then fails.
    const answer = sandbox.hold({ operation: 'valetParkingControllerGetBooking', drop: true });
    await confirm();
    // The first request came from openServices, the second is the app asking for the outcome.
    await waitFor(() => expect(bodiesOf('GetBooking')).toHaveLength(2));
    expect(screen.getByTestId(step.CONFIRM_BUTTON)).toBeDisabled();
    answer();
    await alerted('VP100002');
    // Without this, Try Again would meet the same fault.
    sandbox.clearFaults();
    await act(async () => simulatedDialogs.press('Try Again'));
    await seen('Your booking is amended.');
  });

  test('that drops the car wash keeps the discount and shows the refund', async () => {
    // No checkbox is pressed in this test, yet the refund at the end equals the price of the wash.
    // As nothing is owed, the gateway is not visited.
    await openServices(2, 'VP100003');
    await seen('- VMC$50');
    await press('Next');
    await seen('Discount code has been applied');
    await seen('Refund Amount');
    await agree();
    await confirm();
    await seen('Your booking is amended.');
    await seen('- VMC$80');
  });
});

describe('a booking that is looked up', () => {
  // The first row pairs an existing booking with another person's address, the second has the
  // right address but a stay that is over. Neither may be remembered.
  test.each([
    ['VP100001', "zoë.o'neil@mail.example", 'No results found'],
    ['VP100006', SAMPLE_EMAIL, 'Completed booking cannot be updated or cancelled'],
  ])('%s of %s is refused', async (reference, email, message) => {
    await find(reference, email);
    await seen(message);
    expect(remembered()).toEqual([]);
  });

  test('is remembered as the server has it, and not cancelled with a wrong address', async () => {
    await find('vp100001');
    await press('Cancel booking');
    // Typed as vp100001 with a capitalised address, but stored in the server's spelling.
    expect(remembered()).toEqual([{ bookRefNo: 'VP100001', emailAddress: SAMPLE_EMAIL }]);
    await press('Next');
    await type(emailVerification.EMAIL_INPUT, "o'neil@mail.example");
    await fireEvent.press(screen.getByTestId(emailVerification.EMAIL_NEXT_BUTTON));
    await seen(OOPS);
  });

  test('takes an enquiry once its last day has begun under the open page', async () => {
    await find('VP100001');
    await seen('Cancel booking');
    // Kept before the spy replaces it, since calling Date.now inside the mock would recurse
    // without end.
    const realNow = Date.now;
    jest.spyOn(Date, 'now').mockImplementation(() => realNow() + 7 * HOUR_MS);
    await leaveAndReturn();
    await seen('Enquiry');
    expect(screen.queryByText('Amend Booking')).toBeNull();
  });

  test('close to its time takes an enquiry, which goes as typed and survives a failure and a look elsewhere', async () => {
    await find('VP100004');
    await press('Others');
    expect(screen.queryByText('Amend Booking')).toBeNull();
    // Blanks alone do not count as a message.
    await type(bookingAlmostExpired.other.OTHER_INPUT, '  ');
    expect(screen.getByTestId(bookingAlmostExpired.SEND_BUTTON)).toBeDisabled();
    await type(bookingAlmostExpired.other.OTHER_INPUT, 'Café AB1234');
    sandbox.fault({ operation: 'valetParkingControllerLeaveMessage', drop: true, times: 1 });
    await press('Send');
    await alerted('An error occurred');
    const answer = sandbox.hold({ operation: 'valetParkingControllerLeaveMessage' });
    await press('Send');
    // The driver moves to another screen while the answer is held back. The success page must not
    // appear there, but has to be waiting on return.
    await act(() => navigationRef.navigate('ValetParkingBookingSelectionScreen'));
    answer();
    await waitFor(() => expect(testQueryClient().isMutating()).toBe(0));
    expect(screen.queryByText(/Your enquiry has been sent/)).toBeNull();
    await act(() => navigationRef.goBack());
    await seen(/Your enquiry has been sent/);
    // The last request is the one that succeeded; its text keeps the accent and the capitals.
    expect(bodiesOf('LeaveMessage').at(-1)).toEqual({
      lang: 'en',
      bookRefNo: 'VP100004',
      messageType: 'OTHER',
      message: 'Café AB1234',
    });
    // The result is the only page in its stack, so there is no sent form behind it to go back to.
    expect(navigationRef.getRootState()?.routes.at(-1)?.state?.routes).toHaveLength(1);
  });

  test('shows as it is now when it has been cancelled elsewhere', async () => {
    await find('VP100001');
    await press('Cancel booking');
    await press('Next');
    // Cancels behind the app's back, so the open page still offers what the server no longer
    // allows.
    await valetParkingControllerCancelBooking({
      body: { lang: 'en', bookRefNo: 'VP100001', emailAddress: SAMPLE_EMAIL },
    });
    await type(emailVerification.EMAIL_INPUT, SAMPLE_EMAIL);
    await fireEvent.press(screen.getByTestId(emailVerification.EMAIL_NEXT_BUTTON));
    await seen(/This booking has changed/);
    await waitFor(() => expect(screen.queryByText('Cancel booking')).toBeNull());
    await drawAnswers();
  });

  test('is cancelled all the same when the answer is lost', async () => {
    // The server carries out the cancellation and only its reply goes missing, so reporting a
    // failure would mislead the driver.
    sandbox.fault({ operation: 'valetParkingControllerCancelBooking', loseAnswer: true });
    await find('VP100001');
    await press('Cancel booking');
    await press('Next');
    await type(emailVerification.EMAIL_INPUT, SAMPLE_EMAIL);
    await fireEvent.press(screen.getByTestId(emailVerification.EMAIL_NEXT_BUTTON));
    await seen(/successfully cancelled/);
  });

  test('can be cancelled slowly without moving a driver who has left', async () => {
    const answer = sandbox.hold({ operation: 'valetParkingControllerCancelBooking' });
    await find('VP100001');
    await press('Cancel booking');
    await press('Next');
    await type(emailVerification.EMAIL_INPUT, SAMPLE_EMAIL);
    await fireEvent.press(screen.getByTestId(emailVerification.EMAIL_NEXT_BUTTON));
    await act(() => navigationRef.goBack());
    // Recorded after going back and before the answer, so any navigation caused by the late
    // success would show as a difference.
    const page = navigationRef.getCurrentRoute();
    answer();
    await waitFor(() => expect(testQueryClient().isMutating()).toBe(0));
    expect(bodiesOf('CancelBooking')).toHaveLength(1);
    expect(navigationRef.getCurrentRoute()).toEqual(page);
  });
});
