/*
 * Holds the text variant and the colours of each pill button variant, state by state. The keys of
 * `TEXT_VARIANTS_MAPPING` make up `PillButtonVariant`, which in turn obliges
 * `VARIANT_STYLES_MAPPING` to have an entry for each. The looks are built once, at load, and some
 * are shared between variants, so changing one in place would show in several buttons.
 */
import type { TextStyle, ViewStyle } from 'react-native';
import { COLORS, type ColorKey } from '../tokens/colors';
import { SPACINGS } from '../tokens/spacings';
import type { TextVariant } from '../tokens/textStyles';

interface Look {
  button: ViewStyle;
  text?: TextStyle;
}

/**
 * Only `normal` is sure to exist. Whoever reads a look must cope with a missing state, such as
 * `loading` on `secondaryWhite`.
 */
type PillButtonLooks = { normal: Look } & Partial<
  Record<'loading' | 'disabled' | 'highlight' | 'active', Look>
>;

/**
 * Takes keys of `COLORS`, not colour values. Without a label `text` is undefined, so the look
 * leaves the text colour open. `extra` is spread last and could replace the fill or the border.
 */
function look(fill: ColorKey, border: ColorKey, label?: ColorKey, extra?: ViewStyle): Look {
  return {
    button: { backgroundColor: COLORS[fill], borderColor: COLORS[border], ...extra },
    text: label && { color: COLORS[label] },
  };
}

const GREYED = look('lightGray', 'lightGray');
const OUTLINE_DISABLED = look('transparent', 'lightGray', 'mediumGray');
/**
 * Spread first into the primary variants, so a variant can replace one of these states by naming
 * it afterwards.
 */
const PRIMARY = { loading: GREYED, disabled: look('lightGray', 'lightGray', 'mediumGray') };

/**
 * `as const` keeps the keys and values literal, while `satisfies` still checks that each value is
 * a known text variant.
 */
export const TEXT_VARIANTS_MAPPING = {
  primaryWhite: 'button1',
  primaryYellow: 'small1Bold',
  primaryBlue: 'button3',
  primaryRed: 'button3',
  secondaryWhite: 'button3',
  secondaryBlue: 'button1',
  secondaryRed: 'button7',
  secondaryYellow: 'button7',
  listFilter: 'chips1',
  tertiaryWhite: 'button3',
  tertiaryBlue: 'button3',
  logOut: 'button3',
} as const satisfies Record<string, TextVariant>;

export type PillButtonVariant = keyof typeof TEXT_VARIANTS_MAPPING;

/**
 * Where no outline is to show, fill and border share one key, as in `look('red', 'red')`. In
 * `listFilter` only `normal` carries the padding, so its other looks keep it only when laid over
 * `normal`.
 */
export const VARIANT_STYLES_MAPPING: Record<PillButtonVariant, PillButtonLooks> = {
  primaryWhite: { ...PRIMARY, normal: look('white', 'white'), highlight: GREYED },
  primaryYellow: { ...PRIMARY, normal: look('yellow', 'yellow') },
  primaryBlue: {
    ...PRIMARY,
    normal: look('darkBlue', 'darkBlue'),
    highlight: look('twilightBlue', 'twilightBlue', 'white'),
  },
  primaryRed: { ...PRIMARY, normal: look('red', 'red'), highlight: look('white', 'red', 'red') },
  secondaryWhite: { normal: look('transparent', 'white'), disabled: OUTLINE_DISABLED },
  secondaryBlue: { normal: look('transparent', 'darkBlue'), disabled: OUTLINE_DISABLED },
  secondaryRed: { normal: look('transparent', 'red'), disabled: OUTLINE_DISABLED },
  secondaryYellow: { normal: look('yellow', 'white'), highlight: look('darkYellow', 'white', 'darkBlue') },
  listFilter: {
    normal: look('lightGray', 'lightGray', 'softBlack', {
      paddingHorizontal: SPACINGS.c12,
      paddingVertical: SPACINGS.c08,
    }),
    loading: GREYED,
    disabled: OUTLINE_DISABLED,
    highlight: look('darkYellow', 'darkYellow', 'darkBlue'),
    active: look('yellow', 'yellow', 'darkBlue'),
  },
  tertiaryWhite: {
    normal: look('white', 'white', 'darkBlue'),
    highlight: look('yellow', 'yellow', 'darkBlue'),
  },
  tertiaryBlue: {
    normal: look('transparent', 'white', 'white'),
    highlight: look('twilightBlue', 'white', 'white'),
  },
  logOut: {
    normal: look('white', 'darkBlue', 'darkBlue'),
    highlight: look('lightGray', 'darkBlue', 'darkBlue'),
  },
};
