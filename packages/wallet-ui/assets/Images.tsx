/*
 * Builds the table of the larger pictures. Some are drawn from Lucide icons by `illustration`,
 * which returns a component that takes its size and colour when rendered; the others are bundled
 * bitmaps, which `bitmap` pairs with their dimensions. A user of the table must therefore tell
 * components from image sources.
 */
import type { BundledImage, ImageAsset } from '@tarvo/platform/image/types';
import type { LucideIcon } from 'lucide-react-native';
import BookUser from 'lucide-react-native/icons/book-user';
import CalendarDays from 'lucide-react-native/icons/calendar-days';
import CircleAlert from 'lucide-react-native/icons/circle-alert';
import CircleX from 'lucide-react-native/icons/circle-x';
import Copy from 'lucide-react-native/icons/copy';
import Files from 'lucide-react-native/icons/files';
import FingerprintPattern from 'lucide-react-native/icons/fingerprint-pattern';
import Link from 'lucide-react-native/icons/link';
import LockKeyhole from 'lucide-react-native/icons/lock-keyhole';
import Shield from 'lucide-react-native/icons/shield';
import { StyleSheet, View } from 'react-native';
import { THEME } from '../theme/theme';
import type { Drawing } from './icons/iconStyles';

const { colors } = THEME;

/**
 * Draws the subject in the middle of a tinted disc, with an optional badge over its lower right
 * corner. Both icons scale with the width: at a width of 100 the subject is 52 wide and the badge
 * 34. The caller's `color` goes to the subject, while the badge takes its colours from `THEME`.
 * The drawing is hidden from screen readers, so the text beside it must carry the meaning.
 */
const illustration =
  (Subject: LucideIcon, Badge?: LucideIcon): Drawing =>
  ({ width, height, color }) => (
    <View aria-hidden style={[styles.disc, { width, height }]}>
      <Subject size={width * 0.52} color={color} strokeWidth={1.4} />
      {Badge && (
        <View style={styles.badge}>
          <Badge
            size={width * 0.34}
            color={colors.textBrandStrong}
            fill={colors.backgroundAccent}
            strokeWidth={1.8}
          />
        </View>
      )}
    </View>
  );

/**
 * Gives each bitmap the same dimensions, 350 by 150. `Artwork` derives its aspect ratio from them,
 * about 2.33, so a file of another shape needs its own numbers.
 */
const bitmap = (asset: ImageAsset): BundledImage => ({ asset, width: 350, height: 150 });

/**
 * The bundler resolves `require` at build time, so each path must be a literal and cannot be put
 * together from a language code. That is why the language variants are separate entries.
 */
export const Images = {
  HyperlinkExclamation: illustration(Link, CircleAlert),
  Files: illustration(Files),
  TarvoDwBannerEN: bitmap(require('./images/tarvo-dw-banner-EN.png')),
  TarvoDwBannerTC: bitmap(require('./images/tarvo-dw-banner-TC.png')),
  TarvoDwBannerTS: bitmap(require('./images/tarvo-dw-banner-TS.png')),
  TarvoDwAddTravelDocument: bitmap(require('./images/tarvo-dw-add-travel-document.png')),
  TarvoDwSmartphoneExpressBagDrop: bitmap(require('./images/tarvo-dw-smartphone-express-bag-drop.png')),
  TarvoDwAirPassengerDepartureTaxEN: bitmap(require('./images/tarvo-dw-air-passenger-departure-tax-EN.png')),
  TarvoDwAirPassengerDepartureTaxTC: bitmap(require('./images/tarvo-dw-air-passenger-departure-tax-TC.png')),
  TarvoDwAirPassengerDepartureTaxTS: bitmap(require('./images/tarvo-dw-air-passenger-departure-tax-TS.png')),
  Calendar: illustration(CalendarDays),
  Duplicate: illustration(Copy),
  FingerprintX: illustration(FingerprintPattern, CircleX),
  PassportExclamation: illustration(BookUser, CircleAlert),
  ShieldKeyhole: illustration(Shield, LockKeyhole),
};

/**
 * Defined after `Images`, which works because the illustrations read `styles` when they render,
 * not when the table is built. The radius of 999 exceeds half the side of a disc at usual sizes,
 * which makes it a circle when width and height are equal.
 */
const styles = StyleSheet.create({
  disc: {
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 999,
    backgroundColor: colors.backgroundBrandSubtle,
  },
  badge: { position: 'absolute', right: 0, bottom: 0 },
});
