import type { TranslationKey } from '@tarvo/i18n/keys';
import { zoneOffset } from '../../../dates/zoneOffset';
import { padZeros } from '../../../text/formatting';

/** How the clocks of the compared zone stand to those of the standard one: a text's key and its "H:mm". */
export function getTimeDifference(
  standardZone: string,
  compareZone: string,
): { key: TranslationKey; amount?: string } | undefined {
  const now = Date.now();
  const lead = zoneOffset(compareZone, now) - zoneOffset(standardZone, now);
  if (Number.isNaN(lead)) return undefined;
  if (lead === 0) return { key: 'flight_details_travel_tips_time_difference_equal' };

  const minutes = Math.abs(lead);
  const direction = lead > 0 ? 'ahead' : 'behind';
  return {
    key: `flight_details_travel_tips_time_difference_${direction}_${minutes === 60 ? 'singular' : 'plural'}`,
    amount: `${Math.floor(minutes / 60)}:${padZeros(minutes % 60, 2)}`,
  };
}
