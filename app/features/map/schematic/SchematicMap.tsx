/*
 * Draws a floor plan with level tabs above it and a sheet below that lists the places asked for.
 * findPlaces turns the request, the shop data and the translator into one list, which FloorPlan
 * and PlaceList both receive along with the current level. The tabs and the list change that level
 * through the same show function. The back and guide buttons change nothing here: they emit on
 * indoorMapEvents and leave the reaction to its listeners.
 */
import { useLocaleAtomValue } from '@tarvo/core/domains/content/useLocaleAtomValue';
import { shopAtom } from '@tarvo/core/domains/shops/shopAtom';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { indoorMapEvents } from '@tarvo/platform/indoorMap';
import type { MapRequest } from '@tarvo/platform/indoorMapView/types';
import { IconButton } from '@tarvo/ui/atoms/IconButton';
import { PillButton } from '@tarvo/ui/atoms/PillButton';
import { Typography } from '@tarvo/ui/atoms/Typography';
import { useBottomClearance } from '@tarvo/ui/hooks/useBottomClearance';
import { COLORS } from '@tarvo/ui/tokens/colors';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { MapHeader } from '../components/MapHeader';
import { FloorPlan } from './FloorPlan';
import { LEVEL_NAMES, type Level } from './layout';
import { PlaceList } from './PlaceList';
import { findPlaces } from './places';

/**
 * The tabs appear in this order.
 */
const LEVELS: Level[] = ['departures', 'arrivals', 'ground'];

const GUIDES = [
  { text: 'map_open_shops', type: 'EventType_OpenShoppingAndDining' },
  { text: 'map_open_art', type: 'EventType_OpenArtAndCulture' },
] as const;

/** Stands in for the native map. Its buttons send the same events as that one's. */
export function SchematicMap({ request, topInset }: { request: MapRequest; topInset: number }) {
  const { t } = useSprintfTranslation();
  const places = findPlaces(request, useLocaleAtomValue(shopAtom), t);
  const clearance = useBottomClearance();
  // A chosen level is kept together with the request it was chosen for. The level alone would
  // carry a tab picked for one request over to the next.
  const [choice, setChoice] = useState<{ level: Level; request: MapRequest }>();
  const show = (level: Level) => setChoice({ level, request });
  // Requests are compared by identity, so the caller must pass the same object for as long as the
  // request stays the same. A new one drops the choice, and the first place with a spot decides:
  // for gate_012, baggage_05 and carPark_4 the gate has none, so the belt opens arrivals. Without
  // any spot it is departures.
  const level =
    choice?.request === request
      ? choice.level
      : (places.find(({ spot }) => spot)?.spot?.level ?? 'departures');

  // To a screen reader the plan is one image labelled with its level, so the names of the places
  // have to come from the list. An empty list is left out, while the guide buttons remain.
  return (
    <View style={[styles.map, { marginTop: topInset }]}>
      <MapHeader
        left={
          <IconButton
            source="icMapBack/icMapBack"
            size={16}
            tintColor={COLORS.white}
            style={styles.back}
            aria-label={t('generic_back')}
            onPress={() => indoorMapEvents.emit({ type: 'EventType_Back' })}
          />
        }
      />
      <View role="tablist" style={[styles.buttons, styles.levels]}>
        {LEVELS.map((each) => (
          <PillButton
            key={each}
            role="tab"
            aria-selected={each === level}
            variant={each === level ? 'primaryBlue' : 'primaryWhite'}
            style={styles.button}
            onPress={() => show(each)}
          >
            {t(LEVEL_NAMES[each])}
          </PillButton>
        ))}
      </View>
      <View accessible role="img" aria-label={t('map_plan_label', t(LEVEL_NAMES[level]))} style={styles.plan}>
        <FloorPlan level={level} places={places} />
      </View>
      <View style={[styles.sheet, { paddingBottom: clearance + SPACINGS.c12 }]}>
        <Typography variant="small1">{t('map_schematic_note')}</Typography>
        {places.length > 0 && <PlaceList places={places} level={level} onShow={show} />}
        <View style={styles.buttons}>
          {GUIDES.map(({ text, type }) => (
            <PillButton
              key={type}
              variant="secondaryBlue"
              style={styles.button}
              onPress={() => indoorMapEvents.emit({ type })}
            >
              {t(text)}
            </PillButton>
          ))}
        </View>
      </View>
    </View>
  );
}

/**
 * The plan takes whatever height the header, tabs and sheet leave, and clips what does not fit.
 */
const styles = StyleSheet.create({
  map: { flex: 1, backgroundColor: COLORS.qvxBackgroundGray },
  back: { width: 48, height: 48, alignItems: 'center', justifyContent: 'center' },
  buttons: { flexDirection: 'row', gap: SPACINGS.c08 },
  button: { flexGrow: 1, flexShrink: 1 },
  levels: { padding: SPACINGS.c12 },
  plan: { flex: 1, overflow: 'hidden' },
  sheet: {
    gap: SPACINGS.c10,
    padding: SPACINGS.c16,
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    backgroundColor: COLORS.white,
  },
});
