/*
 * Draws one carousel card as a single pressable area: a rounded picture with the children on top,
 * and a one-line title below when the item has one.
 */
import type { ContentfulCarouselItem } from '@tarvo/api/records';
import { modifyContentfulImageURL, normalizeImageURL } from '@tarvo/core/text/urls';
import { cardPicture } from '@tarvo/ui/assets/cardPicture';
import { ImageWithFallback } from '@tarvo/ui/atoms/ImageWithFallback';
import { Typography } from '@tarvo/ui/atoms/Typography';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import type { PropsWithChildren } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

/**
 * Gives the proportions of the picture, so a card 670 wide gets one 270 high. The height also goes
 * into the image request as it stands, whatever the width of the card.
 */
const PICTURE = { width: 335, height: 135 };

interface WhatsNewItemProps extends PropsWithChildren {
  item: ContentfulCarouselItem;
  width: number;
  onPress(item: ContentfulCarouselItem): void;
}

/** Its children lie over the picture. */
export function WhatsNewItem({ item, width, onPress, children }: WhatsNewItemProps) {
  // Without a usable address the resizing below is skipped and cardPicture receives the empty
  // value.
  const url = normalizeImageURL(item.image?.url);
  return (
    <Pressable role="button" onPress={() => onPress(item)} style={{ width }}>
      <View style={styles.picture}>
        <ImageWithFallback
          source={cardPicture(url && modifyContentfulImageURL(url, { height: PICTURE.height }))}
          width={width}
          height={(width * PICTURE.height) / PICTURE.width}
          isMonotoneSwitchEnable
        />
        {children}
      </View>
      {Boolean(item.title) && (
        <Typography variant="button3" numberOfLines={1} style={styles.title}>
          {item.title}
        </Typography>
      )}
    </Pressable>
  );
}

/**
 * The hidden overflow clips the children along with the picture to the rounded corners. The title
 * lies outside this view.
 */
const styles = StyleSheet.create({
  picture: { borderRadius: 8, overflow: 'hidden' },
  title: { marginTop: SPACINGS.c15 },
});
