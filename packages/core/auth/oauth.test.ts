/*
 * Runs the login address, token revocation, sign-on cookies and encryption against the sandbox
 * backend and the simulated device. The sandbox plays the other side: it answers the login form,
 * forgets revoked tokens and decrypts what the app has encrypted. Failures are injected before a
 * call to show that it reports false instead of rejecting.
 */
import { failDeviceCall } from '@tarvo/platform/simulator/deviceLog';
import { simulatedCookies } from '@tarvo/platform/webCookies/index.web';
import { memberOfAccessToken } from '@tarvo/sandbox/services/identity/tokens';
import { decryptFromApp } from '@tarvo/sandbox/services/profile/cipher';
import { storeSessionOf } from '@tarvo/testing/member';
import { sandbox } from '@tarvo/testing/sandbox';
import { getOAuthAuthorizeURL, getOAuthRedirectURL, performOAuthRevokeAccessToken } from './oauth';
import { decrypt, encrypt } from './rsa';
import { setWebviewCookies } from './singleSignOn';

test('the identity provider takes the authorisation address, and redirects only the right password', async () => {
  const url = getOAuthAuthorizeURL('en_US');
  const logIn = (password: string) =>
    fetch(url, { method: 'POST', body: `email=teo.karvany@mail.example&password=${password}` });
  expect(url).toMatch(/&login_hint=en_US%40tarvo\.example\.android$/);
  expect(await (await logIn('wrong')).text()).toContain('is not correct');
  // The authorisation code comes back in the redirect's query, and fetch is expected to hand over
  // that redirect instead of following it.
  expect((await logIn('Tarvo2026')).headers.get('Location')).toContain(`${getOAuthRedirectURL()}/?code=`);
});

test('revoking says whether it worked, and never fails', async () => {
  const { accessToken } = await storeSessionOf('mira');
  sandbox.fault({ operation: 'rewards-api', status: 500, times: 1 });
  sandbox.fault({ operation: 'rewards-api', drop: true, times: 1 });
  // The faults are used up in turn. Status 500 makes response.ok false, the dropped connection
  // makes fetch throw, and the third request gets through.
  for (const isRevoked of [false, false, true]) expect(await performOAuthRevokeAccessToken()).toBe(isRevoked);
  expect(memberOfAccessToken(accessToken)).toBeUndefined();
});

test('the sign-on cookies are set only when all three values are there', async () => {
  const setCookies = (refreshToken: string) =>
    setWebviewCookies({ accessToken: 'a', refreshToken, salesforceId: 'm' }, 'https://x.test', 'x.test');
  expect(await setCookies('')).toBe(false);
  // A refused call must leave no cookie behind, not even those whose values were given.
  expect(simulatedCookies.get()).toEqual([]);
  expect(await setCookies('r')).toBe(true);
  expect(simulatedCookies.get().map(({ name, value }) => `${name}=${value}`)).toEqual([
    'tarvoaccesstoken=a',
    'tarvorefreshtoken=r',
    'tarvosalesforceid=m',
  ]);
  // All three values are present this time, so the false comes from the device.
  failDeviceCall('webCookies.set');
  expect(await setCookies('r')).toBe(false);
});

test('what the app encrypts only the backend can read', async () => {
  // Characters outside Latin-1 show that the text is turned into UTF-8 before it is encrypted,
  // since the cipher works on bytes.
  const cipherText = await encrypt('美樂@mail.example');
  expect(decryptFromApp(cipherText)).toBe('美樂@mail.example');
  await expect(decrypt(cipherText)).rejects.toThrow();
});
