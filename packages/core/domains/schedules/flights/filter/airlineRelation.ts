/*
 * Decides whether a flight search is about an airline. A picked airline suggestion settles it at
 * once; otherwise the whole typed text must equal an airline's name or IATA code once both are
 * normalized.
 */
import { normalizeString } from '../../../../text/wordSearch';
import type { FlightSuggestion, SearchKeyMap } from '../../suggestions';

/** Whether the search names an airline, and does not merely start its name. */
export function isFlightListAirlineFilterRelated({
  searchValue,
  selectedSuggestion,
  searchKeyMap,
}: {
  searchValue?: string;
  selectedSuggestion?: FlightSuggestion | null;
  searchKeyMap?: SearchKeyMap;
}) {
  if (selectedSuggestion?.type === 'airline') return true;
  if (!searchValue?.trim()) return false;
  const query = normalizeString(searchValue);
  return (searchKeyMap?.airlines ?? []).some(
    ({ airline }) => normalizeString(airline?.name) === query || normalizeString(airline?.iata) === query,
  );
}
