/*
 * Draws a fixed SVG coast in place of a map, with the marker and the coordinates above it and
 * traffic colours on request. The shapes share one 400 by 400 view box, so only the printed
 * coordinates follow the region; its spans have no effect.
 */
import { StyleSheet, Text, View } from 'react-native';
import Svg, { G, Path } from 'react-native-svg';
import type { OutdoorMapProps } from './types';

const WATER = '#BFD9EE';
const LAND = '#EEF1EA';

/**
 * Painted in this order over the water background; each path is also its React key, so no two may
 * be equal.
 */
const AREAS = [
  { fill: LAND, d: 'M0 0h400v96c-44 26-70-14-118 8S190 96 140 118 50 92 0 132z' },
  { fill: LAND, d: 'M0 400V318c60-34 96 6 150-16s84 10 130-14 84-42 120-30v142z' },
  { fill: LAND, d: 'M128 186l104-34c34-6 52 14 48 40s-20 42-56 52l-66 10c-34 0-52-50-30-68z' },
  { fill: '#CFE5C8', d: 'M30 20c40-16 84 0 78 34S8 84 30 20zM250 340c40-30 110-24 104 16s-130 40-104-16z' },
];

const RUNWAYS = 'M146 196l104-32M160 238l104-34';

/**
 * Drawn in white at width 7 and, when traffic is shown, again in colour at width 3, which leaves 2
 * units of white on each side.
 */
const ROADS = [
  { traffic: '#1B7F4B', d: 'M0 84c70 4 100-14 170-12s140-4 230-30M170 72L196 0' },
  { traffic: '#E5A416', d: 'M312 62c-2 70-20 106-70 126l-64 22' },
  { traffic: '#1B7F4B', d: 'M178 210c-30 30-40 80-44 124M0 352c90-14 170-22 250-24' },
  { traffic: '#C62F3B', d: 'M250 328c60-2 100-24 150-34' },
];

/**
 * The sign becomes a letter: -0.4614 with N and S gives 0.461° S, and zero takes the positive
 * letter.
 */
const degrees = (value: number, positive: string, negative: string) =>
  `${Math.abs(value).toFixed(3)}° ${value < 0 ? negative : positive}`;

/** Stands in for map tiles: an imaginary coast, with the true coordinates of the centre. It does not move. */
export function DrawnMap({ region, marker, showsTraffic, label, style, testID }: OutdoorMapProps) {
  // The drawing is cropped, not stretched: in an 800 by 400 container it scales to 800 by 800 and
  // loses a quarter at the top and at the bottom.
  return (
    <View accessible role="img" aria-label={label} style={[styles.map, style]} testID={testID}>
      <Svg
        width="100%"
        height="100%"
        viewBox="0 0 400 400"
        preserveAspectRatio="xMidYMid slice"
        style={styles.drawing}
      >
        {AREAS.map((area) => (
          <Path key={area.d} {...area} />
        ))}
        <G fill="none" strokeLinecap="round">
          <Path d={RUNWAYS} stroke="#A9B0BC" strokeWidth={6} />
          {ROADS.map(({ d }) => (
            <Path key={d} d={d} stroke="#FFFFFF" strokeWidth={7} />
          ))}
          {showsTraffic &&
            ROADS.map(({ d, traffic }) => <Path key={d} d={d} stroke={traffic} strokeWidth={3} />)}
        </G>
      </Svg>
      <View style={styles.aboveCentre}>{marker}</View>
      <Text style={styles.coordinates}>
        {`${degrees(region.latitude, 'N', 'S')}, ${degrees(region.longitude, 'E', 'W')}`}
      </Text>
    </View>
  );
}

/**
 * The marker's box ends at half the height, so its foot, not its middle, stands on the centre.
 */
const styles = StyleSheet.create({
  map: { overflow: 'hidden', backgroundColor: WATER },
  drawing: { position: 'absolute' },
  aboveCentre: { position: 'absolute', bottom: '50%', alignSelf: 'center' },
  coordinates: {
    position: 'absolute',
    top: 8,
    left: 8,
    paddingHorizontal: 6,
    paddingVertical: 2,
    borderRadius: 4,
    backgroundColor: '#FFFFFF',
    color: '#1C2330',
    fontSize: 12,
  },
});
