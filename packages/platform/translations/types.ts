export type TranslationSet = Record<string, string>;

export interface TranslationsPort {
  /** Asks the service for a newer set. It never fails, and ends in time whatever the network does. */
  update(language: string, appVersion: string): Promise<void>;
  /** The last set received, in this run or an earlier one. */
  cachedSet(language: string): TranslationSet | undefined;
}
