import { CONTENT_PAGES } from './content';
import { FLIGHTS_PAGES } from './flights';
import { GENERAL_PAGES } from './general';
import { HOME_PAGES } from './home';
import { MEMBER_PAGES } from './member';
import { PARKING_PAGES } from './parking';
import { SHOPS_PAGES } from './shops';
import { TAGS_PAGES } from './tags';
import { TRANSPORT_PAGES } from './transport';

/** The parts of a page event's name, in the order in which they are joined. */
export const PAGE_PARTS = ['first', 'second', 'third', 'forth', 'fifth', 'sixth'] as const;

export type PageTagging = Partial<Record<(typeof PAGE_PARTS)[number], string>>;

/** Reports are built on these names as they are, odd spellings included. */
export const PAGE_TRACKING_PARAMS_MAPPING = {
  ...GENERAL_PAGES,
  ...HOME_PAGES,
  ...FLIGHTS_PAGES,
  ...SHOPS_PAGES,
  ...CONTENT_PAGES,
  ...MEMBER_PAGES,
  ...TAGS_PAGES,
  ...TRANSPORT_PAGES,
  ...PARKING_PAGES,
} satisfies Record<string, PageTagging>;

export type PageName = keyof typeof PAGE_TRACKING_PARAMS_MAPPING;
