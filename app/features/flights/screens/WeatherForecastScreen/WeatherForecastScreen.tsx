/*
 * Shows a city's weather today and on the coming days. The data passed in the route params is
 * drawn at once and gives way to the query's answer when there is one, so the screen need not
 * start empty. Missing parts of the data leave out their section, while the city name and date
 * line remain.
 */
import { useLogPageEvent } from '@tarvo/core/analytics/useTrackingHelper';
import { formatDate } from '@tarvo/core/dates/namedFormats';
import { inHomeZone } from '@tarvo/core/dates/zones';
import { useMetaWeatherQuery } from '@tarvo/core/domains/content/queries/weather';
import { useVelmoraCalendarDay } from '@tarvo/core/domains/schedules/calendarDays';
import { useLanguage } from '@tarvo/core/language/useLanguage';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import type { ScreenProps } from '@tarvo/core/navigation/routes';
import { Typography } from '@tarvo/ui/atoms/Typography';
import { useCachedSafeAreaInsets } from '@tarvo/ui/hooks/useCachedSafeAreaInsets';
import { useHeaderNavigationV2 } from '@tarvo/ui/hooks/useHeaderNavigationV2';
import { TEST_IDS } from '@tarvo/ui/testIds';
import { COLORS } from '@tarvo/ui/tokens/colors';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { ScrollView, StyleSheet, View } from 'react-native';
import { TransportTrackingBackground } from '../../../schedules/components/TransportTrackingBackground';
import { WeatherIcon } from '../../components/WeatherIcon';
import { CurrentConditions } from './CurrentConditions';
import { ForecastPanel } from './ForecastPanel';

/**
 * Kept outside the component, so the header hook receives the same object on each render.
 */
const HEADER = {
  headerTitle: '',
  headerLeftButtonTestID: TEST_IDS.flightDetailPage.travelTips.WEATHER_GOBACK_ICON,
};

export function WeatherForecastScreen({ route }: ScreenProps<'WeatherForecastScreen'>) {
  const { weatherData, cityName, iata } = route.params;
  const [answer] = useMetaWeatherQuery(iata, '1');
  // The answer replaces the params as a whole; the two aren't merged, so an answer without a
  // forecast hides one that the params had. The default list keeps the reads of its length and
  // first day below valid.
  const { currentWeather, weatherForecast = [] } = answer ?? weatherData;
  const { bottom } = useCachedSafeAreaInsets();
  useHeaderNavigationV2(HEADER);
  // The location is the second part of a city name split at slashes: 'A/B' logs 'B', and a name
  // without a slash logs an empty string.
  useLogPageEvent({
    pageName: 'flightsDetailWeather',
    firebase: { eventType: 'screen', eventParams: { location: cityName.split('/')[1] ?? '' } },
  });

  // paddingBottom comes after the page's general padding and overrides it at the bottom, adding
  // the safe-area inset so the last panel can scroll clear of it.
  return (
    <TransportTrackingBackground>
      <ScrollView contentContainerStyle={[styles.page, { paddingBottom: bottom + SPACINGS.c20 }]}>
        <View style={styles.top}>
          <View style={styles.place}>
            <Typography role="heading" variant="header6">
              {cityName}
            </Typography>
            <DateLine tomorrow={weatherForecast[0]?.date} />
          </View>
          <WeatherIcon condition={currentWeather?.icon} size={80} tint={COLORS.white} />
        </View>
        {currentWeather && <CurrentConditions weather={currentWeather} />}
        {weatherForecast.length > 0 && <ForecastPanel days={weatherForecast} />}
      </ScrollView>
    </TransportTrackingBackground>
  );
}

/** The weekday and the date both follow the airport's calendar, so they cannot disagree abroad. */
function DateLine({ tomorrow }: { tomorrow?: string }) {
  const { t } = useSprintfTranslation();
  const language = useLanguage();
  const calendarDay = useVelmoraCalendarDay();
  // Relies on the first forecast day being tomorrow: a forecast starting on 11 May makes today 10
  // May. Without a forecast, the calendar day is used.
  const today = tomorrow ? inHomeZone(tomorrow).subtract(1, 'day') : inHomeZone(calendarDay);
  const weekday = formatDate(today, 'dayFull', language);
  const date = formatDate(today, 'forecastWeatherDate', language);

  return <Typography variant="body5">{`${weekday} | ${date} ${t('date_selection_today')}`}</Typography>;
}

const styles = StyleSheet.create({
  page: { gap: SPACINGS.c24, padding: SPACINGS.c20 },
  top: { flexDirection: 'row', alignItems: 'center', gap: SPACINGS.c10 },
  place: { flex: 1, gap: SPACINGS.c04 },
});
