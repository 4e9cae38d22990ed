/*
 * Draws the picture for a weather condition, found by its exact text in a fixed table.
 */
import type { ImageKey } from '@tarvo/ui/assets/images';
import { Picture } from '@tarvo/ui/atoms/Picture';
import { COLORS } from '@tarvo/ui/tokens/colors';

/**
 * Keys are matched as they stand, including case, so 'Rain' finds nothing. Several conditions
 * share a picture: hot and dry use the sun, cold uses the snow.
 */
const WEATHER_ICON_MAPPINGS = new Map<string, ImageKey>([
  ['sun', 'Home/Weather/sun/icWeatherSun'],
  ['broken clouds', 'Home/Weather/broken_clouds/icWeatherClouldSun'],
  ['rain', 'Home/Weather/rain/icWeatherRain'],
  ['snow', 'Home/Weather/snow/icWeatherCold'],
  ['fog', 'Home/Weather/fog/icWeatherFog'],
  ['thunderstorm', 'Home/Weather/thunderstorm/icWeatherThunder'],
  ['windy', 'Home/Weather/icWeatherWindy/icWeatherWindy'],
  ['humid', 'icHumidity/icHumidity'],
  ['hot', 'Home/Weather/sun/icWeatherSun'],
  ['dry', 'Home/Weather/sun/icWeatherSun'],
  ['cold', 'Home/Weather/snow/icWeatherCold'],
]);

/** Nothing for a condition that has no picture. */
export function WeatherIcon({
  condition = '',
  ...look
}: {
  condition?: string;
  size: number;
  tint?: string;
}) {
  const name = WEATHER_ICON_MAPPINGS.get(condition);
  // The drop comes in white only.
  const tint = condition === 'humid' ? COLORS.primaryColor : undefined;
  // The caller's props come last, so a tint given there replaces the default one for humid.
  return name && <Picture name={name} tint={tint} {...look} />;
}
