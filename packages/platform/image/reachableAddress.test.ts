/*
 * Checks that only hosts under the sandbox's domain lose HTTPS, not those that merely contain its
 * name before another ending or in the query.
 */
import { settings } from '@tarvo/settings';
import { reachableAddress } from './reachableAddress';

const sandbox = settings.sandboxHost;

test.each([
  [`https://images.${sandbox}/a.svg`, 'http'],
  ['https://images.example/a.svg', 'https'],
  [`https://images.${sandbox}.example/a.svg`, 'https'],
  [`https://images.example/?from=images.${sandbox}`, 'https'],
])('%s is fetched over %s', (address, scheme) => {
  expect(reachableAddress(address)).toBe(address.replace('https', scheme));
});
