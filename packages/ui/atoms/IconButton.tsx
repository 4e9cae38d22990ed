/*
 * Puts a square picture inside a touchable and widens the touch area of a small one without
 * changing its layout.
 */
import type { ImageKey } from '../assets/images';
import { Picture } from './Picture';
import { Touchable, type TouchableProps } from './Touchable';

const COMFORTABLE_TARGET = 44;

interface IconButtonProps extends Omit<TouchableProps, 'children'> {
  source: ImageKey;
  size: number;
  tintColor?: string;
  /** An icon has no text that a screen reader could speak. */
  'aria-label': string;
}

export function IconButton({ source, size, tintColor, ...props }: IconButtonProps) {
  // A size of 20 gives (44 - 20) / 2 = 12 on each side, and from 44 upwards the margin is 0. A
  // caller's own hitSlop replaces it.
  return (
    <Touchable hitSlop={Math.max(0, (COMFORTABLE_TARGET - size) / 2)} {...props}>
      <Picture name={source} size={size} tint={tintColor} />
    </Touchable>
  );
}
