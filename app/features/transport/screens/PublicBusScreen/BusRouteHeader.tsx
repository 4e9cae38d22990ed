/*
 * Draws the top line of a bus route card: number and operator, then a divider, a day or night icon
 * and the service hours. It holds no state and takes the hours from its parent, because they
 * depend on the chosen direction while the rest belongs to the route itself.
 */
import type { BusRoute } from '@tarvo/api/records';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { Picture } from '@tarvo/ui/atoms/Picture';
import { Typography } from '@tarvo/ui/atoms/Typography';
import { TEST_IDS } from '@tarvo/ui/testIds';
import { COLORS } from '@tarvo/ui/tokens/colors';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { StyleSheet, View } from 'react-native';

const IDS = TEST_IDS.publicBusCellPage.cell;

interface BusRouteHeaderProps {
  route: BusRoute;
  /**
   * When missing, the text element is still rendered, only empty.
   */
  timeRange?: string;
}

export function BusRouteHeader({ route, timeRange }: BusRouteHeaderProps) {
  const { t } = useSprintfTranslation();
  // The night flag picks both the icon and its spoken label, so the two must be changed as a pair.
  const { routeNumber, operator, isNightBus } = route;

  return (
    <View testID={IDS.HEADER} style={styles.header}>
      <Typography variant="header5" testID={IDS.ROUTE_NUMBER}>
        {routeNumber}
      </Typography>
      <Typography variant="small3" numberOfLines={1} testID={IDS.OPERATOR_NAME} style={styles.operator}>
        {operator.name}
      </Typography>
      <View style={styles.divider} />
      <Picture
        name={isNightBus ? 'Home/Weather/icWeatherMoon/icWeatherMoon' : 'Home/Weather/sun/icWeatherSun'}
        size={22}
        label={t(isNightBus ? 'bus_route_night_service' : 'bus_route_day_service')}
        testID={IDS.WEATHER_ICON}
      />
      <Typography variant="small3" testID={IDS.TIME_RANGE}>
        {timeRange}
      </Typography>
    </View>
  );
}

/**
 * The operator name takes the spare width, which pushes the items after it to the end of the line.
 */
const styles = StyleSheet.create({
  // Leaves room for the map button, which lies over its start.
  header: { flexDirection: 'row', alignItems: 'center', gap: SPACINGS.c04, minHeight: 48, paddingStart: 34 },
  operator: { flex: 1, textAlign: 'right' },
  divider: { width: 1, height: 16, marginHorizontal: SPACINGS.c04, backgroundColor: COLORS.separatorGray },
});
