/*
 * Checks the settings reader in both modes: a release gathers its problems until `assertComplete`
 * throws them in one message, while any other build takes the default for a blank value.
 */
import { createSettingsReader } from './reader';

test('a release names every setting that is missing or malformed', () => {
  const read = createSettingsReader(true);
  read.url('API_URL', undefined, 'http://api.test/');
  read.origin('AIRPORT_URL', 'https://airport.example/path', 'http://www.test');
  // Well-formed, so the message expected below has no line for it.
  read.hex('API_KEY', 'c0ffee', '00');

  expect(read.assertComplete).toThrow(
    `Invalid settings:
- EXPO_PUBLIC_API_URL is missing
- EXPO_PUBLIC_AIRPORT_URL is not a web address without a path`,
  );
});

test('any other build falls back to the sandbox', () => {
  const read = createSettingsReader(false);

  expect(read.url('API_URL', '', 'http://api.test/')).toBe('http://api.test/');
  expect(read.assertComplete).not.toThrow();
});
