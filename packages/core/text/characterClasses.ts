// Carried by the app, so that a search finds the same on every OS version. See scripts/generateUnicodeTables.mjs.
import tables from './unicodeTables.json';

/** The bounds alternate: the first code point of a range, then the first one past it. */
function isWithin(bounds: number[], codePoint: number) {
  let low = 0;
  let high = bounds.length;
  while (low < high) {
    const middle = (low + high) >> 1;
    if ((bounds[middle] ?? 0) <= codePoint) low = middle + 1;
    else high = middle;
  }
  return low % 2 === 1;
}

export const isLetterOrNumber = (codePoint: number) => isWithin(tables.letterOrNumber, codePoint);

export const isHan = (codePoint: number) => isWithin(tables.han, codePoint);
