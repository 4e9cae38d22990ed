import type {
  BusRoute,
  ContentfulLink,
  OperatingCoach,
  OperatingFerry,
  OperatingFlightSegment,
} from '@tarvo/api/records';
import type { FlightSuggestion } from '../schedules/suggestions';

type GroupingType = 'view-more' | 'divider' | 'section-header-main' | 'section-header' | 'date-separator';
type ResultType = FlightSuggestion['type'] | 'transport' | 'coach' | 'bus' | 'shop' | 'dine' | 'facility';

export type RowType = GroupingType | ResultType;

export interface IconStyle {
  size?: number;
  tintColor?: string;
}

/** Results, headers, dividers and "View more" all stand in one flat list. */
export interface UniversalSearchRow {
  id: string;
  display: string;
  /** Chooses the renderer, while `type` chooses the look and the height. */
  category: 'flights' | 'transport' | 'general';
  type: RowType;
  priority: number;
  queryMatchIndex: number;
  /** What a "View more" row extends. Its tap is reported under this name. */
  section?: string;
  onPress?(): void;
  /** A key of the image table, or an address. */
  icon?: string;
  /** An address without its scheme. Drawn in place of `icon`. */
  logo?: string;
  iconStyle?: IconStyle;
  contentfulLink?: ContentfulLink;
  flightData?: OperatingFlightSegment;
  ferryData?: OperatingFerry;
  coachData?: OperatingCoach;
  busData?: BusRoute;
}

/**
 * Takes the normalised query, and tells when it could only look through what the phone holds. `late` ends when the backend
 * has answered after all.
 */
export type SearchFunction = (
  query: string,
  onUnanswered: (late?: Promise<unknown>) => void,
) => UniversalSearchRow[] | Promise<UniversalSearchRow[]>;

export type RowFields = Pick<UniversalSearchRow, 'id' | 'type' | 'display'> & Partial<UniversalSearchRow>;

export const createRow = (fields: RowFields): UniversalSearchRow => ({
  ...fields,
  category: fields.category ?? 'general',
  priority: fields.priority ?? 0,
  queryMatchIndex: fields.queryMatchIndex ?? 0,
});

export const createDividerItem = (id: string) => createRow({ id, type: 'divider', display: '' });

export const createViewMoreItem = (id: string, section: string, onPress: () => void) =>
  createRow({ id, type: 'view-more', display: 'View more', section, onPress });

export const createSectionHeaderItem = (id: string, display: string, isMain = true) =>
  createRow({ id, type: isMain ? 'section-header-main' : 'section-header', display });
