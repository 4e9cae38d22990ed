import { Image } from '@tarvo/platform/image';
import type { BundledImage, ImageAsset } from '@tarvo/platform/image/types';
import { once } from 'es-toolkit';

/** An accessor that locates its file on the first call, and answers with the same handle from then on. */
export function picture(width: number, height: number, locate: () => ImageAsset) {
  return once((): BundledImage => ({ asset: locate(), width, height }));
}

export const icon = (size: number, locate: () => ImageAsset) => picture(size, size, locate);

interface DrawingProps {
  color?: string;
  width?: number;
  height?: number;
}

/** An accessor whose answer is a component. */
export function drawing(source: () => BundledImage) {
  // biome-ignore lint/correctness/noComponentHookFactories: runs once per key, as the table is built
  function Drawing({ color, width = source().width, height = source().height }: DrawingProps) {
    return <Image source={source()} tint={color} resizeMode="contain" style={{ width, height }} />;
  }
  return () => Drawing;
}
