/*
 * Turns touches on the star row into ratings. A drag previews through dragRating and commits at
 * its end, while taps and star presses commit directly.
 */
import { useRef, useState } from 'react';
import { Gesture } from 'react-native-gesture-handler';
import { useLayout } from '../../hooks/useLayout';
import { ratingAfterDrag, ratingAt } from './ratingRules';

interface StarGestureOptions {
  rating: number;
  max: number;
  canTap: boolean;
  canDrag: boolean;
  onCommit(rating: number): void;
}

export function useStarGestures({ rating, max, canTap, canDrag, onCommit }: StarGestureOptions) {
  const [row, onRowLayout] = useLayout();
  const [dragRating, setDragRating] = useState<number>();
  const isDragging = useRef(false);
  // Before layout the width counts as 0, ratingAt gives undefined and the current rating stands
  // in.
  const ratingUnder = (x: number) => ratingAt(x, row?.width ?? 0, max) ?? rating;

  const tap = Gesture.Tap()
    .enabled(canTap)
    .runOnJS(true)
    .onEnd(({ x }, isComplete) => isComplete && onCommit(ratingUnder(x)));

  // Updates leave rating alone, so at the end it is still the value from before the drag, as
  // ratingAfterDrag needs.
  const drag = Gesture.Pan()
    .enabled(canDrag)
    .runOnJS(true)
    .onUpdate(({ x }) => {
      isDragging.current = true;
      setDragRating(ratingUnder(x));
    })
    .onEnd(({ x }, isComplete) => isComplete && onCommit(ratingAfterDrag(ratingUnder(x), rating)))
    .onFinalize(() => {
      // Also runs for a cancelled drag, which puts the committed rating back on show.
      setDragRating(undefined);
      // A browser ends a drag with a click on the star where it began, in the same turn.
      setTimeout(() => {
        isDragging.current = false;
      });
    });

  function pressStar(star: number) {
    if (!isDragging.current) onCommit(star);
  }

  return { shownRating: dragRating ?? rating, tap, drag, pressStar, onRowLayout };
}
