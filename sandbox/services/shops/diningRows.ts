import type { BrandRow } from './brandRow';

// biome-ignore format: a table reads best with one row a line
export const DINING_ROWS: BrandRow[] = [
  ['basil', ['Basil', '羅勒小館', '罗勒小馆', 'バジル', '바질'], 'soup', ['asian'], ['T2r'], 'early', 'preOrder', 'glutenFree'],
  ['anchor-crumb', ['Anchor Crumb Bakery', '船錨麵包坊', '船锚面包坊', 'アンカークラム', '앵커 크럼 베이커리'], 'croissant', ['baker'], ['T1r', 'T1n', 'T2r'], 'early', 'preOrder'],
  ['bao-lantern', ['Bao Lantern', '燈籠包點', '灯笼包点', 'バオランタン', '바오 랜턴'], 'cooking-pot', ['chine'], ['T1r', 'T2r'], 'long', 'preOrder'],
  ['cedar', ['Cedar', '雪松扒房', '雪松牛排馆', 'シーダー', '시더'], 'beef', ['weste'], ['T1r'], 'day'],
  ['cloudkettle', ['Cloudkettle Coffee', '雲壺咖啡', '云壶咖啡', 'クラウドケトル', '클라우드케틀 커피'], 'coffee', ['desse', 'baker'], ['T1r', 'T1n', 'T2r', 'SPr'], 'allDay', 'preOrder', 'lactoseFree'],
  ['driftwood-pot', ['Driftwood Pot', '浮木海鮮鍋', '浮木海鲜锅', 'ドリフトウッドポット', '드리프트우드 팟'], 'fish', ['asian'], ['T1r'], 'day', 'glutenFree'],
  ['emberbun', ['Emberbun', '炭火漢堡', '炭火汉堡', 'エンバーバン', '엠버번'], 'hamburger', ['fastf', 'weste'], ['T1n', 'T2r'], 'allDay', 'preOrder', 'freeDelivery'],
  ['fig-fable', ['Fig & Fable', '無花果物語', '无花果物语', 'フィグ＆フェイブル', '피그 앤 페이블'], 'salad', ['veget', 'weste'], ['T2r'], 'day', 'glutenFree', 'lactoseFree'],
  ['ginger-heron', ['Ginger Heron', '薑鷺軒', '姜鹭轩', 'ジンジャーヘロン', '진저 헤론'], 'bird', ['chine'], ['T1n'], 'day'],
  ['honeydrift', ['Honeydrift Gelato', '蜜流雪糕', '蜜流冰淇淋', 'ハニードリフト', '허니드리프트 젤라토'], 'ice-cream-cone', ['desse'], ['T1r', 'T2r'], 'long', 'lactoseFree'],
  ['jade-ladle', ['Jade Ladle Noodles', '玉勺麵家', '玉勺面馆', 'ジェイドレードル', '제이드 레이들 누들'], 'soup', ['chine', 'fastf'], ['T1r', 'T2n'], 'long', 'preOrder', 'freeDelivery'],
  ['kelp-koi', ['Kelp & Koi', '海藻錦鯉壽司', '海藻锦鲤寿司', 'ケルプ＆コイ', '켈프 앤 코이'], 'fish-symbol', ['asian'], ['T1r'], 'day', 'preOrder', 'glutenFree'],
  ['lowtide-taps', ['Lowtide Taps', '退潮酒吧', '退潮酒吧', 'ロータイドタップス', '로타이드 탭스'], 'beer', ['weste'], ['T2r'], 'night'],
  ['mintcaravan', ['Mint Caravan', '薄荷商隊', '薄荷商队', 'ミントキャラバン', '민트 캐러밴'], 'drumstick', ['halal', 'asian'], ['T1r', 'T2n'], 'long', 'preOrder'],
  ['nutmeg-pier', ['Nutmeg Pier Deli', '豆蔻碼頭輕食', '豆蔻码头轻食', 'ナツメグピア', '넛맥 피어 델리'], 'sandwich', ['fastf', 'baker'], ['SPr'], 'early', 'logoOnly'],
  ['olivestone', ['Olivestone Pizzeria', '欖石薄餅', '榄石比萨', 'オリーブストーン', '올리브스톤 피자'], 'pizza', ['weste', 'veget'], ['T1r'], 'day', 'preOrder', 'freeDelivery'],
  ['pearlwhisk', ['Pearlwhisk Tea', '珍珠拂茶', '珍珠拂茶', 'パールウィスク', '펄위스크 티'], 'cup-soda', ['desse'], ['T1r', 'T2r'], 'long', 'preOrder', 'lactoseFree'],
  ['saffron-sail', ['Saffron Sail', '番紅帆咖喱', '藏红帆咖喱', 'サフランセイル', '사프란 세일'], 'flame', ['halal', 'asian', 'veget'], ['T2r'], 'day', 'glutenFree'],
  ['thistle-oat', ['Thistle & Oat Diner', '薊麥早餐店', '蓟麦早餐店', 'シスル＆オート', '시슬 앤 오트'], 'egg-fried', ['weste'], ['T1n'], 'morning', 'glutenFree', 'lactoseFree'],
  ['umber-cocoa', ['Umber Cocoa Room', '赭色可可屋', '赭色可可屋', 'アンバーココア', '엄버 코코아 룸'], 'cake-slice', ['desse'], ['T1r'], 'closed'],
  ['willow-wok', ['Willow Wok', '柳樹小炒', '柳树小炒', 'ウィローウォック', '윌로 웍'], 'utensils', ['chine', 'veget'], ['T2r'], 'day', 'preOrder'],
  ['zestgrove', ['Zestgrove Juice', '橙林果汁', '橙林果汁', 'ゼストグローブ', '제스트그로브 주스'], 'citrus', ['veget', 'desse'], ['T1r', 'T2n'], 'early', 'glutenFree', 'lactoseFree'],
];
