/*
 * Shows the name of the city beside the current temperature and an icon for the condition. An
 * effect asks for the weather whenever the device is connected, and the answer comes back through
 * the state of the query hook. Until then a dash stands in for the reading.
 */
import { lookUp } from '@tarvo/core/analytics/lookUp';
import { useIsConnected } from '@tarvo/core/device/useIsConnected';
import { useMetaGetWeatherLazyQuery } from '@tarvo/core/domains/content/queries/weather';
import { getTemperatureWithUnitSymbol } from '@tarvo/core/domains/flights/weather/unitSystem';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { debugLogger } from '@tarvo/core/logging/debugLogger';
import type { ImageKey } from '@tarvo/ui/assets/images';
import { Picture } from '@tarvo/ui/atoms/Picture';
import { Typography } from '@tarvo/ui/atoms/Typography';
import { memo } from '@tarvo/ui/memo';
import { TEST_IDS } from '@tarvo/ui/testIds';
import { COLORS } from '@tarvo/ui/tokens/colors';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

const debug = debugLogger('tarvo:ui:components:organisms:HomeHeader:WeatherView');

/**
 * The keys must equal the icon names in the weather answer, down to the space in 'broken clouds'.
 * The satisfies clause checks each path against the known images and still keeps the exact keys
 * for the lookup.
 */
const CONDITION_ICONS = {
  'broken clouds': 'Home/Weather/icWeatherClouldSun/icWeatherClouldSun',
  sun: 'Home/Weather/icWeatherSun/icWeatherSun',
  cloud: 'Home/Weather/icWeatherCloudy/icWeatherCloudy',
  rain: 'Home/Weather/icWeatherRain/icWeatherRain',
  snow: 'Home/Weather/icWeatherCold/icWeatherCold',
  fog: 'Home/Weather/icWeatherFog/icWeatherFog',
  thunderstorm: 'Home/Weather/icWeatherThunder/icWeatherThunder',
  windy: 'Home/Weather/icWeatherWindy/icWeatherWindy',
  cold: 'Home/Weather/icWeatherCold/icWeatherCold',
  humid: 'icHumidity/icHumidity',
} as const satisfies Record<string, ImageKey>;

export const WeatherView = memo(function WeatherView() {
  const { t } = useSprintfTranslation();
  const isConnected = useIsConnected();
  const [weather, { refetch }] = useMetaGetWeatherLazyQuery('0');

  useEffect(() => {
    // A connection state that is not yet known skips the request like being offline does. Once the
    // device is connected the dependency changes, and the effect asks again.
    if (!isConnected) return;
    debug('Fetching weather data...');
    // The promise is dropped on purpose, since the result is read from the hook above.
    void refetch();
  }, [isConnected, refetch]);

  const current = weather?.currentWeather;
  // Without a matching picture the reading simply stands alone.
  const icon = lookUp(CONDITION_ICONS, current?.icon);
  // With no weather the empty array lets both defaults apply, so the text is '-' with no unit
  // after it.
  const [value = '-', symbol = ''] = current ? getTemperatureWithUnitSymbol(current) : [];

  return (
    <View style={styles.row}>
      <Typography variant="header9WhiteMedium" numberOfLines={1} style={styles.city}>
        {t('area_of_residence_velmora')}
      </Typography>
      <View style={styles.reading} testID={TEST_IDS.homePage.landingPage.WEATHER_TEMPERATURE_CONTAINER}>
        {icon && <Picture name={icon} size={20} tint={COLORS.white} />}
        <Typography variant="header9WhiteMedium">{`${value}${symbol}`}</Typography>
      </View>
    </View>
  );
});

/**
 * Only the city may shrink, so a long name is cut before the temperature loses any width.
 */
const styles = StyleSheet.create({
  row: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: SPACINGS.c10 },
  city: { flexShrink: 1 },
  reading: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACINGS.c06,
    paddingLeft: SPACINGS.c10,
    borderLeftWidth: 1,
    borderLeftColor: COLORS.white80,
  },
});
