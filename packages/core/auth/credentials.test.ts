/*
 * Checks the in-memory copy of the credentials against a simulated keychain that answers, fails,
 * stays silent or answers late. The tests follow one rule through these cases: the copy, once
 * filled, decides what callers see, and the keychain is asked just while the copy is null. They
 * also cover who is told when the identity changes or a member leaves. Each test starts from a
 * keychain that holds a complete login.
 */
import { keychain } from '@tarvo/platform/keychain';
import { simulatedKeychain } from '@tarvo/platform/keychain/index.web';
import { deviceLog, failDeviceCall } from '@tarvo/platform/simulator/deviceLog';
import {
  getUserCredentialsStore,
  onIdentityChange,
  onMemberGone,
  removeUserCredentialsStore,
  setUserCredentialsStore,
  UserCredentialsSingleton,
} from './credentials';

const STORED = { ACCESS_TOKEN_KEY: 'access', REFRESH_TOKEN_KEY: 'refresh', SALESFORCE_ID_KEY: 'member' };
const READ = { accessToken: 'access', refreshToken: 'refresh', salesforceId: 'member' };

beforeEach(() => simulatedKeychain.entries.set(STORED));

test('the keychain is read once, and again only after a failure', async () => {
  // The failed read leaves the copy null rather than empty, which is why a later call asks again.
  failDeviceCall('keychain.get');
  expect(await getUserCredentialsStore()).toBeNull();
  failDeviceCall('keychain.get', false);
  // toBe compares the promises themselves: the first call starts the read and the second gets the
  // same pending one.
  expect(UserCredentialsSingleton.ready()).toBe(UserCredentialsSingleton.ready());
  expect(await UserCredentialsSingleton.ready()).toEqual(READ);
  const reads = deviceLog('keychain.get').length;
  expect(await getUserCredentialsStore()).toEqual(READ);
  expect(deviceLog('keychain.get')).toHaveLength(reads);
});

test('a silent keychain costs seconds only once, and makes a member of the guest when it answers late', async () => {
  jest.useFakeTimers();
  const onChange = jest.fn();
  const stop = onIdentityChange(onChange);
  // Keeps the resolver outside the promise, so the test can choose when the keychain answers.
  let answerLate = (_value: string) => {};
  const late = new Promise<string>((resolve) => (answerLate = resolve));
  const read = jest.spyOn(keychain, 'get').mockReturnValue(late);

  // The first caller gets null after 4000 ms, later ones after 250 ms each, 4500 ms in all. The
  // fake clock has to be moved by hand before each promise can settle.
  for (const patience of [4000, 250, 250]) {
    const credentials = getUserCredentialsStore();
    await jest.advanceTimersByTimeAsync(patience);
    expect(await credentials).toBeNull();
  }
  // One question for each of the three values, whoever asks.
  expect(read).toHaveBeenCalledTimes(3);
  // All three reads share this promise, so the member id becomes "stored" as well. That makes it a
  // complete login, and since earlier calls had given up, the identity changes.
  answerLate('stored');
  await jest.advanceTimersByTimeAsync(0);
  expect(await getUserCredentialsStore()).toMatchObject({ accessToken: 'stored' });
  expect(onChange).toHaveBeenCalledTimes(1);
  stop();
});

test('a keychain that has lost the question is asked again', async () => {
  jest.useFakeTimers();
  // One of the three reads never settles, which holds up the whole attempt. The other two, and all
  // those of the next attempt, reach the simulated keychain.
  jest.spyOn(keychain, 'get').mockReturnValueOnce(new Promise(() => {}));
  const credentials = getUserCredentialsStore();
  await jest.advanceTimersByTimeAsync(30_000);
  expect(await credentials).toBeNull();
  expect(await getUserCredentialsStore()).toEqual(READ);
});

test('a member has gone after a logout and once another one follows, not when a guest logs in', async () => {
  const logIn = (memberId: string) => setUserCredentialsStore('access', 'refresh', memberId);
  // The listener notes the current member when it subscribes, so the test has to begin as a guest.
  await removeUserCredentialsStore();
  const onGone = jest.fn();
  const stop = onMemberGone(onGone);
  await logIn('mira');
  expect(onGone).not.toHaveBeenCalled();
  // Mira is replaced without a logout in between, which still counts as her leaving.
  await logIn('teo');
  expect(onGone).toHaveBeenCalledTimes(1);
  await removeUserCredentialsStore();
  expect(onGone).toHaveBeenCalledTimes(2);
  stop();
});

test.each(['ACCESS_TOKEN_KEY', 'SALESFORCE_ID_KEY'] as const)(
  'a login that was cut off before its %s was stored is none',
  async (missing) => {
    const { [missing]: _missing, ...stored } = STORED;
    simulatedKeychain.entries.set(stored);
    // An empty object, not null: the keychain has been read and holds no login, so it is not asked
    // again.
    expect(await getUserCredentialsStore()).toEqual({});
  },
);

test('a new access token leaves the other two values alone', async () => {
  // Fills the copy first. Without this read the update would have no old values to merge, and the
  // copy would hold the access token alone.
  await getUserCredentialsStore();
  await setUserCredentialsStore('new');
  expect(await getUserCredentialsStore()).toEqual({ ...READ, accessToken: 'new' });
  expect(await keychain.get('ACCESS_TOKEN_KEY')).toBe('new');
  expect(await keychain.get('REFRESH_TOKEN_KEY')).toBe('refresh');
});

test('writes and removals count for this run even when the keychain fails', async () => {
  failDeviceCall('keychain');
  await setUserCredentialsStore('new');
  // toEqual ignores properties that are undefined, as the refresh token and member id are here.
  expect(await getUserCredentialsStore()).toEqual({ accessToken: 'new' });
  expect(await removeUserCredentialsStore()).toBe(false);
  expect(await getUserCredentialsStore()).toEqual({});
});

test.each([
  [
    'login',
    () => setUserCredentialsStore('a', 'r', 'm'),
    { accessToken: 'a', refreshToken: 'r', salesforceId: 'm' },
  ],
  ['logout', removeUserCredentialsStore, {}],
])('a %s during the start-up read wins over what that read finds', async (_, change, expected) => {
  // Not awaited, so the change happens while the read is under way. The read then finds the copy
  // set and discards its own result; after a logout the copy is an empty object, which is truthy
  // and so counts as set.
  const read = UserCredentialsSingleton.init();
  await change();
  expect(await read).toEqual(expected);
  expect(await getUserCredentialsStore()).toEqual(expected);
});
