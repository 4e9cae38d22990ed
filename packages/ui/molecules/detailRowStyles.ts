import { StyleSheet } from 'react-native';
import { COLORS } from '../tokens/colors';
import { SAFE_HAIRLINE_WIDTH } from '../tokens/hairline';
import { SPACINGS } from '../tokens/spacings';

/** Shared, so that both kinds of row line up in one box. */
export const detailRowStyles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACINGS.c12,
    minHeight: 60,
    paddingVertical: SPACINGS.c10,
  },
  separated: { borderTopWidth: SAFE_HAIRLINE_WIDTH, borderTopColor: COLORS.separatorGray },
  icon: { width: 30, height: 30 },
  /** Its drawing has wide margins: like this it is as large as the icon on the left. */
  endIcon: { width: 40, height: 40, margin: -SPACINGS.c05 },
  texts: { flex: 1, gap: SPACINGS.c02 },
});
