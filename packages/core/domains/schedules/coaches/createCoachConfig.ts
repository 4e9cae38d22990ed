/*
 * Builds the config with which coaches are searched and their list is headed. Suggestions come
 * from the search passed in, and the resulting key map is what matchKeyword tests coaches against,
 * so its keys have to be those that the coach matchers walk. The title is translated when the
 * config is built.
 */
import type { OperatingCoach } from '@tarvo/api/records';
import type { Translate } from '../../../language/useSprintfTranslation';
import { PAGE_IDS } from '../../content/ids/pages';
import { HEADER_TINT, type ListRoute, type SearchConfig } from '../listConfig';
import { isKeywordMatch, matchSuggestion } from './coachMatchers';
import type { CoachSuggestionSearch } from './useSuggestionSearch';

export const createCoachConfig = (
  route: ListRoute,
  t: Translate,
  search: CoachSuggestionSearch,
): SearchConfig<OperatingCoach> => ({
  type: 'coach',
  route,
  // Blank text gives undefined instead of a map of empty lists; time holds a single suggestion,
  // the other keys hold lists.
  getSearchKeyMap: (text) =>
    text.trim()
      ? {
          operators: search.getOperatorSuggestion(text),
          cities: search.getCitySuggestion(text),
          stations: search.getStationSuggestion(text),
          time: search.getTimeSuggestion(text),
          routes: search.getRouteCodeSuggestion(text),
        }
      : undefined,
  filterMatchers: { matchSuggestion, matchKeyword: isKeywordMatch },
  headerConfig: {
    headerTintColor: HEADER_TINT,
    headerTitle: t('coach_list_title'),
    headerLeftButtonType: 'back',
    headerLeftButtonTestID: 'coachListPage_back_button',
    infoButtonContentfulPageId: PAGE_IDS.MAINLAND_MACAO_COACHES,
    infoButtonFirebaseTrackingName: 'coachListInfo',
  },
});
