/*
 * Builds the config with which ferries are searched and their list is headed. Typed text becomes a
 * key map of ferry numbers, ports, agents and a time. matchKeyword tests ferries against that map,
 * so its keys have to match those listed for the ferry matchers.
 */
import type { OperatingFerry } from '@tarvo/api/records';
import type { Translate } from '../../../language/useSprintfTranslation';
import { PAGE_IDS } from '../../content/ids/pages';
import { HEADER_TINT, type ListRoute, type SearchConfig } from '../listConfig';
import { isKeywordMatch, matchSuggestion } from './ferryMatchers';
import type { FerrySuggestionSearch } from './useSuggestionSearch';

export const createFerryConfig = (
  route: ListRoute,
  t: Translate,
  search: FerrySuggestionSearch,
): SearchConfig<OperatingFerry> => ({
  type: 'ship',
  route,
  // Ferry numbers are searched in the store passed in; the other searches need only the text.
  // Blank text still gives a map, with nothing in it to match.
  getSearchKeyMap: (text, store) => ({
    ferries: search.getFerryNumberSuggestion(text, store),
    ports: search.getFerryPortSuggestion(text),
    agents: search.getFerryAgentSuggestion(text),
    time: search.getTimeSuggestion(text),
  }),
  filterMatchers: { matchSuggestion, matchKeyword: isKeywordMatch },
  headerConfig: {
    headerTintColor: HEADER_TINT,
    headerTitle: t('ferry_list_title'),
    headerLeftButtonType: 'back',
    headerLeftButtonTestID: 'ferryListPage_back_button',
    infoButtonContentfulPageId: PAGE_IDS.MARIVO_FERRY,
    infoButtonFirebaseTrackingName: 'shipListInfo',
  },
});
