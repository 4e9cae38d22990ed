/*
 * Lists the car parks with their daily rates and prices a stay in one of them. A term's wire times
 * become a length in days, which is rounded up and multiplied by the rate of the product that its
 * code names. Which car parks are full is kept apart, as state that can change while the sandbox
 * runs.
 */
import { DAY_MS } from '../../frame/airportClock';
import { ApiFailure } from '../../frame/envelope';
import type { Translated } from '../../frame/languages';
import { defineState } from '../../frame/state';
import { momentOf } from './wireTime';

export const CURRENCY = 'VMC';

interface Product {
  code: string;
  /** For each started day. Whole, since the payment form rounds. */
  dailyFee: number;
  name: Translated;
}

// The word joiners keep a narrow card from breaking the Japanese names inside their brackets.
export const PRODUCTS: Product[] = [
  {
    code: 'P4I',
    dailyFee: 160,
    name: [
      'Car Park 4 (Indoor)',
      '四號停車場（室內）',
      '四号停车场（室内）',
      '第4駐車場（屋\u2060内）',
      '제4주차장(실내)',
    ],
  },
  {
    code: 'P4O',
    dailyFee: 120,
    name: [
      'Car Park 4 (Outdoor)',
      '四號停車場（露天）',
      '四号停车场（露天）',
      '第4駐車場（屋\u2060外）',
      '제4주차장(실외)',
    ],
  },
  { code: 'CP1', dailyFee: 200, name: ['Car Park 1', '一號停車場', '一号停车场', '第1駐車場', '제1주차장'] },
  { code: 'CP3', dailyFee: 140, name: ['Car Park 3', '三號停車場', '三号停车场', '第3駐車場', '제3주차장'] },
  {
    code: 'NVI',
    dailyFee: 130,
    name: [
      'Nuvora Car Park (Indoor)',
      'Nuvora 室內停車場',
      'Nuvora 室内停车场',
      'Nuvora 屋内駐車場',
      'Nuvora 주차장(실내)',
    ],
  },
  {
    code: 'NVO',
    dailyFee: 100,
    name: [
      'Nuvora Car Park (Outdoor)',
      'Nuvora 露天停車場',
      'Nuvora 露天停车场',
      'Nuvora 屋外駐車場',
      'Nuvora 주차장(실외)',
    ],
  },
  { code: 'CP5', dailyFee: 90, name: ['Car Park 5', '五號停車場', '五号停车场', '第5駐車場', '제5주차장'] },
];

/**
 * Holds codes, not products, and replacing the list is enough to fill or empty a car park.
 */
export const fullProducts = defineState(() => ({ codes: ['CP5'] }));

/** A car park for a period. */
export interface Term {
  entryDateTime: string;
  exitDateTime: string;
  parkingLocation: string;
}

/**
 * The code must match exactly, including its case.
 */
export function productOf({ parkingLocation }: Term) {
  const product = PRODUCTS.find(({ code }) => code === parkingLocation);
  if (!product) throw new ApiFailure(400, `There is no car park ${parkingLocation}`);
  return product;
}

/**
 * May be a fraction, and is zero or less when the exit is not after the entry.
 */
export const daysOf = (term: Term) => (momentOf(term.exitDateTime) - momentOf(term.entryDateTime)) / DAY_MS;

/**
 * A started day counts in full: 3 days and 1 hour in P4I cost 4 * 160 = 640.
 */
export const feeOf = (term: Term) => Math.ceil(daysOf(term)) * productOf(term).dailyFee;
