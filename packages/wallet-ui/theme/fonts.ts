/*
 * Maps a font family and weight to the name of a face, and lists the font file that belongs to
 * each face. facesOf builds the names once per family, and both the flat constants and
 * getFontFamily draw on that result, so the keys of the file table and the names handed out agree.
 * An unknown family is logged and gets the platform's own font.
 */
import { device } from '@tarvo/platform/device';
import { AppLogger } from '@tarvo/wallet-core';

export const FontWeightMap = {
  100: 'Thin',
  200: 'ExtraLight',
  300: 'Light',
  400: 'Regular',
  500: 'Medium',
  600: 'SemiBold',
  700: 'Bold',
  800: 'ExtraBold',
  900: 'Black',
} as const;

const facesOf = (family: string) => ({
  regular: `${family}-Regular`,
  medium: `${family}-Medium`,
  semiBold: `${family}-Semibold`,
  bold: `${family}-Bold`,
});

type Faces = ReturnType<typeof facesOf>;

export const FontFamilies = {
  SFProDisplay: facesOf('SFProDisplay'),
  SFProText: facesOf('SFProText'),
  SFPro: facesOf('SFPro'),
};

const { SFProDisplay, SFProText, SFPro } = FontFamilies;

export const FONT_FAMILIES = {
  SF_PRO_DISPLAY_REGULAR: SFProDisplay.regular,
  SF_PRO_DISPLAY_MEDIUM: SFProDisplay.medium,
  SF_PRO_DISPLAY_SEMIBOLD: SFProDisplay.semiBold,
  SF_PRO_DISPLAY_BOLD: SFProDisplay.bold,
  SF_PRO_TEXT_REGULAR: SFProText.regular,
  SF_PRO_TEXT_MEDIUM: SFProText.medium,
  SF_PRO_TEXT_SEMIBOLD: SFProText.semiBold,
  SF_PRO_TEXT_BOLD: SFProText.bold,
  SF_PRO_REGULAR: SFPro.regular,
  SF_PRO_MEDIUM: SFPro.medium,
  SF_PRO_SEMIBOLD: SFPro.semiBold,
  SF_PRO_BOLD: SFPro.bold,
};

/** The file that a deployment supplies for each face. None ships here, so the system's font is drawn. */
export const FontAssets = Object.fromEntries(
  Object.values(FONT_FAMILIES).map((face) => [
    face,
    face.startsWith('SFPro-') ? 'SF-Pro.ttf' : `${face.replace('SFPro', 'SF-Pro-')}.ttf`,
  ]),
);

/**
 * A weight without an entry gets the regular face, so "300" and the keyword "bold" both end there,
 * while "800" and "900" share the bold face.
 */
const VARIANTS = new Map<string, keyof Faces>([
  ['500', 'medium'],
  ['600', 'semiBold'],
  ['700', 'bold'],
  ['800', 'bold'],
  ['900', 'bold'],
]);

/**
 * The family has to equal a key of FontFamilies exactly, including case.
 */
export function getFontFamily(family: string, weight = '400') {
  const [, faces] = Object.entries(FontFamilies).find(([key]) => key === family) ?? [];
  if (faces) return faces[VARIANTS.get(weight) ?? 'regular'];
  AppLogger.warn('Font family not found, falling back to system font');
  return device.os() === 'android' ? 'sans-serif' : 'System';
}
