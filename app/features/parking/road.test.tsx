/*
 * Drives the parking screens from end to end: the stack is rendered for real, while the backend,
 * payment gateway, web page, dialogs and network are simulated. Helpers bring a test to a given
 * step, a fault or clock change is set just before the step that should meet it, and the outcome
 * is read from the screen, the recorded requests or the stored booking records. The expected
 * numbers rely on a fresh sandbox for each test: CP100001 is a booking that already exists there,
 * and CP200001 is the reference of the first space held.
 */
import { StackActions } from '@react-navigation/native';
import {
  parkingControllerCancelBooking,
  parkingControllerGetBooking,
  parkingControllerHoldSpace,
} from '@tarvo/api/operations';
import { addDays } from '@tarvo/core/dates/arithmetic';
import { MINUTE_MS } from '@tarvo/core/dates/units';
import {
  addParkingBookingRecord,
  parkingBookingRecordsAtom,
} from '@tarvo/core/domains/booking/bookingRecords';
import { wireTimesOf } from '@tarvo/core/domains/booking/bookingWindow';
import { PAYMENT_FORM_URL } from '@tarvo/core/domains/booking/payment';
import { navigationRef } from '@tarvo/core/navigation/navigationRef';
import type { RouteParams } from '@tarvo/core/navigation/routes';
import { globalStore } from '@tarvo/core/storage/globalStore';
import { simulatedNetwork } from '@tarvo/platform/network/index.web';
import { simulatedDialogs } from '@tarvo/platform/simulator/dialogs';
import { simulatedWebPage } from '@tarvo/platform/webView/index.web';
import { SAMPLE_EMAIL } from '@tarvo/sandbox/services/parking/ledger';
import { atGateway, expire, pay, seen, type, visit } from '@tarvo/testing/bookingRoad';
import { deviceDetails } from '@tarvo/testing/deviceDetails';
import { testQueryClient } from '@tarvo/testing/queryClient';
import { renderScreen } from '@tarvo/testing/render';
import { sandbox } from '@tarvo/testing/sandbox';
import { drawAnswers, leaveAndReturn, press, pressButton } from '@tarvo/testing/steps';
import { TEST_IDS } from '@tarvo/ui/testIds';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { get } from 'es-toolkit/compat';
import { GeneralStack } from '../../shell/navigation/GeneralStack';

const { form, landingPage: detailsStep } = TEST_IDS.parkingBookPersonalDetailPage;
const FAILURE = 'Your payment was unsuccessful. Please try again.';
/**
 * Matches the warning for the first new booking. The dot does not cross a line break, so both
 * halves must stand on one line of the message.
 */
const DO_NOT_PAY = /CP200001 yet.*do not pay again/;
/**
 * Queries skip hidden elements by default, so a screen that is merely covered by another would
 * pass for one that has gone.
 */
const HIDDEN_TOO = { includeHiddenElements: true };
const PAID = 'Your payment is confirmed.';

// Several tests wait on real delays of a second or more and walk through many screens, which does
// not fit Jest's default limit of five seconds.
jest.setTimeout(60_000);

/**
 * Can be called again within a test, which is how a driver's later visit to the landing is played.
 */
const open = (params: RouteParams['GeneralStack']) => renderScreen('GeneralStack', GeneralStack, { params });
const remembered = () => globalStore.get(parkingBookingRecordsAtom);
/**
 * Takes the operation without its prefix: `HoldSpace` reads the bodies sent to
 * `parkingControllerHoldSpace`, in a list whose length tells how often it was called.
 */
const bodiesOf = (operation: string) =>
  sandbox.requests(`parkingController${operation}`).map(({ body }) => body);

/**
 * Types the fields one after another in the order of the object. `Object.entries` widens the names
 * to plain strings, hence the lookup through `Reflect.get`.
 */
async function fillIn(fields: Partial<Record<keyof typeof form.textInput, string>>) {
  for (const [name, text] of Object.entries(fields)) await type(Reflect.get(form.textInput, name), text);
}

/**
 * Switches on both agreements, without which Proceed stays disabled, and stops at the step where
 * Confirm can be pressed. The form must be filled in before.
 */
async function agreeAndProceed() {
  for (const position of [0, 1])
    await fireEvent(await screen.findByTestId(form.button.getAgreementButton(position)), 'valueChange', true);
  await press('Proceed');
}

/**
 * Holds a space straight through the API, then opens the details form with that hold, skipping the
 * selection screens. The hold is itself a recorded request, so a test that expects one renewal
 * must count two `HoldSpace` bodies. The times are returned for comparison with what is stored
 * later.
 */
async function fillInNewBooking() {
  const times = wireTimesOf({ entryDate: addDays(Date.now(), 5), exitDate: addDays(Date.now(), 8) });
  const hold = await parkingControllerHoldSpace({ body: { lang: 'en', ...times, parkingLocation: 'P4I' } });
  await open({
    screen: 'ParkingBookingPersonalDetailsScreen',
    params: { from: 'ParkingBookingCarParkSelectionScreen', holdSpace: hold.data.data },
  });
  await fireEvent.press(await screen.findByTestId(form.button.PAYMENT_METHOD_VISA));
  // The input is untidy on purpose: a plate in small letters, a space before the e-mail address,
  // another case in its confirmation and a space in the phone number. The first payment test shows
  // the tidied values that are sent. The card field takes ten digits, the first six and the last
  // four: 4111221234 goes out as 411122*1234.
  await fillIn({
    LICENCE_PLATE_NUMBER: 'ab1234',
    CONFIRM_LICENSE_PLATE_NUMBER: 'ab1234',
    EMAIL_ADDRESS: ' Kim@mail.example',
    CONFIRM_EMAIL_ADDRESS: 'kim@mail.example',
    CONTACT_NUMBER: '9123 4567',
    ARRIVAL_FLIGHT_NUMBER: 'QV12',
    PAYMENT_METHOD_CREDIT_CARD: '4111221234',
  });
  return times;
}

/**
 * The address is typed in capitals, so every test that passes through here also relies on the
 * search ignoring case.
 */
async function find(reference: string) {
  const { REFERENCE_NUMBER_INPUT, EMAIL_INPUT } = TEST_IDS.parkingBookPage.manageBookingPage;
  await open({ screen: 'ParkingBookingManagementScreen' });
  await type(REFERENCE_NUMBER_INPUT, reference);
  await type(EMAIL_INPUT, SAMPLE_EMAIL.toUpperCase());
  await press('Search');
}

/**
 * Starts from the existing booking CP100001, passes the e-mail check and goes on with the dates as
 * they are. The car park chosen decides the kind of change: Car Park 4 (Outdoor) costs less and
 * brings a refund, Car Park 1 needs an extra payment, and Car Park 4 (Indoor) changes nothing but
 * the details.
 */
async function modifyTo(carPark: string) {
  await find('CP100001');
  await fireEvent.press(await screen.findByLabelText('Edit booking'));
  await press('Next');
  await type(TEST_IDS.parkingBookDetailPage.verificationPage.EMAIL_INPUT, SAMPLE_EMAIL);
  await press('Next');
  await press('Check Availability');
  await press(carPark);
  await press('Book Now');
}

/**
 * Only the confirmation of the plate is typed, since the form already holds the plate of the
 * booking. A different e-mail address may be passed to change it along with the car park.
 */
async function confirmModification(email = SAMPLE_EMAIL) {
  await fillIn({
    EMAIL_ADDRESS: email,
    CONFIRM_EMAIL_ADDRESS: email,
    CONFIRM_LICENSE_PLATE_NUMBER: 'VM2048',
  });
  await agreeAndProceed();
  await press('Confirm');
}

describe('paying for a new booking', () => {
  // The later returns contradict or repeat the first one, and must neither change the result nor
  // cause a second read of the booking.
  test('stores the form, and counts only the first return from the gateway', async () => {
    const { exitDateTime } = await fillInNewBooking();
    expect(screen.getByTestId(detailsStep.PROCEED_BUTTON)).toBeDisabled();
    await agreeAndProceed();
    await press('Confirm');
    const returnUrl = await pay();
    // The bank's page is let through, though its query says failed, because it is not the return
    // address. The three returns are all held back. They come within one `act`, so the second and
    // third arrive before the app has settled the first.
    await act(async () => {
      expect(simulatedWebPage.visit('https://bank.example/check?status=failed')).toBe(true);
      expect(simulatedWebPage.visit(returnUrl)).toBe(false);
      expect(simulatedWebPage.visit(returnUrl.replace('success', 'failed'))).toBe(false);
      expect(simulatedWebPage.visit(returnUrl)).toBe(false);
    });

    await seen(PAID);
    // One read for three returns proves that the later two were ignored, which the success message
    // alone would not show.
    expect(bodiesOf('GetBooking')).toHaveLength(1);
    expect(remembered()).toEqual([{ bookRefNo: 'CP200001', emailAddress: 'Kim@mail.example' }]);
    // The whole body is compared, so an added or missing field fails the test. The arrival date is
    // the first eight characters of the exit time, as the driver's flight lands on the day the car
    // is collected.
    expect(bodiesOf('StoreDetails')).toEqual([
      {
        lang: 'en',
        bookRefNo: 'CP200001',
        emailAddress: 'Kim@mail.example',
        entryMethod: 'CREDIT_CARD',
        cardNo: '411122*1234',
        carPlateNo: 'AB1234',
        contactNo: '91234567',
        arrivalFlightNo: 'QV12',
        arrivalDate: exitDateTime.slice(0, 8),
        acceptDataCollection: false,
        currency: 'VMC',
        totalAmt: 480,
        parkingLocation: 'P4I',
      },
    ]);
  });

  // Nothing was paid here, so the booking must leave no trace: the list is empty on the screen and
  // in the store.
  test.each(['decline', 'cancel'])(
    'a payment that ends in "%s" fails and remembers nothing',
    async (choice) => {
      await fillInNewBooking();
      await agreeAndProceed();
      await press('Confirm');
      await visit(await atGateway({ choice }));
      await seen(FAILURE);
      await press('Done');
      await seen('There are no booking yet.');
      expect(remembered()).toEqual([]);
    },
  );

  // The three faults are a read without any disturbance, an answer with no data, and no answer at
  // all. The gateway's refusal has to decide the result in each case.
  test.each([{}, { data: null }, { drop: true }])(
    'a payment that is declined before the backend hears of it fails, though the booking is read with %j',
    async (fault) => {
      await fillInNewBooking();
      await agreeAndProceed();
      await press('Confirm');
      // From here on the backend does not learn what happened at the gateway, which is why the
      // list still says pending after the failure has been shown.
      await sandbox.control('payment/set', { isLate: true });
      sandbox.fault({ operation: 'parkingControllerGetBooking', ...fault });
      await visit(await atGateway({ choice: 'decline' }));
      await seen(FAILURE);
      await press('Done');
      await seen('Payment pending');
      await drawAnswers();
      await sandbox.control('payment/set', { isLate: false });
      await open({ screen: 'ParkingBookingLandingScreen' });
      await seen('Payment unsuccessful');
      // The warning is meant for drivers who may have paid. This one was declined and may try
      // again.
      expect(screen.queryByText(DO_NOT_PAY)).toBeNull();
    },
  );

  // No switch is set to delay the backend: paying with this card is enough. The driver must see
  // neither success nor failure, but a request not to pay again.
  test('a payment that the backend has not heard of yet is no failure, and stays in the list', async () => {
    await fillInNewBooking();
    await agreeAndProceed();
    await press('Confirm');
    await visit(await atGateway({ choice: 'pay', card: '4111 2200 0000 4444' }));
    await waitFor(() => expect(simulatedDialogs.front()?.message).toContain('please do not pay again'));
    await act(async () => simulatedDialogs.press('OK'));
    await seen('Payment pending');
    await press('CP200001');
    await seen('Flight Information');
    // While the payment is undecided, the booking cannot be cancelled.
    expect(screen.queryByText('Cancel Booking')).toBeNull();

    // An empty list from the backend does not make the app forget a booking that it remembers; it
    // says that the booking could not be confirmed.
    sandbox.fault({ operation: 'parkingControllerGetBookings', data: { bookings: [] } });
    await open({ screen: 'ParkingBookingLandingScreen' });
    await seen(/could not confirm booking CP200001/);
    sandbox.clearFaults();
    await open({ screen: 'ParkingBookingLandingScreen' });
    await seen('Payment pending');
    // After 31 minutes on the sandbox's clock, a payment still not heard of turns from pending
    // into unsuccessful.
    await sandbox.control('clock', { time: new Date(Date.now() + 31 * MINUTE_MS) });
    await open({ screen: 'ParkingBookingLandingScreen' });
    await seen('Payment unsuccessful');
  });

  // Here the time runs out before the driver returns from the gateway, so the booking is already a
  // failure at the first read, although the money was taken. The failure must therefore come with
  // a warning.
  test('who has paid is warned not to pay again, however late the backend hears of the money', async () => {
    await fillInNewBooking();
    await agreeAndProceed();
    await press('Confirm');
    const returnUrl = await atGateway({ choice: 'pay', card: '4111 2200 0000 4444' });
    await sandbox.control('clock', { time: new Date(Date.now() + 31 * MINUTE_MS) });
    await visit(returnUrl);
    await seen(FAILURE);
    await press('Done');
    await seen('Payment unsuccessful');
    await seen(DO_NOT_PAY);

    // Holding the answer keeps the list in the middle of its refresh, to show that the warning
    // does not blink away while the app is reading again.
    const answer = sandbox.hold({ operation: 'parkingControllerGetBookings' });
    await leaveAndReturn();
    await seen(DO_NOT_PAY);
    // The backend has to hear of the money before the held answer is released, so that the list
    // can come back as confirmed and end the warning.
    await sandbox.control('payment/set', { isLate: false });
    answer();
    await seen('Confirmed');
    expect(screen.queryByText(DO_NOT_PAY)).toBeNull();
  });

  // The driver pays but goes back without the gateway's return, so the app has no word on the
  // outcome at all.
  test('a booking whose payment page was left does not vanish when the money is not heard of', async () => {
    await fillInNewBooking();
    await agreeAndProceed();
    await press('Confirm');
    await atGateway({ choice: 'pay', card: '4111 2200 0000 4444' });
    await act(async () => navigationRef.goBack());
    await seen('Payment pending');
    await sandbox.control('clock', { time: new Date(Date.now() + 31 * MINUTE_MS) });
    await open({ screen: 'ParkingBookingLandingScreen' });
    await seen('Payment unsuccessful');
    // Opened a second time because a record dropped on seeing the failed payment would be missed
    // only at the next visit.
    await open({ screen: 'ParkingBookingLandingScreen' });
    await seen('Payment unsuccessful');
  });

  // The money is paid, but the return address is altered to say cancelled. The booking read from
  // the backend outweighs the gateway's word.
  test('a payment that the gateway calls cancelled may have gone through', async () => {
    await fillInNewBooking();
    await agreeAndProceed();
    await press('Confirm');
    const returnUrl = await pay();
    await visit(returnUrl.replace('success', 'canceled'));
    await seen(PAID);
  });

  test('a paid booking that the list lacks at first is never denied', async () => {
    await fillInNewBooking();
    await agreeAndProceed();
    await press('Confirm');
    await visit(await pay());
    await seen(PAID);
    sandbox.fault({ operation: 'parkingControllerGetBookings', data: { bookings: [] } });
    await press('Done');
    await seen('Book Parking (Private Cars)');
    // The empty list must have arrived before the check; otherwise the test would pass on what was
    // shown while loading.
    await waitFor(() => expect(testQueryClient().isFetching()).toBe(0));
    await seen('CP200001');
    expect(screen.queryByText('There are no booking yet.')).toBeNull();
  });

  test('says so when the paid booking cannot be read, and reads again on request', async () => {
    await fillInNewBooking();
    await agreeAndProceed();
    await press('Confirm');
    // Only the first read is lost, so Try Again in the dialog succeeds without the fault being
    // cleared.
    sandbox.fault({ operation: 'parkingControllerGetBooking', drop: true, times: 1 });
    await visit(await pay());
    await waitFor(() => expect(simulatedDialogs.front()?.message).toContain('CP200001'));
    await act(async () => simulatedDialogs.press('Try Again'));
    await seen(PAID);
  });

  // Posting again is harmless while no page has come. After the gateway has been reached, the same
  // loss must lead to a read of the booking, since a second order could charge the driver twice.
  test('the order is posted again if its first page never came, but not once it may be paid', async () => {
    const loseLine = () =>
      act(async () => simulatedWebPage.props()?.onError?.('net::ERR_CONNECTION_RESET', true));
    await fillInNewBooking();
    await agreeAndProceed();
    await press('Confirm');
    // The error is reported through optional calls, which would silently do nothing before the
    // page is mounted.
    await waitFor(() => expect(simulatedWebPage.props()).toBeDefined());
    await loseLine();
    await press('Try Again');
    await pay();
    await visit(PAYMENT_FORM_URL);
    await loseLine();
    await seen(PAID);
    // Two loads are the first attempt and the one retry. A third would mean that the order was
    // posted again after the payment.
    expect(deviceDetails('webView.load')).toHaveLength(2);
  });

  // The two cases differ in the moment of leaving: before the gateway's return, or after it, while
  // the read of the booking is still under way.
  test.each(['gateway', 'backend'])(
    'a late answer of the %s does not move a driver who has gone elsewhere, and who comes back to the landing',
    async (late) => {
      const goElsewhere = () =>
        act(async () => navigationRef.dispatch(StackActions.push('ParkingBookingSelectionScreen')));
      await fillInNewBooking();
      await agreeAndProceed();
      await press('Confirm');
      sandbox.fault({ operation: 'parkingControllerGetBooking', delayMs: 900 });
      const returnUrl = await pay();
      if (late === 'gateway') await goElsewhere();
      await visit(returnUrl);
      expect(remembered()).toHaveLength(1);
      if (late === 'backend') await goElsewhere();
      // Waits longer than the 900 ms delay, so the late answer has come before the route is
      // checked.
      await act(() => new Promise((resolve) => setTimeout(resolve, 1000)));
      expect(navigationRef.getCurrentRoute()?.name).toBe('ParkingBookingSelectionScreen');
      // Going back must reach the landing and not the finished payment page, which would otherwise
      // still lie beneath.
      await act(async () => navigationRef.goBack());
      expect(navigationRef.getCurrentRoute()?.name).toBe('ParkingBookingLandingScreen');
      await seen('CP200001');
    },
  );

  // Pressing OK ends the payment page, but by then another screen lies on top. That screen must
  // stay, and the one found beneath it afterwards is the landing.
  test('an alert that is answered late leaves open what has come over the payment page', async () => {
    await fillInNewBooking();
    await agreeAndProceed();
    await press('Confirm');
    await visit(await atGateway({ choice: 'pay', card: '4111 2200 0000 4444' }));
    await waitFor(() => expect(simulatedDialogs.front()).toBeDefined());
    await act(async () => navigationRef.dispatch(StackActions.push('ParkingBookingSelectionScreen')));
    await act(async () => simulatedDialogs.press('OK'));
    expect(navigationRef.getCurrentRoute()?.name).toBe('ParkingBookingSelectionScreen');
    await act(async () => navigationRef.goBack());
    await seen('Payment pending');
  });

  test('reports each step and tap to analytics once, in order', async () => {
    await fillInNewBooking();
    await agreeAndProceed();
    await press('Confirm');
    await visit(await pay());
    await seen(PAID);
    const events = deviceDetails('analytics.logEvent');
    // `toMatchObject` ignores extra parameters but not extra array elements, so an event that is
    // logged twice or out of order fails the test.
    expect(events.filter((event) => String(get(event, 'name')).startsWith('car_park_'))).toMatchObject([
      { name: 'car_park_booking_contact_screen', parameters: { type: 'new' } },
      { name: 'car_park_booking_contact_proceed_tap', parameters: { type: 'new' } },
      { name: 'car_park_booking_confirmation_tap', parameters: { selected: 'Confirm' } },
      { name: 'car_park_booking_payment_screen' },
      { name: 'car_park_booking_success_screen', parameters: { bookingReferenceNumber: 'CP200001' } },
    ]);
  });

  // Storing takes a second, and the driver leaves in that time. The late answer must not open the
  // payment over the landing.
  test('opens no payment page for a driver who left while the details were being stored', async () => {
    await fillInNewBooking();
    await agreeAndProceed();
    sandbox.fault({ operation: 'parkingControllerStoreDetails', delayMs: 1000 });
    await press('Confirm');
    await act(async () => navigationRef.navigate('ParkingBookingLandingScreen'));
    // Waits until the details screen is truly gone and not just covered, as its pending work could
    // still navigate until then.
    await waitFor(() => expect(screen.queryByTestId(detailsStep.CONFIRM_BUTTON, HIDDEN_TOO)).toBeNull());
    expect(navigationRef.getCurrentRoute()?.name).toBe('ParkingBookingLandingScreen');
  });

  // The refusal applies to one request. The second attempt fails for another reason, the missing
  // network, which shows that the form was usable again after the first.
  test("shows the server's refusal, or the generic alert when offline, and can go on afterwards", async () => {
    await fillInNewBooking();
    await agreeAndProceed();
    sandbox.fault({
      operation: 'parkingControllerStoreDetails',
      status: 400,
      message: 'Plate in use',
      times: 1,
    });
    await press('Confirm');
    await seen('Plate in use');

    await act(async () => simulatedNetwork.set(false));
    await press('Proceed');
    await press('Confirm');
    await waitFor(() => expect(simulatedDialogs.front()?.message).toBe('Unknown Error'));
  });
});

describe('when the countdown ends', () => {
  // Each hold gets its own reference, so CP200002 proves that the renewed hold was paid for and
  // not the lapsed one.
  test('the space is held again, and the new hold is the one paid for', async () => {
    await fillInNewBooking();
    expire();
    await press('Payment Method');
    // The renewed countdown starts at 15 minutes. The pattern allows ten seconds for the steps in
    // between, so 14:53 passes and 14:49 does not.
    expect(screen.getByText(/^(15:00|14:5\d)$/)).toBeOnTheScreen();
    await agreeAndProceed();
    await press('Confirm');
    await visit(await pay());
    await seen('CP200002');
  });

  // The renewal is refused because the car park has no space left, which differs from the next
  // test, where no answer comes at all.
  test('a car park that has filled up ends the booking', async () => {
    await fillInNewBooking();
    await sandbox.control('parking/full', { codes: ['P4I'] });
    expire();
    await seen('The selected period is full');
  });

  // A lost request says nothing about free spaces, so the app must not claim that the car park is
  // full. What was typed must also survive the retry.
  test('without a line, the form stays and the space can be asked for again', async () => {
    await fillInNewBooking();
    sandbox.fault({ operation: 'parkingControllerHoldSpace', drop: true, times: 1 });
    expire();
    await waitFor(() => expect(simulatedDialogs.front()?.message).toMatch(/An error occurred/));
    expect(screen.queryByText('The selected period is full')).toBeNull();
    await act(async () => simulatedDialogs.press('Try Again'));
    await press('Payment Method');
    expect(screen.getByTestId(form.textInput.LICENCE_PLATE_NUMBER)).toHaveProp('value', 'AB1234');
  });

  test('the lapsed hold is not stored while the new one is on its way', async () => {
    await fillInNewBooking();
    await agreeAndProceed();
    sandbox.fault({ operation: 'parkingControllerHoldSpace', delayMs: 3000 });
    expire();
    // The first request is the helper's own and the second the renewal. Confirm is pressed only
    // once the renewal is under way, as that is the gap being tested.
    await waitFor(() => expect(bodiesOf('HoldSpace')).toHaveLength(2));
    await seen('00:00');
    await press('Confirm');
    await seen("You're lucky");
    // The press on Confirm came at 00:00 and must have been ignored, or the lapsed reference would
    // have been stored.
    expect(bodiesOf('StoreDetails')).toEqual([]);
  });

  // The counterpart of the test before: Confirm comes first here, with no wait for a renewal.
  // Replacing the hold while its details are being stored would leave the driver paying for a
  // reference without details.
  test('while the details are being stored, the stored hold is the one paid for', async () => {
    await fillInNewBooking();
    await agreeAndProceed();
    sandbox.fault({ operation: 'parkingControllerStoreDetails', delayMs: 2500 });
    expire();
    await press('Confirm');
    await visit(await pay());
    await seen('CP200001');
    expect(bodiesOf('HoldSpace')).toHaveLength(1);
  });
});

describe('modifying', () => {
  // The price falls from 480 to 360, which gives the refund of 120. With the change already made,
  // the countdown has no hold left to renew.
  test('to a cheaper car park refunds the difference, with the countdown stopped', async () => {
    await modifyTo('Car Park 4 (Outdoor)');
    await confirmModification('new@mail.example');
    await seen('VMC $120 will be refunded.');
    expire();
    // Waits for more than a second of real time, enough for a countdown that was still running to
    // tick and show 00:00.
    await act(() => new Promise((resolve) => setTimeout(resolve, 1200)));
    expect(screen.queryByText('00:00', { includeHiddenElements: true })).toBeNull();
    // A countdown that had gone on would have added a second `HoldSpace` request.
    expect([bodiesOf('CancelHoldSpace').length, bodiesOf('HoldSpace').length]).toEqual([1, 1]);

    await press('Continue');
    await seen('The booking has been updated.');
    await seen('VMC$360');
    expect(screen.queryByLabelText('Edit booking')).toBeNull();
    await act(async () => navigationRef.navigate('ParkingBookingLandingScreen'));
    // The change also replaced the e-mail address, so the stored record must follow; with the old
    // address the booking could no longer be looked up.
    await waitFor(() =>
      expect(remembered()).toContainEqual({ bookRefNo: 'CP100001', emailAddress: 'new@mail.example' }),
    );
  });

  // The backend carries out the change, but its answer never arrives. The app must recognise that
  // the change is done instead of reporting an error or asking for it twice.
  test('for nothing is done once, though the answer is lost or the driver comes back to confirm it', async () => {
    await modifyTo('Car Park 4 (Outdoor)');
    sandbox.fault({ operation: 'parkingControllerStoreDetails', loseAnswer: true });
    await confirmModification();
    await seen('VMC $120 will be refunded.');
    sandbox.clearFaults();
    await act(() => navigationRef.goBack());
    await press('Proceed');
    await press('Confirm');
    // The same amount appears after confirming again. A second change reckoned from the new price
    // of 360 would have nothing to refund.
    await seen('VMC $120 will be refunded.');
  });

  // The booking itself is still valid after the refusal, so its state alone cannot tell the app
  // whether the extra payment succeeded.
  test('fails with its payment, though the booking stays valid', async () => {
    await modifyTo('Car Park 1');
    await confirmModification();
    await visit(await atGateway({ choice: 'decline' }));
    await seen(FAILURE);
  });

  // Both ways out leave a payment that was made but not reported. A second modification at this
  // point could lead to paying twice.
  test.each([
    ['the back key', () => act(async () => navigationRef.goBack())],
    ['the header', () => pressButton('Back')],
  ])('is not offered again while its payment is open, which the driver left by %s', async (_, goBack) => {
    await modifyTo('Car Park 1');
    await confirmModification();
    await atGateway({ choice: 'pay', card: '4111 2200 0000 4444' });
    await goBack();
    await press('CP100001');
    await seen('Flight Information');
    await seen('Payment pending');
    expect(screen.queryByLabelText('Edit booking')).toBeNull();
  });

  test.each([
    ['Edit booking', 'Next', 'Next'],
    ['Cancel Booking', 'Yes', 'Confirm to Cancel'],
  ])('by "%s" stops at once when the booking has been cancelled elsewhere', async (way, agree, confirm) => {
    await find('CP100001');
    await pressButton(way);
    await press(agree);
    // Cancels behind the app's back, after it has loaded the booking and before the driver
    // confirms. The app still holds the old state and has to notice the difference itself.
    await parkingControllerCancelBooking({
      body: { lang: 'en', bookRefNo: 'CP100001', emailAddress: SAMPLE_EMAIL },
    });
    await type(TEST_IDS.parkingBookDetailPage.verificationPage.EMAIL_INPUT, SAMPLE_EMAIL);
    await press(confirm);
    await seen(/This booking has changed/);
    await seen('Cancelled');
    expect(navigationRef.getCurrentRoute()?.name).toBe('ParkingBookingDetailsScreen');
  });

  // An extra payment concerns a booking that was already confirmed, so finding it confirmed proves
  // nothing. The failed first read covers the cached copy, and the retry covers a fresh one.
  test('never takes the old booking for proof of the extra payment, cached or read again', async () => {
    await modifyTo('Car Park 1');
    await confirmModification();
    sandbox.fault({ operation: 'parkingControllerGetBooking', status: 500, times: 1 });
    await visit(await atGateway({ choice: 'pay', card: '4111 2200 0000 4444' }));
    await waitFor(() => expect(simulatedDialogs.front()?.message).toContain('CP100001'));
    // Once the time has run out, the backend answers with the booking as it was before the change.
    // The dialog must come back and the payment screen must stay.
    await sandbox.control('clock', { time: new Date(Date.now() + 31 * MINUTE_MS) });
    await act(async () => simulatedDialogs.press('Try Again'));
    await waitFor(() => expect(simulatedDialogs.front()?.message).toContain('CP100001'));
    expect(navigationRef.getCurrentRoute()?.name).toBe('PaymentScreen');
  });

  // The old booking is valid meanwhile and can be cancelled, but the landing keeps a notice about
  // the change, and editing is withheld until the payment is settled.
  test('is not offered again once it is paid for, and is awaited until the backend hears of the money', async () => {
    await modifyTo('Car Park 1');
    await confirmModification();
    await visit(await atGateway({ choice: 'pay', card: '4111 2200 0000 4444' }));
    await waitFor(() => expect(simulatedDialogs.front()?.message).toContain('CP100001'));
    await sandbox.control('clock', { time: new Date(Date.now() + 31 * MINUTE_MS) });
    await act(async () => simulatedDialogs.press('OK'));
    await seen(/change of booking CP100001/);
    await press('CP100001');
    await seen('Confirmed');
    await seen('Cancel Booking');
    expect(screen.queryByLabelText('Edit booking')).toBeNull();

    await act(async () => navigationRef.goBack());
    await seen(/change of booking CP100001/);
    await drawAnswers();
    // When the backend hears of the money, the notice goes at the next visit to the list.
    await sandbox.control('payment/set', { isLate: false });
    await leaveAndReturn();
    await waitFor(() => expect(screen.queryByText(/change of booking CP100001/)).toBeNull());
  });

  // The page is lost after the payment form was reached, so the app cannot know whether the driver
  // has paid, and the message has to leave that open.
  test('is not called paid for when the payment page is lost', async () => {
    await modifyTo('Car Park 1');
    await confirmModification();
    await waitFor(() => expect(simulatedWebPage.props()).toBeDefined());
    await visit(PAYMENT_FORM_URL);
    await act(async () => simulatedWebPage.props()?.onError?.('The system has ended the page', false));
    await waitFor(() => expect(simulatedDialogs.front()?.message).toContain('If you have paid for it'));
  });

  // The former total of 480 may still be cached. Showing it under the message that the booking was
  // updated would mislead, so an error stands there until the new one is read.
  test('shows nothing of the old booking when the new one cannot be read', async () => {
    await modifyTo('Car Park 4 (Outdoor)');
    sandbox.fault({ operation: 'parkingControllerStoreDetails', loseAnswer: true });
    await confirmModification();
    await seen('VMC $120 will be refunded.');
    sandbox.fault({ operation: 'parkingControllerGetBooking', drop: true });
    await press('Continue');
    await seen('The booking has been updated.');
    await seen(/something went wrong/);
    expect(screen.queryByText('VMC$480')).toBeNull();
    sandbox.clearFaults();
    // Losing and regaining the network makes the queries read again, without the driver doing
    // anything. The faults are cleared first so that this read succeeds.
    await act(async () => simulatedNetwork.set(false));
    await act(async () => simulatedNetwork.set(true));
    await seen('VMC$360');
  });

  // Choosing the car park that the booking already has leaves place and price alone, so there is
  // no space to hold and nothing to pay or refund.
  test('only the details holds nothing and locks plate and e-mail', async () => {
    await modifyTo('Car Park 4 (Indoor)');
    await fillIn({ CONTACT_NUMBER: '61234567' });
    expect(screen.getByTestId(form.textInput.LICENCE_PLATE_NUMBER)).toBeDisabled();
    await agreeAndProceed();
    await press('Confirm');
    await seen('The booking has been updated.');
    expect(bodiesOf('HoldSpace')).toEqual([]);
    expect(bodiesOf('StoreDetails')).toEqual([
      expect.objectContaining({ contactNo: '61234567', totalAmt: 480 }),
    ]);
    // `objectContaining` passes over additional fields, so the absence of the car park has to be
    // checked separately.
    expect(bodiesOf('StoreDetails')[0]).not.toHaveProperty('parkingLocation');
  });
});

// Coming back online starts a new availability check. The 300 ms delay keeps it unanswered while
// the button is examined, so the choice has to stand on the earlier result.
test('a gap in the line does not take the car parks from a driver who is choosing', async () => {
  const stay = { entryDate: addDays(Date.now(), 5), exitDate: addDays(Date.now(), 8) };
  await open({ screen: 'ParkingBookingCarParkSelectionScreen', params: stay });
  await press('Car Park 1');
  sandbox.fault({ operation: 'parkingControllerCheckAvailability', delayMs: 300 });
  await act(async () => simulatedNetwork.set(false));
  await act(async () => simulatedNetwork.set(true));
  expect(screen.getByText('Book Now')).toBeEnabled();
});

// The count of requests must rise with the visits, 1 and then 2; an answer reused from the first
// visit would leave it at 1.
test('whoever comes again to choose is offered what is free now', async () => {
  const params = { entryDate: addDays(Date.now(), 5), exitDate: addDays(Date.now(), 8) };
  await open({ screen: 'ParkingBookingSelectionScreen' });
  for (const visits of [1, 2]) {
    await act(async () =>
      navigationRef.dispatch(StackActions.push('ParkingBookingCarParkSelectionScreen', params)),
    );
    await seen('Car Park 1');
    expect(bodiesOf('CheckAvailability')).toHaveLength(visits);
    await act(async () => navigationRef.goBack());
  }
});

// Covers a failed read twice: first with nothing known, when an error must appear, and then after
// a good read, when the known booking must stay on the screen.
test('a list that cannot be read is not taken for an empty one, and keeps what was known', async () => {
  const landing = { screen: 'ParkingBookingLandingScreen' } as const;
  const GET_BOOKINGS = 'parkingControllerGetBookings';
  addParkingBookingRecord({ bookRefNo: 'CP100001', emailAddress: SAMPLE_EMAIL });
  sandbox.fault({ operation: GET_BOOKINGS, drop: true });
  await open(landing);
  await seen(/something went wrong/);
  sandbox.clearFaults();
  await open(landing);
  await seen('CP100001');
  sandbox.fault({ operation: GET_BOOKINGS, drop: true });
  await open(landing);
  await waitFor(() => expect(testQueryClient().isFetching()).toBe(0));
  expect(screen.getByText('CP100001')).toBeOnTheScreen();
});

// The configuration only fails to load; the rating must still go out with the reference from the
// route as its item.
test('a rating after a payment is posted for that booking, even without the feedback configuration', async () => {
  sandbox.fault({ operation: 'contentfulControllerFindAllFeedbackConfig', status: 500 });
  await open({ screen: 'ParkingBookingLandingScreen', params: { isPaymentSuccess: true, bookRefNo: 'R1' } });
  await fireEvent.press(await screen.findByRole('radio', { name: /4/ }));
  await press('Submit');
  await waitFor(() =>
    expect(sandbox.requests('feedbackControllerSubmitFeedback').map(({ body }) => body)).toEqual([
      { category: 'CAR_PARK_BOOKING', item: 'R1', scaleRating: 4 },
    ]),
  );
});

describe('finding and cancelling', () => {
  // The answer is held while the reference field is changed to CP1000, and it comes without an
  // e-mail address. The record must therefore be built from what was submitted, which is why the
  // address is expected in the capitals that were typed.
  test('finds what was asked for, though a field is edited meanwhile and the answer lacks the address', async () => {
    const { data } = await parkingControllerGetBooking({
      body: { lang: 'en', bookRefNo: 'CP100001', emailAddress: SAMPLE_EMAIL },
    });
    const answer = sandbox.hold({
      operation: 'parkingControllerGetBooking',
      data: { ...data.data, emailAddress: null },
    });
    await find('CP100001');
    await type(TEST_IDS.parkingBookPage.manageBookingPage.REFERENCE_NUMBER_INPUT, 'CP1000');
    answer();
    await seen('Flight Information');
    expect(remembered()).toEqual([{ bookRefNo: 'CP100001', emailAddress: SAMPLE_EMAIL.toUpperCase() }]);
  });

  // No answer is not the same as an answer that finds nothing, so the driver sees an error and not
  // the message for an unknown reference.
  test('takes no silence for an unknown booking', async () => {
    sandbox.fault({ operation: 'parkingControllerGetBooking', drop: true });
    await find('CP100001');
    await waitFor(() => expect(simulatedDialogs.front()?.message).toBe('Unknown Error'));
    expect(screen.queryByText('No results found')).toBeNull();
  });

  // One reference does not exist and the other belongs to a completed booking. Neither may end up
  // among the remembered bookings.
  test.each([
    ['CP999999', 'No results found'],
    ['CP100008', 'Completed booking cannot be updated or cancelled'],
  ])('%s is not taken in: %s', async (reference, message) => {
    await find(reference);
    await seen(message);
    expect(remembered()).toEqual([]);
  });

  // The two flags are independent: CP100005 can be cancelled but not modified. The record takes
  // the address as the booking has it, although the search typed it in capitals.
  test.each([
    ['CP100001', true, true],
    ['CP100004', false, false],
    ['CP100005', false, true],
    ['CP100006', false, false],
  ])('%s offers to modify: %s, to cancel: %s', async (bookRefNo, canModify, canCancel) => {
    await find(bookRefNo);
    await seen('Flight Information');
    expect(remembered()).toEqual([{ bookRefNo, emailAddress: SAMPLE_EMAIL }]);
    expect([!!screen.queryByLabelText('Edit booking'), !!screen.queryByText('Cancel Booking')]).toEqual([
      canModify,
      canCancel,
    ]);
  });

  test("a cancellation needs the booking's address, and shows in the list, also offline", async () => {
    const { EMAIL_INPUT } = TEST_IDS.parkingBookDetailPage.verificationPage;
    await find('CP100001');
    await press('Cancel Booking');
    await press('Yes');
    await type(EMAIL_INPUT, 'someone@mail.example');
    await press('Confirm to Cancel');
    await seen('Oops, something went wrong. Please try again.');
    // The wrong address is caught in the app, before any request is sent.
    expect(bodiesOf('CancelBooking')).toEqual([]);

    await type(EMAIL_INPUT, SAMPLE_EMAIL.toUpperCase());
    // Without the refund's currency.
    sandbox.fault({ operation: 'parkingControllerCancelBooking', gaps: 2 });
    await press('Confirm to Cancel');
    // The currency is still shown, although the answer came without it.
    await seen('VMC $430 will be refunded.');
    await press('Continue');
    await seen('Cancelled');
    // Without a network the state cannot be read again, so the cancellation must already be part
    // of what the app has kept.
    await act(async () => simulatedNetwork.set(false));
    await seen('Cancelled');
  });

  // The backend has cancelled the booking although the app hears nothing, so the app has to find
  // out the real state instead of offering the cancellation again.
  test('a cancellation whose answer is lost is done all the same', async () => {
    sandbox.fault({ operation: 'parkingControllerCancelBooking', loseAnswer: true });
    await find('CP100001');
    await press('Cancel Booking');
    await press('Yes');
    await type(TEST_IDS.parkingBookDetailPage.verificationPage.EMAIL_INPUT, SAMPLE_EMAIL);
    await press('Confirm to Cancel');
    // The text is looked for only after the request has ended.
    await waitFor(() => expect(testQueryClient().isMutating()).toBe(0));
    await seen('Cancelled');
  });

  test('a slow cancellation moves nobody who has left', async () => {
    const answer = sandbox.hold({ operation: 'parkingControllerCancelBooking' });
    await find('CP100001');
    await press('Cancel Booking');
    await press('Yes');
    await type(TEST_IDS.parkingBookDetailPage.verificationPage.EMAIL_INPUT, SAMPLE_EMAIL);
    await press('Confirm to Cancel');
    await act(() => navigationRef.goBack());
    // The whole route is kept for comparison and not just its name, so a move to another instance
    // of the same screen would be noticed too.
    const page = navigationRef.getCurrentRoute();
    answer();
    await waitFor(() => expect(testQueryClient().isMutating()).toBe(0));
    expect(bodiesOf('CancelBooking')).toHaveLength(1);
    expect(navigationRef.getCurrentRoute()).toEqual(page);
  });
});
