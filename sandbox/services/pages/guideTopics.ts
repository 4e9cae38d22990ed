import type { Topic } from './topic';

/** The three passenger guides and their steps. */
export const GUIDE_TOPICS = {
  guide_departure: {
    subject: 'plane-takeoff',
    title: ['Departure guide', '離境指南', '出发指南', '出発ガイド', '출발 안내'],
    cards: [
      'departure_check_in',
      'departure_security',
      'departure_checkpoints_queuing',
      'departure_boarding',
    ],
  },
  guide_arrival: {
    subject: 'plane-landing',
    title: ['Arrival guide', '抵達指南', '到达指南', '到着ガイド', '도착 안내'],
    cards: ['arrival_visa_tourist', 'arrival_baggage', 'local_transport_faq'],
  },
  guide_transit: {
    subject: 'arrow-left-right',
    title: ['Transfer guide', '轉機指南', '中转指南', '乗り継ぎガイド', '환승 안내'],
    cards: [
      'transfer_procedure',
      'marivo_ferry',
      'bonded_bus_transfer_coach',
      'service_and_facilities_refresh_and_relax',
    ],
  },
  departure_check_in: {
    subject: 'ticket-check',
    title: ['Check-in', '辦理登機', '值机', 'チェックイン', '체크인'],
    says: ['early', 'papers', 'batteries'],
    place: 'checkIn_A,checkIn_B',
    website: 'flight-token',
  },
  departure_security: {
    subject: 'shield-check',
    title: ['Security check', '保安檢查', '安全检查', '保安検査', '보안 검색'],
    says: ['liquids', 'batteries', 'papers'],
  },
  departure_checkpoints_queuing: {
    subject: 'users',
    title: [
      'Queues at the checkpoints',
      '檢查站輪候情況',
      '检查站排队情况',
      '検査場の混雑状況',
      '검색대 대기 현황',
    ],
    says: ['early', 'papers'],
    website: 'notices',
  },
  departure_boarding: {
    subject: 'door-open',
    title: ['Boarding', '登機', '登机', 'ご搭乗', '탑승'],
    says: ['gate', 'papers'],
    website: 'terminals',
  },
  arrival_visa_tourist: {
    subject: 'stamp',
    title: ['Immigration and visas', '入境及簽證', '入境及签证', '入国審査とビザ', '입국 심사와 비자'],
    says: ['visa', 'papers'],
  },
  arrival_baggage: {
    subject: 'luggage',
    title: ['Baggage reclaim', '認領行李', '提取行李', '手荷物の受け取り', '수하물 찾기'],
    says: ['belt', 'luggo'],
    place: 'baggage_01,baggage_02',
  },
  transfer_procedure: {
    subject: 'signpost',
    title: ['Changing planes', '轉機程序', '中转流程', '乗り継ぎの手順', '환승 절차'],
    says: ['transfer', 'through', 'gate'],
    place: 'transferDesk_E2',
  },
  art_and_culture: {
    subject: 'palette',
    title: ['Art and culture', '藝術與文化', '艺术与文化', 'アート＆カルチャー', '예술과 문화'],
    says: ['art', 'free'],
  },
  book_and_order: {
    subject: 'shopping-bag',
    title: ['Book and order', '預訂及訂購', '预订及订购', '予約と注文', '예약 및 주문'],
    says: ['collect', 'points'],
    website: 'offers',
  },
  coupon_faq: {
    subject: 'ticket-percent',
    title: [
      'Questions about coupons',
      '優惠券常見問題',
      '优惠券常见问题',
      'クーポンのよくある質問',
      '쿠폰 자주 묻는 질문',
    ],
    says: ['coupon', 'points'],
    terms: 'tc_member',
  },
  more_flights_get_inspired: {
    subject: 'tree-palm',
    title: ['Get inspired', '尋找旅遊靈感', '寻找旅行灵感', '旅のヒント', '여행 영감'],
    says: ['inspire'],
    website: 'offers',
  },
  luggo_pro_support_desk: {
    subject: 'life-buoy',
    title: [
      'Luggo Pro support desk',
      'Luggo Pro 支援櫃檯',
      'Luggo Pro 服务柜台',
      'Luggo Proサポートデスク',
      'Luggo Pro 지원 데스크',
    ],
    says: ['luggoPro', 'staffed'],
    place: 'arrivalHall_A',
    website: 'luggo-faq',
  },
  contact_us: {
    subject: 'headset',
    title: ['Contact Us', '聯絡我們', '联系我们', 'お問い合わせ', '문의하기'],
    says: ['staffed'],
    place: 'arrivalHall_A,arrivalHall_B',
    website: 'notices',
    terms: 'tc_privacypolicy',
  },
  about_tarvo: {
    subject: 'smartphone',
    title: ['About Tarvo', '關於 Tarvo', '关于 Tarvo', 'Tarvoについて', 'Tarvo 소개'],
    says: ['tarvo'],
    website: 'privacy',
    terms: 'tc_main',
  },
  luggo_registration: {
    subject: 'tag',
    title: ['Luggo series', 'Luggo 系列', 'Luggo 系列', 'Luggoシリーズ', 'Luggo 시리즈'],
    says: ['tags'],
  },
} satisfies Record<string, Topic>;
