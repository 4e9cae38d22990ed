import type { AnimationObject } from 'lottie-react-native';
import type { ComponentType } from 'react';
import type { ViewProps } from 'react-native';

/** A Lottie file that ships with the app, and is read only when it is played. */
export interface AnimationSource {
  width: number;
  height: number;
  load(): Promise<{ default: AnimationObject }>;
}

export interface AnimationPlayerProps extends Omit<ViewProps, 'children'> {
  source: AnimationSource;
  autoPlay: boolean;
  loop: boolean;
}

/** Plays the animation, whole and centred, in the box that `style` gives. */
export type AnimationPlayerComponent = ComponentType<AnimationPlayerProps>;
