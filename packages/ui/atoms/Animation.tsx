import { AnimationPlayer } from '@tarvo/platform/animation';
import type { AnimationPlayerProps } from '@tarvo/platform/animation/types';
import { ANIMATIONS, type AnimationKey } from '../assets/animations';
import { type BoxProps, naturalBox } from '../assets/naturalBox';

export interface AnimationProps extends Partial<AnimationPlayerProps>, BoxProps {
  name: AnimationKey;
}

/** Plays an animation of the table in an endless loop, at its own size unless given another. */
export function Animation({
  name,
  source = ANIMATIONS[name](),
  size,
  width,
  height,
  style,
  ...props
}: AnimationProps) {
  const box = naturalBox(source, { size, width, height, style });
  return <AnimationPlayer source={source} autoPlay loop style={box} {...props} />;
}
