/*
 * A rounded button that shows an icon and a label, or moving dots while it is loading. Loading
 * also blocks presses, and the label stays available to screen readers as `aria-label` when the
 * dots take its place.
 */
import { Pressable, type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import type { ImageKey } from '../assets/images';
import { COLORS } from '../tokens/colors';
import { SPACINGS } from '../tokens/spacings';
import { Animation } from './Animation';
import { Picture } from './Picture';
import { Typography } from './Typography';

interface HorizontalFillButtonProps {
  name: string;
  icon?: ImageKey;
  onPress?: () => void;
  /**
   * False blocks presses but leaves the look as it is; a dimmed look has to come from the caller's
   * styles.
   */
  isPressable?: boolean;
  isLoading?: boolean;
  buttonStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  /** The look while a finger is on the button. */
  onPressColor?: StyleProp<ViewStyle>;
  /**
   * Applies only while loading, and then outranks the background in `buttonStyle`.
   */
  loadingBackgroundColor?: string;
  testID?: string;
}

export function HorizontalFillButton({
  name,
  icon,
  onPress,
  isPressable = true,
  isLoading = false,
  buttonStyle,
  textStyle,
  onPressColor,
  loadingBackgroundColor,
  testID,
}: HorizontalFillButtonProps) {
  // Later styles win: `onPressColor` stands in for the default pressed style rather than adding to
  // it, and both override `buttonStyle`.
  return (
    <Pressable
      role="button"
      aria-label={name}
      aria-busy={isLoading}
      testID={testID}
      disabled={!isPressable || isLoading}
      onPress={() => onPress?.()}
      style={({ pressed }) => [
        styles.button,
        buttonStyle,
        pressed && isPressable && (onPressColor ?? styles.pressed),
        isLoading && loadingBackgroundColor !== undefined && { backgroundColor: loadingBackgroundColor },
      ]}
    >
      {isLoading ? (
        <Animation name="loading_dot" style={styles.dots} />
      ) : (
        <>
          {icon && <Picture name={icon} size={30} />}
          <Typography variant="button1" style={[styles.label, textStyle]}>
            {name}
          </Typography>
        </>
      )}
    </Pressable>
  );
}

/**
 * The button's height is fixed at 42, so the dots, 60 high, do not make it grow when loading
 * starts.
 */
const styles = StyleSheet.create({
  button: {
    height: 42,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: SPACINGS.c16,
    paddingVertical: SPACINGS.c08,
    borderRadius: 20,
    backgroundColor: COLORS.white,
  },
  pressed: { backgroundColor: COLORS.yellow },
  dots: { width: 60, height: 60 },
  label: { flexShrink: 1, textAlign: 'center' },
});
