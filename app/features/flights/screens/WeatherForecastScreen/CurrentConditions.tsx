/*
 * Shows the weather now: a large temperature with its unit, and below it humidity and wind.
 * getWeatherUnits supplies both the unit texts and the functions that read the values, so a number
 * and its unit come from the same system.
 */
import type { CurrentWeather } from '@tarvo/api/records';
import { roundHalfUp } from '@tarvo/core/domains/flights/travelTips/roundHalfUp';
import { getWeatherUnits } from '@tarvo/core/domains/flights/weather/unitSystem';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import type { ImageKey } from '@tarvo/ui/assets/images';
import { Picture } from '@tarvo/ui/atoms/Picture';
import { Typography } from '@tarvo/ui/atoms/Typography';
import { COLORS } from '@tarvo/ui/tokens/colors';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { StyleSheet, View } from 'react-native';

export function CurrentConditions({ weather }: { weather: CurrentWeather }) {
  const { t } = useSprintfTranslation();
  const { temperatureKey, speedUnit, temperatureOf, windSpeedOf } = getWeatherUnits();

  return (
    <View>
      <Typography variant="weatherDetailTodayTemperature">
        {temperatureOf(weather)}
        <Typography variant="header6">{t(temperatureKey)}</Typography>
      </Typography>
      <View style={styles.readings}>
        <Reading icon="icHumidity/icHumidity" value={weather.relativeHumidity} decimals={1} unit="%" />
        <Reading icon="icWind/icWind" value={windSpeedOf(weather)} unit={speedUnit} />
      </View>
    </View>
  );
}

interface ReadingProps {
  icon: ImageKey;
  value?: number;
  decimals?: number;
  unit: string;
}

/**
 * An undefined value removes the whole reading, icon included, but 0 is shown. Rounding comes
 * before the unit is joined on: humidity 64.25 with one decimal gives '64.3%', and a wind of 12.5
 * without decimals gives '13' and its unit.
 */
function Reading({ icon, value, decimals, unit }: ReadingProps) {
  if (value === undefined) return null;
  return (
    <View style={styles.reading}>
      <Picture name={icon} size={24} tint={COLORS.white} />
      <Typography variant="body2">{roundHalfUp(value, decimals) + unit}</Typography>
    </View>
  );
}

const styles = StyleSheet.create({
  readings: { flexDirection: 'row', gap: SPACINGS.c24 },
  reading: { flexDirection: 'row', alignItems: 'center', gap: SPACINGS.c06 },
});
