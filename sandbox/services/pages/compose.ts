/*
 * Turns a topic outline into the page record that the app receives. `composePage` lays out text,
 * cards, tiles, links and extra sections in a fixed order, and leaves out those for which the
 * outline has nothing. Cards are built from the topics they point to, so a page depends on other
 * outlines besides its own. Nothing is cached: each call composes the page afresh in the language
 * asked for.
 */
import type { ContentfulLink, ContentfulPage, ContentfulPageSection, LanguageCode } from '@tarvo/api/records';
import { compact } from 'es-toolkit';
import { inLanguage } from '../../frame/languages';
import { iconPicture, picture } from '../../pictures/addresses';
import type { Subject } from '../../pictures/subject';
import { websiteLink } from '../website/topics';
import { EXTRA_SECTIONS } from './extraSections';
import { LABELS } from './labels';
import { SENTENCES, type Sentence } from './sentences';
import type { Topic } from './topic';
import { teaserOf } from './topics';

const GALLERIES: Record<string, Subject[]> = {
  more_flights_get_inspired: ['tree-palm', 'mountain-snow', 'ferris-wheel'],
  airport_express: ['train-front', 'building'],
};

/** A page that says one of these never closes. */
const AROUND_THE_CLOCK: Sentence[] = ['staffed', 'taxi', 'centre', 'valet', 'belt'];

const headerImageOf = (subject: Subject, id: string) => ({
  url: picture(subject, `${id} ${subject}`, 'strip'),
  width: 1280,
  height: 400,
});

function cardSection(ids: string[], displayStyle: string, lang?: LanguageCode): ContentfulPageSection {
  const cardItems = ids.map((id) => {
    // `subject` only selects the icon, so it is taken out before the rest of the teaser is sent.
    // An id without a topic makes `teaserOf` throw, which fails the whole page.
    const { subject, ...card } = teaserOf(id, lang);
    return { ...card, image: { url: iconPicture(subject) } };
  });
  return { contentType: 'card-section', displayStyle, cardItems };
}

const contactsOf = (mapId: string, hours: string, lang?: LanguageCode): ContentfulLink[] => [
  { contentType: 'map-link', title: inLanguage(LABELS.map, lang), type: 'POI ID', mapId },
  { contentType: 'nonActionableLink', linkType: 'Opening Hours', title: hours },
  {
    contentType: 'phone-link',
    title: '5550 0100',
    subtitle: inLanguage(LABELS.hotline, lang),
    phoneNumber: '5550 0100',
  },
  {
    contentType: 'nonActionableLink',
    linkType: 'Fax',
    title: '5550 0199',
    subtitle: inLanguage(LABELS.fax, lang),
  },
  { contentType: 'email-link', title: 'help@tarvo.example', emailAddress: 'help@tarvo.example' },
];

function linkSection({ place, says, website, terms }: Topic, lang?: LanguageCode) {
  // One matching sentence is enough: `taxis` says "taxi" and gets 00:00 - 24:00, while the
  // wheelchair page says only "stepFree" and "free" and gets 10:00 - 22:00. The hours are shown
  // only if the topic has a place.
  const hours = says?.some((sentence) => AROUND_THE_CLOCK.includes(sentence))
    ? '00:00 - 24:00'
    : '10:00 - 22:00';
  // Contacts come first, then the website, then the terms. `contact_us` has all three and so gets
  // five contacts and two more links.
  const links: ContentfulLink[] = place ? contactsOf(place, hours, lang) : [];
  if (website) links.push(websiteLink(website, lang));
  if (terms)
    links.push({
      contentType: 'termsAndConditionsLink',
      title: inLanguage(LABELS.terms, lang),
      termsAndConditions: { id: terms },
    });
  // Gives `false` when there are no links, which `compact` in `composePage` drops, so no empty
  // section is sent.
  return (
    links.length > 0 && { contentType: 'quick-links-section', title: inLanguage(LABELS.details, lang), links }
  );
}

export function composePage(id: string, topic: Topic, lang?: LanguageCode): ContentfulPage {
  const { subject, title, says, cards, tiles } = topic;
  // Each sentence becomes a paragraph of its own. Without `says` the body is undefined and the
  // text section is left out.
  const body = says?.map((sentence) => inLanguage(SENTENCES[sentence], lang)).join('\n\n');

  return {
    id,
    title: inLanguage(title, lang),
    shareEnabled: !tiles,
    headerImage: tiles ? undefined : headerImageOf(subject, id),
    headerImageGallery: GALLERIES[id]?.map((shown) => headerImageOf(shown, id)),
    sections: compact([
      body ? { contentType: 'text-section', body } : undefined,
      cards && cardSection(cards, 'One column cards', lang),
      tiles && cardSection(tiles, 'Two column cards', lang),
      linkSection(topic, lang),
      ...(EXTRA_SECTIONS[id]?.(lang) ?? []),
    ]),
  };
}
