/*
 * Lists carousel cards as pictures with a title below, up to a fixed number. Only cards with a
 * link can be pressed, and they are handed to the parent, which decides where they lead. With no
 * cards, the state of the carousel query is shown instead.
 */
import type { ContentfulCarouselItem } from '@tarvo/api/records';
import { contentfulCarouselAtom } from '@tarvo/core/domains/content/stores';
import { limitedItems } from '@tarvo/core/lists/items';
import { useReferenceQuestion } from '@tarvo/core/startup/useReferenceQuestion';
import { cardPicture } from '@tarvo/ui/assets/cardPicture';
import { ImageWithFallback } from '@tarvo/ui/atoms/ImageWithFallback';
import { Touchable } from '@tarvo/ui/atoms/Touchable';
import { Typography } from '@tarvo/ui/atoms/Typography';
import { useBottomClearance } from '@tarvo/ui/hooks/useBottomClearance';
import { Answered } from '@tarvo/ui/molecules/Answered';
import { PageContainer } from '@tarvo/ui/templates/PageContainer';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { StyleSheet, useWindowDimensions } from 'react-native';

const MAX_CARDS = 12;

interface CarouselCardsPageProps {
  cards?: ContentfulCarouselItem[];
  /**
   * Left undefined, the titles are not cut to a number of lines.
   */
  titleLines?: number;
  /**
   * Called only for cards with a link, since the others are disabled.
   */
  onCardPress(card: ContentfulCarouselItem): void;
}

/** The first cards of a carousel, one under the other. */
export function CarouselCardsPage({ cards = [], titleLines, onCardPress }: CarouselCardsPageProps) {
  // Follows the window, so the pictures get a new width when the device is turned.
  const width = useWindowDimensions().width - SPACINGS.c40;
  const paddingBottom = useBottomClearance();
  // Asked for even when there are cards, because a hook cannot be called conditionally; its result
  // is used only for the empty page.
  const question = useReferenceQuestion(contentfulCarouselAtom);

  return (
    <PageContainer contentContainerStyle={[styles.list, { paddingBottom }]}>
      {cards.length === 0 && <Answered by={[question]} />}
      {limitedItems(MAX_CARDS, cards).map((card) => (
        <Touchable
          key={card.identifier}
          role={card.link ? 'button' : 'none'}
          disabled={!card.link}
          style={styles.card}
          onPress={() => onCardPress(card)}
        >
          <ImageWithFallback
            source={cardPicture(card.image?.url)}
            width={width}
            height={186}
            style={styles.picture}
          />
          <Typography variant="body4Medium" numberOfLines={titleLines}>
            {card.title}
          </Typography>
        </Touchable>
      ))}
    </PageContainer>
  );
}

/**
 * Both gaps replace margins: the larger one parts the cards, the smaller one a picture from its
 * title.
 */
const styles = StyleSheet.create({
  list: { gap: SPACINGS.c24 },
  card: { gap: SPACINGS.c10 },
  picture: { borderRadius: 8, overflow: 'hidden' },
});
