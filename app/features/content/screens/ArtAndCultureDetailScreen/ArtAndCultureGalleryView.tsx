/*
 * Draws a titled, sideways-scrolling strip of thumbnails for a programme's pictures and videos.
 * The strip holds no state: a press is handed to the parent with the entry and its position, and
 * the parent decides what to open.
 */
import type { ArtAndCultureMedia } from '@tarvo/api/records';
import { onAirportSite } from '@tarvo/core/domains/content/airportUrl';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { ImageWithFallback } from '@tarvo/ui/atoms/ImageWithFallback';
import { Picture } from '@tarvo/ui/atoms/Picture';
import { Touchable } from '@tarvo/ui/atoms/Touchable';
import { Typography } from '@tarvo/ui/atoms/Typography';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

interface ThumbnailProps {
  item: ArtAndCultureMedia;
  label: string;
  onPress(): void;
}

/**
 * The video icon appears whenever videoUrl is anything but undefined, so an empty string would
 * show it too.
 */
function ArtAndCultureGalleryItemView({ item, label, onPress }: ThumbnailProps) {
  return (
    <Touchable aria-label={label} style={styles.thumbnail} onPress={onPress}>
      <ImageWithFallback
        source={{ uri: onAirportSite(item.image) }}
        width={130}
        height={73}
        isShowFallback={false}
      />
      {item.videoUrl !== undefined && (
        <Picture name="icVideo/icVideo" width={30} height={20} style={styles.video} />
      )}
    </Touchable>
  );
}

interface GalleryProps {
  title: string;
  items: ArtAndCultureMedia[];
  style?: StyleProp<ViewStyle>;
  /**
   * Receives the zero-based position in items. Without this callback the thumbnails still render,
   * but a press does nothing.
   */
  galleryItemOnPress?(item: ArtAndCultureMedia, index: number): void;
}

export function ArtAndCultureGalleryView({ title, items, style, galleryItemOnPress }: GalleryProps) {
  const { t } = useSprintfTranslation();
  // The spoken label counts from one while the callback counts from zero: the second of six
  // pictures is announced with 2 and 6 but reported as index 1.
  return (
    <View style={style}>
      <Typography role="heading" variant="header3">
        {title}
      </Typography>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        style={styles.strip}
        contentContainerStyle={styles.row}
      >
        {items.map((item, index) => (
          <ArtAndCultureGalleryItemView
            key={index}
            item={item}
            label={t('art_culture_gallery_picture', index + 1, items.length)}
            onPress={() => galleryItemOnPress?.(item, index)}
          />
        ))}
      </ScrollView>
    </View>
  );
}

/**
 * The strip is 85 high and a thumbnail's image 73, and flex-start stops the row from stretching
 * thumbnails to fill the difference. The video icon is absolute with no offsets, so the
 * thumbnail's centring places it in the middle of the picture.
 */
const styles = StyleSheet.create({
  strip: { height: 85, marginTop: SPACINGS.c10 },
  row: { gap: SPACINGS.c15, alignItems: 'flex-start' },
  thumbnail: { alignItems: 'center', justifyContent: 'center', borderRadius: 6, overflow: 'hidden' },
  video: { position: 'absolute' },
});
