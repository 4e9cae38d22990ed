/*
 * Plays the loading dots unless another name is given; a caller's props override the loading role.
 */
import { useLoadingRole } from '../hooks/useLoadingRole';
import { Animation, type AnimationProps } from './Animation';

export function LoadingAnimation({ size = 60, ...props }: Partial<AnimationProps>) {
  return <Animation name="loading_dot" size={size} {...useLoadingRole()} {...props} />;
}
