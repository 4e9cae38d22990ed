/*
 * Draws the sort options as a menu of pressable rows. A press reports the row's index, and the
 * caller looks up the option and decides what follows. Nothing marks the current choice here.
 */
import { isAndroid } from '@tarvo/core/device/platform';
import { screenReader } from '@tarvo/platform/screenReader';
import { Pressable, StyleSheet, View } from 'react-native';
import { Typography } from '../../atoms/Typography';
import { COLORS } from '../../tokens/colors';
import { SPACINGS } from '../../tokens/spacings';

export interface SortOption {
  /** Already translated. */
  label: string;
  /**
   * Used as the React key, so it must be unique in the list.
   */
  value: string;
}

interface SortListProps {
  options: readonly SortOption[];
  /**
   * Set on each row, so the rows are as wide as the caller asks whatever the length of their
   * labels.
   */
  width: number;
  /**
   * The index refers to `options` in the order passed in.
   */
  onSelect(index: number): void;
}

export function SortList({ options, width, onSelect }: SortListProps) {
  return (
    <View role="menu" style={[styles.list, isAndroid() && styles.roomBelow]}>
      {options.map(({ label, value }, index) => (
        <Pressable
          key={value}
          role={screenReader.knownRole('menuitem')}
          onPress={() => onSelect(index)}
          style={({ pressed }) => [styles.row, { width }, pressed && styles.pressed]}
        >
          <Typography variant="chips1">{label}</Typography>
        </Pressable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { alignItems: 'flex-start', borderRadius: 10, overflow: 'hidden' },
  roomBelow: { paddingBottom: SPACINGS.c05 },
  row: { padding: SPACINGS.c15 },
  pressed: { backgroundColor: COLORS.lightGray },
});
