/*
 * Stacks a picture, a heading and an optional description in one view, with each part's style open
 * to change. The remaining view props go to the outer view.
 */
import {
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewProps,
  type ViewStyle,
} from 'react-native';
import type { ImageKey } from '../assets/images';
import { Picture } from '../atoms/Picture';
import { Typography } from '../atoms/Typography';
import { SPACINGS } from '../tokens/spacings';
import type { TextVariant } from '../tokens/textStyles';

interface ImageContentViewProps extends ViewProps {
  image: ImageKey;
  imageStyle?: StyleProp<ViewStyle>;
  /**
   * The heading is rendered even without a title, so its top margin still takes up room.
   */
  title?: string;
  titleVariant?: TextVariant;
  titleStyle?: StyleProp<TextStyle>;
  /**
   * An empty description is dropped together with its margin.
   */
  description?: string;
  descriptionVariant?: TextVariant;
  descriptionStyle?: StyleProp<TextStyle>;
  /**
   * Centres the parts within the box, on both axes. The lines of text are centred in any case, but
   * without this the picture stays at the start edge unless a style moves it.
   */
  isCenterAligned?: boolean;
}

/** The body of every empty state or notice: an illustration, a title and a description. */
export function ImageContentView({
  image,
  imageStyle,
  title,
  titleVariant = 'header3',
  titleStyle,
  description,
  descriptionVariant = 'body2',
  descriptionStyle,
  isCenterAligned = false,
  style,
  ...viewProps
}: ImageContentViewProps) {
  // The caller's styles come last in each list, so they win over the defaults, the centring
  // included.
  return (
    <View {...viewProps} style={[isCenterAligned && styles.centred, style]}>
      <Picture name={image} style={imageStyle} />
      <Typography role="heading" variant={titleVariant} style={[styles.title, titleStyle]}>
        {title}
      </Typography>
      {Boolean(description) && (
        <Typography variant={descriptionVariant} style={[styles.description, descriptionStyle]}>
          {description}
        </Typography>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  centred: { alignItems: 'center', justifyContent: 'center' },
  title: { marginTop: SPACINGS.c32, textAlign: 'center' },
  description: { marginTop: SPACINGS.c08, textAlign: 'center' },
});
