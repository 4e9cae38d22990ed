import type { EntryMethod } from '@tarvo/api/records';
import { readCode } from '../../text/codes';
import { validateOctopusCardNumber } from '../../text/validators';

/** The first six and the last four digits of a credit card go into the places marked "d". */
const CARD_MASK = 'dddd dd** **** dddd';
const KEPT_DIGITS = 10;
/** A card's number in groups. Whoever types all of it is not stopped where the mask ends. */
const LONGEST_CARD_TEXT = 23;

function maskCardNumber(digits: string) {
  const unplaced = [...digits];
  return CARD_MASK.replace(/d/g, () => unplaced.shift() ?? '').replace(/\D+$/, '');
}

interface EntryMethodDefinition {
  /** From the typed text to the value kept. */
  parse(text: string): string;
  /** From the value kept to the text shown. */
  format(value: string): string;
  toWire(value: string): string;
  isValid(value: string): boolean;
  maxLength: number;
}

export const ENTRY_METHODS: Record<EntryMethod, EntryMethodDefinition> = {
  CREDIT_CARD: {
    parse(text) {
      const digits = text.replace(/\D/g, '');
      return digits.slice(0, 6) + digits.slice(6).slice(-4);
    },
    format: maskCardNumber,
    toWire: (digits) => `${digits.slice(0, 6)}*${digits.slice(6)}`,
    isValid: (digits) => digits.length === KEPT_DIGITS,
    maxLength: LONGEST_CARD_TEXT,
  },
  OCTOPUS: {
    parse: (text) => text,
    format: (value) => value,
    toWire: (value) => value,
    isValid: validateOctopusCardNumber,
    maxLength: 9,
  },
};

export interface EntryMethodValue {
  value: string;
  displayValue: string;
  isDirty: boolean;
}

export const entryMethodFieldFactory = (): EntryMethodValue => ({
  value: '',
  displayValue: '',
  isDirty: false,
});

export function mapEntryMethodValue(method: EntryMethod, text: string): EntryMethodValue {
  const value = ENTRY_METHODS[method].parse(readCode(text));
  return { value, displayValue: ENTRY_METHODS[method].format(value), isDirty: false };
}

/** A stored credit card number, "123456*7890", as it is shown: "1234 56** **** 7890". */
export function formatCardNumber(stored: string) {
  const [head = '', tail, ...more] = stored.split('*');
  if (tail === undefined || more.length > 0) return stored;
  const shownHead = head.length >= 6 ? `${head.slice(0, 4)} ${head.slice(4, 6)}**` : head;
  return `${shownHead} **** ${tail.replace(/\d{4}(?=\d)/g, '$& ')}`;
}
