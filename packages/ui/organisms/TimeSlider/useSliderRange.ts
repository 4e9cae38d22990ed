import { useEffect, useRef, useState } from 'react';
import { rangeBetween, snapMinutesToStep, type Thumb, withThumbAt } from './sliderRules';

/** The slider's own range, which starts again whenever the snapped initial values change. */
export function useSliderRange(initialStart: number, initialEnd: number) {
  const one = snapMinutesToStep(initialStart);
  const other = snapMinutesToStep(initialEnd);
  const [range, setRange] = useState(() => rangeBetween(one, other));
  // Several steps of a drag may arrive before the next render.
  const latest = useRef(range);

  useEffect(() => {
    latest.current = rangeBetween(one, other);
    setRange(latest.current);
  }, [one, other]);

  function moveThumb(thumb: Thumb, minutes: number) {
    const moved = withThumbAt(latest.current, thumb, minutes);
    if (moved[thumb] === latest.current[thumb]) return;
    latest.current = moved;
    setRange(moved);
  }

  return { range, getLatest: () => latest.current, moveThumb };
}
