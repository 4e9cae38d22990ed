import { normalizeImageURL } from '@tarvo/core/text/urls';
import type { ImageSource } from '@tarvo/platform/image/types';
import { IMAGES } from './images';

/** The picture of a content card, or the default one for a card that has none. */
export const cardPicture = (url?: string): ImageSource =>
  url ? { uri: normalizeImageURL(url) } : IMAGES['default_carousel_background/carousel_bg']();
