import type { FlightSuggestion, SearchKeyMap } from './suggestions';
import { isTimeInSuggestion } from './timeOfDay';

/** The matchers of a coach or ferry list, from a rule for each type of suggestion. Times match alike in both. */
export function createMatchers<Item extends { displayTime: string }>(
  rules: Partial<Record<FlightSuggestion['type'], (item: Item, suggestion: FlightSuggestion) => boolean>>,
  collections: Exclude<keyof SearchKeyMap, 'time'>[],
) {
  function matchSuggestion(item: Item, suggestion: FlightSuggestion) {
    if (suggestion.type === 'time') return isTimeInSuggestion(item.displayTime, suggestion);
    return suggestion.id !== '' && (rules[suggestion.type]?.(item, suggestion) ?? false);
  }

  /** Whether any suggestion of a submitted text names the item. */
  function isKeywordMatch(item?: Item | null, keyMap?: SearchKeyMap | null) {
    if (!item || !keyMap) return false;
    const names = (suggestion?: FlightSuggestion) =>
      suggestion !== undefined && matchSuggestion(item, suggestion);
    return names(keyMap.time) || collections.some((key) => keyMap[key]?.some(names));
  }

  return { matchSuggestion, isKeywordMatch };
}
