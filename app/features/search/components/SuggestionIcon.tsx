/*
 * Draws the icon of a suggestion from a single string that is either a web address or an image
 * key. Addresses are loaded remotely with no retry and no fallback picture, while keys go through
 * the table of versions without padding. Anything else, including a missing icon, draws nothing.
 */
import type { IconStyle } from '@tarvo/core/domains/search/rows';
import { type ImageKey, isImageKey } from '@tarvo/ui/assets/images';
import { ImageWithFallback } from '@tarvo/ui/atoms/ImageWithFallback';
import { Picture } from '@tarvo/ui/atoms/Picture';

export const ICON_SIZE = 24;

/** These pictures have a margin drawn in, which would leave them tiny in a row. */
const WITHOUT_PADDING: Partial<Record<ImageKey, ImageKey>> = {
  'icCorvanta/ic_corvanta': 'icCorvantaWithoutPadding/ic_corvanta',
  'icLocalTransport/icLocalTransport': 'icLocalTransportWithoutPadding/icLocalTransport',
  'icTransportSpecialNeeds/icTransportSpecialNeeds':
    'icTransportSpecialNeedsWithoutPadding/icTransportSpecialNeeds',
  'icToOrFromAirport/icToOrFromAirport': 'icToOrFromAirportWithoutPadding/icToOrFromAirport',
  'icResidentsCoaches/icResidentsCoaches': 'icResidentsCoachesWithoutPadding/icResidentsCoaches',
};

export interface SuggestionIconProps {
  /** An address or a key of the image table. */
  icon?: string;
  iconStyle?: IconStyle;
}

export function SuggestionIcon({ icon = '', iconStyle }: SuggestionIconProps) {
  // The default applies when the style or its size is missing. A larger size is not limited by the
  // icon slot of the row, which is always ICON_SIZE wide.
  const { size = ICON_SIZE, tintColor } = iconStyle ?? {};
  if (icon.startsWith('http'))
    return (
      <ImageWithFallback
        source={{ uri: icon }}
        size={size}
        style={{ tintColor }}
        retries={0}
        isShowFallback={false}
      />
    );
  // The check also narrows the string to ImageKey for the table lookup. Keys that are not in the
  // table are used as they are.
  return isImageKey(icon) ? (
    <Picture name={WITHOUT_PADDING[icon] ?? icon} size={size} tint={tintColor} />
  ) : null;
}
