import type { Topic } from './topic';

/** Getting to the city, and parking. */
export const ROAD_TOPICS = {
  local_transport_faq: {
    subject: 'circle-question-mark',
    title: ['Getting to the city', '前往市區', '前往市区', '市内へのアクセス', '시내로 가는 길'],
    cards: ['airport_express', 'taxis', 'public_bus', 'hotel_coaches', 'transport_for_special_needs'],
  },
  airport_express: {
    subject: 'train-front',
    title: ['Airport Express', '機場快線', '机场快线', '空港特急', '공항철도'],
    says: ['train', 'stepFree'],
    place: 'arrivalHall_A',
    website: 'railway',
  },
  taxis: {
    subject: 'car-taxi-front',
    title: ['Taxis', '的士', '出租车', 'タクシー', '택시'],
    says: ['taxi', 'centre', 'traffic'],
    place: 'arrivalHall_B',
  },
  public_bus: {
    subject: 'bus',
    title: ['Public buses', '公共巴士', '公交车', '路線バス', '시내버스'],
    says: ['buses', 'centre', 'traffic'],
    place: 'arrivalHall_B',
  },
  hotel_coaches: {
    subject: 'hotel',
    title: ['Hotel coaches', '酒店穿梭巴士', '酒店班车', 'ホテル送迎バス', '호텔 셔틀버스'],
    says: ['hotels', 'centre', 'book'],
    place: 'arrivalHall_A',
  },
  residents_coaches: {
    subject: 'bus-front',
    title: ['Residents’ coaches', '居民巴士', '居民班车', '住民用バス', '주민 버스'],
    says: ['centre', 'tickets'],
    place: 'arrivalHall_B',
  },
  transport_for_special_needs: {
    subject: 'person-wheelchair',
    title: ['Accessible transport', '無障礙交通', '无障碍交通', 'バリアフリー交通', '교통약자 이동 지원'],
    says: ['stepFree', 'book'],
    place: 'arrivalHall_A',
  },
  local_transport_traffic_condition: {
    subject: 'traffic-cone',
    title: ['Traffic conditions', '交通情況', '交通状况', '道路状況', '교통 상황'],
    says: ['traffic', 'train'],
    website: 'notices',
  },
  car_park_booking_general_info: {
    subject: 'parking-meter',
    title: ['Car park booking', '預訂車位', '预订车位', '駐車場の予約', '주차 예약'],
    cards: [
      'Car Park Booking FAQ Reservation Card',
      'Car Park Booking FAQ - Parking',
      'Car Park Booking FAQ - Payment Card',
    ],
    terms: 'tc_parking',
  },
  'Car Park Booking FAQ Reservation Card': {
    subject: 'calendar-check',
    title: ['Making a booking', '如何預訂', '如何预订', '予約方法', '예약 방법'],
    says: ['book', 'pay'],
    terms: 'tc_parking',
  },
  'Car Park Booking FAQ - Parking': {
    subject: 'car-front',
    title: ['Entering and leaving', '進出停車場', '进出停车场', '入庫と出庫', '입차와 출차'],
    says: ['plate', 'stepFree'],
    terms: 'tc_parking_conditionofuse',
  },
  'Car Park Booking FAQ - Payment Card': {
    subject: 'credit-card',
    title: ['Payment', '付款', '付款', 'お支払い', '결제'],
    says: ['pay'],
  },
  car_park_booking_payment: {
    subject: 'receipt',
    title: ['Paying for parking', '繳付泊車費', '支付停车费', '駐車料金のお支払い', '주차 요금 결제'],
    says: ['pay', 'plate'],
    terms: 'tc_parking_payment',
  },
  valet_parking_booking_general_info: {
    subject: 'key-round',
    title: [
      'Valet parking booking',
      '預訂代客泊車',
      '预订代客泊车',
      'バレーパーキングの予約',
      '발레파킹 예약',
    ],
    says: ['valet', 'book', 'pay'],
    terms: 'tc_parking',
  },
  valet_parking_and_car_wash: {
    subject: 'droplets',
    title: [
      'Valet parking and car wash',
      '代客泊車及洗車',
      '代客泊车及洗车',
      'バレーパーキングと洗車',
      '발레파킹 및 세차',
    ],
    says: ['valet', 'book'],
    place: 'checkIn_A',
  },
  car_maintenance: {
    subject: 'wrench',
    title: ['Car maintenance', '汽車保養', '汽车保养', '車両メンテナンス', '차량 정비'],
    says: ['valet', 'pay'],
    place: 'checkIn_A',
  },
} satisfies Record<string, Topic>;
