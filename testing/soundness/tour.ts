/*
 * Walks through the app's screens one by one, then a tracked flight, a shop and a search, and
 * comes back to Home. It checks nothing on them itself, but a step that cannot go on throws.
 */
import { sampleFlights } from './returningUser';
import { open, reach, submit, type } from './steps';

/**
 * as const keeps each name a literal, which open needs to accept it as a route.
 */
const SCREENS = [
  'Flights',
  'ShopAndDine',
  'Me',
  'MoreScreen',
  'ArtAndCultureScreen',
  'CoachListScreen',
  'FerryListScreen',
  'PublicBusScreen',
  'MarivoTransferCoachScreen',
  'TransportFromToAirportScreen',
  'ParkingBookingLandingScreen',
  'SettingsScreen',
  'ChatRoomScreen',
] as const;

/** Opens the screens that draw from what is stored. */
export async function tour() {
  await reach('Home');
  for (const name of SCREENS) await open(name);
  await open('FlightInfoScreen', { flightId: sampleFlights().tracked.id });
  await open('ShopDetailScreen', { shopDetail: { brandId: 'amberlane' } });
  await open('UniversalSearchScreen');
  await type('universal-search-input', 'an');
  await submit('universal-search-input');
  await open('Home');
}
