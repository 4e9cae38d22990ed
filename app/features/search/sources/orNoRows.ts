import type { SearchFunction } from '@tarvo/core/domains/search/rows';

/** Keeps the failure of one category from failing the search of all the others. */
export function orNoRows(search: SearchFunction, onFailure?: (error: unknown) => void): SearchFunction {
  return async (query, onUnanswered) => {
    try {
      return await search(query, onUnanswered);
    } catch (error) {
      onFailure?.(error);
      return [];
    }
  };
}
