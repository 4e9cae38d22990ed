/** Set-up of the script runtime and the toolkit. Importing the port also installs a strong random source. */
export interface RuntimePort {
  /** No text or text input follows the system's font size, whatever its caller asks. */
  disableFontScaling(): void;
  forceLightScheme(): void;
  /** A browser picks a Han character's shape, its line breaks and its reading voice by this language. */
  declareLanguage(languageTag: string): void;
}
