/**
 * `base ** exponent % modulus`, for an odd modulus. The phones' script engine multiplies large numbers fast but divides
 * them slowly, so this is Montgomery's method: it only divides by a power of two.
 */
export function modPow(base: bigint, exponent: bigint, modulus: bigint) {
  const size = modulus.toString(2).length;
  const low = (value: bigint) => BigInt.asUintN(size, value);
  const scaled = (value: bigint) => (value << BigInt(size)) % modulus;

  // Each round doubles the bits in which modulus * inverse is 1.
  let inverse = 1n;
  for (let bits = 1; bits < size; bits *= 2) inverse = low(inverse * (2n - modulus * inverse));

  function times(a: bigint, b: bigint) {
    const product = a * b;
    const rest = (product - low(low(product) * inverse) * modulus) >> BigInt(size);
    return rest < 0n ? rest + modulus : rest;
  }

  const factor = scaled(base);
  let power = scaled(1n);
  for (const bit of exponent.toString(2)) {
    power = times(power, power);
    if (bit === '1') power = times(power, factor);
  }
  return times(power, 1n);
}
