import type { ScreenLoaders } from '@tarvo/core/navigation/routes';

declare module '@tarvo/core/navigation/routes' {
  interface RouteParams {
    Flights:
      | { type?: 'flight'; refetchOnFocus?: boolean; isFromHome?: boolean; suspended?: boolean }
      | undefined;
    FlightListScreen: { type?: 'flight'; refetchOnFocus?: boolean; showBackBtn?: boolean } | undefined;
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
    FlightFilterScreen: { shouldShowScanPassButton?: boolean } | undefined;
    EletricalOutletDetail: { country: string; socketTypes: string[]; voltages: string[] };
    WeatherForecastScreen: {
      weatherData: { currentWeather?: object; weatherForecast: object[] };
      cityName: string;
    };
    ContactAirlinesScreen: { airlineCodes: { iata?: string; icao?: string; flightCode: string }[] };
    FlightScanScreen: { isFromFlightList?: boolean; suspended?: boolean } | undefined;
  }
}

export const screens: ScreenLoaders = {
  FlightFilterScreen: async () =>
    (await import('./screens/FlightFilterScreen/FlightFilterScreen')).FlightFilterScreen,
};
