/*
 * Checks how the native port maps permissions, against a mocked library. The module is loaded per
 * platform, because it picks its permission table at load.
 */
import { loadOnPhone } from '@tarvo/testing/loadOnPhone';

/**
 * Replaces the library's constants: whatever name is read comes back with the prefix, so CAMERA
 * under android gives "android.CAMERA".
 */
function mockNames(prefix: string) {
  return new Proxy({}, { get: (_, name) => `${prefix}.${String(name)}` });
}
const mockRequestMultiple = jest.fn(async (names: string[]) =>
  Object.fromEntries(names.map((name) => [name, 'granted'])),
);
jest.mock('react-native-permissions', () => ({
  PERMISSIONS: { ANDROID: mockNames('android'), IOS: mockNames('ios') },
  check: async () => 'unavailable',
  // Wrapped in a function because Jest hoists the mock above the constant, which may be read only
  // once a call is made.
  requestMultiple: (names: string[]) => mockRequestMultiple(names),
}));

const permissionsOf = (os: 'android' | 'ios') =>
  loadOnPhone(os, () => jest.requireActual<typeof import('./index')>('./index.ts')).permissions;

test('a consent to tracking that iOS withholds is not taken for a phone that needs none', async () => {
  const permissions = permissionsOf('ios');
  expect([await permissions.check('tracking'), await permissions.check('camera')]).toEqual([
    'blocked',
    'unavailable',
  ]);
});

test('Android is asked for the rough location along with the exact one', async () => {
  expect(await permissionsOf('android').request('location')).toBe('granted');
  expect(mockRequestMultiple).toHaveBeenCalledWith([
    'android.ACCESS_FINE_LOCATION',
    'android.ACCESS_COARSE_LOCATION',
  ]);
});
