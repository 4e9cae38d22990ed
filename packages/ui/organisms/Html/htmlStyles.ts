import { COLORS } from '../../tokens/colors';
import { SPACINGS } from '../../tokens/spacings';

export const DEFAULT_TEXT_PROPS = { allowFontScaling: false, maxFontSizeMultiplier: 1 };

export const BASE_STYLES = { color: COLORS.black };

export const SHOP_DETAIL_HTML_STYLES = { p: { color: COLORS.black, fontSize: 17 } };

/** @public Running text for a programme's description. The detail screen styles only tables and pictures. */
export const ART_AND_CULTURE_DETAIL_HTML_STYLES = { p: { color: COLORS.black, fontSize: 17 } };

const CELL = {
  flex: 1,
  padding: SPACINGS.c08,
  borderRightWidth: 1,
  borderBottomWidth: 1,
  borderColor: COLORS.separatorGray,
  fontSize: 14,
  lineHeight: 20,
} as const;

/** One look for tables, whether written in HTML or in Markdown. */
export const TABLE_STYLES = {
  table: {
    marginVertical: SPACINGS.c10,
    borderTopWidth: 1,
    borderLeftWidth: 1,
    borderColor: COLORS.separatorGray,
  },
  caption: { ...CELL, flex: undefined, fontWeight: '700', textAlign: 'center' },
  tr: { flexDirection: 'row' },
  th: { ...CELL, fontWeight: '700', backgroundColor: COLORS.lightGray },
  td: CELL,
} as const;
