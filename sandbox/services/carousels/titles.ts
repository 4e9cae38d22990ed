/*
 * Holds the titles of the carousels and quick-link tiles in five languages. They run English,
 * Traditional Chinese, Simplified Chinese, Japanese, Korean, and a text in the wrong position
 * would show in the wrong language.
 */
import type { Translated } from '../../frame/languages';

/**
 * The keys stay literal under satisfies, so a misspelt title fails to compile. Some are shared:
 * offers heads five carousels and names the card in the tips that opens one of them.
 */
export const TITLES = {
  'new': ["What's new?", '最新消息', '最新消息', '新着情報', '새 소식'],
  tips: ['ZUMO Tips', 'ZUMO 小貼士', 'ZUMO 小贴士', 'ZUMOのヒント', 'ZUMO 이용 팁'],
  quickLinks: ['Quick links', '快速連結', '快捷入口', 'クイックリンク', '바로가기'],
  hot: ['Hot picks for you', '熱門精選', '热门精选', 'おすすめ', '인기 추천'],
  exclusive: ['Exclusive for You', '為你獨家呈獻', '为您专属推荐', 'あなただけの特典', '나만을 위한 혜택'],
  alsoLike: ['You may also like', '你可能也喜歡', '您可能还喜欢', 'こちらもおすすめ', '함께 보면 좋은 정보'],
  offers: ['Offers and services', '優惠及服務', '优惠及服务', 'お得な情報とサービス', '혜택과 서비스'],
  beforeYouGo: ['Before you go', '出發前須知', '出发前须知', 'ご出発の前に', '떠나기 전에'],
  benefits: ['Member benefits', '會員禮遇', '会员礼遇', '会員特典', '회원 혜택'],
  help: ['Can we help?', '需要協助嗎？', '需要帮助吗？', 'お困りですか？', '도움이 필요하신가요?'],
  shops: ['Shop the moment', '即時購物', '即刻购物', '近くのショップ', '지금 쇼핑하기'],
  dines: ['Feast your way', '隨心品嚐', '随心品尝', '近くのレストラン', '취향대로 즐기는 미식'],
  valet: ['Valet parking', '代客泊車', '代客泊车', 'バレー駐車', '발레파킹'],
  parking: ['Parking', '泊車', '停车', '駐車場', '주차'],
  luggo: ['Luggo', 'Luggo', 'Luggo', 'Luggo', 'Luggo'],
  food: ['Order food', '預先點餐', '提前点餐', '事前注文', '음식 주문'],
  eShop: ['Online shop', '網上商店', '网上商店', '通販', '온라인 숍'],
  booking: ['Book services', '預訂服務', '预订服务', 'サービス予約', '서비스 예약'],
  buses: ['Buses', '巴士', '公交', 'バス', '버스'],
} satisfies Record<string, Translated>;
