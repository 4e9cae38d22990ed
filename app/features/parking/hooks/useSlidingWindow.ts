import { getDropOffAndPickUpDates } from '@tarvo/core/dates/getDropOffAndPickUpDates';
import type { Stay } from '@tarvo/core/parking/bookingWindow';
import { isEqual } from 'es-toolkit';
import { useEffect, useEffectEvent, useState } from 'react';

const TICK_MS = 1000;

interface SlidingWindowOptions {
  stay: Stay;
  /** Given the stay one step later, when the clock has caught up with its entry. */
  onMove(stay: Stay): void;
  stepMinutes: number;
  getMinDate(): Date;
  getMaxDate(): Date;
}

/** The bounds of an entry picker, kept in step with the clock. Redraws only when something moves. */
export function useSlidingWindow({
  stay,
  onMove,
  stepMinutes,
  getMinDate,
  getMaxDate,
}: SlidingWindowOptions) {
  const readBounds = () => ({ minDate: getMinDate(), maxDate: getMaxDate() });
  const [bounds, setBounds] = useState(readBounds);

  const tick = useEffectEvent(() => {
    const current = readBounds();
    const [entryDate, exitDate, minDate] = getDropOffAndPickUpDates(
      stay.entryDate,
      stay.exitDate,
      bounds.minDate,
      current.minDate,
      stepMinutes,
    );
    if (minDate !== bounds.minDate && !isEqual(current, bounds)) setBounds(current);
    if (entryDate !== stay.entryDate) onMove({ entryDate, exitDate });
  });

  useEffect(() => {
    const timer = setInterval(() => tick(), TICK_MS);
    return () => clearInterval(timer);
  }, []);

  return bounds;
}
