/*
 * Draws text in one of six fixed type styles and a theme colour. The fonts are resolved once, when
 * the module loads, whereas the colour is looked up on render and follows the theme.
 */
import { faceOrSystemFont } from '@tarvo/platform/fonts';
import { StyleSheet, Text, type TextProps } from 'react-native';
import { getFontFamily } from '../theme/fonts';
import { type ThemeColor, useTheme } from '../theme/theme';

/**
 * The weight is used twice: to find the font face and as the style's own `fontWeight`.
 */
const font = (family: string, fontWeight: '400' | '600' | '700', fontSize: number, lineHeight: number) => ({
  fontFamily: faceOrSystemFont(getFontFamily(family, fontWeight)),
  fontWeight,
  fontSize,
  lineHeight,
});

const VARIANTS = StyleSheet.create({
  title: font('SFProDisplay', '700', 22, 28),
  heading: font('SFProText', '600', 17, 22),
  strong: font('SFProText', '600', 15, 20),
  body: font('SFProText', '400', 15, 20),
  note: font('SFProText', '400', 13, 20),
  caption: font('SFProText', '400', 13, 16),
});

interface WalletTextProps extends TextProps {
  variant?: keyof typeof VARIANTS;
  color?: ThemeColor;
  isCentred?: boolean;
}

/**
 * `props` comes after the two defaults, so a caller can switch font scaling back on. The caller's
 * `style` comes last in the list and so wins over variant, colour and centring.
 */
export function WalletText({
  variant = 'body',
  color = 'textNeutralPrimary',
  isCentred,
  style,
  ...props
}: WalletTextProps) {
  const { colors } = useTheme().theme;
  return (
    <Text
      allowFontScaling={false}
      suppressHighlighting
      {...props}
      style={[VARIANTS[variant], { color: colors[color] }, isCentred && styles.centred, style]}
    />
  );
}

export const Description = (props: TextProps) => (
  <WalletText color="textNeutralSecondary" isCentred {...props} />
);

const styles = StyleSheet.create({ centred: { textAlign: 'center' } });
