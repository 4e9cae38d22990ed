/*
 * Registers the flight screens twice: once as types, giving the params that each route takes, and
 * once as loaders that fetch each screen's code. The two lists are tied by their route names, so a
 * new screen needs an entry in both.
 */
import type { WeatherData } from '@tarvo/api/records';
import type { ScreenLoaders } from '@tarvo/core/navigation/routes';

/**
 * The imports make this file a module, so this block merges into the existing RouteParams
 * interface instead of declaring a new module.
 */
declare module '@tarvo/core/navigation/routes' {
  interface RouteParams {
    FlightInfoScreen: {
      flightId?: string;
      flightNO?: string;
      flightSchedule?: string;
      flightType?: string;
      pageTrackingName?: string;
      autoTrack?: boolean;
      isFromFlightList?: boolean;
    };
    FlightBookmarkSuccessScreen: { flightId: string };
    /**
     * The `undefined` lets callers open the screen without any params.
     */
    FlightFilterScreen: { shouldShowScanPassButton?: boolean } | undefined;
    EletricalOutletDetail: { country: string; socketTypes: string[]; voltages: string[] };
    WeatherForecastScreen: { weatherData: WeatherData; cityName: string; iata: string };
    ContactAirlinesScreen: { airlineCodes: { iata: string; icao: string; flightCode: string }[] };
    FlightScanScreen: { isFromFlightList?: boolean; suspended?: boolean } | undefined;
  }
}

/**
 * Each import sits inside a function, so a screen's module is loaded when its loader is called and
 * not when this file is.
 */
export const publicScreens: ScreenLoaders = {
  FlightInfoScreen: async () =>
    (await import('./screens/FlightInfoScreen/FlightInfoScreen')).FlightInfoScreen,
  FlightBookmarkSuccessScreen: async () =>
    (await import('./screens/FlightBookmarkSuccessScreen/FlightBookmarkSuccessScreen'))
      .FlightBookmarkSuccessScreen,
  FlightScanScreen: async () =>
    (await import('./screens/FlightScanScreen/FlightScanScreen')).FlightScanScreen,
  WeatherForecastScreen: async () =>
    (await import('./screens/WeatherForecastScreen/WeatherForecastScreen')).WeatherForecastScreen,
  ContactAirlinesScreen: async () =>
    (await import('./screens/ContactAirlinesScreen/ContactAirlinesScreen')).ContactAirlinesScreen,
  // The key is the route name, which must match the one in RouteParams; the component's own name
  // plays no part in navigation.
  EletricalOutletDetail: async () =>
    (await import('./screens/ElectricalOutletDetailScreen/ElectricalOutletDetailScreen'))
      .ElectricalOutletDetailScreen,

  FlightFilterScreen: async () =>
    (await import('./screens/FlightFilterScreen/FlightFilterScreen')).FlightFilterScreen,
};
