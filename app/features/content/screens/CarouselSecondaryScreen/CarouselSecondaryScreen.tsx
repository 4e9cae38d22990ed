/*
 * Lists the items of a carousel in full, one below the other, each with picture, title and
 * description. Title and items come from the route parameters; shared hooks work out what each
 * item shows and what a press on it does, so this screen holds only the layout.
 */
import type { ScreenProps } from '@tarvo/core/navigation/routes';
import { ImageWithFallback } from '@tarvo/ui/atoms/ImageWithFallback';
import { Touchable } from '@tarvo/ui/atoms/Touchable';
import { Typography } from '@tarvo/ui/atoms/Typography';
import { useBottomClearance } from '@tarvo/ui/hooks/useBottomClearance';
import { useCarouselImageTitleHandler } from '@tarvo/ui/hooks/useCarouselImageTitleHandler';
import { useCarouselItemHandler } from '@tarvo/ui/hooks/useCarouselItemHandler';
import { useHeaderNavigationV2 } from '@tarvo/ui/hooks/useHeaderNavigationV2';
import { PageContainer } from '@tarvo/ui/templates/PageContainer';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { StyleSheet, useWindowDimensions } from 'react-native';

/**
 * Height as a share of width: a picture 300 wide is 156 high.
 */
const PICTURE_SHAPE = 0.52;

export function CarouselSecondaryScreen({ route }: ScreenProps<'CarouselSecondaryScreen'>) {
  const { title, items } = route.params;
  const [getCarouselTitle, getCarouselImage, getCarouselDescription] = useCarouselImageTitleHandler();
  const { onPress } = useCarouselItemHandler();
  // The picture needs its size in numbers, so it is worked out from the window. The hook renders
  // again when the window changes, for example on rotation, and the height follows the new width.
  const width = useWindowDimensions().width - SPACINGS.c40;
  const paddingBottom = useBottomClearance();
  useHeaderNavigationV2({ headerTitle: title });

  // identifier is the React key and must be unique within the list. Titles are cut to one line,
  // while descriptions may wrap.
  return (
    <PageContainer contentContainerStyle={{ paddingBottom }}>
      {items.map((item) => (
        <Touchable key={item.identifier} onPress={() => onPress(item)}>
          <ImageWithFallback
            source={getCarouselImage(item)}
            width={width}
            height={width * PICTURE_SHAPE}
            style={styles.picture}
          />
          <Typography variant="header9" numberOfLines={1} style={styles.title}>
            {getCarouselTitle(item)}
          </Typography>
          <Typography variant="small1" style={styles.description}>
            {getCarouselDescription(item)}
          </Typography>
        </Touchable>
      ))}
    </PageContainer>
  );
}

/**
 * overflow hidden makes the rounded corners clip the image inside.
 */
const styles = StyleSheet.create({
  picture: { borderRadius: 8, overflow: 'hidden' },
  title: { marginTop: SPACINGS.c15 },
  description: { marginTop: SPACINGS.c02, marginBottom: SPACINGS.c20 },
});
