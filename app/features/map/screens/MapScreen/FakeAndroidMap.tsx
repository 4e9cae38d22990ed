import { Picture } from '@tarvo/ui/atoms/Picture';
import { useCachedSafeAreaInsets } from '@tarvo/ui/hooks/useCachedSafeAreaInsets';
import { COLORS } from '@tarvo/ui/tokens/colors';
import { StyleSheet, View } from 'react-native';
import { MapHeader } from '../../components/MapHeader';

/** Looks like the map's own header, so that the screen seems settled while the map is being made. */
export function FakeAndroidMap() {
  const { top } = useCachedSafeAreaInsets();
  return (
    <View aria-hidden style={[StyleSheet.absoluteFill, styles.inert, { paddingTop: top }]}>
      <MapHeader
        left={<Picture name="icMapBack/icMapBack" size={16} tint={COLORS.white} />}
        right={<Picture name="icMapSearch/icMapSearch" size={18} tint={COLORS.white} />}
      />
      <View style={styles.body} />
    </View>
  );
}

const styles = StyleSheet.create({
  inert: { pointerEvents: 'none' },
  body: { flex: 1, backgroundColor: COLORS.mapBackgroundGrey },
});
