import { loadOnPhone } from '@tarvo/testing/loadOnPhone';

/** An entry as earlier versions of the app have left it. */
const mockEntries = [{ service: 'ACCESS_TOKEN_KEY', username: 'ACCESS_TOKEN_KEY', password: 'old' }];

jest.mock('react-native-keychain', () => ({
  ACCESSIBLE: {},
  getGenericPassword: async ({ service }: { service: string }) =>
    mockEntries.find((entry) => entry.service === service) ?? false,
  // Android encrypts first, but removes at once.
  async setGenericPassword(username: string, password: string, { service }: { service: string }) {
    await null;
    mockEntries.push({ service, username, password });
  },
  resetGenericPassword: async ({ service }: { service: string }) =>
    mockEntries.splice(
      mockEntries.findIndex((entry) => entry.service === service),
      1,
    ).length > 0,
}));

test('entries have the form in which earlier versions have stored theirs', async () => {
  const { keychain } = loadOnPhone('ios', () => jest.requireActual<typeof import('./index')>('./index.ts'));
  expect(await keychain.get('ACCESS_TOKEN_KEY')).toBe('old');
  expect(await keychain.get('REFRESH_TOKEN_KEY')).toBeUndefined();
  await keychain.set('REFRESH_TOKEN_KEY', 'new', 'always');
  expect(mockEntries.at(-1)).toEqual({
    service: 'REFRESH_TOKEN_KEY',
    username: 'REFRESH_TOKEN_KEY',
    password: 'new',
  });

  // Android would refuse the empty text, and keep what is there.
  expect(await keychain.set('REFRESH_TOKEN_KEY', '', 'always')).toBe(true);
  expect(await keychain.get('REFRESH_TOKEN_KEY')).toBeUndefined();

  // A logout may follow closely on a renewed login.
  await Promise.all([
    keychain.set('REFRESH_TOKEN_KEY', 'newer', 'always'),
    keychain.remove('REFRESH_TOKEN_KEY'),
  ]);
  expect(await keychain.get('REFRESH_TOKEN_KEY')).toBeUndefined();
});
