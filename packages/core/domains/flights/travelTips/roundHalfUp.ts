/** Rounds the decimal that was written, not the binary number nearest to it: 1.005 gives 1.01. */
export function roundHalfUp(value: number, decimals = 0) {
  const scale = 10 ** decimals;
  return Math.round(Number((value * scale).toPrecision(15))) / scale;
}
