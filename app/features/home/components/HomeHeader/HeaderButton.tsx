/*
 * Draws one icon button of the home header, with an optional count in a badge over its corner.
 */
import type { ImageKey } from '@tarvo/ui/assets/images';
import { Picture } from '@tarvo/ui/atoms/Picture';
import { Touchable } from '@tarvo/ui/atoms/Touchable';
import { Typography } from '@tarvo/ui/atoms/Typography';
import { useIsMonotone } from '@tarvo/ui/hooks/useIsMonotone';
import { COLORS, MONOCHROME_COLORS } from '@tarvo/ui/tokens/colors';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { StyleSheet, View } from 'react-native';

interface HeaderButtonProps {
  icon: ImageKey;
  size: number;
  /**
   * Goes to screen readers only; the button itself shows no text besides the badge.
   */
  label: string;
  /**
   * Zero, or leaving it out, draws no badge.
   */
  badge?: number;
  onPress(): void;
  testID: string;
}

export function HeaderButton({ icon, size, label, badge = 0, onPress, testID }: HeaderButtonProps) {
  // Only the badge follows the monotone setting; the icon keeps its white tint in both palettes.
  const { yellow } = useIsMonotone() ? MONOCHROME_COLORS : COLORS;
  return (
    <Touchable aria-label={label} onPress={onPress} style={styles.button} testID={testID}>
      <Picture name={icon} size={size} tint={COLORS.white} />
      {badge !== 0 && (
        <View style={[styles.badge, { backgroundColor: yellow }]}>
          <Typography variant="personaTitle">{badge}</Typography>
        </View>
      )}
    </Touchable>
  );
}

/**
 * Height 22 with radius 11 makes a circle at the minimum width, and longer counts stretch it into
 * a pill.
 */
const styles = StyleSheet.create({
  button: { width: 46, height: 44, alignItems: 'center', justifyContent: 'center' },
  badge: {
    position: 'absolute',
    top: -2,
    right: -3,
    minWidth: 22,
    height: 22,
    paddingHorizontal: SPACINGS.c02,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 11,
  },
});
