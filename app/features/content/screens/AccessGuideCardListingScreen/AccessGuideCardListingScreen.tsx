/*
 * Lists the cards of one access guide, chosen by the type in the route parameters, as icon buttons
 * that open content pages. The type selects both the header title and the cards. While there are
 * no cards, the state of the content pages request takes the place of the list.
 */
import type { ContentfulCardItem } from '@tarvo/api/records';
import { type AccessGuide, useAccessGuideCards } from '@tarvo/core/domains/content/accessGuides';
import { contentfulPagesAtom } from '@tarvo/core/domains/content/stores';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import type { ScreenProps } from '@tarvo/core/navigation/routes';
import { useReferenceQuestion } from '@tarvo/core/startup/useReferenceQuestion';
import { normalizeImageURL } from '@tarvo/core/text/urls';
import type { TranslationKey } from '@tarvo/i18n/keys';
import { useBottomClearance } from '@tarvo/ui/hooks/useBottomClearance';
import { useHeaderNavigationV2 } from '@tarvo/ui/hooks/useHeaderNavigationV2';
import { Answered } from '@tarvo/ui/molecules/Answered';
import { MorePageIconButton } from '@tarvo/ui/molecules/MorePageIconButton';
import { PageContainer } from '@tarvo/ui/templates/PageContainer';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { StyleSheet } from 'react-native';

/**
 * The Record type makes the compiler demand a title for each AccessGuide value, so a new guide
 * cannot be added without one.
 */
const TITLES: Record<AccessGuide, TranslationKey> = {
  departures: 'more_menu_item_departure',
  arrival: 'more_menu_item_arrival',
  transit: 'more_menu_item_transit',
};

export function AccessGuideCardListingScreen({ route }: ScreenProps<'AccessGuideCardListingScreen'>) {
  const { t } = useSprintfTranslation();
  const navigation = useHeaderNavigationV2({ headerTitle: t(TITLES[route.params.type]) });
  const cards = useAccessGuideCards(route.params.type);
  const question = useReferenceQuestion(contentfulPagesAtom);
  // The more specific paddingBottom wins over the general padding in styles.list, so the two are
  // not added together.
  const paddingBottom = SPACINGS.c50 + useBottomClearance();

  // Opens a card only if it links to an entry of type 'page' with a non-empty id. A press on any
  // other card does nothing.
  function open({ link }: ContentfulCardItem) {
    if (link?.page?.contentType === 'page' && link.page.id)
      navigation.navigate('ContentfulPageScreen', { pageId: link.page.id });
  }

  // Keys are positions, which suits buttons that are drawn purely from their card. A card without
  // a title gets an empty label.
  return (
    <PageContainer hasContentPadding={false} contentContainerStyle={[styles.list, { paddingBottom }]}>
      {cards.length === 0 && <Answered by={[question]} />}
      {cards.map((card, index) => (
        <MorePageIconButton
          key={index}
          icon={normalizeImageURL(card.image?.url)}
          buttonLabel={card.title ?? ''}
          onPress={() => open(card)}
        />
      ))}
    </PageContainer>
  );
}

const styles = StyleSheet.create({ list: { padding: SPACINGS.c18, gap: SPACINGS.c16 } });
