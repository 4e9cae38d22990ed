/*
 * Lays out a touchable row with an optional picture at each end and the content between them. A
 * string is wrapped in a text that takes the variant and the text style; those two props have no
 * effect on other content.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import type { ImageKey } from '../assets/images';
import type { TextVariant } from '../tokens/textStyles';
import { Picture } from './Picture';
import { Touchable, type TouchableProps } from './Touchable';
import { Typography } from './Typography';

interface ImageTextButtonProps extends Omit<TouchableProps, 'children'> {
  /** A text takes the free width; an element is drawn as it is. */
  children?: ReactNode;
  textVariant?: TextVariant;
  textStyle?: StyleProp<TextStyle>;
  leftImage?: ImageKey;
  leftImageStyle?: StyleProp<ViewStyle>;
  rightImage?: ImageKey;
  rightImageStyle?: StyleProp<ViewStyle>;
}

export function ImageTextButton({
  children,
  textVariant = 'button1',
  textStyle,
  leftImage,
  leftImageStyle,
  rightImage,
  rightImageStyle,
  style,
  ...props
}: ImageTextButtonProps) {
  // The style is kept out of the rest props so that it can be merged with the row. Left among
  // them, it would replace the row's direction and alignment.
  return (
    <Touchable style={[styles.row, style]} {...props}>
      {leftImage && <Picture name={leftImage} size={30} style={leftImageStyle} />}
      {typeof children === 'string' ? (
        <Typography variant={textVariant} style={[styles.text, textStyle]}>
          {children}
        </Typography>
      ) : (
        children
      )}
      {rightImage && <Picture name={rightImage} size={44} style={rightImageStyle} />}
    </Touchable>
  );
}

/**
 * Growing pushes the right picture to the far end, and shrinking lets a long text give way to it.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  text: { flexGrow: 1, flexShrink: 1 },
});
