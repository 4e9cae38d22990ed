import { clamp } from 'es-toolkit';

export const VISIBLE_DOTS = 8;
/** The current dot stays this far from an edge behind which more dots lie. */
const EDGE_ROOM = 2;

/** The window of visible dots is told by its first one. It moves no further than the current dot needs. */
export function slideWindow(first: number, currentIndex: number, length: number) {
  const needed = clamp(first, currentIndex + EDGE_ROOM - (VISIBLE_DOTS - 1), currentIndex - EDGE_ROOM);
  return clamp(needed, 0, Math.max(0, length - VISIBLE_DOTS));
}

export const windowAround = (currentIndex: number, length: number) =>
  slideWindow(currentIndex, currentIndex, length);

/** Dots shrink towards an edge behind which more lie. */
export function dotSize(index: number, first: number, length: number) {
  const last = first + VISIBLE_DOTS - 1;
  const fromEdge = Math.min(
    first > 0 ? index - first : EDGE_ROOM,
    last < length - 1 ? last - index : EDGE_ROOM,
  );
  return 4 + 2 * clamp(fromEdge, 0, EDGE_ROOM);
}
