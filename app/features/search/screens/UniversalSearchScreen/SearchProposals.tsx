/*
 * Offers searches to start from while the field is empty of a query: the latest remembered ones
 * and a configured list of popular ones. The configuration switches each group on or off. Pressing
 * an entry either hands its text to onSearch or, for a popular item with a link, follows the link.
 * When both groups are empty, the initial view takes their place.
 */
import type { PopularSearchItem, UniversalSearchConfig } from '@tarvo/api/records';
import { type RecentSearchEntry, useRecentSearch } from '@tarvo/core/domains/search/useRecentSearch';
import { useLanguage } from '@tarvo/core/language/useLanguage';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { keyboard } from '@tarvo/platform/keyboard';
import { Divider } from '@tarvo/ui/atoms/Divider';
import { Typography } from '@tarvo/ui/atoms/Typography';
import { useContentfulQuickLinkItem } from '@tarvo/ui/hooks/useContentfulQuickLinkItem';
import { TEST_IDS } from '@tarvo/ui/testIds';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { InitialStateView } from '../../components/stateViews';
import { UniversalSearchSuggestion } from '../../components/UniversalSearchSuggestion';
import { logSearchAction } from './logSearchAction';

const IDS = TEST_IDS.universalSearchPage;
/**
 * Limits only what is shown; with five remembered searches the first three appear, and removing
 * one brings the fourth into view.
 */
const RECENT_SEARCHES_SHOWN = 3;
const SMALL_ICON = { size: 20 };

interface SearchProposalsProps {
  config?: UniversalSearchConfig;
  headerHeight: number;
  onSearch(query: string): void;
}

/** What shows before a query: recent and popular searches, or else an invitation to type. */
export function SearchProposals({ config, headerHeight, onSearch }: SearchProposalsProps) {
  const { t } = useSprintfTranslation();
  const language = useLanguage();
  const windowHeight = useWindowDimensions().height;
  const links = useContentfulQuickLinkItem();
  const { recentSearches, removeRecentSearch } = useRecentSearch();
  // A missing configuration hides the recent searches, just as a switched-off one does.
  const recent = config?.recentSearch ? recentSearches.slice(0, RECENT_SEARCHES_SHOWN) : [];
  // The list is looked up by the current language only. If the switch is off or that language has
  // no list, this becomes an empty array, so the length checks below hold.
  const popular = (config?.popularSearch && config.popularSearchList?.[language]) || [];

  // Removal goes by id, although the row is keyed and titled by its query.
  function remove({ id, query }: RecentSearchEntry) {
    logSearchAction(`Removed recent search: "${query}"`);
    keyboard.dismiss();
    removeRecentSearch(id);
  }

  function choosePopular({ title, linkRedirection }: PopularSearchItem) {
    logSearchAction(`Pressed popular search item: "${title}"`);
    // A link takes precedence, and such an item starts no search; its title is then only a label.
    if (linkRedirection) void links.onPress(linkRedirection);
    else onSearch(title);
  }

  // Places the invitation relative to the window, not the header: a window 800 high gives 400 -
  // 150 = 250 of padding.
  if (recent.length + popular.length === 0)
    return <InitialStateView style={{ paddingTop: windowHeight / 2 - 150 }} />;

  // Recent rows use their query as key, so two entries with the same query would clash. Popular
  // rows use their position, so their titles may repeat. The divider needs both groups, as it has
  // nothing to separate otherwise.
  return (
    <View style={{ paddingTop: headerHeight + SPACINGS.c20 }}>
      {recent.length > 0 && <Heading text={t('universal_search_recent_search')} />}
      {recent.map((entry) => (
        <UniversalSearchSuggestion
          key={entry.query}
          icon="icHistory/icHistory"
          iconStyle={SMALL_ICON}
          title={entry.query}
          onPress={() => onSearch(entry.query)}
          onRemove={() => remove(entry)}
          testID={IDS.getRecentSearchItemId(entry.id)}
        />
      ))}
      {recent.length > 0 && popular.length > 0 && <Divider width={0.5} style={styles.rule} />}
      {popular.length > 0 && <Heading text={t('universal_search_popular_search')} />}
      {popular.map((item, position) => (
        <UniversalSearchSuggestion
          key={position}
          icon="icSearch/icSearch"
          title={item.title}
          onPress={() => choosePopular(item)}
          testID={IDS.getPopularSearchItemId(position)}
        />
      ))}
    </View>
  );
}

function Heading({ text }: { text: string }) {
  return (
    <Typography role="heading" variant="header5" style={styles.heading}>
      {text}
    </Typography>
  );
}

const styles = StyleSheet.create({
  heading: { marginVertical: SPACINGS.c08 },
  rule: { marginVertical: SPACINGS.c12 },
});
