/*
 * Renders an outlined button with a centred title and an optional icon pinned to its right side.
 * One colour, picked from the disabled state, is shared by border and title, and a disabled button
 * also tints an icon that was given by name.
 */
import type { ImageKey } from '@tarvo/ui/assets/images';
import { Picture } from '@tarvo/ui/atoms/Picture';
import { Touchable } from '@tarvo/ui/atoms/Touchable';
import { Typography } from '@tarvo/ui/atoms/Typography';
import { COLORS } from '@tarvo/ui/tokens/colors';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';

/**
 * Serves as side padding and as the icon's right offset. The icon is positioned absolutely and so
 * ignores the padding, which is why it needs the same inset again.
 */
const SIDE = 17;

interface GenericActionButtonProps {
  title: string;
  onPress?(): void;
  isDisabled?: boolean;
  rightIcon?: ReactElement;
  /** Used when there is no `rightIcon`. */
  rightIconUri?: ImageKey;
  rightIconSize?: number;
}

export function GenericActionButton({
  title,
  onPress,
  isDisabled,
  rightIcon,
  rightIconUri,
  rightIconSize = 20,
}: GenericActionButtonProps) {
  // Stays undefined while the button is enabled: a named icon then gets no tint, and border and
  // title fall back to dark blue.
  const faded = isDisabled ? COLORS.black40 : undefined;
  const color = faded ?? COLORS.darkBlue;
  // A ready element wins over a name and is used as it is, without `rightIconSize` or the faded
  // tint. With neither given, both the icon box and the title's extra side margins are dropped.
  const icon =
    rightIcon ?? (rightIconUri && <Picture name={rightIconUri} size={rightIconSize} tint={faded} />);

  return (
    <Touchable
      activeOpacity={0.7}
      disabled={isDisabled}
      style={[styles.button, { borderColor: color }]}
      onPress={onPress}
    >
      <Typography variant="chatbotActionButton" style={[styles.label, icon && styles.besideIcon, { color }]}>
        {title}
      </Typography>
      {icon && <View style={styles.icon}>{icon}</View>}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: {
    minHeight: 39,
    justifyContent: 'center',
    paddingHorizontal: SIDE,
    paddingVertical: SPACINGS.c06,
    borderRadius: 30,
    borderWidth: 1,
  },
  label: { textAlign: 'center' },
  besideIcon: { marginHorizontal: SPACINGS.c24 },
  icon: { position: 'absolute', top: 0, right: SIDE, bottom: 0, justifyContent: 'center' },
});
