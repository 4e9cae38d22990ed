/*
 * Puts a mocked phone in the middle of the airport's rectangle, then 0.01 degrees beyond each side
 * in turn, so that every one of the four comparisons fails once by itself.
 */
import { settings } from '@tarvo/settings';
import { getCurrentPositionAsync } from 'expo-location';
import { isInAirportArea } from './airportArea';

// `Accuracy` may be empty: its members then read as undefined, and the test does not check the
// accuracy asked for.
jest.mock('expo-location', () => ({ Accuracy: {}, getCurrentPositionAsync: jest.fn() }));

const { south, west, north, east } = settings.airportArea;
const latitude = (south + north) / 2;
const longitude = (west + east) / 2;
/**
 * Needed by the type alone; the check reads only latitude and longitude.
 */
const UNKNOWN = { altitude: null, accuracy: null, altitudeAccuracy: null, heading: null, speed: null };

test.each([
  ['between the runways', { latitude, longitude }, true],
  ['north of it', { latitude: north + 0.01, longitude }, false],
  ['south of it', { latitude: south - 0.01, longitude }, false],
  ['east of it', { latitude, longitude: east + 0.01 }, false],
  ['west of it', { latitude, longitude: west - 0.01 }, false],
])('%s', async (_, coords, isInside) => {
  jest.mocked(getCurrentPositionAsync).mockResolvedValue({ coords: { ...UNKNOWN, ...coords }, timestamp: 0 });
  expect(await isInAirportArea()).toBe(isInside);
  expect(getCurrentPositionAsync).toHaveBeenCalledWith(
    expect.objectContaining({ mayShowUserSettingsDialog: false }),
  );
});
