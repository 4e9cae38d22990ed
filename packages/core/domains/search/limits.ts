const MIN_SEARCH_LENGTH = 2;

/** The most rows that a section shows before its "View more". */
export const SEARCH_RESULT_DISPLAY_NUMBER = 6;

export const isSearchable = (text: string) => text.trim().length >= MIN_SEARCH_LENGTH;

export const firstShown = <Item>(items: readonly Item[]) => items.slice(0, SEARCH_RESULT_DISPLAY_NUMBER);

export const shouldAddViewMore = (candidates: readonly unknown[]) =>
  candidates.length > SEARCH_RESULT_DISPLAY_NUMBER;
