import type { PriceBreakdownItem, ValetParkingInfo } from '@tarvo/api/records';
import { sumBy } from 'es-toolkit';
import { addHours } from '../../dates/arithmetic';
import type { Translate } from '../../language/useSprintfTranslation';
import { priceText } from '../booking/receiptParts';

export interface ServiceRow {
  title: string;
  /** Absent while nobody knows it. */
  amount?: number;
}

export const isCarWashAllowed = (dropOff: Date, pickUp: Date) => pickUp >= addHours(dropOff, 72);

/** Positive, whichever sign the server gives it. A row that is not flagged may be known by its `description`. */
export function discountOf(breakdown: PriceBreakdownItem[] = [], description?: string) {
  const row =
    breakdown.find(({ isDiscount }) => isDiscount === true) ??
    breakdown.find(({ unitDescription }) => unitDescription === description);
  return Math.abs(row?.unitPrice ?? 0);
}

export function chargesOf(info: ValetParkingInfo, carWash: boolean, discount: number) {
  const names = info.valetServiceDesc;
  const services: ServiceRow[] = [
    { title: names.valetParkingService, amount: info.valetParkingFee },
    ...(carWash ? [{ title: names.carWash, amount: info.carWashFee }] : []),
    ...(discount > 0 ? [{ title: names.discount, amount: -discount }] : []),
  ];
  const sum = sumBy(services, ({ amount }) => amount ?? Number.NaN);
  // To the cent, since a sum of fractions would show its binary remainder.
  return { services, totalAmount: Number.isNaN(sum) ? undefined : Math.round(sum * 100) / 100 };
}

/** "VMC$80", "- VMC$50", or "VMC$--" for an amount that is missing. */
export function moneyText(t: Translate, amount?: number | null, currency = t('generic_currency_vmc')) {
  if (typeof amount !== 'number')
    return currency + t('generic_vmc_currency_symbol_with_price', t('generic_empty_value_placeholder'));
  return `${amount < 0 ? '- ' : ''}${currency}${priceText(t, Math.abs(amount))}`;
}

export const addOnText = (t: Translate, carWash?: boolean) =>
  t(carWash ? 'valet_parking_booking_summary_car_wash' : 'generic_empty_value_placeholder');
