import type { BrandRow } from './brandRow';

// biome-ignore format: a table reads best with one row a line
export const SHOP_ROWS: BrandRow[] = [
  ['7-bells', ['7 Bells', '七鈴免稅店', '七铃免税店', 'セブンベルズ', '세븐 벨스'], 'bell', ['dutyf'], ['T1r'], 'allDay', 'onlineShop'],
  ['aster', ['Aster', '紫菀服飾', '紫菀服饰', 'アスター', '아스터'], 'shirt', ['causa'], ['T1r', 'T1n', 'T2r'], 'day', 'onlineShop', 'freeDelivery'],
  ['amberlane', ['Amberlane Jewellers', '琥珀巷珠寶', '琥珀巷珠宝', 'アンバーレーン宝飾店', '앰버레인 주얼리'], 'gem', ['jewel'], ['T1r', 'T2r'], 'day', 'onlineShop'],
  ['bramblewick', ['Bramblewick Books', '荊棘書店', '荆棘书店', 'ブランブルウィック書店', '브램블윅 서점'], 'book-open', ['books'], ['T1r', 'T2n'], 'early'],
  ['coinharbour', ['Coinharbour Exchange', '錢港找換', '钱港兑换', 'コインハーバー両替', '코인하버 환전'], 'coins', ['money'], ['T1n', 'T2r', 'SPr'], 'allDay', 'logoOnly'],
  ['dovetrunk', ['Dovetrunk Luggage', '鴿箱行李', '鸽箱箱包', 'ダブトランク', '도브트렁크'], 'luggage', ['lugga'], ['T1n'], 'day', 'onlineShop', 'freeDelivery'],
  ['echo-wren', ['Echo & Wren', '鷦鷯音響', '鹪鹩音响', 'エコー＆レン', '에코 앤 렌'], 'headphones', ['audio'], ['T1r', 'T2r'], 'long', 'onlineShop', 'freeDelivery'],
  ['fernhollow', ['Fernhollow Pharmacy', '蕨谷藥房', '蕨谷药房', 'ファーンホロー薬局', '펀할로 약국'], 'pill', ['healt'], ['T1r', 'T2n'], 'long'],
  ['gull-goods', ['Gull Goods', '海鷗便利店', '海鸥便利店', 'ガルグッズ', '걸 굿즈'], 'shopping-basket', ['conve'], ['T1n', 'T2n', 'SPr'], 'allDay'],
  ['hazelmoon', ['Hazelmoon Sweets', '榛月糖果', '榛月糖果', 'ヘーゼルムーン', '헤이즐문 스위츠'], 'candy', ['packa'], ['T1r', 'T2r'], 'long', 'onlineShop', 'freeDelivery'],
  ['inkwhistle', ['Inkwhistle Stationery', '墨哨文具', '墨哨文具', 'インクホイッスル文具店', '잉크휘슬 문구'], 'pen-tool', ['books', 'workshop'], ['T2r'], 'day'],
  ['juniper-kite', ['Juniper Kite Toys', '杜松風箏玩具', '杜松风筝玩具', 'ジュニパーカイト', '주니퍼 카이트'], 'toy-brick', ['child'], ['T1r'], 'day', 'onlineShop'],
  ['lumen-loft', ['Lumen Loft', '流明閣攝影', '流明阁摄影', 'ルーメンロフト', '루멘 로프트'], 'camera', ['photo', 'audio'], ['T2r'], 'day'],
  ['marrowsilk', ['Marrowsilk', '雲絲坊', '云丝坊', 'マロウシルク', '매로실크'], 'ribbon', ['causa'], ['T1r'], 'day', 'onlineShop'],
  ['noonvale', ['Noonvale Watches', '午谷鐘錶', '午谷钟表', 'ヌーンベール時計店', '눈베일 워치'], 'watch', ['jewel'], ['T1r'], 'day'],
  ['oleander-mist', ['Oleander Mist', '竹桃香氛', '竹桃香氛', 'オレアンダーミスト', '올리앤더 미스트'], 'spray-can', ['dutyf', 'healt'], ['T1r', 'T2r'], 'long', 'onlineShop', 'freeDelivery'],
  ['pebblestep', ['Pebblestep Shoes', '卵石鞋履', '卵石鞋履', 'ペブルステップ', '페블스텝'], 'footprints', ['causa'], ['T2r'], 'closed', 'logoOnly'],
  ['quillon-cellar', ['Quillon Cellar', '羽翎酒窖', '羽翎酒窖', 'キロンセラー', '퀼론 셀러'], 'wine', ['dutyf'], ['T1r', 'SPr'], 'long', 'onlineShop'],
  ['rainleaf', ['Rainleaf Tea Merchants', '雨葉茶莊', '雨叶茶庄', 'レインリーフ茶舗', '레인리프 티'], 'leaf', ['packa'], ['T1r'], 'day', 'onlineShop'],
  ['sunmere', ['Sunmere Optics', '晴湖眼鏡', '晴湖眼镜', 'サンミア眼鏡店', '선미어 안경'], 'glasses', ['causa', 'healt'], ['T2r'], 'day'],
  ['tidepool', ['Tidepool Gifts', '潮池禮品', '潮池礼品', 'タイドプール', '타이드풀 기프트'], 'gift', ['packa', 'child'], ['SPr'], 'early', 'logoOnly'],
  ['voltfinch', ['Voltfinch', '電雀數碼', '电雀数码', 'ボルトフィンチ', '볼트핀치'], 'battery-charging', ['audio'], ['T1n'], 'long', 'freeDelivery'],
  ['wanderloom', ['Wanderloom', '漫織旅行用品', '漫织旅行用品', 'ワンダールーム', '원더룸'], 'backpack', ['lugga', 'causa'], ['T2n'], 'day', 'onlineShop'],
  ['yarrow-hill', ['Yarrow Hill Skincare', '蓍草山護膚', '蓍草山护肤', 'ヤローヒル', '야로 힐'], 'flower-2', ['healt'], ['T1r'], 'day'],
];
