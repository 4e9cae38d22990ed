/** PICS stands for the personal information collection statement. */
export const TNC_IDS = {
  MAIN: 'tc_main',
  MAIN_PRIVACY_POLICY: 'tc_privacypolicy',
  PARKING_BOOKING_TERMS_AND_CONDITIONS: 'tc_parking',
  PARKING_BOOKING_CONDITIONS_OF_USE: 'tc_parking_conditionofuse',
  PARKING_BOOKING_PICS: 'tc_parking_pics',
  LOCATE_AND_PAY_TERMS_AND_CONDITIONS: 'tc_parking_payment',
  LOCATE_AND_PAY_PICS: 'tc_parking_payment_pics',
  REGISTRATION_TERMS_AND_CONDITIONS: 'tc_member',
  REGISTRATION_PRIVACY_POLICY: 'tc_member_privacypolicy',
  REGISTRATION_COLLECTION_STATEMENT: 'tc_member_data_collection',
  LUGGO_TERMS_AND_CONDITIONS: 'tc_luggo',
  LUGGO_USAGE: 'tc_luggo_useof',
  LUGGO_PICS: 'tc_pics',
  INSTRUCTION: 'insurance/flight_delay_insurance',
  FAQ: 'insurance_faq_flight_delay_insurance',
  TERMS_AND_CONDITIONS: 'insurance_flight_delay_tnc',
  DISCLAIMER: 'insurance_flight_delay_disclaimer',
  PRIVACY_POLICY: 'insurance_flight_delay_privacy_policy',
  DIGITAL_WALLET_TERMS_AND_CONDITIONS: 'tc_main1',
  DIGITAL_WALLET_ACCEPTION: 'T&C_DW',
} as const;

/**
 * The union of the id texts themselves, such as 'tc_main', and not of the key names, such as
 * `MAIN`. It follows from the `as const` above: without that, the values would widen to `string`
 * and the type would accept any text. A new entry in `TNC_IDS` joins the union by itself, but
 * nothing makes `TNC_TITLES` follow, since that table is not checked against this type. The two
 * digital wallet ids have no entry there, so code that looks up a title by an arbitrary `TncId`
 * must allow for none being found.
 */
export type TncId = (typeof TNC_IDS)[keyof typeof TNC_IDS];

/** The title of a terms screen that is opened without one. */
export const TNC_TITLES = {
  [TNC_IDS.MAIN]: 'terms_and_conditions_title',
  [TNC_IDS.MAIN_PRIVACY_POLICY]: 'main_app_privacy_policy',
  [TNC_IDS.PARKING_BOOKING_TERMS_AND_CONDITIONS]: 'terms_and_conditions_title',
  [TNC_IDS.PARKING_BOOKING_CONDITIONS_OF_USE]: 'conditions_of_use_title',
  [TNC_IDS.PARKING_BOOKING_PICS]: 'terms_and_conditions_pics_title',
  [TNC_IDS.LOCATE_AND_PAY_TERMS_AND_CONDITIONS]: 'locate_and_pay_terms_and_conditions_title',
  [TNC_IDS.LOCATE_AND_PAY_PICS]: 'locate_and_pay_terms_and_conditions_pics_title',
  [TNC_IDS.REGISTRATION_TERMS_AND_CONDITIONS]: 'registration_terms_and_conditions_title',
  [TNC_IDS.REGISTRATION_PRIVACY_POLICY]: 'registration_privacy_policy_title',
  [TNC_IDS.REGISTRATION_COLLECTION_STATEMENT]: '',
  [TNC_IDS.LUGGO_TERMS_AND_CONDITIONS]: 'terms_and_conditions_title',
  [TNC_IDS.LUGGO_USAGE]: 'terms_and_conditions_title',
  [TNC_IDS.LUGGO_PICS]: 'terms_and_conditions_pics_title',
  [TNC_IDS.INSTRUCTION]: '',
  [TNC_IDS.FAQ]: '',
  [TNC_IDS.TERMS_AND_CONDITIONS]: '',
  [TNC_IDS.DISCLAIMER]: '',
  [TNC_IDS.PRIVACY_POLICY]: '',
} as const;
