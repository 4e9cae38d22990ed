/*
 * Holds the look of each node type and splits it between views and texts. Callers can change the
 * entries of BASE, while those of FIXED stay as they are. mergeMarkdownStyles joins both into one
 * table by node type, and textPartOf and boxPartOf then cut an entry into two parts that do not
 * overlap. The split is needed because a React Native View does not pass text styles on to the
 * texts inside it.
 */
import { mapValues, omit, pick } from 'es-toolkit';
import { type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import { COLORS } from '../../tokens/colors';
import { SPACINGS } from '../../tokens/spacings';
import { TEXT_STYLES } from '../../tokens/textStyles';
import { TABLE_STYLES } from '../Html/htmlStyles';

const { body1, header3, header5 } = TEXT_STYLES;
/**
 * Line heights derive from this size: at 17, body gets 25.5 and paragraph 34.
 */
const { fontSize: BODY_SIZE = 17 } = body1;

/** The styles that a caller may override. */
const BASE = {
  body: { ...body1, lineHeight: BODY_SIZE * 1.5, backgroundColor: COLORS.white },
  heading1: { ...header3, marginTop: SPACINGS.c30 },
  heading2: { ...header5, marginTop: SPACINGS.c10, marginBottom: SPACINGS.c10 },
  heading3: { ...header5, marginTop: SPACINGS.c10 },
  link: { color: COLORS.darkBlue, textDecorationLine: 'underline' },
  ordered_list: { marginTop: SPACINGS.c20 },
  bullet_list: { marginTop: SPACINGS.c20 },
  bullet: {
    fontSize: 13,
    minWidth: 20,
    minHeight: 20,
    fontWeight: '400',
    color: COLORS.black,
    lineHeight: 24,
  },
  listContent: { flex: 1 },
  list_item: { flexDirection: 'row', paddingBottom: SPACINGS.c20 },
  paragraph: { marginTop: SPACINGS.c20, marginBottom: SPACINGS.c20, lineHeight: BODY_SIZE * 2 },
  blockquote: {
    fontStyle: 'normal',
    marginVertical: SPACINGS.c04,
    marginHorizontal: SPACINGS.c20,
    paddingLeft: SPACINGS.c10,
    borderLeftWidth: 4,
    borderColor: COLORS.lightGray,
  },
  image: { marginBottom: SPACINGS.c20 },
  bulletDot: {
    width: 4,
    height: 4,
    borderRadius: 2,
    backgroundColor: COLORS.black,
    marginRight: SPACINGS.c10,
    marginTop: SPACINGS.c10,
  },
} satisfies Record<string, TextStyle>;

const CODE: TextStyle = { fontFamily: 'Courier', fontSize: 15, backgroundColor: COLORS.lightGray };
const CODE_BLOCK: TextStyle = { ...CODE, padding: SPACINGS.c10, borderRadius: 4 };
const MINOR_HEADING: TextStyle = { ...TEXT_STYLES.header9, marginTop: SPACINGS.c10 };

/**
 * The keys must stay apart from those of BASE, which is spread later in mergeMarkdownStyles and
 * would replace a whole entry here.
 */
const FIXED: Record<string, TextStyle> = {
  heading4: MINOR_HEADING,
  heading5: MINOR_HEADING,
  heading6: MINOR_HEADING,
  list_paragraph: { marginBottom: SPACINGS.c10 },
  strong: { fontWeight: '700' },
  em: { fontStyle: 'italic' },
  s: { textDecorationLine: 'line-through' },
  code_inline: CODE,
  code_block: CODE_BLOCK,
  fence: CODE_BLOCK,
  hr: { height: 1, marginVertical: SPACINGS.c10, backgroundColor: COLORS.separatorGray },
  table: TABLE_STYLES.table,
  tr: TABLE_STYLES.tr,
  th: TABLE_STYLES.th,
  td: TABLE_STYLES.td,
};

/**
 * Decides which side of the split a property falls on. One that is missing here, such as
 * backgroundColor, stays with the box and is not inherited by nested texts.
 */
const TEXT_PROPERTIES = [
  'color',
  'fontFamily',
  'fontSize',
  'fontStyle',
  'fontWeight',
  'letterSpacing',
  'lineHeight',
  'textAlign',
  'textDecorationLine',
  'textTransform',
] as const;

/**
 * Taking the keys from BASE makes the compiler reject an override for a fixed type such as table.
 */
export type MarkdownStyleOverrides = { [Key in keyof typeof BASE]?: StyleProp<TextStyle> };

/** By node type. */
export type MarkdownStyles = Record<string, TextStyle | undefined>;

/**
 * Overrides work property by property, not entry by entry: a heading1 of marginTop 0 keeps the
 * font of its base. Without overrides, the base styles come out unchanged.
 */
export function mergeMarkdownStyles(overrides?: MarkdownStyleOverrides): MarkdownStyles {
  return {
    ...FIXED,
    ...mapValues(BASE, (base, key) => StyleSheet.flatten<TextStyle>([base, overrides?.[key]])),
  };
}

/** What a block hands down to the texts inside it. */
export function textPartOf(style: TextStyle = {}): TextStyle {
  // Copies just the properties that the style has, so a paragraph that sets only lineHeight leaves
  // an inherited color alone.
  return pick(style, TEXT_PROPERTIES);
}

/**
 * For the paragraph entry this leaves the two margins, while its lineHeight goes to the texts.
 */
export function boxPartOf(style: TextStyle = {}): ViewStyle {
  return omit(style, TEXT_PROPERTIES);
}
