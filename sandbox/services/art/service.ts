/*
 * Turns the programmes into the items of the art list. A single operation maps each programme
 * through toItem and keys the results by id, with texts, address and links in the language of the
 * query.
 */
import type { ArtAndCultureItem, LanguageCode } from '@tarvo/api/records';
import { inLanguage } from '../../frame/languages';
import { defineService } from '../../frame/service';
import { siteOrigin } from '../../frame/sites';
import { picture, sitePath } from '../../pictures/addresses';
import { SENTENCES } from '../pages/sentences';
import { PLACES } from './places';
import { PROGRAMMES, type Programme } from './programmes';

function toItem(
  { id, subjects, open, gate, title, story }: Programme,
  lang: LanguageCode = 'en',
): ArtAndCultureItem {
  const friendlyUrl = `/${lang}/art/${id}`;
  // The programme's own story comes first, followed by two sentences that are the same for all
  // programmes.
  const paragraphs = [story, SENTENCES.art, SENTENCES.free].map((text) => `<p>${inLanguage(text, lang)}</p>`);

  // Gate numbers are padded to three digits in externalId, so gate 5 becomes gate_005. The hall
  // text has no %d, which makes the replace harmless for programmes without a gate.
  return {
    uniqueId: id,
    externalId: gate ? `gate_${String(gate).padStart(3, '0')}` : 'arrivalHall_A',
    title: inLanguage(title, lang),
    open,
    building: inLanguage(PLACES.terminal, lang),
    addr: inLanguage(gate ? PLACES.gate : PLACES.hall, lang).replace('%d', String(gate)),
    restricted: Boolean(gate),
    friendlyUrl,
    listViewImg: sitePath(picture(subjects[0], id)),
    desc: paragraphs.join(''),
    multimedia: subjects.map((subject, index) => ({
      image: sitePath(picture(subject, `${id} ${index}`)),
      videoUrl: index === 2 ? `${siteOrigin('www')}${friendlyUrl}/film` : undefined,
    })),
  };
}

export default defineService({
  operations: {
    // Without a language in the query, lang is undefined and toItem falls back to English.
    artAndCultureControllerGetArtAndCultureData: ({ query: { lang } }) => ({
      artCulture: Object.fromEntries(PROGRAMMES.map((programme) => [programme.id, toItem(programme, lang)])),
    }),
  },
});
