/*
 * Checks which addresses the app opens itself, how numbers are dialled and that a failed opening
 * does not reject.
 */
import { failDeviceCall } from '@tarvo/platform/simulator/deviceLog';
import { settings } from '@tarvo/settings';
import { deviceDetails } from '@tarvo/testing/deviceDetails';
import { dialPhoneNumber, openDeeplinkIfNecessary, openExternalBrowser } from './openLinks';

const site = settings.content.airportUrl;

// A web address needs a page name after `/apps/`. The last three rows begin like the site but
// continue before the slash, which makes them other origins; before `@`, the site is mere user
// information.
test.each([
  ['tarvo://anything', 'tarvo://anything'],
  [`${site}/apps/shopdetail?externalId=a%20b`, 'tarvo://shopdetail?externalId=a%20b'],
  [`${site}/apps/`, undefined],
  [`${site}/en/about`, undefined],
  [`${site}0/apps/me`, undefined],
  [`${site}.evil.example/apps/me`, undefined],
  [`${site}@evil.example/apps/me`, undefined],
])('%s is taken over as %s', async (url, deepLink) => {
  expect(await openDeeplinkIfNecessary(url)).toBe(Boolean(deepLink));
  // When it returns false nothing has been opened, and the link is left to the caller.
  expect(deviceDetails('links.open')).toEqual(deepLink ? [deepLink] : []);
});

test('a phone number is dialled without its white space', () => {
  dialPhoneNumber('1234\t56 78\n');
  expect(deviceDetails('urlOpener.open')).toEqual(['tel:12345678']);
});

test('an address that no app opens is only logged', async () => {
  const log = jest.spyOn(console, 'error').mockImplementation();
  failDeviceCall('urlOpener');
  await openExternalBrowser('https://a.example');
  expect(log).toHaveBeenCalledTimes(1);
});
