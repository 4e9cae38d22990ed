import type { Topic } from './topic';

/** Ferries and coaches to the mainland and Macao. */
export const CROSS_BORDER_TOPICS = {
  marivo_ferry: {
    subject: 'ship',
    title: [
      'Marivo ferry transfer',
      'Marivo 中轉渡輪',
      'Marivo 中转渡轮',
      'Marivo乗り継ぎフェリー',
      'Marivo 환승 페리',
    ],
    says: ['transfer', 'tickets', 'through'],
    place: 'MarivoServiceCounter',
  },
  ferry_details: {
    subject: 'anchor',
    title: ['Travelling by ferry', '乘搭渡輪', '乘坐渡轮', 'フェリーのご利用', '페리 이용 안내'],
    says: ['tickets', 'allowance', 'refund'],
    place: 'transferDesk_E2',
  },
  ferry_transfer_useful_link_number: {
    subject: 'phone',
    title: ['Ferry contacts', '渡輪聯絡資料', '渡轮联系方式', 'フェリーのお問い合わせ', '페리 연락처'],
    says: ['staffed'],
    place: 'MarivoServiceCounter',
    website: 'notices',
  },
  mainland_macao_coaches: {
    subject: 'bus-front',
    title: [
      'Mainland and Macao coaches',
      '內地及澳門客車',
      '内地及澳门客车',
      '中国本土・マカオ行きバス',
      '중국 본토·마카오행 버스',
    ],
    says: ['centre', 'tickets', 'allowance'],
    place: 'mainlandCoachesServiceCounter',
  },
  coaches_airline_check_in_prd: {
    subject: 'ticket-check',
    title: [
      'Check-in at the coach station',
      '於客運站辦理登機',
      '在客运站值机',
      'バス乗り場でのチェックイン',
      '버스 터미널 체크인',
    ],
    says: ['through', 'papers'],
    place: 'mainlandCoachesServiceCounter',
  },
  coaches_qvx_shenzhen_airport_link: {
    subject: 'route',
    title: [
      'Airport-to-airport coach',
      '機場直通客車',
      '机场直通客车',
      '空港間連絡バス',
      '공항 간 직행 버스',
    ],
    says: ['tickets', 'traffic'],
    place: 'mainlandCoachesServiceCounter',
  },
  coaches_useful_link_number: {
    subject: 'phone',
    title: ['Coach contacts', '客車聯絡資料', '客车联系方式', 'バスのお問い合わせ', '버스 연락처'],
    says: ['staffed'],
    place: 'mainlandCoachesServiceCounter',
    website: 'coaches',
  },
  corvanta: {
    subject: 'car',
    title: ['Corvanta limousines', 'Corvanta 專車', 'Corvanta 专车', 'Corvantaリムジン', 'Corvanta 리무진'],
    says: ['book', 'pay'],
    place: 'mainlandCoachesServiceCounter',
  },
  bonded_bus_from_mainland_and_macao: {
    subject: 'plane-takeoff',
    title: [
      'From the Mainland or Macao',
      '由內地或澳門出發',
      '从内地或澳门出发',
      '中国本土・マカオから',
      '중국 본토·마카오 출발',
    ],
    says: ['tickets', 'papers', 'refund'],
    website: 'coaches',
  },
  bonded_bus_transfer_coach: {
    subject: 'bus-front',
    title: ['Transfer coach', '中轉客車', '中转客车', '乗り継ぎバス', '환승 버스'],
    says: ['transfer', 'tickets'],
    place: 'transferDesk_E2',
    website: 'coaches',
  },
  bonded_bus_airline_check_in_mainland_and_macao: {
    subject: 'ticket-check',
    title: ['Upstream check-in', '預辦登機', '预办登机', '事前チェックイン', '사전 체크인'],
    says: ['through', 'papers'],
  },
  bonded_bus_baggage_tag_through: {
    subject: 'tag',
    title: ['Baggage tag through', '行李直掛', '行李直挂', 'スルーチェックイン', '수하물 연결 수속'],
    says: ['through', 'batteries'],
  },
  bonded_bus_air_passenger_departure_tax_refund: {
    subject: 'hand-coins',
    title: ['Departure tax refund', '退還離境稅', '退还离境税', '出国税の払い戻し', '출국세 환급'],
    says: ['refund', 'papers'],
    place: 'MarivoServiceCounter',
  },
  bonded_bus_baggage: {
    subject: 'luggage',
    title: ['Baggage', '行李', '行李', '手荷物', '수하물'],
    says: ['allowance', 'liquids'],
  },
  bonded_bus_useful_contacts: {
    subject: 'phone',
    title: ['Useful contacts', '常用聯絡資料', '常用联系方式', 'お問い合わせ先', '주요 연락처'],
    says: ['staffed'],
    place: 'MarivoServiceCounter',
    website: 'coaches',
  },
} satisfies Record<string, Topic>;
