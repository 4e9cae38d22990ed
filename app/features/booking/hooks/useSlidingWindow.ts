import { getDropOffAndPickUpDates } from '@tarvo/core/dates/getDropOffAndPickUpDates';
import type { Stay } from '@tarvo/core/domains/booking/bookingWindow';
import { isEqual } from 'es-toolkit';
import { useEffect, useEffectEvent, useState } from 'react';

const TICK_MS = 1000;

interface SlidingWindowOptions {
  stay: Stay;
  /** Given the stay one step later, when the clock has caught up with its entry. */
  onMove(stay: Stay): void;
  stepMinutes: number;
  getMinDate(): Date;
  getMaxDate(minDate: Date): Date;
  /** The bounds move one step a tick, so that the stay catches up with them after a long pause. */
  isStepwise?: boolean;
}

/** The bounds of an entry picker, kept in step with the clock. Redraws only when something moves. */
export function useSlidingWindow({
  stay,
  onMove,
  stepMinutes,
  getMinDate,
  getMaxDate,
  isStepwise,
}: SlidingWindowOptions) {
  const boundsFrom = (minDate: Date) => ({ minDate, maxDate: getMaxDate(minDate) });
  const [bounds, setBounds] = useState(() => boundsFrom(getMinDate()));

  const tick = useEffectEvent(() => {
    const earliest = getMinDate();
    const [entryDate, exitDate, minDate] = getDropOffAndPickUpDates(
      stay.entryDate,
      stay.exitDate,
      bounds.minDate,
      earliest,
      stepMinutes,
    );
    const moved = boundsFrom(isStepwise ? minDate : earliest);
    if (minDate !== bounds.minDate && !isEqual(moved, bounds)) setBounds(moved);
    if (entryDate !== stay.entryDate) onMove({ entryDate, exitDate });
  });

  useEffect(() => {
    const timer = setInterval(() => tick(), TICK_MS);
    return () => clearInterval(timer);
  }, []);

  return bounds;
}
