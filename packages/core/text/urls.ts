import { settings } from '@tarvo/settings';
import { PixelRatio } from 'react-native';
import { parseUrl } from '../links/parseUrl';

export function normalizeHostname(url: string) {
  return parseUrl(url)?.hostname ?? url.replace(/^https?:\/\//, '').replace(/\/.*/s, '');
}

export const CONTENTFUL_IMAGE_HOST = normalizeHostname(settings.content.imageOrigin);

export const normalizeImageURL = (url?: string | null) =>
  url?.startsWith('//') ? `https:${url}` : (url ?? '');

/** Asks the image service for a picture with as many pixels as the given size in points has on this screen. */
export function modifyContentfulImageURL(
  url: string,
  { height, width }: { height?: number; width?: number },
) {
  const sized = url.includes(CONTENTFUL_IMAGE_HOST) && parseUrl(url);
  if (!sized) return url;
  const inPixels = (points: number) => String(Math.round(points * PixelRatio.get()));
  if (height) sized.searchParams.append('h', inPixels(height));
  if (width) sized.searchParams.append('w', inPixels(width));
  return sized.toString();
}

/** "tarvo://flights/1" becomes "/flights/1". */
export const normalizeDeeplinkURLForNavigation = (url: string) => url.replace(/^[A-Za-z]+:\//, '');

export const createEmailURL = (address: string) => `mailto:${address}`;
