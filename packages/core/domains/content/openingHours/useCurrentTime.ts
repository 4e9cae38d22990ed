import { MINUTE_MS } from '../../../dates/units';
import { useClock } from '../../../dates/useClock';
import { currentTime } from './openingHours';

const currentMinute = () => Math.floor(currentTime() / MINUTE_MS) * MINUTE_MS;

/** The time for what a screen says of opening hours. */
export const useCurrentTime = () => useClock(currentMinute);
