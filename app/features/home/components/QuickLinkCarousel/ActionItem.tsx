/*
 * Draws one tile of the carousel, a square picture with a title of up to two lines, and darkens
 * the picture while it is pressed.
 */
import type { ContentfulCarouselItem } from '@tarvo/api/records';
import { cardPicture } from '@tarvo/ui/assets/cardPicture';
import { ImageWithFallback } from '@tarvo/ui/atoms/ImageWithFallback';
import { Typography } from '@tarvo/ui/atoms/Typography';
import { COLORS } from '@tarvo/ui/tokens/colors';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { Pressable, StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

const FADE = { duration: 200 };

interface ActionItemProps {
  item: ContentfulCarouselItem;
  /** The side of the square picture. */
  size: number;
  /**
   * Gets the whole item back, so one handler can serve a full list of tiles.
   */
  onPress(item: ContentfulCarouselItem): void;
  testID?: string;
}

export function ActionItem({ item, size, onPress, testID }: ActionItemProps) {
  // Opacity of the black layer over the picture: 0 at rest, 0.5 when fully pressed. As a shared
  // value it changes without rendering the component again.
  const shade = useSharedValue(0);
  const shaded = useAnimatedStyle(() => ({ opacity: shade.get() }));

  // A release during the fade turns back from the opacity reached so far, without a jump.
  return (
    <Pressable
      role="button"
      onPress={() => onPress(item)}
      onPressIn={() => shade.set(withTiming(0.5, FADE))}
      onPressOut={() => shade.set(withTiming(0, FADE))}
      style={{ width: size }}
      testID={testID}
    >
      <View style={styles.tile}>
        <ImageWithFallback source={cardPicture(item.image?.url)} size={size} isMonotoneSwitchEnable />
        <Animated.View style={[StyleSheet.absoluteFill, styles.shade, shaded]} />
      </View>
      <Typography variant="quickLinkItemTitle" numberOfLines={2} style={styles.title}>
        {item.title}
      </Typography>
    </Pressable>
  );
}

/**
 * The tile has to clip, or the picture and the shade would show square corners.
 */
const styles = StyleSheet.create({
  tile: { borderRadius: 16, overflow: 'hidden' },
  shade: { backgroundColor: COLORS.black },
  // A long word may borrow from the gaps beside the tile.
  title: { marginTop: SPACINGS.c05, marginHorizontal: -SPACINGS.c06, maxWidth: '125%', textAlign: 'center' },
});
