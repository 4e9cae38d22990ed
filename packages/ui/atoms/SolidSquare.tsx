/*
 * Draws a coloured square. Its sides and fill come after the caller's style, which therefore
 * cannot replace them.
 */
import { View, type ViewProps } from 'react-native';
import { COLORS } from '../tokens/colors';

interface SolidSquareProps extends ViewProps {
  color?: string;
  size?: number;
}

export function SolidSquare({ color = COLORS.black, size = 15, style, ...viewProps }: SolidSquareProps) {
  return <View {...viewProps} style={[style, { width: size, height: size, backgroundColor: color }]} />;
}
