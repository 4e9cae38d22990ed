/** Settings and small values in the key-value store. */
export const ASYNC_STORAGE_KEYS = {
  LANGUAGE_SETTING: 'LANGUAGE_SETTING',
  LUGGO_ACCOUNT_TRANSFER_TIMESTAMP: 'LUGGO_ACCOUNT_TRANSFER_TIMESTAMP',
  MAP_LANGUAGE: 'MAP_LANGUAGE',
} as const;

/** Service names of the keychain entries that hold the member's credentials. */
export const SECURE_VALUE_KEYS = {
  ACCESS_TOKEN_KEY: 'ACCESS_TOKEN_KEY',
  REFRESH_TOKEN_KEY: 'REFRESH_TOKEN_KEY',
  SALESFORCE_ID_KEY: 'SALESFORCE_ID_KEY',
} as const;
