/*
 * Checks that a screen shows the one field it has received even if the rest of the record is
 * absent. Each entry of SHOWN pairs an operation with a sparse record, the text expected from it
 * and the way to the screen.
 */
import { sandbox } from '../sandbox';
import { setUpReturningUser } from './returningUser';
import { open, press, see } from './steps';
import { launch, pass } from './wholeApp';

/** Records of which only one field has arrived, and how it looks on the screen. */
const SHOWN: Record<string, [record: object, look: string | RegExp, go: () => Promise<unknown>]> = {
  weatherControllerGetWeatherData: [
    { currentWeather: { temperatureMetric: 21 } },
    '21˚C',
    () => open('Home'),
  ],
  valetParkingControllerParkingInfo: [
    { valetParkingFee: 123 },
    '$123',
    () => open('TransportFromToAirportScreen', { activeTab: 'valetparking' }),
  ],
  contentfulControllerFindTermsAndConditionsById: [
    { body: 'Terms without a date' },
    'Terms without a date',
    () => open('ContentfulTncScreen', { id: 'tc_privacypolicy' }),
  ],
  issControllerGetMemberRewardsProgress: [{ progress: { remainingAmount: 4321 } }, /4,321/, () => open('Me')],
  parkingControllerCheckAvailability: [
    { availableParkingLocations: [{ parkingLocation: 'CP9', parkingName: 'Car Park 9' }] },
    'Car Park 9',
    async () => {
      await open('ParkingBookingSelectionScreen');
      await press('Check Availability');
    },
  ],
};

test('what a record has shows, whatever else it lacks', async () => {
  await setUpReturningUser();
  // All the sparse records are in place before the launch, so that no complete answer can be
  // fetched first and shown from a cache.
  for (const [operation, [data]] of Object.entries(SHOWN)) sandbox.fault({ operation, data });
  await launch();
  await pass(5000);
  for (const [, look, go] of Object.values(SHOWN)) {
    await go();
    await see(look);
  }
});
