/*
 * Shows pictures in a gallery sized by the viewer's own measured layout. The gallery waits until
 * that layout is known and there is at least one address, because each picture is given the
 * measured width and height. The close button stands outside this condition, so the viewer can be
 * closed before the first measurement and with an empty list.
 */
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { Pressable, StyleSheet } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { Gallery } from 'react-native-zoom-toolkit';
import { ImageWithFallback } from '../atoms/ImageWithFallback';
import { Picture } from '../atoms/Picture';
import { useCachedSafeAreaInsets } from '../hooks/useCachedSafeAreaInsets';
import { useLayout } from '../hooks/useLayout';
import { COLORS } from '../tokens/colors';
import { SPACINGS } from '../tokens/spacings';

interface ImageViewerProps {
  urls: string[];
  /**
   * Position in urls of the picture shown first, counted from zero.
   */
  index?: number;
  onClose(): void;
}

/** Pictures on black, to be paged through and zoomed. */
export function ImageViewer({ urls, index = 0, onClose }: ImageViewerProps) {
  const { t } = useSprintfTranslation();
  // Added to the button's offset, so that it stays clear of a notch or status bar.
  const { top } = useCachedSafeAreaInsets();
  const [layout, onLayout] = useLayout();

  return (
    <GestureHandlerRootView onLayout={onLayout} style={styles.viewer}>
      {layout && urls.length > 0 && (
        <Gallery
          data={urls}
          initialIndex={index}
          tapOnEdgeToItem={false}
          maxScale={3}
          renderItem={(uri) => (
            <ImageWithFallback
              source={{ uri }}
              width={layout.width}
              height={layout.height}
              resizeMode="contain"
              isShowFallback={false}
              isShowLoading
            />
          )}
        />
      )}
      <Pressable
        role="button"
        aria-label={t('close_button')}
        hitSlop={SPACINGS.c12}
        onPress={onClose}
        style={[styles.close, { top: top + SPACINGS.c20 }]}
      >
        <Picture name="icCrossWhite/icCrossWhite" />
      </Pressable>
    </GestureHandlerRootView>
  );
}

/**
 * The close button takes no room from the gallery, and its zIndex keeps it above the pictures.
 */
const styles = StyleSheet.create({
  viewer: { flex: 1, overflow: 'hidden', backgroundColor: COLORS.black },
  close: { position: 'absolute', left: SPACINGS.c16, zIndex: 100 },
});
