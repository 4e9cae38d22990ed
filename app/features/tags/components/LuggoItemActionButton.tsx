/*
 * A compact text button with an optional icon on either side, used for the action rows of a tag
 * card. Colours are resolved here, so that the disabled state overrides what the caller asked for.
 */
import type { ImageKey } from '@tarvo/ui/assets/images';
import { Picture } from '@tarvo/ui/atoms/Picture';
import { Touchable, type TouchableProps } from '@tarvo/ui/atoms/Touchable';
import { Typography } from '@tarvo/ui/atoms/Typography';
import { COLORS, type ColorKey } from '@tarvo/ui/tokens/colors';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { StyleSheet } from 'react-native';

const ICON_SIZE = 20;

interface LuggoItemActionButtonProps extends Omit<TouchableProps, 'children'> {
  text: string;
  textColor?: ColorKey;
  leftIcon?: ImageKey;
  leftIconTintColor?: string;
  rightIcon?: ImageKey;
  underline?: boolean;
}

export function LuggoItemActionButton({
  text,
  textColor = 'darkBlue',
  leftIcon,
  leftIconTintColor,
  rightIcon,
  underline = false,
  disabled,
  style,
  ...props
}: LuggoItemActionButtonProps) {
  // Stays undefined while enabled, so that the ?? below falls through to the caller's colours. A
  // failed status with a red icon and red text thus turns wholly gray when disabled.
  const gray = disabled ? COLORS.mediumGray : undefined;
  return (
    <Touchable disabled={disabled} style={[styles.row, style]} {...props}>
      {leftIcon && <Picture name={leftIcon} size={ICON_SIZE} tint={gray ?? leftIconTintColor} />}
      <Typography
        variant="chips1"
        numberOfLines={1}
        style={[styles.text, { color: gray ?? COLORS[textColor] }, underline && styles.underlined]}
      >
        {text}
      </Typography>
      {rightIcon && <Picture name={rightIcon} size={ICON_SIZE} tint={gray} style={styles.rightIcon} />}
    </Touchable>
  );
}

/**
 * Both the row and its text may shrink, which together with numberOfLines cuts a long label
 * instead of pushing the right icon out of the card.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: SPACINGS.c04, flexShrink: 1, maxWidth: '100%' },
  text: { flexShrink: 1 },
  underlined: { textDecorationLine: 'underline' },
  rightIcon: { marginLeft: SPACINGS.c16 },
});
