import { COLORS } from '@tarvo/ui/tokens/colors';
import { SAFE_HAIRLINE_WIDTH } from '@tarvo/ui/tokens/hairline';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { StyleSheet } from 'react-native';

/** The rows that a card and its skeleton share. */
export const cardStyles = StyleSheet.create({
  content: { flexGrow: 1, justifyContent: 'space-between' },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: SPACINGS.c10 },
  ruledRow: {
    paddingBottom: SPACINGS.c05,
    borderBottomWidth: SAFE_HAIRLINE_WIDTH,
    borderColor: COLORS.separatorGray,
  },
  stacked: { gap: SPACINGS.c01 },
  beside: { flexDirection: 'row', alignItems: 'center', gap: SPACINGS.c08, flexShrink: 1 },
});
