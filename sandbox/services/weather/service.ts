/*
 * Makes up weather for an airport without storing any. The airport's country selects a climate,
 * and a random source seeded with the airport and the day varies it, so current weather and
 * forecasts both come from `weatherOn` and agree with each other. The two functions after it only
 * convert units and choose fields.
 */
import type { CurrentWeather, ForecastDay } from '@tarvo/api/records';
import { DAY_MS } from '../../frame/airportClock';
import { now } from '../../frame/clock';
import { seededRandom } from '../../frame/random';
import { defineService } from '../../frame/service';
import { countryOf } from '../flights/airports';
import type { CountryCode } from '../flights/countries';

const MILES_PER_KILOMETRE = 0.6214;
/**
 * Days ahead of now; today is left to `currentWeather`.
 */
const FORECAST_DAYS = [1, 2, 3, 4, 5];

/**
 * Temperatures are in Celsius. Listing `sun` twice gives it two of the five places in the warm
 * climate.
 */
const CLIMATES = {
  cold: { typicalHigh: 1, skies: ['snow', 'cold', 'fog', 'broken clouds', 'windy'] },
  mild: { typicalHigh: 16, skies: ['sun', 'broken clouds', 'rain', 'fog', 'windy'] },
  warm: { typicalHigh: 26, skies: ['sun', 'sun', 'broken clouds', 'rain', 'humid'] },
  tropical: { typicalHigh: 32, skies: ['hot', 'dry', 'humid', 'thunderstorm', 'sun'] },
};

/**
 * Typed by `CountryCode`, so a new country does not compile until it has a climate here.
 */
const CLIMATE_OF: Record<CountryCode, keyof typeof CLIMATES> = {
  QV: 'warm',
  XN: 'cold',
  XS: 'tropical',
  XB: 'mild',
  XK: 'mild',
  XT: 'tropical',
  XO: 'warm',
  XC: 'warm',
  XM: 'warm',
  XA: 'mild',
};

/**
 * For example, 16 degrees give 60.8 and so 61.
 */
const toFahrenheit = (celsius: number) => Math.round(celsius * 1.8 + 32);

/** The same for a place and a day, whenever it is asked for: a forecast comes true. */
function weatherOn(iata: string, time: number) {
  // An airport whose country is not known gets the climate of QV, which is warm.
  const climate = CLIMATES[CLIMATE_OF[countryOf(iata) ?? 'QV']];
  // The whole day number is the seed, so the weather changes at midnight UTC and not at the
  // airport's own midnight.
  const random = seededRandom(`${iata} ${Math.floor(time / DAY_MS)}`);
  // Drawn before the rest because the low is measured down from it: a high of 17 and a draw of 6
  // give a low of 11.
  const high = climate.typicalHigh + random.integer(-3, 3);
  return {
    icon: random.pick(climate.skies),
    high,
    low: high - random.integer(4, 8),
    humidity: random.integer(45, 92),
    wind: random.integer(30, 320) / 10,
  };
}

/**
 * Two degrees under the day's high keeps the present temperature between that day's low and high.
 * Wind of 15.5 km/h becomes 9.6 mph, rounded to a tenth like the metric figure.
 */
function currentWeather(iata: string): CurrentWeather {
  const { icon, high, humidity, wind } = weatherOn(iata, now());
  return {
    icon,
    temperatureMetric: high - 2,
    temperatureImperial: toFahrenheit(high - 2),
    relativeHumidity: humidity,
    windSpeedMetric: wind,
    windSpeedImperial: Math.round(wind * MILES_PER_KILOMETRE * 10) / 10,
  };
}

function forecastDay(iata: string, time: number): ForecastDay {
  const { icon, high, low } = weatherOn(iata, time);
  return {
    date: new Date(time).toISOString(),
    icon,
    maxTemperatureMetric: high,
    maxTemperatureImperial: toFahrenheit(high),
    minTemperatureMetric: low,
    minTemperatureImperial: toFahrenheit(low),
  };
}

export default defineService({
  operations: {
    // The query value is compared as text, so anything but `1` gives an empty forecast and not a
    // missing one.
    weatherControllerGetWeatherData: ({ path: { iata }, query: { forecast } }) => ({
      currentWeather: currentWeather(iata),
      weatherForecast:
        forecast === '1' ? FORECAST_DAYS.map((day) => forecastDay(iata, now() + day * DAY_MS)) : [],
    }),
  },
});
