/*
 * Searches the facility cards of the content pages in the backend language and returns them as
 * sorted rows. A fixed row for the services and facilities page joins them when its own translated
 * title matches. The search is wrapped without a failure callback, so a thrown error gives an
 * empty list and logs nothing here.
 */
import { PAGE_IDS } from '@tarvo/core/domains/content/ids/pages';
import { contentfulPagesAtom } from '@tarvo/core/domains/content/stores';
import { findFacilityCards } from '@tarvo/core/domains/search/nameMatches';
import { createRow } from '@tarvo/core/domains/search/rows';
import { sortResultsBySearchText } from '@tarvo/core/domains/search/sections';
import { useBackendLanguage } from '@tarvo/core/language/useBackendLanguage';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { useTypedNavigation } from '@tarvo/core/navigation/useTypedNavigation';
import { isInAnyName } from '@tarvo/core/text/wordSearch';
import type { ImageKey } from '@tarvo/ui/assets/images';
import { useAtomValue } from 'jotai';
import { orNoRows } from './orNoRows';

export function useFacilityUniversalSearch() {
  const { t } = useSprintfTranslation();
  const language = useBackendLanguage();
  const navigation = useTypedNavigation();
  const pages = useAtomValue(contentfulPagesAtom);

  // Built during render, so its title follows the current language. The search decides for each
  // query whether to include it.
  const pageRow = createRow({
    id: 'facility-tab-name',
    type: 'facility',
    display: t('more_menu_item_services_facilities'),
    icon: 'icServiceAndFacilities/icServiceAndFacilities' satisfies ImageKey,
    onPress: () => navigation.navigate('ContentfulPageScreen', { pageId: PAGE_IDS.SERVICES_AND_FACILITIES }),
  });

  return orNoRows((query, onUnanswered) => {
    // Reports that this language has no pages yet but goes on, because the fixed row does not
    // depend on them.
    if (!pages[language]) onUnanswered();
    // The language and the position form the id, since titles may repeat or be missing. A card
    // without a title is shown with an empty one.
    const cardRows = findFacilityCards(query, pages, language).map(({ card, position }) =>
      createRow({
        id: `facility-${language}-${position}`,
        type: 'facility',
        display: card.title ?? '',
        logo: card.image?.url,
        contentfulLink: card.link,
      }),
    );
    return sortResultsBySearchText(
      isInAnyName(query, [pageRow.display]) ? [pageRow, ...cardRows] : cardRows,
      query,
    );
  });
}
