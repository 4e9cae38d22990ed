import type { CurrentWeather } from '@tarvo/api/records';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { roundHalfUp } from '@tarvo/core/travelTips/roundHalfUp';
import { getWeatherUnits } from '@tarvo/core/weather/unitSystem';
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
        <Reading icon="icHumidity/icHumidity" text={`${roundHalfUp(weather.relativeHumidity, 1)}%`} />
        <Reading icon="icWind/icWind" text={roundHalfUp(windSpeedOf(weather)) + speedUnit} />
      </View>
    </View>
  );
}

function Reading({ icon, text }: { icon: ImageKey; text: string }) {
  return (
    <View style={styles.reading}>
      <Picture name={icon} size={24} tint={COLORS.white} />
      <Typography variant="body2">{text}</Typography>
    </View>
  );
}

const styles = StyleSheet.create({
  readings: { flexDirection: 'row', gap: SPACINGS.c24 },
  reading: { flexDirection: 'row', alignItems: 'center', gap: SPACINGS.c06 },
});
