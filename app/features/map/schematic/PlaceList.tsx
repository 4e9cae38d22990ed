import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { Touchable } from '@tarvo/ui/atoms/Touchable';
import { Typography } from '@tarvo/ui/atoms/Typography';
import { COLORS } from '@tarvo/ui/tokens/colors';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { ScrollView, StyleSheet, View } from 'react-native';
import { LEVEL_NAMES, type Level } from './layout';
import type { Place } from './places';

/** The key to the pins. A press shows the place's level. */
export function PlaceList({ places, onShow }: { places: Place[]; onShow(level: Level): void }) {
  const { t } = useSprintfTranslation();
  return (
    <ScrollView style={styles.list}>
      {places.map(({ id, name, address, spot }, index) => (
        <Touchable key={id} disabled={!spot} style={styles.row} onPress={() => spot && onShow(spot.level)}>
          <View style={styles.number}>
            <Typography variant="small1Bold">{index + 1}</Typography>
          </View>
          <View style={styles.name}>
            <Typography variant="header9">{name.replaceAll('\n', ' ')}</Typography>
            {address ? <Typography variant="small1">{address}</Typography> : null}
          </View>
          <Typography variant="small1">{t(spot ? LEVEL_NAMES[spot.level] : 'map_place_unknown')}</Typography>
        </Touchable>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  list: { flexGrow: 0, maxHeight: 110 },
  row: { flexDirection: 'row', alignItems: 'center', gap: SPACINGS.c10, minHeight: 44 },
  number: {
    width: 26,
    height: 26,
    borderRadius: 13,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: COLORS.yellow,
  },
  name: { flex: 1 },
});
