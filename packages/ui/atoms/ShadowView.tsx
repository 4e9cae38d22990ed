import { View, type ViewProps } from 'react-native';
import { COLORS } from '../tokens/colors';
import { type Shadow, shadow } from '../tokens/shadow';

export interface ShadowViewProps extends ViewProps, Shadow {
  /** How high the view floats; it sets the blur of a shadow that is given no `radius`. */
  elevation?: number;
}

export function ShadowView({
  offset,
  opacity,
  color,
  elevation = 3,
  radius = elevation + 1,
  style,
  ...props
}: ShadowViewProps) {
  const boxShadow = shadow({ offset, opacity, color, radius });
  return <View {...props} style={[{ backgroundColor: COLORS.white, boxShadow }, style]} />;
}
