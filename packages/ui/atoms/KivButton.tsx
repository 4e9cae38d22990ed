/*
 * Centres a label in a touchable whose fill, border and text colours can each be given. When it is
 * disabled, the dimmed colour replaces the given fill and border, but style and textStyle still
 * have the last word.
 */
import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { colors } from '../tokens/legacyColors';
import { Touchable, type TouchableProps } from './Touchable';
import { Typography } from './Typography';

interface KivButtonProps extends Omit<TouchableProps, 'children'> {
  buttonLabel?: string;
  borderColor?: string;
  bgColor?: string;
  textColor?: string;
  textStyle?: StyleProp<TextStyle>;
}

/** A bordered button of fixed height. Unlike the pill button it takes colour values, not keys. */
export function KivButton({
  buttonLabel = '',
  borderColor = colors.theme.mainColor,
  bgColor = colors.theme.mainColor,
  textColor = colors.common.white,
  style,
  textStyle,
  disabled = false,
  ...props
}: KivButtonProps) {
  // The rest props come first, so they cannot undo the merged style. A disabled label is not given
  // textColor and keeps the colour that its text variant brings, unless textStyle sets one.
  return (
    <Touchable
      {...props}
      disabled={disabled}
      style={[styles.button, disabled ? styles.disabled : { borderColor, backgroundColor: bgColor }, style]}
    >
      <Typography variant="button3" style={[styles.label, !disabled && { color: textColor }, textStyle]}>
        {buttonLabel}
      </Typography>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: {
    height: 46,
    borderWidth: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
  },
  disabled: { borderColor: colors.theme.dimmedText, backgroundColor: colors.theme.dimmedText },
  label: { flexShrink: 1, textAlign: 'center' },
});
