/*
 * Holds the goods that the amenities service lists as its e-shop products. A key ends up in both
 * the product's address and its picture, so renaming one changes both. Titles run in the order
 * English, Traditional Chinese, Simplified Chinese, Japanese, Korean.
 */
import type { Translated } from '../../frame/languages';
import type { Subject } from '../../pictures/subject';

export const PRODUCTS: Record<string, { subject: Subject; brand: string; title: Translated }> = {
  headphones: {
    subject: 'headphones',
    brand: 'Sonavel',
    title: [
      'Noise-cancelling headphones',
      '降噪耳機',
      '降噪耳机',
      'ノイズキャンセリングヘッドホン',
      '노이즈 캔슬링 헤드폰',
    ],
  },
  'cabin-case': {
    subject: 'luggage',
    brand: 'Wendlo',
    title: ['Lightweight cabin case', '輕量登機箱', '轻量登机箱', '軽量キャリーケース', '경량 기내용 캐리어'],
  },
  'tea-box': {
    subject: 'leaf',
    brand: 'Hillkiln',
    title: ['Mountain tea gift box', '高山茶禮盒', '高山茶礼盒', '高山茶ギフトボックス', '고산차 선물 세트'],
  },
  'travel-watch': {
    subject: 'watch',
    brand: 'Merrowin',
    title: [
      'Dual-time travel watch',
      '雙時區旅行腕錶',
      '双时区旅行腕表',
      'デュアルタイム腕時計',
      '듀얼 타임 여행 시계',
    ],
  },
};
