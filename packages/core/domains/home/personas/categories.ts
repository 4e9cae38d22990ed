/*
 * Ties the persona categories to their menu labels and to the flags by which carousel items are
 * filtered.
 */
import type { ContentfulPersonaCarouselItem } from '@tarvo/api/records';

/**
 * PersonaCategory is derived from these values, so a new entry needs a flag in FLAGS as well
 * before the lookup compiles.
 */
export const MENU_CATEGORY_OPTIONS = [
  { value: 'departure', label: 'more_menu_item_departure' },
  { value: 'arrival', label: 'more_menu_item_arrival' },
] as const;

export type PersonaCategory = (typeof MENU_CATEGORY_OPTIONS)[number]['value'];

const FLAGS = { departure: 'showForDepartingPersona', arrival: 'showForArrivingPersona' } as const;

/**
 * An item with both flags belongs to both categories. Without a category nothing is filtered out.
 */
export const itemsOfCategory = (items: ContentfulPersonaCarouselItem[], category: PersonaCategory | null) =>
  category ? items.filter((item) => item[FLAGS[category]]) : items;
