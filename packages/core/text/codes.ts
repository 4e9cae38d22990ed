import { normalizeString } from './wordSearch';

/**
 * Reads what was typed or pasted as a code, a number or an address. None of these holds a blank, but keyboards add one and
 * papers print groups. The case stays: only the backend knows whether it matters.
 */
export const readCode = (text: string) => text.normalize('NFKC').replace(/\s/g, '');

/** For comparing codes. */
export const normalizeCode = (text?: string | null) => normalizeString(text).replaceAll(' ', '');

/** A flight or ferry number as searches compare it. */
export interface NumberKey {
  full: string;
  /** "ZQ051" is also written "ZQ 51", "ZQ-051" and "ZQ0051". */
  withoutZeros: string;
}

const DASHES = /[-\u2010-\u2015]/g;
const ZEROS_BEHIND_CARRIER = /^(?=.?[a-z])(..)0+(?=\d)/;

export function numberKeyOf(number: string): NumberKey {
  const full = normalizeCode(number).replace(DASHES, '');
  return { full, withoutZeros: full.replace(ZEROS_BEHIND_CARRIER, '$1') };
}

export const isSameNumber = (number: NumberKey, other: NumberKey) =>
  number.withoutZeros === other.withoutZeros;

/** Where the number holds what was typed of it, or -1. */
export function placeInNumber(number: NumberKey, typed: NumberKey) {
  if (!typed.full) return -1;
  const isAtStart = isSameNumber(number, typed) || number.withoutZeros.startsWith(typed.full);
  return isAtStart ? 0 : number.full.indexOf(typed.full);
}
