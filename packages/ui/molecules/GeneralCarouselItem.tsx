/*
 * Draws one pressable card of a carousel, an image with a title below it. It accepts any item type
 * that has the two optional content fields, and hands the whole item back on a press.
 */
import { Pressable, type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import { IMAGES } from '../assets/images';
import { ImageWithFallback } from '../atoms/ImageWithFallback';
import { Typography } from '../atoms/Typography';
import { SPACINGS } from '../tokens/spacings';

interface CarouselContent {
  title?: string | null;
  /** Its address comes without a scheme. */
  image?: { url?: string | null } | null;
}

interface GeneralCarouselItemProps<Item extends CarouselContent> {
  item: Item;
  /**
   * Gets the item itself, so one handler can serve a whole list.
   */
  onPress?(item: Item): void;
  style?: StyleProp<ViewStyle>;
  itemImageStyle?: StyleProp<ViewStyle>;
  descriptionStyle?: StyleProp<TextStyle>;
  descriptionNumberOfLines?: number;
  testID?: string;
}

export function GeneralCarouselItem<Item extends CarouselContent>({
  item,
  onPress,
  style,
  itemImageStyle,
  descriptionStyle,
  descriptionNumberOfLines,
  testID,
}: GeneralCarouselItemProps<Item>) {
  const url = item.image?.url;
  return (
    <Pressable role="button" onPress={() => onPress?.(item)} style={[styles.card, style]} testID={testID}>
      <ImageWithFallback
        source={url ? { uri: `https:${url}` } : IMAGES['default_carousel_background/carousel_bg']()}
        resizeMode={url ? 'stretch' : 'cover'}
        style={[styles.image, itemImageStyle]}
      />
      <Typography
        variant="button2"
        numberOfLines={descriptionNumberOfLines}
        style={[styles.title, descriptionStyle]}
      >
        {item.title}
      </Typography>
    </Pressable>
  );
}

/**
 * Of the card's height of 205 the image takes 135, which leaves 70 for the title and its margin. A
 * caller who changes one height through the style props should check the other.
 */
const styles = StyleSheet.create({
  card: { width: 260, height: 205, borderRadius: 8 },
  image: { width: 260, height: 135, borderRadius: 8, overflow: 'hidden' },
  title: { marginTop: SPACINGS.c10 },
});
