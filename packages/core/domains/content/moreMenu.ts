import { sortBy } from 'es-toolkit';

/** Matched against the configuration's `sectionId`, so never translated. */
export const MORE_MENU_SECTION_IDS = {
  PASSENGER_GUIDE: 'Passenger Guide',
  EXPLORE_AIRPORT_SERVICES: 'Explore Airport Services',
  ABOUT_TARVO: 'About Tarvo',
} as const;

/** Places configured rows among the fixed ones. Positions start at 1 and count the rows placed before. */
export function withConfiguredRows<Row>(fixed: readonly Row[], configured: { position: number; row: Row }[]) {
  const rows = [...fixed];
  for (const { position, row } of sortBy(configured, ['position']))
    rows.splice(Math.max(position - 1, 0), 0, row);
  return rows;
}
