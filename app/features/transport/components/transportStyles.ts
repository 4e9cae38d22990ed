/*
 * Holds the row, column and fill styles shared by the transport rows and cards.
 */
import { COLORS } from '@tarvo/ui/tokens/colors';
import { SAFE_HAIRLINE_WIDTH } from '@tarvo/ui/tokens/hairline';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { StyleSheet } from 'react-native';

/**
 * Sets a top border only, so two stacked blocks have one line between them and not two.
 */
const rule = { borderTopWidth: SAFE_HAIRLINE_WIDTH, borderTopColor: COLORS.separatorGray };

/** Each block of a list draws the rule above itself. */
export const transportStyles = StyleSheet.create({
  listButton: {
    ...rule,
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACINGS.c10,
    padding: SPACINGS.c12,
  },
  infoBody: { ...rule, gap: SPACINGS.c10, padding: SPACINGS.c12 },
  columns: { flexDirection: 'row', gap: SPACINGS.c10 },
  fill: { flex: 1 },
});
