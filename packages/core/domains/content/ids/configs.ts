/**
 * Holds the ids of configuration records. Their spelling follows no single style and has to be
 * kept letter for letter.
 */
export const CONFIG_IDS = {
  IMMIGRATION_HALL: 'immigrationHall',
  PARKING_CHARGES: 'parkingCharges',
  ADVERTISEMENTS: 'advertisements',
  PERSONALIZATION: 'personalization',
  GENERAL_FEEDBACK: 'generalFeedback',
  LUGGO_PRO: 'luggoPro',
  FLIGHT_INFO: 'flightInfo',
  FLIGHT_INFO_BANNER: 'homeTrackedFlightsInfoBanner',
  NO_APM_TIME_CONFIG: 'NoAPMTimeConfig',
  FLIGHT_COUNT: 'Flight_count_config',
  CHATBOT_WELCOME_MESSAGE: 'Chatbot_welcome_message',
  CHATBOT_LIVECHAT_BUTTON: 'Livechat_button_config',
  OPERATE_FLIGHT_TOGGLE_CONFIG: 'OperateFlightToggleConfig',
  LUGGO: 'luggo',
  FLIGHT_FILTER_DISPLAY: 'flight_filter_display',
  FLIGHT_STATUS_CONFIG: 'Flight_status_config',
  OPERATIONAL_STATUS_CONFIG: 'Operational_Status_Config',
  DIGITAL_WALLET_AIRLINE_REDIRECTION: 'Digital_Wallet_Airline_Redirection',
} as const;

/**
 * The union of the values, not of the keys: 'luggo' fits and 'LUGGO' does not. An entry added
 * above joins it by itself.
 */
export type ConfigId = (typeof CONFIG_IDS)[keyof typeof CONFIG_IDS];
