/*
 * Draws one row of text between two optional icons, with a thin line below it. Plain text and a
 * ready-made element are alternatives for the middle, and both take the width the icons leave.
 * Without a handler the row is disabled and carries no button role.
 */
import type { ReactElement } from 'react';
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { ImageKey } from '../assets/images';
import { Picture } from '../atoms/Picture';
import { Typography } from '../atoms/Typography';
import { COLORS } from '../tokens/colors';
import { SPACINGS } from '../tokens/spacings';

interface InfoRowProps {
  leftIcon?: ImageKey;
  text: string;
  /** Drawn in place of `text`. */
  richText?: ReactElement;
  rightIcon?: ImageKey;
  /**
   * May hold a tint besides the box styles.
   */
  rightIconStyle?: StyleProp<ViewStyle & { tintColor?: string }>;
  onPress?(): void;
  testID?: string;
}

/** One line of facts on a detail screen. */
export function InfoRow({
  leftIcon,
  text,
  richText,
  rightIcon,
  rightIconStyle,
  onPress,
  testID,
}: InfoRowProps) {
  // The picture takes its tint as a prop, so the colour is parted from the box styles first.
  // Flattening lets it be found in a nested list of styles too, where a later entry wins; a
  // missing style flattens to undefined, hence the empty object.
  const { tintColor, ...rightIconBox } = StyleSheet.flatten(rightIconStyle) ?? {};

  return (
    <Pressable
      role={onPress && 'button'}
      disabled={!onPress}
      onPress={onPress}
      testID={testID}
      style={styles.row}
    >
      {leftIcon && <Picture name={leftIcon} size={30} style={styles.icon} />}
      {richText ? (
        <View style={styles.content}>{richText}</View>
      ) : (
        <Typography variant="button5" style={[styles.content, styles.text]}>
          {text}
        </Typography>
      )}
      {rightIcon && (
        <Picture name={rightIcon} size={30} tint={tintColor} style={[styles.icon, rightIconBox]} />
      )}
    </Pressable>
  );
}

/**
 * Items align to the top, so the icons stay beside the first line when the text wraps. The zero
 * `minWidth` lets long content shrink to the room left instead of pushing the end icon out.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    borderBottomWidth: 0.5,
    borderBottomColor: COLORS.separatorGray,
  },
  icon: { marginTop: SPACINGS.c10 },
  content: { flex: 1, minWidth: 0, marginVertical: SPACINGS.c15 },
  text: { marginStart: SPACINGS.c12, marginEnd: SPACINGS.c08 },
});
