/*
 * Puts a round dot before a label that may wrap, and passes other view props on to the row.
 */
import { Typography } from '@tarvo/ui/atoms/Typography';
import { COLORS } from '@tarvo/ui/tokens/colors';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { StyleSheet, View, type ViewProps } from 'react-native';

/**
 * Half of it is the corner radius, 5 for a size of 10, which makes the square a circle.
 */
export const DOT_SIZE = 10;

export function DateLabel({ children, style, ...props }: ViewProps) {
  return (
    <View {...props} style={[styles.row, style]}>
      <View style={styles.dot} />
      <Typography variant="header5" style={styles.text}>
        {children}
      </Typography>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: SPACINGS.c10 },
  dot: { width: DOT_SIZE, height: DOT_SIZE, borderRadius: DOT_SIZE / 2, backgroundColor: COLORS.darkBlue },
  text: { flexShrink: 1 },
});
