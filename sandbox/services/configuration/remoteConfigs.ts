/*
 * Builds the remote settings of the app: feature switches, parking charges, links and the
 * chatbot's welcome. Most of it is constant, and the language only affects the website links and
 * the welcome text. Wallet links are derived from the same list of partner airlines that
 * `appConfig` reads, so an airline added there shows up in both.
 */
import type { LanguageCode, RemoteConfigs } from '@tarvo/api/records';
import { inLanguage, type Translated } from '../../frame/languages';
import { iconPicture } from '../../pictures/addresses';
import { websiteUrl } from '../website/topics';
import { PARTNER_AIRLINES } from './partnerAirlines';

/**
 * Lists the languages in the same order as the chat texts. It is sent along even though
 * `useContentfulMessage` is on.
 */
const WELCOME: Translated = [
  'Hello! Ask me about flights, shops, transport or anything else at the airport.',
  '你好！歡迎向我查詢航班、商店、交通或其他機場資訊。',
  '您好！欢迎向我咨询航班、商店、交通或其他机场信息。',
  'こんにちは！フライト、ショップ、交通など、空港のことなら何でもお尋ねください。',
  '안녕하세요! 항공편, 매장, 교통 등 공항에 관해 무엇이든 물어보세요.',
];

/**
 * Rows carry only the charges that apply to them: `carpark1` has no daily rate for cars, and
 * long-term parking for goods vehicles is a row of its own. No figure is computed from another, so
 * raising the hourly 28 of `carpark3` leaves its daily 224 as it is.
 */
const PARKING_CHARGES = {
  privateCarCarpark: [
    { id: 'carpark1', hourlyCharge: 35, eachhourThereafter: 50 },
    {
      id: 'carpark3',
      hourlyCharge: 28,
      dailyCharge: 224,
      longTermFirstXDays: 560,
      longTermEachdayThereafter: 168,
    },
    {
      id: 'carpark4_outdoor',
      hourlyCharge: 24,
      dailyCharge: 192,
      longTermFirstXDays: 480,
      longTermEachdayThereafter: 144,
    },
  ],
  motorcyclesCarpark: [
    { id: 'carpark1', hourlyCharge: 12 },
    { id: 'carpark3', hourlyCharge: 10, dailyCharge: 80 },
    { id: 'carpark4_indoor', hourlyCharge: 10, dailyCharge: 75 },
  ],
  taxiAndLgvCarpark: [
    { id: 'taxi', hourlyCharge: 15 },
    { id: 'lgv_hourly', hourlyCharge: 30 },
    { id: 'lgv_long_term', longTermFirstXDays: 600, longTermEachdayThereafter: 180 },
  ],
};

/**
 * Turns names into switches that are on: `allOn('Active', 'Delay15')` gives `{ Active: true,
 * Delay15: true }`.
 */
const allOn = (...names: string[]) => Object.fromEntries(names.map((name) => [name, true]));

export const remoteConfigs = (lang?: LanguageCode): Required<RemoteConfigs> => ({
  immigrationHall: allOn('isEnabled'),
  personalization: allOn('isEnabled'),
  parkingCharges: { parkingCharges: [PARKING_CHARGES] },
  advertisements: { minutesBetweenAdvertisements: 240 },
  generalFeedback: { screenViewCountTrigger: 40 },
  luggo: { luggoUserGuide: websiteUrl('luggo-guide', lang), luggoFAQ: websiteUrl('luggo-faq', lang) },
  luggoPro: { rc4FAQ: websiteUrl('luggo-faq', lang), luggoProFAQ: websiteUrl('luggo-faq', lang) },
  flightInfo: { flightCard: { isBookmarkButtonEnabled: true } },
  homeTrackedFlightsInfoBanner: {
    trackedFlightInfoBannerEnabled: true,
    iconURL: `https:${iconPicture('bus-front')}`,
    redirectionURL: websiteUrl('terminals', lang),
    openInExternalBrowser: false,
    onlineCheckInBannerEnabled: true,
    onlineCheckInBannerIconURL: `https:${iconPicture('tickets-plane')}`,
  },
  NoAPMTimeConfig: { startHour: '23:30', endHour: '05:30' },
  Flight_count_config: { isFlightCountHidden: false },
  Chatbot_welcome_message: { useContentfulMessage: true, welcomeMessage: inLanguage(WELCOME, lang) },
  Livechat_button_config: { isLivechatButtonEnabled: true },
  OperateFlightToggleConfig: { operateFlightToggleEnabled: true },
  flight_filter_display: allOn(
    'airports',
    'airlines',
    'terminals',
    'timeRange',
    'operationalStatus',
    'status',
  ),
  Flight_status_config: {
    ...allOn(
      'Boarding',
      'Departed',
      'Landed',
      'At Gate',
      'Baggage Delivering',
      'All Baggage Delivered',
      'Canceled',
    ),
    Delayed: false,
  },
  Operational_Status_Config: allOn('Active', 'Delay15', 'Delay30', 'Cancelled'),
  Digital_Wallet_Airline_Redirection: Object.fromEntries(
    PARTNER_AIRLINES.map(({ iata, appLink }) => [iata, appLink]),
  ),
});
