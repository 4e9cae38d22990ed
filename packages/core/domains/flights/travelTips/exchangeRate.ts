import { exchangeRateControllerGetExchangeRate } from '@tarvo/api/operations';
import { useScreenQuery } from '../../../http/useScreenQuery';
import { roundHalfUp } from './roundHalfUp';

const FRESH_MS = 59_000;

export function useExchangeRateQuery(foreign = '') {
  return useScreenQuery({
    queryKey: ['fetchExchangeRateQuery', foreign],
    queryFn: () => exchangeRateControllerGetExchangeRate({ path: { foreign } }),
    staleTime: FRESH_MS,
    enabled: Boolean(foreign),
  });
}

/** The backend quotes the home currency. An arriving traveller holds the other one. */
export const getShownRate = (rate: number | undefined, isArrival: boolean) =>
  rate ? roundHalfUp(isArrival ? 1 / rate : rate, 5) : undefined;
