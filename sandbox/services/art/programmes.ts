/*
 * Lists the art programmes as plain data, which the art service turns into items for one language
 * at a time. The order of the array is the order in which the items are sent.
 */
import type { Translated } from '../../frame/languages';
import type { Subject } from '../../pictures/subject';

/**
 * Whether gate is set decides three things in the item: its external id, its address and whether
 * it is restricted. The test is for truthiness, so a gate numbered 0 would count as none.
 */
export interface Programme {
  /**
   * Must be unique, since the items are put in an object under it and a later duplicate would
   * replace the earlier one. It is also part of the programme's address and of its picture
   * requests.
   */
  id: string;
  /** The first is its main picture; together they are its gallery. */
  subjects: [Subject, ...Subject[]];
  /**
   * Sent to the app unchanged, as opening and closing time in 24-hour form. Round the clock is
   * written 00:00 - 24:00.
   */
  open: string;
  /** Without one it stands in the arrivals hall, outside the restricted area. */
  gate?: number;
  /**
   * The languages run English, Traditional Chinese, Simplified Chinese, Japanese, Korean, here and
   * in the story.
   */
  title: Translated;
  /**
   * Placed inside a paragraph element as it stands, so characters such as the ampersand would be
   * read as HTML.
   */
  story: Translated;
}

/**
 * The third subject of a programme is the one that gets a film address in the gallery, so an entry
 * with fewer than three has no film. Two entries, tea-and-clay and night-city, have no gate.
 */
export const PROGRAMMES: Programme[] = [
  {
    id: 'paper-cranes',
    subjects: ['bird', 'origami', 'feather'],
    open: '00:00 - 24:00',
    gate: 12,
    title: ['A Thousand Paper Wings', '千翼紙鶴', '千翼纸鹤', '千の紙の翼', '천 개의 종이 날개'],
    story: [
      'A flock of folded birds by Ilse Marrow turns slowly in the air above the concourse.',
      'Ilse Marrow 摺成的紙鳥群在大堂上空緩緩迴旋。',
      'Ilse Marrow 折成的纸鸟群在大厅上空缓缓盘旋。',
      'イルゼ・マローが折った鳥の群れが、コンコースの上をゆっくりと舞います。',
      'Ilse Marrow가 접은 새 떼가 중앙 홀 위를 천천히 맴돕니다.',
    ],
  },
  {
    id: 'harbour-sails',
    subjects: ['sailboat', 'anchor', 'ship'],
    open: '10:00 - 22:00',
    gate: 5,
    title: ['Sails of the Old Harbour', '舊港帆影', '旧港帆影', '古き港の帆', '옛 항구의 돛'],
    story: [
      'Twelve model boats tell how the bay lived from fishing before the runway came.',
      '十二艘模型船訴說跑道建成前，海灣以捕魚為生的故事。',
      '十二艘模型船讲述跑道建成前，海湾以捕鱼为生的故事。',
      '12隻の模型船が、滑走路ができる前の漁村の暮らしを伝えます。',
      '모형 배 열두 척이 활주로가 생기기 전 어촌의 삶을 들려줍니다.',
    ],
  },
  {
    id: 'evening-piano',
    subjects: ['piano', 'guitar', 'mic-vocal'],
    open: '17:00 - 21:00',
    gate: 24,
    title: ['Piano at Dusk', '黃昏琴聲', '黄昏琴声', '夕暮れのピアノ', '해 질 녘의 피아노'],
    story: [
      "Students of the city's music school play every evening, and take requests.",
      '本地音樂學院學生每晚演奏，歡迎點播。',
      '本地音乐学院学生每晚演奏，欢迎点曲。',
      '市内の音楽学校の学生が毎晩演奏します。リクエストも歓迎です。',
      '시립 음악학교 학생들이 매일 저녁 연주하며 신청곡도 받습니다.',
    ],
  },
  {
    id: 'tea-and-clay',
    subjects: ['amphora', 'coffee', 'leaf'],
    open: '09:00 - 21:00',
    title: ['Tea and Clay', '茶與陶', '茶与陶', '茶と陶', '차와 흙'],
    story: [
      'Three centuries of teaware from the hill kilns, with a tasting at weekends.',
      '展出山區窯場三百年來的茶具，周末設有品茶環節。',
      '展出山区窑场三百年来的茶具，周末设有品茶环节。',
      '山の窯で300年にわたり焼かれた茶器を展示。週末は試飲もできます。',
      '산골 가마에서 300년간 구운 다기를 전시하며 주말에는 시음도 합니다.',
    ],
  },
  {
    id: 'night-city',
    subjects: ['camera', 'building', 'moon'],
    open: '00:00 - 24:00',
    title: ['The City after Dark', '入夜之城', '入夜之城', '夜の街', '밤의 도시'],
    story: [
      'Photographer Oren Tavik spent a year of nights on the last tram.',
      '攝影師 Oren Tavik 用一年時間記錄尾班電車上的夜晚。',
      '摄影师 Oren Tavik 用一年时间记录末班电车上的夜晚。',
      '写真家Oren Tavikが、最終の路面電車で過ごした一年の夜の記録。',
      '사진가 Oren Tavik이 막차 전차에서 보낸 1년의 밤을 담았습니다.',
    ],
  },
  {
    id: 'young-painters',
    subjects: ['palette', 'paintbrush', 'plane'],
    open: '08:00 - 20:00',
    gate: 31,
    title: [
      'Young Painters Take Off',
      '小畫家起飛',
      '小画家起飞',
      '小さな画家たちの空',
      '어린 화가들의 비행',
    ],
    story: [
      'Children from forty schools painted the journey of their dreams.',
      '四十間學校的學童畫出夢想中的旅程。',
      '四十所学校的孩子画出梦想中的旅程。',
      '40校の子どもたちが、夢の旅を描きました。',
      '40개 학교 어린이들이 꿈꾸는 여행을 그렸습니다.',
    ],
  },
];
