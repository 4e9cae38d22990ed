/*
 * Holds what the result renderers share: their props, the recording of a press, and the building
 * of icons and arrival or departure labels.
 */
import type { EventParams } from '@tarvo/core/analytics/requests';
import { useLogItemTap } from '@tarvo/core/analytics/useLogTap';
import type { UniversalSearchRow } from '@tarvo/core/domains/search/rows';
import { useRecentSearch } from '@tarvo/core/domains/search/useRecentSearch';
import type { Translate } from '@tarvo/core/language/useSprintfTranslation';
import type { ImageKey } from '@tarvo/ui/assets/images';
import { COLORS } from '@tarvo/ui/tokens/colors';
import type { SuggestionIconProps } from '../SuggestionIcon';

export interface RendererProps {
  result: UniversalSearchRow;
  /** The text in the box, as it was typed. */
  searchKeywords: string;
}

/** Remembers the search that led to a pressed result, and reports the press. */
export function useRecordChoice(search: string) {
  const { addRecentSearch } = useRecentSearch();
  const logItemTap = useLogItemTap();
  // The search text is fixed when the hook is called; only the event parameters are given at the
  // press.
  return (eventParams: EventParams) => {
    addRecentSearch(search);
    logItemTap('universalSearchItemClick', eventParams);
  };
}

/**
 * The logo address must lack its scheme, because https: is put before it. Without a logo the
 * symbol is used, and only the symbol is tinted.
 */
export const logoOr = (logoUrl: string | undefined, symbol: ImageKey): SuggestionIconProps =>
  logoUrl ? { icon: `https:${logoUrl}` } : { icon: symbol, iconStyle: { tintColor: COLORS.darkBlue } };

export const directionOf = ({ arrival }: { arrival: boolean }) => (arrival ? 'arrival' : 'departure');

/**
 * A missing place leaves just the label and a space, not the word "undefined".
 */
export const describeFarEnd = (t: Translate, { arrival }: { arrival: boolean }, place?: string | null) =>
  `${t(arrival ? 'flight_details_arrival_from' : 'flight_details_departure_to')} ${place ?? ''}`;
