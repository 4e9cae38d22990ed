/*
 * Supplies two sample announcements, newest first, each with its age in hours and a title and body
 * in five languages. The bodies are Markdown with bold text, a list or an image. A push keeps only
 * what stands before the first blank line and drops the asterisks, so the opening paragraph must
 * make sense without the rest.
 */
import type { Translated } from '../../frame/languages';
import { picture } from '../../pictures/addresses';

export function sampleAnnouncements(): { hoursAgo: number; title: Translated; body: Translated }[] {
  // One image line serves all five bodies, since it holds no words to translate. It follows a
  // blank line, which keeps the raw Markdown address out of the push text.
  const train = `![](${picture('train-front')})`;
  return [
    {
      hoursAgo: 3,
      title: [
        'Allow extra time for security',
        '請預留更多時間通過保安檢查',
        '请预留更多时间通过安检',
        '保安検査場はお早めに',
        '보안 검색 시간을 여유 있게 잡아 주세요',
      ],
      body: [
        'The terminal is busier than usual this week. Please arrive **three hours** before your flight.\n\n- Keep liquids in containers of 100 ml or less.\n- Carry power banks in your cabin bag.',
        '本週客運大樓較平日繁忙，請於航班起飛前**三小時**抵達機場。\n\n- 液體須以不超過 100 毫升的容器盛載。\n- 流動充電器須放在手提行李內。',
        '本周客运大楼较平日繁忙，请于航班起飞前**三小时**抵达机场。\n\n- 液体须装在不超过 100 毫升的容器内。\n- 充电宝须放在随身行李中。',
        '今週はターミナルの混雑が予想されます。出発の**3時間前**までにお越しください。\n\n- 液体物は 100 ml 以下の容器に入れてください。\n- モバイルバッテリーは機内にお持ち込みください。',
        '이번 주는 터미널이 평소보다 혼잡합니다. 출발 **3시간 전**까지 도착해 주세요.\n\n- 액체류는 100ml 이하 용기에 담아 주세요.\n- 보조 배터리는 기내에 휴대해 주세요.',
      ],
    },
    {
      hoursAgo: 50,
      title: [
        'Night work on the concourse train',
        '旅客捷運列車夜間維修',
        '旅客捷运列车夜间维护',
        'シャトルの夜間工事のお知らせ',
        '셔틀 트레인 야간 점검 안내',
      ],
      body: [
        `From 01:00 to 04:30 buses replace the train to the outer gates. They leave every ten minutes.\n\n${train}`,
        `凌晨 1 時至 4 時 30 分，前往遠端閘口的列車將由巴士代替，每十分鐘一班。\n\n${train}`,
        `凌晨 1:00 至 4:30，前往远端登机口的列车将由巴士代替，每十分钟一班。\n\n${train}`,
        `1:00〜4:30 はサテライト行きシャトルに代わり、バスを10分間隔で運行します。\n\n${train}`,
        `01:00~04:30에는 탑승동행 열차 대신 버스가 10분 간격으로 운행합니다.\n\n${train}`,
      ],
    },
  ];
}
