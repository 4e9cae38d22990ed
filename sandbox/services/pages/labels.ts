/*
 * Holds the short fixed texts that page sections share, in the usual five-language order.
 */
import type { Translated } from '../../frame/languages';

/**
 * `satisfies` checks each entry yet keeps the exact keys, so a misspelt label fails to compile.
 */
export const LABELS = {
  details: ['Good to know', '實用資料', '实用信息', 'ご案内', '이용 안내'],
  map: ['Show on the map', '在地圖上顯示', '在地图上显示', '地図で見る', '지도에서 보기'],
  hotline: ['Airport hotline', '機場熱線', '机场热线', '空港インフォメーション', '공항 안내 전화'],
  fax: ['Fax', '傳真', '传真', 'ファクス', '팩스'],
  terms: ['Terms and conditions', '條款及細則', '条款及细则', '利用規約', '이용약관'],
  buy: ['Buy now', '立即購買', '立即购买', '購入する', '구매하기'],
  register: ['Register', '登記', '注册', '登録する', '등록하기'],
} satisfies Record<string, Translated>;
