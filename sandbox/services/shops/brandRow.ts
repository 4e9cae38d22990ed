import type { Translated } from '../../frame/languages';
import type { Subject } from '../../pictures/subject';
import type { CategoryCode, HOURS } from './vocabulary';

/** A terminal, and "r" for its restricted area or "n" for its public one. */
export type Site = `${'T1' | 'T2' | 'SP'}${'r' | 'n'}`;

export type Feature = 'onlineShop' | 'preOrder' | 'freeDelivery' | 'glutenFree' | 'lactoseFree' | 'logoOnly';

export type BrandRow = [
  id: string,
  name: Translated,
  subject: Subject,
  categories: CategoryCode[],
  sites: Site[],
  hours: keyof typeof HOURS,
  ...features: Feature[],
];
