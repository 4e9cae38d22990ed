import type { LuggoTag } from '@tarvo/api/records';

export type LuggoTagStyle = 'LEISURE_TAG' | 'BUSINESS_TAG' | 'RFID' | 'LGP_LEISURE_TAG' | 'LGP_BUSINESS_TAG';

const PRO_STYLES = new Set<string>(['LGP_LEISURE_TAG', 'LGP_BUSINESS_TAG'] satisfies LuggoTagStyle[]);

type Styled = Pick<LuggoTag, 'style'>;

/** A style that this version does not know is basic. */
export const isLuggoPro = (tag: Styled) => PRO_STYLES.has(tag.style);

/** The flags are those of the airport at which the bag would be tracked. */
export const isLuggoLinkSupported = (
  tag: Styled,
  basicSupported?: boolean | null,
  proSupported?: boolean | null,
) => Boolean(isLuggoPro(tag) ? proSupported : basicSupported);

/** The tag service also describes tags that are still free. */
export const isRegistered = (tag: Pick<LuggoTag, 'addedTimestamp'>) => Boolean(tag.addedTimestamp);

export const getActiveTags = (tags: LuggoTag[] = []) => tags.filter((tag) => !tag.lost);
