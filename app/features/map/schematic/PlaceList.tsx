/*
 * Lists places in a short scrolling area, each row with its sign, name, address and level. It
 * keeps no state: the level shown comes in as a prop and decides which rows can be pressed.
 */
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { Touchable } from '@tarvo/ui/atoms/Touchable';
import { Typography } from '@tarvo/ui/atoms/Typography';
import { COLORS } from '@tarvo/ui/tokens/colors';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { ScrollView, StyleSheet, View } from 'react-native';
import { LEVEL_NAMES, type Level } from './layout';
import type { Place } from './places';

interface PlaceListProps {
  places: Place[];
  /** The one that the plan shows. */
  level: Level;
  /**
   * The owner has to pass the new level back in, or nothing changes on screen.
   */
  onShow(level: Level): void;
}

/** The key to the pins. A press on a place of another level shows that one. */
export function PlaceList({ places, level, onShow }: PlaceListProps) {
  return (
    <ScrollView style={styles.list}>
      {places.map((place) => {
        const { id, spot } = place;
        // A place without a spot has no level to switch to, so its row is a plain view, like those
        // of the current level.
        return spot && spot.level !== level ? (
          <Touchable key={id} style={styles.row} onPress={() => onShow(spot.level)}>
            <PlaceRow {...place} />
          </Touchable>
        ) : (
          <View key={id} style={styles.row}>
            <PlaceRow {...place} />
          </View>
        );
      })}
    </ScrollView>
  );
}

/**
 * The last column shows the level if the spot is known, otherwise the terminal, and failing that a
 * text for unknown; an empty terminal is passed over too. Line breaks in the name become spaces to
 * suit a row.
 */
function PlaceRow({ name, sign, address, terminal, spot }: Place) {
  const { t } = useSprintfTranslation();
  return (
    <>
      {sign && (
        <View style={styles.sign}>
          <Typography variant="small1Bold">{sign}</Typography>
        </View>
      )}
      <View style={styles.name}>
        <Typography variant="header9">{name.replaceAll('\n', ' ')}</Typography>
        {address ? <Typography variant="small1">{address}</Typography> : null}
      </View>
      <Typography variant="small1">
        {spot ? t(LEVEL_NAMES[spot.level]) : terminal || t('map_place_unknown')}
      </Typography>
    </>
  );
}

/**
 * A height of 110 shows two and a half rows of the minimum 44, so a cut row hints that the list
 * scrolls.
 */
const styles = StyleSheet.create({
  list: { flexGrow: 0, maxHeight: 110 },
  row: { flexDirection: 'row', alignItems: 'center', gap: SPACINGS.c10, minHeight: 44 },
  sign: {
    minWidth: 26,
    height: 26,
    borderRadius: 13,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: COLORS.yellow,
  },
  name: { flex: 1 },
});
