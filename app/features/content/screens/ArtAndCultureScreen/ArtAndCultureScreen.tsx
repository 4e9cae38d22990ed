/*
 * Landing page for art and culture: a carousel with the first few programmes and a button to the
 * full list. The items come from a stored atom for the current locale, and the carousel waits
 * inside Answered, which follows the request behind that atom. Pressing a card opens the detail
 * screen and also reports a visit.
 */
import type { ArtAndCultureItem } from '@tarvo/api/records';
import { useLogPageEvent } from '@tarvo/core/analytics/useTrackingHelper';
import { useMetaContentfulPostContentVisitsMutation } from '@tarvo/core/domains/content/queries/visits';
import { artAndCultureAtom } from '@tarvo/core/domains/content/stores';
import { useLocaleAtomValue } from '@tarvo/core/domains/content/useLocaleAtomValue';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { limitedItems } from '@tarvo/core/lists/items';
import { useReferenceQuestion } from '@tarvo/core/startup/useReferenceQuestion';
import { useHeaderNavigationV2 } from '@tarvo/ui/hooks/useHeaderNavigationV2';
import { Answered } from '@tarvo/ui/molecules/Answered';
import { CarouselList } from '@tarvo/ui/organisms/CarouselList/CarouselList';
import { PageContainer } from '@tarvo/ui/templates/PageContainer';
import { TEST_IDS } from '@tarvo/ui/testIds';
import { COLORS } from '@tarvo/ui/tokens/colors';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { StyleSheet } from 'react-native';
import { ArtAndCultureItemView } from '../../components/ArtAndCultureItemView';

const IDS = TEST_IDS.artAndCulturePage.landingPage;
/**
 * With 5 items the carousel shows them all and hasMore is false; with 6 it shows 5, and the button
 * passes all 6 to the full list.
 */
const MAX_CARDS = 5;
/**
 * Given to both the carousel and the card style; the two must agree, or the carousel would reckon
 * with a width the cards do not have.
 */
const CARD_WIDTH = 260;

export function ArtAndCultureScreen() {
  const { t } = useSprintfTranslation();
  // The store keeps programmes as an object, so its values are taken as the list. Missing content
  // gives an empty array, and the carousel is then left out.
  const items = Object.values(useLocaleAtomValue(artAndCultureAtom)?.artCulture ?? {});
  const question = useReferenceQuestion(artAndCultureAtom);
  const [, { mutate: countVisit }] = useMetaContentfulPostContentVisitsMutation();
  const navigation = useHeaderNavigationV2({
    headerTitle: t('art_culture_index_page_title'),
    headerLeftButtonTestID: IDS.ART_AND_CULTURE_BACK_ICON,
  });
  useLogPageEvent({ pageName: 'artAndCulture', firebase: { eventType: 'screen' } });

  function open(item: ArtAndCultureItem) {
    // The whole item is passed along, so the detail screen can draw at once.
    navigation.navigate('ArtAndCultureDetailScreen', {
      item,
      pageTrackingName: 'moreArtAndCultureListDetail',
    });
    // Sent after navigating and not awaited, so a slow request does not hold up the detail screen.
    // Visits are counted by externalId, whereas bookmarks use uniqueId.
    countVisit({ body: { contentId: item.externalId, type: 'ART_CULTURE' } });
  }

  return (
    <PageContainer testID={IDS.ART_AND_CULTURE_PAGE_VIEW} hasContentPadding={false}>
      <Answered by={[question]}>
        {items.length > 0 && (
          <CarouselList
            title={t('art_culture_all_programme_header')}
            titleStyle={styles.title}
            items={limitedItems(MAX_CARDS, items)}
            cardWidth={CARD_WIDTH}
            flatListHeight={300}
            hasMore={items.length > MAX_CARDS}
            moreButtonClick={() => navigation.navigate('ArtAndCultureAllProgrammesScreen', { items })}
            renderItem={(_, item) => (
              <ArtAndCultureItemView item={item} itemOnPress={open} style={styles.card} />
            )}
            style={styles.carousel}
          />
        )}
      </Answered>
    </PageContainer>
  );
}

const styles = StyleSheet.create({
  carousel: { marginTop: SPACINGS.c20 },
  title: { color: COLORS.softBlack },
  card: { width: CARD_WIDTH },
});
