import type { CarParkInfo } from '@tarvo/api/records';
import { DAY_MS, MINUTE_MS } from '../../frame/airportClock';
import { now } from '../../frame/clock';
import { siteOrigin } from '../../frame/sites';

const UPDATE_MS = 5 * MINUTE_MS;

/** Free spaces right now. The figures swell and ebb over the day. */
export function carParkInfo(): CarParkInfo {
  const updatedAt = Math.floor(now() / UPDATE_MS) * UPDATE_MS;
  const freeShare = 0.3 + 0.2 * Math.sin((2 * Math.PI * updatedAt) / DAY_MS);
  const counted = (capacity: number) => ({
    availableSpaces: Math.round(capacity * freeShare),
    status: 'COUNT',
  });
  const reported = (status: string) => ({ availableSpaces: null, status });

  return {
    parkingAvailability: {
      carParkOneHourly: counted(420),
      carParkThreeHourly: counted(260),
      carParkThreeDaily: reported('NEARLY_FULL'),
      carParkFourHourly: counted(980),
      carParkFourDaily: counted(1500),
      orvane: counted(640),
      taxiHourly: reported('SPACES'),
      taxiDaily: reported('SPACES'),
      lightGoodsVehicleHourly: counted(60),
      lightGoodsVehicleDaily: reported('NEARLY_FULL'),
      lastUpdatedTime: new Date(updatedAt).toISOString(),
    },
    moreInfoUrl: { url: `${siteOrigin('www')}/parking`, openUsingInAppBrowser: true },
  };
}
