import type { Topic } from './topic';

/** Facilities and services. The search looks through their cards. */
export const SERVICE_TOPICS = {
  services_and_facilities: {
    subject: 'concierge-bell',
    title: ['Facilities & Services', '設施及服務', '设施及服务', '施設・サービス', '시설 및 서비스'],
    tiles: [
      'service_and_facilities_ancillary_passenger_services',
      'service_and_facilities_medical_services',
      'service_and_facilities_child_care',
      'service_and_facilities_phone_and_internet',
      'service_and_facilities_enquiries',
      'service_and_facilities_post_and_courier',
      'service_and_facilities_baggage_services',
      'service_and_facilities_prayer_rooms',
      'service_and_facilities_print_and_document',
      'service_and_facilities_refresh_and_relax',
      'service_and_facilities_currency_and_banking',
    ],
  },
  service_and_facilities_ancillary_passenger_services: {
    subject: 'hand-helping',
    title: ['Special assistance', '特別協助', '特殊协助', 'お手伝い', '특별 지원'],
    cards: ['service_and_facilities_wheelchair_services'],
  },
  service_and_facilities_wheelchair_services: {
    subject: 'person-wheelchair',
    title: ['Wheelchairs', '輪椅服務', '轮椅服务', '車いす', '휠체어'],
    says: ['stepFree', 'free'],
    place: 'checkIn_A',
  },
  service_and_facilities_medical_services: {
    subject: 'stethoscope',
    title: ['Medical services', '醫療服務', '医疗服务', '医療サービス', '의료 서비스'],
    says: ['staffed', 'both'],
    place: 'arrivalHall_A',
  },
  service_and_facilities_child_care: {
    subject: 'baby',
    title: ['Child care', '育兒設施', '育儿设施', 'お子さま連れの方', '유아 동반'],
    cards: ['service_and_facilities_nursing_rooms'],
  },
  service_and_facilities_nursing_rooms: {
    subject: 'milk',
    title: ['Nursing rooms', '育嬰室', '母婴室', '授乳室', '수유실'],
    says: ['both', 'free'],
    place: 'gate_005,gate_024',
  },
  service_and_facilities_phone_and_internet: {
    subject: 'smartphone',
    title: ['Phone and internet', '電話及上網', '电话及上网', '電話とネット', '전화 및 인터넷'],
    cards: ['service_and_facilities_wifi_internet_access', 'service_and_facilities_charging_points'],
  },
  service_and_facilities_wifi_internet_access: {
    subject: 'wifi',
    title: ['Wi-Fi', '無線上網', '无线上网', 'Wi-Fi', '와이파이'],
    says: ['both', 'free'],
  },
  service_and_facilities_charging_points: {
    subject: 'battery-charging',
    title: ['Charging points', '充電站', '充电站', '充電スポット', '충전 구역'],
    says: ['both', 'free', 'batteries'],
  },
  service_and_facilities_enquiries: {
    subject: 'info',
    title: ['Help and enquiries', '協助及查詢', '帮助及咨询', 'ご案内', '안내 및 문의'],
    cards: ['service_and_facilities_airport_lost_and_found', 'contact_us'],
  },
  service_and_facilities_airport_lost_and_found: {
    subject: 'search',
    title: ['Lost and found', '失物認領', '失物招领', 'お忘れ物', '유실물 센터'],
    says: ['staffed', 'papers'],
    place: 'arrivalHall_B',
  },
  service_and_facilities_post_and_courier: {
    subject: 'mailbox',
    title: ['Post and courier', '郵政及速遞', '邮政及快递', '郵便と宅配', '우편 및 택배'],
    says: ['both', 'pay'],
    place: 'checkIn_B',
  },
  service_and_facilities_baggage_services: {
    subject: 'baggage-claim',
    title: ['Baggage services', '行李服務', '行李服务', '手荷物サービス', '수하물 서비스'],
    cards: ['service_and_facilities_baggage_storage'],
  },
  service_and_facilities_baggage_storage: {
    subject: 'package',
    title: ['Baggage storage', '行李寄存', '行李寄存', '手荷物一時預かり', '수하물 보관'],
    says: ['storage', 'staffed', 'pay'],
    place: 'arrivalHall_A',
  },
  service_and_facilities_prayer_rooms: {
    subject: 'moon-star',
    title: ['Prayer rooms', '祈禱室', '祈祷室', '礼拝室', '기도실'],
    says: ['both', 'free'],
    place: 'gate_012',
  },
  service_and_facilities_print_and_document: {
    subject: 'printer',
    title: ['Printing and documents', '列印及文件服務', '打印及文件服务', '印刷サービス', '인쇄 및 문서'],
    says: ['both', 'pay'],
    place: 'checkIn_B',
  },
  service_and_facilities_refresh_and_relax: {
    subject: 'sofa',
    title: ['Refresh and relax', '休息放鬆', '休息放松', 'リフレッシュ', '휴식 공간'],
    cards: [
      'service_and_facilities_airline_lounges',
      'service_and_facilities_complimentary_shower_facilities',
      'service_and_facilities_sky_garden',
    ],
  },
  service_and_facilities_airline_lounges: {
    subject: 'armchair',
    title: ['Airline lounges', '航空公司貴賓室', '航空公司贵宾室', '航空会社ラウンジ', '항공사 라운지'],
    says: ['rest'],
    cards: ['service_and_facilities_zumo_vip_lounge'],
  },
  service_and_facilities_zumo_vip_lounge: {
    subject: 'crown',
    title: ['ZUMO VIP Lounge', 'ZUMO 貴賓室', 'ZUMO 贵宾室', 'ZUMO VIPラウンジ', 'ZUMO VIP 라운지'],
    says: ['rest', 'book'],
    place: 'gate_005',
  },
  service_and_facilities_complimentary_shower_facilities: {
    subject: 'shower-head',
    title: ['Showers', '淋浴設施', '淋浴设施', 'シャワー', '샤워실'],
    says: ['rest', 'free'],
    place: 'gate_012',
  },
  service_and_facilities_sky_garden: {
    subject: 'trees',
    title: ['Sky Garden', '空中花園', '空中花园', 'スカイガーデン', '스카이 가든'],
    says: ['rest', 'free'],
    place: 'gate_024',
  },
  service_and_facilities_currency_and_banking: {
    subject: 'landmark',
    title: ['Currency and banking', '貨幣及銀行', '货币及银行', '両替と銀行', '환전 및 은행'],
    cards: ['service_and_facilities_money_exchange'],
  },
  service_and_facilities_money_exchange: {
    subject: 'banknote',
    title: ['Money exchange', '外幣兌換', '外币兑换', '外貨両替', '환전소'],
    says: ['exchange', 'both', 'papers'],
    place: 'arrivalHall_A',
  },
} satisfies Record<string, Topic>;
