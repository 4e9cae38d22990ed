/*
 * Puts a picture, 24 by 24 unless told otherwise, inside a touchable with a fixed touch margin.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import type { ImageKey } from '../assets/images';
import { SPACINGS } from '../tokens/spacings';
import { Picture } from './Picture';
import { Touchable, type TouchableProps } from './Touchable';

interface ImageButtonProps extends Omit<TouchableProps, 'children'> {
  source: ImageKey;
  width?: number;
  height?: number;
  imageStyle?: StyleProp<ViewStyle>;
  'aria-label': string;
}

export function ImageButton({ source, width = 24, height = 24, imageStyle, ...props }: ImageButtonProps) {
  // The props follow the margin, so a caller's hitSlop replaces it. imageStyle follows width and
  // height, so its sides win over theirs.
  return (
    <Touchable hitSlop={SPACINGS.c10} {...props}>
      <Picture name={source} style={[{ width, height }, imageStyle]} />
    </Touchable>
  );
}
