import { debugLogger } from '../logging/debugLogger';
import { MINUTE_MS } from './units';
import { inHomeZone } from './zones';

const debug = debugLogger('tarvo:core:utils:date');

/**
 * Keeps a booking's times in step with the clock: whatever has fallen behind `earliest` moves on by one step,
 * and the pick-up moves with the drop-off. What does not move is returned as the same object.
 */
export function getDropOffAndPickUpDates(
  dropOff: Date,
  pickUp: Date,
  minimumDropOff: Date,
  earliest: Date,
  step: number,
): [dropOff: Date, pickUp: Date, minimumDropOff: Date] {
  const isBetweenSteps = inHomeZone().minute() % step > 0;
  const isInTime = (date: Date) => date > earliest || (isBetweenSteps && date >= earliest);
  const oneStepOn = (date: Date) => new Date(date.getTime() + step * MINUTE_MS);
  const report = (outcome: string) => debug(outcome, { dropOff, pickUp, minimumDropOff, earliest });

  if (isInTime(minimumDropOff)) {
    report('The booking times are still in time');
    return [dropOff, pickUp, minimumDropOff];
  }
  if (isInTime(dropOff)) {
    report('The minimum drop-off moves on');
    return [dropOff, pickUp, oneStepOn(minimumDropOff)];
  }
  report('All booking times move on');
  return [oneStepOn(dropOff), oneStepOn(pickUp), oneStepOn(minimumDropOff)];
}
