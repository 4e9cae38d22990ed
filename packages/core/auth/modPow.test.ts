/*
 * Compares modPow with BigInt's own power and remainder on random numbers, with exponents up to 40
 * so that the full power stays computable.
 */
import { assert, bigInt, property } from 'fast-check';
import { modPow } from './modPow';

test('it agrees with plain multiplication', () => {
  const size = bigInt({ min: 0n, max: 1n << 80n });
  assert(
    property(size, bigInt({ min: 0n, max: 40n }), size, (base, exponent, half) => {
      // Odd for every half, as modPow requires; a half of 0 gives the modulus 1.
      const modulus = half * 2n + 1n;
      expect(modPow(base, exponent, modulus)).toBe(base ** exponent % modulus);
    }),
  );
});
