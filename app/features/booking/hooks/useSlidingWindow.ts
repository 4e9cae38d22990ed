import { getDropOffAndPickUpDates } from '@tarvo/core/dates/getDropOffAndPickUpDates';
import type { Stay } from '@tarvo/core/domains/booking/bookingWindow';
import { isEqual } from 'es-toolkit';
import { useEffect, useEffectEvent, useState } from 'react';

const TICK_MS = 1000;

interface SlidingWindowOptions {
  stay: Stay;
  /** Given the later stay, when the clock has caught up with its entry. */
  onMove(stay: Stay): void;
  /** Adjusts each single step. */
  adjust?(moved: Stay, before: Stay): Stay;
  stepMinutes: number;
  getMinDate(): Date;
  getMaxDate(minDate: Date): Date;
  /** The bounds move by whole steps, and are not read afresh. */
  isStepwise?: boolean;
}

/** The bounds of an entry picker, kept in step with the clock. Redraws only when something moves. */
export function useSlidingWindow({
  stay,
  onMove,
  adjust = (moved) => moved,
  stepMinutes,
  getMinDate,
  getMaxDate,
  isStepwise,
}: SlidingWindowOptions) {
  const boundsFrom = (minDate: Date) => ({ minDate, maxDate: getMaxDate(minDate) });
  const [bounds, setBounds] = useState(() => boundsFrom(getMinDate()));

  const tick = useEffectEvent(() => {
    const earliest = getMinDate();
    let moved = { stay, minDate: bounds.minDate };
    // Whoever left the page open overnight finds it many steps behind.
    for (let isBehind = true; isBehind; ) {
      const before = moved;
      const [entryDate, exitDate, minDate] = getDropOffAndPickUpDates(
        before.stay.entryDate,
        before.stay.exitDate,
        before.minDate,
        earliest,
        stepMinutes,
      );
      const hasMoved = entryDate !== before.stay.entryDate;
      moved = { stay: hasMoved ? adjust({ entryDate, exitDate }, before.stay) : before.stay, minDate };
      isBehind = minDate !== before.minDate;
    }
    const newBounds = boundsFrom(isStepwise ? moved.minDate : earliest);
    if (moved.minDate !== bounds.minDate && !isEqual(newBounds, bounds)) setBounds(newBounds);
    if (moved.stay !== stay) onMove(moved.stay);
  });

  useEffect(() => {
    const timer = setInterval(() => tick(), TICK_MS);
    return () => clearInterval(timer);
  }, []);

  return bounds;
}
