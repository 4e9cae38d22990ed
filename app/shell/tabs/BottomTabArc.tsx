/*
 * Draws a filled curve across the full window width, with a soft shadow above it, as a decoration
 * that lets touches through.
 */
import { isSimulatorSync } from '@tarvo/core/device/platform';
import { COLORS } from '@tarvo/ui/tokens/colors';
import { useId } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import Svg, { Defs, FeDropShadow, Filter, Path } from 'react-native-svg';

const HEIGHT = 40;
const CANVAS_HEIGHT = HEIGHT + 5;

/** The shallow arc that tops the tab bar and the quick menu. Emulators draw its shadow too slowly. */
export function BottomTabArc() {
  const { width } = useWindowDimensions();
  // React's ids can hold characters such as colons, which would not be fit for the `url(#…)`
  // reference below.
  const shadowId = `arc${useId().replace(/\W/g, '')}`;
  if (isSimulatorSync()) return null;

  // Both control points lie at y = 8 and the ends at 40, so the middle reaches (40 + 3·8 + 3·8 +
  // 40) / 8 = 16. The space above it is left for the shadow.
  const curve = `C ${width * 0.25} ${HEIGHT * 0.2} ${width * 0.75} ${HEIGHT * 0.2} ${width} ${HEIGHT}`;
  return (
    <View style={styles.untouchable}>
      <Svg width={width} height={CANVAS_HEIGHT}>
        <Defs>
          <Filter id={shadowId} filterUnits="userSpaceOnUse" x={0} y={0} width={width} height={CANVAS_HEIGHT}>
            <FeDropShadow dx={0} dy={-3} stdDeviation={5} floodColor={COLORS.black} floodOpacity={0.1} />
          </Filter>
        </Defs>
        <Path
          d={`M 0 ${HEIGHT} ${curve} V ${CANVAS_HEIGHT} H 0 Z`}
          fill={COLORS.navigationBar}
          filter={`url(#${shadowId})`}
        />
      </Svg>
    </View>
  );
}

const styles = StyleSheet.create({ untouchable: { pointerEvents: 'none' } });
