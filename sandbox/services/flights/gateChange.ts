/*
 * Composes a gate change message in five languages and sends it to each caller who tracks the
 * flight. With no trackers, nothing is sent.
 */
import type { OperatingFlightSegment } from '@tarvo/api/records';
import type { Translated } from '../../frame/languages';
import { trackersOf } from '../bookmarks/bookmarks';
import { notify } from '../inbox/notify';
import { numbersOf } from './timetable';

/** Tells everyone who tracks the flight. The push opens the message, and the message links to the flight. */
export function notifyGateChange(flight: OperatingFlightSegment, gate: string) {
  const [number] = numbersOf(flight);
  const title: Translated = [
    `Gate change: ${number}`,
    `閘口更改：${number}`,
    `登机口变更：${number}`,
    `搭乗口変更：${number}`,
    `탑승구 변경: ${number}`,
  ];
  // Uses the `gate` argument because the caller passes the flight as it was before the change, so
  // `flight.gate` would be the old gate. The texts follow the same language order as the title.
  const body: Translated = [
    `Your flight now leaves from gate **${gate}**.`,
    `你的航班改於 **${gate}** 號閘口登機。`,
    `您的航班改在 **${gate}** 号登机口登机。`,
    `ご搭乗便の搭乗口は **${gate}** 番に変更されました。`,
    `탑승구가 **${gate}번**으로 변경되었습니다.`,
  ];
  const linkTitle: Translated = ['View the flight', '查看航班', '查看航班', 'フライトを見る', '항공편 보기'];
  const links = [{ title: linkTitle, url: `tarvo://flightInfo/${flight.id}`, useInternalBrowser: false }];

  for (const callerId of trackersOf(flight.id)) notify(callerId, { type: 'flight', title, body, links });
}
