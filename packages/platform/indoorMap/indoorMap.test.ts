/*
 * Runs the native module in a build that lacks the native map, with a mocked position, and checks
 * both its answer and the events it sends in the map's place. The module is loaded once, so the
 * last move it remembers passes from test to test.
 */
import { settings } from '@tarvo/settings';

/**
 * The name must begin with "mock", or Jest refuses its use inside the factory, which it hoists
 * above the other code.
 */
const mockLibrary = { Accuracy: {}, getCurrentPositionAsync: jest.fn() };
jest.mock('expo-location', () => mockLibrary);

/**
 * Loaded only here, when `mockLibrary` has its value. The full file name keeps the web variant
 * from being picked.
 */
const { IndoorMapModule, indoorMapEvents } = jest.requireActual<typeof import('./index')>('./index.ts');

const { south, west, north, east } = settings.airportArea;
const latitude = (south + north) / 2;
const longitude = (west + east) / 2;

function isAtAirport(coords: { latitude: number; longitude: number }) {
  mockLibrary.getCurrentPositionAsync.mockResolvedValue({ coords });
  return IndoorMapModule.isAtAirportByGps?.();
}

test.each([
  ['in the middle', { latitude, longitude }, true],
  ['north', { latitude: north + 0.01, longitude }, false],
  ['south', { latitude: south - 0.01, longitude }, false],
  ['east', { latitude, longitude: east + 0.01 }, false],
  ['west', { latitude, longitude: west - 0.01 }, false],
])(
  'without the native map, a phone %s of the airport knows it, and asks for nothing',
  async (_, coords, answer) => {
    expect(await isAtAirport(coords)).toBe(answer);
    expect(mockLibrary.getCurrentPositionAsync).toHaveBeenCalledWith(
      expect.objectContaining({ mayShowUserSettingsDialog: false }),
    );
  },
);

// The first check emits before anyone listens, so the arrival can only come from the replay in
// `subscribe`. The second emits to the listener directly.
test('whoever listens only after the first check hears of the arrival too', async () => {
  const listener = jest.fn();
  await isAtAirport({ latitude, longitude });
  indoorMapEvents.subscribe(listener);
  await isAtAirport({ latitude: 0, longitude });
  expect(listener.mock.calls).toMatchObject([
    [{ type: 'EventType_EnterAirport' }],
    [{ type: 'EventType_ExitAirport' }],
  ]);
});
