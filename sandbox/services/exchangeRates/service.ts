import { HOUR_MS } from '../../frame/airportClock';
import { now } from '../../frame/clock';
import { seededRandom } from '../../frame/random';
import { defineService } from '../../frame/service';

const HOME_CURRENCY = 'VMC';

/** Each currency has a level of its own, from which it strays by up to one per cent each hour. */
function rateOf(currency: string, hour: number) {
  if (currency === HOME_CURRENCY) return 1;
  const level = 10 ** (seededRandom(currency).next() * 2.5 - 1);
  const drift = 0.99 + seededRandom(`${currency} ${hour}`).next() * 0.02;
  return Number((level * drift).toFixed(6));
}

export default defineService({
  operations: {
    exchangeRateControllerGetExchangeRate({ path: { foreign } }) {
      const hour = Math.floor(now() / HOUR_MS);
      return {
        exchangeRates: {
          rate: rateOf(foreign, hour),
          lastUpdatedTimestamp: new Date(hour * HOUR_MS).toISOString(),
        },
      };
    },
  },
});
