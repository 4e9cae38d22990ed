/*
 * Merges the topic groups into one lookup by page id and derives card teasers from it.
 * `composePage` gets its cards through `teaserOf`, so a changed title shows on the page and on
 * cards leading to it.
 */
import type { LanguageCode } from '@tarvo/api/records';
import { inLanguage } from '../../frame/languages';
import { CAR_PARK_TOPICS } from './carParkTopics';
import { CROSS_BORDER_TOPICS } from './crossBorderTopics';
import { GUIDE_TOPICS } from './guideTopics';
import { ROAD_TOPICS } from './roadTopics';
import { SENTENCES } from './sentences';
import { SERVICE_TOPICS } from './serviceTopics';
import type { Topic } from './topic';

const ALL_TOPICS = { ...GUIDE_TOPICS, ...ROAD_TOPICS, ...CROSS_BORDER_TOPICS, ...SERVICE_TOPICS };

/**
 * Covers only ids written out in the topic files; car park ids are made from the products at run
 * time.
 */
export type PageId = keyof typeof ALL_TOPICS;

export const PAGE_TOPICS: Record<string, Topic> = { ...ALL_TOPICS, ...CAR_PARK_TOPICS };

/** What a card that leads to the page shows of it. */
export function teaserOf(id: string, lang?: LanguageCode) {
  // `cards` and `tiles` are plain strings, so a wrong id surfaces only here.
  const topic = PAGE_TOPICS[id];
  if (!topic) throw new Error(`There is no page "${id}" to link to`);
  const title = inLanguage(topic.title, lang);
  // The first sentence doubles as the card's text. A topic with only cards, such as the child care
  // page, has none.
  const lead = topic.says?.[0];
  return {
    subject: topic.subject,
    title,
    body: lead && inLanguage(SENTENCES[lead], lang),
    link: { contentType: 'internal-link', title, page: { id, title, contentType: 'page' } },
  };
}
