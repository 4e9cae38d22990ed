/*
 * Draws the location options as a horizontally scrolling row of pills, and a matching pair of
 * placeholders for the time before the options are known. The pills hold no selection of their
 * own: a tap reports the option's value, and the parent answers with a new selectedValue.
 */
import { Picture } from '@tarvo/ui/atoms/Picture';
import { Touchable } from '@tarvo/ui/atoms/Touchable';
import { Typography } from '@tarvo/ui/atoms/Typography';
import { SkeletonPlaceholder } from '@tarvo/ui/molecules/SkeletonPlaceholder';
import { COLORS } from '@tarvo/ui/tokens/colors';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { NearbyOption } from '../../hooks/useNearbyOptions';

interface NearbyOptionPillsProps {
  options: readonly NearbyOption[];
  /**
   * Compared with the value and not the label, so options that share a value are highlighted
   * together.
   */
  selectedValue: string;
  onSelect(value: string): void;
}

/**
 * tintColor is taken out of the option's style because Picture receives it as a separate prop,
 * while the remaining style is passed on as it is. The empty default lets an option without a
 * style be destructured.
 */
export function NearbyOptionPills({ options, selectedValue, onSelect }: NearbyOptionPillsProps) {
  return (
    <ScrollView
      role="tablist"
      horizontal
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={styles.row}
    >
      {options.map(({ label, value, icon, style: { tintColor, ...iconStyle } = {} }) => (
        // Two flights may share a gate, and so a value.
        <Touchable
          key={value + label}
          role="tab"
          aria-selected={value === selectedValue}
          onPress={() => onSelect(value)}
          style={[styles.pill, value === selectedValue && styles.selected]}
        >
          <Picture name={icon} size={16} tint={tintColor} style={iconStyle} />
          <Typography variant="chips1" numberOfLines={1}>
            {label}
          </Typography>
        </Touchable>
      ))}
    </ScrollView>
  );
}

/**
 * Uses the same row style, height and corner radius as the real pills, so the content below does
 * not jump when they replace it.
 */
export function NearbyOptionSkeletons() {
  return (
    <View style={styles.row}>
      <SkeletonPlaceholder width={100} height={30} style={styles.round} />
      <SkeletonPlaceholder width={80} height={30} style={styles.round} />
    </View>
  );
}

/**
 * A radius of 15 is half the height of 30, which gives fully round ends. The selected style sets
 * the border as well, since the dark blue outline would otherwise remain around the yellow fill.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: SPACINGS.c08, paddingHorizontal: SPACINGS.c20 },
  round: { borderRadius: 15 },
  pill: {
    height: 30,
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACINGS.c08,
    paddingHorizontal: SPACINGS.c12,
    borderRadius: 15,
    borderWidth: 1,
    borderColor: COLORS.darkBlue,
    backgroundColor: COLORS.white,
  },
  selected: { borderColor: COLORS.yellow, backgroundColor: COLORS.yellow },
});
