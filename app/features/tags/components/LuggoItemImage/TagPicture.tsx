/*
 * Maps the style of a tag to its picture and tints it in the colour of the tag.
 */
import type { LuggoTag } from '@tarvo/api/records';
import { lookUp } from '@tarvo/core/analytics/lookUp';
import type { LuggoTagStyle } from '@tarvo/core/domains/tags/tagModel';
import type { ImageKey } from '@tarvo/ui/assets/images';
import { Picture, type PictureProps } from '@tarvo/ui/atoms/Picture';

/**
 * The Record type makes a new style in LuggoTagStyle a type error until it has a picture here.
 * Several styles may share one.
 */
const PICTURES: Record<LuggoTagStyle, ImageKey> = {
  LEISURE_TAG: 'Luggo/leisureTag/leisureTag',
  BUSINESS_TAG: 'Luggo/businessTag/businessTag',
  RFID: 'Luggo/businessTag/businessTag',
  LGP_LEISURE_TAG: 'LuggoPro/luggoPro/lgpTag',
  LGP_BUSINESS_TAG: 'LuggoPro/luggoPro/lgpTag',
};

/** A model that this version does not know is drawn as a business tag. */
export function TagPicture({ luggo, ...props }: Omit<PictureProps, 'name'> & { luggo: LuggoTag }) {
  const name = lookUp(PICTURES, luggo.style) ?? PICTURES.BUSINESS_TAG;
  // The remaining props come last, so a tint passed by the caller would replace the tag's own.
  return <Picture name={name} tint={luggo.color ?? undefined} {...props} />;
}
