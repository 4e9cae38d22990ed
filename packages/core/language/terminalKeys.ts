import type { TranslationKey } from '@tarvo/i18n/keys';

/** From a terminal code, as the backend and the content send it, to the key of the terminal's name. */
export const TERMIANL_KEYS_MAPPER: Partial<Record<string, TranslationKey>> = {
  T1: 'location_terminal_1',
  T2: 'location_terminal_2',
  SP: 'location_marivo',
};
