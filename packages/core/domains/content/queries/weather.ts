/*
 * Loads the weather of an airport, either on render or on `refetch`. No language is sent.
 */
import { weatherControllerGetWeatherData } from '@tarvo/api/operations';
import { weatherControllerGetWeatherDataOptions } from '@tarvo/api/queries';
import { useOperationQuery, usePayloadQuery } from '../../../http/payloadHooks';

export function useMetaWeatherQuery(iata: string, forecast: string) {
  return useOperationQuery({
    queryKey: ['weatherControllerGetWeatherData', iata, forecast],
    queryFn: () => weatherControllerGetWeatherData({ path: { iata }, query: { forecast } }),
  });
}

/**
 * The forecast comes first here and the airport second, the reverse of the hook above. Both are
 * strings, so the compiler does not notice a swap.
 */
export function useMetaGetWeatherLazyQuery(forecast: string, iata = 'QVX') {
  return usePayloadQuery({
    ...weatherControllerGetWeatherDataOptions({ path: { iata }, query: { forecast } }),
    enabled: false,
  });
}
