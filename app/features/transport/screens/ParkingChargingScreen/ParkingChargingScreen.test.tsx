/*
 * Runs the parking charges screen against a simulated network and a sandboxed server. The tests
 * cover how amounts are shown, how the screen recovers when the connection returns, and how a
 * failed request is tried again.
 */
import { simulatedNetwork } from '@tarvo/platform/network/index.web';
import { renderScreen } from '@tarvo/testing/render';
import { sandbox } from '@tarvo/testing/sandbox';
import { press } from '@tarvo/testing/steps';
import { act, screen, waitFor } from '@testing-library/react-native';
import { ParkingChargingScreen } from './ParkingChargingScreen';

const TARIFF = 'contentfulControllerFindRemoteConfigById';

const open = () =>
  renderScreen('ParkingChargingScreen', ParkingChargingScreen, {
    params: {
      id: 'privateCarCarpark',
      title: 'private_car_park_cost_title',
      note: 'private_car_park_cost_note',
    },
  });

test('shows amounts as they come, a placeholder for a missing one, and the announcement', async () => {
  // The two carpark1 entries show that the later one counts, giving $0 and not $1. The text 'N/A'
  // is shown behind the dollar sign like a number, and the 3 of carpark3 is not among the expected
  // amounts.
  const privateCarCarpark = [
    { id: 'carpark1', hourlyCharge: 1 },
    { id: 'carpark1', hourlyCharge: 0, eachhourThereafter: 'N/A' },
    { id: 'carpark3', hourlyCharge: 3 },
    { id: 'carpark4_outdoor', hourlyCharge: 24, dailyCharge: 192, longTermFirstXDays: 576 },
  ];
  sandbox.fault({ operation: TARIFF, data: { json: { parkingCharges: [{ privateCarCarpark }] } } });
  sandbox.fault({
    operation: 'contentfulControllerFindFeatureMaintenanceById',
    data: { maintenanceDescription: '', longMaintenanceDescription: 'Level 2 is closed' },
  });
  await open();
  const amounts = (await screen.findAllByText(/^\$/)).map((text) => text.props.children);
  expect(amounts).toEqual(['$0', '$N/A', '$24', '$192', '$576', '$--']);
  expect(await screen.findByText('Level 2 is closed')).toBeOnTheScreen();
});

test('with the line back, no other failure is told before the answer comes', async () => {
  simulatedNetwork.set(false);
  await open();
  await screen.findByText(/^No internet connection/);
  // The answer must be held before the line comes back, or the request could finish before the
  // check below.
  const answer = sandbox.hold({ operation: TARIFF });
  await act(async () => simulatedNetwork.set(true));
  // Waiting for the request makes sure that the missing error text is checked while the answer is
  // still pending.
  await waitFor(() => expect(sandbox.requests(TARIFF)).toHaveLength(1));
  expect(screen.queryByText(/^An error occurred/)).toBeNull();
  answer();
  expect((await screen.findAllByText(/^\$\d/)).length).toBeGreaterThan(0);
});

test('charges that cannot be loaded can be tried again', async () => {
  sandbox.fault({ operation: TARIFF, status: 500 });
  await open();
  await screen.findByText('An error occurred. Please try again.', {}, { timeout: 3000 });
  // The fault has to go before the button is pressed, or the second attempt would fail like the
  // first.
  sandbox.clearFaults();
  await press('Try Again');
  expect((await screen.findAllByText(/^\$\d/)).length).toBeGreaterThan(0);
});
