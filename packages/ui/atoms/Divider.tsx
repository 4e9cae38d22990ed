/*
 * Draws a line that stretches across its parent's cross axis; `width` becomes the view's height,
 * and `style` can override both.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { COLORS } from '../tokens/colors';

interface DividerProps {
  color?: string;
  /** The thickness of the line. */
  width?: number;
  style?: StyleProp<ViewStyle>;
}

export function Divider({ color = COLORS.separatorGray, width = 1, style }: DividerProps) {
  return <View style={[{ alignSelf: 'stretch', height: width, backgroundColor: color }, style]} />;
}
