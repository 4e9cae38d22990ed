/*
 * Draws the forecast as a white panel, one line per day with weekday, high and low temperature and
 * weather icon. The unit system is chosen once for the panel, so highs, lows and their unit text
 * agree; the weekday follows the app's language.
 */
import type { ForecastDay } from '@tarvo/api/records';
import { formatDate } from '@tarvo/core/dates/namedFormats';
import { getWeatherUnits } from '@tarvo/core/domains/flights/weather/unitSystem';
import { useLanguage } from '@tarvo/core/language/useLanguage';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { Typography } from '@tarvo/ui/atoms/Typography';
import { COLORS } from '@tarvo/ui/tokens/colors';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { StyleSheet, View } from 'react-native';
import { WeatherIcon } from '../../components/WeatherIcon';

/**
 * Also the width of the icon column, so that the columns line up from day to day.
 */
const ICON_SIZE = 30;

export function ForecastPanel({ days }: { days: ForecastDay[] }) {
  const { t } = useSprintfTranslation();
  const language = useLanguage();
  const { temperatureKey, highOf, lowOf } = getWeatherUnits();
  // One element placed twice per day: a high of 31 and a low of 25 read '31°C / 25°C'.
  const unit = <Typography variant="small1DarkBlue">{t(temperatureKey)}</Typography>;

  return (
    <View style={styles.panel}>
      {days.map((day) => (
        <View key={day.date} style={styles.day}>
          <Typography style={styles.weekday}>{formatDate(day.date, 'dayFull', language)}</Typography>
          <Typography variant="header4">
            {highOf(day)}
            {unit} / {lowOf(day)}
            {unit}
          </Typography>
          <View style={styles.icon}>
            <WeatherIcon condition={day.icon} size={ICON_SIZE} />
          </View>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  panel: {
    paddingHorizontal: SPACINGS.c20,
    paddingVertical: SPACINGS.c10,
    borderRadius: 10,
    backgroundColor: COLORS.white,
  },
  day: { flexDirection: 'row', alignItems: 'center', gap: SPACINGS.c16, minHeight: 52 },
  weekday: { flex: 1 },
  icon: { width: ICON_SIZE },
});
