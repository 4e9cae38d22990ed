import type { Translated } from '../../frame/languages';

/** The app appends the kind of area to an address without a blank, so some end in one. */
export const PLACES = {
  terminal: ['Terminal 1', '一號客運大樓', '一号客运大楼', '第1ターミナル', '제1터미널'],
  gate: [
    'Near Gate %d, Level 6 ',
    '第六層 %d 號閘口附近',
    '六层 %d 号登机口附近',
    '6階 %d番搭乗口付近',
    '6층 %d번 탑승구 부근 ',
  ],
  hall: ['Arrivals Hall, Level 5 ', '第五層接機大堂', '五层到达大厅', '5階 到着ロビー', '5층 도착 홀 '],
} satisfies Record<string, Translated>;
