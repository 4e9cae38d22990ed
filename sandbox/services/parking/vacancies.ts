/*
 * Makes up plausible vacancy figures from the clock alone, without regard to bookings or to the
 * car parks set as full. One share of free spaces, which changes with the time of day, is applied
 * to every counted capacity, while the other entries carry a fixed status and no number.
 */
import type { CarParkInfo, LanguageCode } from '@tarvo/api/records';
import { DAY_MS, MINUTE_MS } from '../../frame/airportClock';
import { now } from '../../frame/clock';
import { inLanguage, type Translated } from '../../frame/languages';
import { siteOrigin } from '../../frame/sites';

const UPDATE_MS = 5 * MINUTE_MS;

const ANNOUNCEMENT: Translated = [
  'Car parks fill up early at weekends.<br/>Please book a space before you travel.',
  '停車場於週末較早泊滿。<br/>請於出發前預約車位。',
  '停车场在周末较早停满。<br/>请在出发前预约车位。',
  '週末は早い時間に満車となります。<br/>お出かけ前のご予約をおすすめします。',
  '주말에는 주차장이 일찍 만차가 됩니다.<br/>출발 전에 예약해 주세요.',
];

/** Free spaces right now. The figures swell and ebb over the day. */
export function carParkInfo(lang?: LanguageCode): CarParkInfo {
  // Rounded down to the last five minutes, 10:07 to 10:05, so that requests within one step get
  // the same figures and the same update time.
  const updatedAt = Math.floor(now() / UPDATE_MS) * UPDATE_MS;
  // Swings between 0.1 and 0.5 once a day, highest at 06:00 UTC and lowest at 18:00 UTC. A
  // capacity of 420 then shows 210 and 42 free spaces.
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
    announcementMessage: `<p>${inLanguage(ANNOUNCEMENT, lang)}</p>`,
    moreInfoUrl: { url: `${siteOrigin('www')}/parking`, openUsingInAppBrowser: true },
  };
}
