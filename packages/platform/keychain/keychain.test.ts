import { loadOnPhone } from '@tarvo/testing/loadOnPhone';

const { keychain, unreadable, native } = loadOnPhone('android', () => ({
  ...jest.requireActual<typeof import('@tarvo/testing/phones/libraries/keychain')>(
    '@tarvo/testing/phones/libraries/keychain',
  ),
  ...jest.requireActual<typeof import('./index')>('./index.ts'),
  native: jest.requireActual<typeof import('react-native')>('react-native').NativeModules.RNKeychainManager,
}));

test('entries have the form in which earlier versions have stored theirs', async () => {
  const write = jest.spyOn(native, 'setGenericPasswordForOptions');
  await keychain.set('REFRESH_TOKEN_KEY', 'new', 'always');
  const options = expect.objectContaining({ service: 'REFRESH_TOKEN_KEY' });
  expect(write).toHaveBeenCalledWith(options, 'REFRESH_TOKEN_KEY', 'new');
  expect(await keychain.get('REFRESH_TOKEN_KEY')).toBe('new');

  // Android would refuse the empty text, and keep what is there.
  expect(await keychain.set('REFRESH_TOKEN_KEY', '', 'always')).toBe(true);
  expect(await keychain.get('REFRESH_TOKEN_KEY')).toBeUndefined();
});

test('an entry that is removed while Android still encrypts it stays removed, and holds up no other', async () => {
  jest.useFakeTimers();
  const write = native.setGenericPasswordForOptions;
  jest.spyOn(native, 'setGenericPasswordForOptions').mockImplementationOnce(async (...entry) => {
    await new Promise((resolve) => setTimeout(resolve, 20_000));
    return write(...entry);
  });
  const changes = [keychain.set('REFRESH_TOKEN_KEY', 'new', 'always'), keychain.remove('REFRESH_TOKEN_KEY')];
  await keychain.remove('ACCESS_TOKEN_KEY');
  await jest.advanceTimersByTimeAsync(20_000);
  await Promise.all(changes);
  expect(await keychain.get('REFRESH_TOKEN_KEY')).toBeUndefined();
});

test.each([
  ['Decryption failed: Authentication tag verification failed. This usually indicates …', true],
  ['Could not decrypt data with alias: wallet, error: null', true],
  ['Could not decrypt data with alias: wallet, error: Keystore operation failed', false],
  ['Could not access Keystore', false],
])('an entry of which Android says "%s" counts as absent: %s', async (message, isAbsent) => {
  await keychain.set('wallet', 'documents', 'whenPasscodeSetThisDeviceOnly');
  unreadable.set('wallet', message);
  expect(await keychain.get('wallet').catch(String)).toBe(isAbsent ? undefined : `Error: ${message}`);
});

test('an entry that Android fails to decrypt just once is kept', async () => {
  await keychain.set('wallet', 'documents', 'always');
  const failure = new Error('Could not decrypt data with alias: wallet, error: null');
  jest.spyOn(native, 'getGenericPasswordForOptions').mockRejectedValueOnce(failure);
  expect(await keychain.get('wallet')).toBe('documents');
});
