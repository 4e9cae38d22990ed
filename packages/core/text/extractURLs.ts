import { LinkifyIt } from 'linkify-it';

const detector = new LinkifyIt({ fuzzyLink: true });

/** The web and e-mail links in a text: `index` to `lastIndex`, `raw` as written, `url` normalised. Null for none. */
export const extractURLs = (text: string) => detector.match(text);
