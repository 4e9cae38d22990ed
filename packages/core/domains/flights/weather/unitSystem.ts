import type { CurrentWeather, ForecastDay } from '@tarvo/api/records';
import { device } from '@tarvo/platform/device';

const UNIT_SYSTEMS = {
  Metric: { temperatureKey: 'temperature_unit_metric', speedUnit: 'km/h' },
  Imperial: { temperatureKey: 'temperature_unit_imperial', speedUnit: 'm/h' },
} as const;

const MISSING = '--';

/** Reads weather records in the units that the phone is set to. */
export function getWeatherUnits() {
  const system = device.temperatureUnit() === 'fahrenheit' ? 'Imperial' : 'Metric';
  return {
    ...UNIT_SYSTEMS[system],
    temperatureOf: (weather: CurrentWeather) => weather[`temperature${system}`] ?? MISSING,
    windSpeedOf: (weather: CurrentWeather) => weather[`windSpeed${system}`],
    highOf: (day: ForecastDay) => day[`maxTemperature${system}`] ?? MISSING,
    lowOf: (day: ForecastDay) => day[`minTemperature${system}`] ?? MISSING,
  };
}

/** The symbols begin with a ring above (U+02DA), not with the degree sign. */
export function getTemperatureWithUnitSymbol(weather: CurrentWeather) {
  return device.temperatureUnit() === 'fahrenheit'
    ? ([weather.temperatureImperial, '˚F', 'fahrenheit'] as const)
    : ([weather.temperatureMetric, '˚C', 'celsius'] as const);
}
