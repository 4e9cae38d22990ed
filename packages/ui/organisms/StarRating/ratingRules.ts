import { clamp } from 'es-toolkit';
import { SPACINGS } from '../../tokens/spacings';

export const ROW_PADDING = SPACINGS.c24;

/** The star under a point of the row; none while the row has no room for stars. */
export function ratingAt(x: number, rowWidth: number, max: number) {
  const inner = rowWidth - 2 * ROW_PADDING;
  return inner > 0 ? clamp(Math.ceil(((x - ROW_PADDING) / inner) * max), 1, max) : undefined;
}

/** Dragging from one star to the far left is how a rating is cleared. */
export const ratingAfterDrag = (dragged: number, before: number) =>
  dragged === 1 && before === 1 ? 0 : dragged;
