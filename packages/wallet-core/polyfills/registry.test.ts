/*
 * Runs the registry against the real globals and compares the installed codecs with the runtime's
 * own, which are saved before the first test.
 */
import {
  getPolyfillStatus,
  removePolyfills,
  setupMobilePolyfills,
  setupPolyfills,
  validatePolyfills,
} from './registry';

const runtime = { btoa, atob };
// The tests replace or delete these globals, so both are put back after each one.
afterEach(() => void Object.assign(globalThis, runtime));

test("installs only what is missing, and removal spares the runtime's own", () => {
  // Only a function counts as available, so this string makes btoa missing while atob stays.
  Object.assign(globalThis, { btoa: 'not a function' });
  expect(setupMobilePolyfills().map(({ wasAlreadyAvailable }) => wasAlreadyAvailable)).toEqual([false, true]);
  expect(getPolyfillStatus().map(({ isPolyfilled }) => isPolyfilled)).toEqual([true, false]);

  removePolyfills();
  expect(validatePolyfills()).toBe(false);
  expect(atob).toBe(runtime.atob);
});

// Lengths zero to three cover each padding case, and the last text covers the byte values 255, 0
// and 233.
test.each(['', 'a', 'ab', 'abc', '\u00ff\u0000é'])(
  'the forced codec agrees with the runtime on %j',
  (text) => {
    setupPolyfills({ forceOverride: false, moduleConfigs: { base64: { forceOverride: true } } });
    expect(btoa).not.toBe(runtime.btoa);
    expect(btoa(text)).toBe(runtime.btoa(text));
    expect(atob(btoa(text))).toBe(text);
  },
);

test('an unknown module fails alone', () => {
  expect(setupPolyfills({ modules: ['base64', 'x'] }).map(({ name, ok }) => [name, ok])).toEqual([
    ['btoa', true],
    ['atob', true],
    ['module:x', false],
  ]);
  expect(getPolyfillStatus(['x'])).toMatchObject([{ name: 'module:x:error', type: 'error' }]);
});
