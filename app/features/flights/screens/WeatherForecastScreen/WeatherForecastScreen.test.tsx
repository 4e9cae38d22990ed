/*
 * Renders the weather screen once per temperature unit and checks that the readings, their
 * rounding and the dates appear.
 */
import { simulatedDevice } from '@tarvo/platform/device/index.web';
import { renderScreen } from '@tarvo/testing/render';
import { sandbox } from '@tarvo/testing/sandbox';
import { drawAnswers } from '@tarvo/testing/steps';
import { screen } from '@testing-library/react-native';
import { WeatherForecastScreen } from './WeatherForecastScreen';

/**
 * The forecast starts at 00:30 on Sunday 11 May at +08:00, which is still Saturday in UTC, so the
 * expected 'Sunday' and '10 May (Today)' would fail if the dates were read in UTC.
 */
const weatherData = {
  currentWeather: {
    icon: 'cloud',
    temperatureMetric: 30,
    temperatureImperial: 86,
    relativeHumidity: 64.25,
    windSpeedMetric: 12.5,
    windSpeedImperial: 7.8,
  },
  weatherForecast: [
    {
      date: '2031-05-11T00:30:00+08:00',
      icon: 'sun',
      maxTemperatureMetric: 31,
      maxTemperatureImperial: 88,
      minTemperatureMetric: 25,
      minTemperatureImperial: 77,
    },
  ],
};

test.each([
  ['celsius', ['30°C', '13km/h', '31°C / 25°C']],
  ['fahrenheit', ['86°F', '8m/h', '88°F / 77°F']],
] as const)('reads in %s', async (unit, readings) => {
  simulatedDevice.temperatureUnit.set(unit);
  // The same data is passed as params and served as the answer, so the readings hold before and
  // after the query settles.
  sandbox.fault({ operation: 'weatherControllerGetWeatherData', data: weatherData });
  await renderScreen('WeatherForecastScreen', WeatherForecastScreen, {
    params: { weatherData, cityName: 'Velmora', iata: 'QVX' },
  });

  for (const text of [...readings, '64.3%', 'Saturday | 10 May (Today)', 'Sunday'])
    expect(screen.getByText(text)).toBeVisible();
  await drawAnswers();
});
