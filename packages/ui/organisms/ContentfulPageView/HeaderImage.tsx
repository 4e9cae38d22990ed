/*
 * Shows a page's header pictures: nothing for none, a plain picture for one, and a paged row with
 * dots for several. They share one height, so the row does not change its size between pages. The
 * row reports its page, and that state picks the active dot.
 */
import { useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ImageWithFallback } from '../../atoms/ImageWithFallback';
import { SnapList } from '../../molecules/SnapList';
import { COLORS } from '../../tokens/colors';
import { SPACINGS } from '../../tokens/spacings';

const MAX_HEIGHT = 150;

interface HeaderImageProps {
  headerImageURLs: string[];
  /**
   * Width divided by height; null gives the full `MAX_HEIGHT`.
   */
  headerImageAspectRatio: number | null;
  width: number;
  style?: StyleProp<ViewStyle>;
}

export function HeaderImage({
  headerImageURLs: urls,
  headerImageAspectRatio: ratio,
  width,
  style,
}: HeaderImageProps) {
  // Kept above the early returns, as a hook must not depend on the number of pictures.
  const [page, setPage] = useState(0);
  // At width 390, a ratio of 3 gives 130, while 1.5 would give 260 and is held at 150.
  const height = ratio ? Math.min(width / ratio, MAX_HEIGHT) : MAX_HEIGHT;

  if (urls.length === 0) return null;
  if (urls.length === 1)
    return (
      <View style={style}>
        <ImageWithFallback source={{ uri: urls[0] }} width={width} height={height} isShowFallback={false} />
      </View>
    );

  // The step equals the picture's width, so a page number is also an index into `urls`, as the
  // dots need.
  return (
    <View style={style}>
      <SnapList
        data={urls}
        interval={width}
        isOnePagePerSwipe
        tabIndex={0}
        onPageChange={setPage}
        keyExtractor={(_, index) => String(index)}
        renderItem={({ item }) => <ImageWithFallback source={{ uri: item }} width={width} height={height} />}
        style={{ height }}
      />
      <View style={styles.dots}>
        {urls.map((_, index) => (
          <View key={index} style={[styles.dot, index === page && styles.activeDot]} />
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  dots: { height: SPACINGS.c24, flexDirection: 'row', justifyContent: 'center', alignItems: 'flex-end' },
  dot: { width: 8, height: 8, borderRadius: 4, margin: 3, backgroundColor: COLORS.black40 },
  activeDot: { backgroundColor: COLORS.softBlack },
});
