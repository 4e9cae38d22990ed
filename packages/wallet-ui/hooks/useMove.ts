import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';

/**
 * Gives the function for a step that leads to another screen, or opens the camera, after a wait. It is taken only while
 * the page is in front: later if the user returns to it, and never once they have left it.
 */
export function useMove() {
  const isFocused = useIsFocused();
  const [move, setMove] = useState<() => void>();

  useEffect(() => {
    if (!isFocused || !move) return;
    setMove(undefined);
    move();
  }, [isFocused, move]);

  return (nextMove: () => void) => setMove(() => nextMove);
}
