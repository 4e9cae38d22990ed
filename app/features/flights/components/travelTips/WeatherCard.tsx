/*
 * Shows today's weather at a city and, when there is a forecast, tomorrow's range below it. The
 * units helper supplies both the functions that read the temperatures and the key of the unit's
 * text, so that numbers and unit match. A press hands the same weather data on to the forecast
 * screen as route params. The only state is whether the range was too wide for one line.
 */
import type { WeatherData } from '@tarvo/api/records';
import { getWeatherUnits } from '@tarvo/core/domains/flights/weather/unitSystem';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { useTypedNavigation } from '@tarvo/core/navigation/useTypedNavigation';
import { Typography } from '@tarvo/ui/atoms/Typography';
import { useState } from 'react';
import { View } from 'react-native';
import { WeatherIcon } from '../WeatherIcon';
import { TravelTipsCard } from './TravelTipsCard';
import { tipStyles } from './tipStyles';

/**
 * Used for both text variants, so that the measured height tells the number of lines: one line is
 * 26 high and two are 52, with the limit of 26 * 1.5 = 39 between them.
 */
const LINE_HEIGHT = 26;

interface WeatherCardProps extends WeatherData {
  cityName: string;
  /** The airport there. */
  iata: string;
  onPress?(): void;
  testID?: string;
}

export function WeatherCard({
  currentWeather,
  weatherForecast,
  cityName,
  iata,
  onPress,
  testID,
}: WeatherCardProps) {
  const { t } = useSprintfTranslation();
  const navigation = useTypedNavigation();
  // Goes from false to true and never back. If it were reset once the smaller text fits, the
  // larger text would return, wrap again and start a loop.
  const [hasRangeWrapped, setHasRangeWrapped] = useState(false);
  const { temperatureKey, temperatureOf, highOf, lowOf } = getWeatherUnits();
  const unit = t(temperatureKey);
  // The first forecast entry is taken as tomorrow. With no forecast, or an empty one, the lower
  // block is left out.
  const tomorrow = weatherForecast?.[0];

  function openForecast() {
    onPress?.();
    navigation.navigate('GeneralStack', {
      screen: 'WeatherForecastScreen',
      params: { weatherData: { currentWeather, weatherForecast }, cityName, iata },
    });
  }

  return (
    <TravelTipsCard
      leftIcon="icTravelTipsWeather/icTravelTipsWeather"
      rightIcon="icArrow/icArrow"
      onPress={openForecast}
      testID={testID}
    >
      <DayRow label={t('flight_details_weather_today')} condition={currentWeather?.icon} />
      <Typography variant="travelTipsWeatherTemperatureBlue">
        {currentWeather ? temperatureOf(currentWeather) + unit : t('generic_empty_value_placeholder')}
      </Typography>
      {tomorrow && (
        <View style={tipStyles.nextBlock}>
          <DayRow label={t('flight_details_weather_tomorrow')} condition={tomorrow.icon} />
          <Typography
            variant={hasRangeWrapped ? 'body7' : 'travelTipsWeatherTemperatureGray'}
            style={{ lineHeight: LINE_HEIGHT }}
            onLayout={({ nativeEvent }) =>
              nativeEvent.layout.height > LINE_HEIGHT * 1.5 && setHasRangeWrapped(true)
            }
          >
            {`${highOf(tomorrow)}${unit} / ${lowOf(tomorrow)}${unit}`}
          </Typography>
        </View>
      )}
    </TravelTipsCard>
  );
}

function DayRow({ label, condition }: { label: string; condition?: string }) {
  return (
    <View style={tipStyles.spread}>
      <Typography variant="small3">{label}</Typography>
      <WeatherIcon condition={condition} size={20} />
    </View>
  );
}
