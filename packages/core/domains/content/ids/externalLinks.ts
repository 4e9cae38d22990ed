/** External links whose id is their title. */
export const EXTERNAL_LINK_TITLES = {
  IMPORTANT_NOTICE_URL: 'TD Important Notice URL',
  AIRPORT_EXPRESS_BUY_TICKET: 'MTR_AEL_Ticketing_URL',
  ORVANE_MORE_INFO: 'Orvane More Info URL',
  LUGGO_SERIES: 'Luggo Pro Usage Instructions',
  HOW_TO_UNREGISTER_LUGGO_PRO: 'Luggo Pro Support transfer tags',
} as const;

/** The links of the two transfer-coach agents. */
export const EXTERNAL_LINK_IDS = { BBA1: 'BBA1', BBA2: 'BBA2' } as const;
