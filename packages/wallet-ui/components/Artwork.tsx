import { Image } from '@tarvo/platform/image';
import type { BundledImage } from '@tarvo/platform/image/types';

/** A bitmap of the asset table, as wide as its place. */
export function Artwork({ source }: { source: BundledImage }) {
  return (
    <Image
      source={source}
      style={{ width: '100%', aspectRatio: source.width / source.height, borderRadius: 12 }}
    />
  );
}
