/*
 * Answers the persona list in the language of the request. PERSONAS ties each persona to carousel
 * functions, not to finished carousels, so names, cards and titles are all worded in the handler,
 * once lang is known. Nothing is kept between requests.
 */
import { inLanguage, type Translated } from '../../frame/languages';
import { defineService } from '../../frame/service';
import { iconPicture, picture } from '../../pictures/addresses';
import type { Subject } from '../../pictures/subject';
import { BAGGAGE, DINING, ENTERTAINMENT, FACILITIES, PRIVILEGES, SERVICES, SHOPPING } from './carousels';

/**
 * The id is also passed to picture, so renaming one affects the image address as well as the
 * record. Carousels may be shared: FACILITIES serves both family and foodie, and each call builds
 * new objects for it.
 */
const PERSONAS: [id: string, name: Translated, subject: Subject, carousels: (typeof SERVICES)[]][] = [
  [
    'business',
    ['Business traveller', '商務旅客', '商务旅客', 'ビジネス', '비즈니스 여행객'],
    'briefcase',
    [SERVICES, PRIVILEGES],
  ],
  [
    'family',
    ['Family with children', '親子家庭', '亲子家庭', 'お子さま連れ', '가족 여행객'],
    'baby',
    [FACILITIES, ENTERTAINMENT, BAGGAGE],
  ],
  [
    'foodie',
    ['Food lover', '美食愛好者', '美食爱好者', 'グルメ好き', '미식가'],
    'utensils',
    [DINING, FACILITIES],
  ],
  [
    'shopper',
    ['Keen shopper', '購物達人', '购物达人', 'ショッピング好き', '쇼핑 애호가'],
    'shopping-bag',
    [SHOPPING, BAGGAGE],
  ],
];

export default defineService({
  operations: {
    contentfulControllerFindAllPersona: ({ query: { lang } }) => ({
      daysPersonaSelectionValid: 7,
      personaList: PERSONAS.map(([id, name, subject, carousels]) => ({
        id,
        persona: inLanguage(name, lang),
        icon: { url: iconPicture(subject, 'darkBlue') },
        image: { url: picture(subject, id, 'square') },
        carousels: carousels.map((carousel) => carousel(lang)),
      })),
    }),
  },
});
