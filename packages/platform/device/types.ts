export type OperatingSystem = 'android' | 'ios';

export interface DeviceLocale {
  languageCode: string;
  languageTag: string;
}

export interface DevicePort {
  /** Ask this rather than `Platform.OS`, so that both branches also run in a browser. */
  os(): OperatingSystem;
  osVersion(): string;
  /** Android pads its fonts, so a line of text sits low in its box. A browser that poses as Android does not. */
  hasFontPadding(): boolean;
  isEmulator(): boolean;
  uniqueId(): Promise<string>;
  appVersion(): string;
  buildNumber(): string;
  userAgent(): Promise<string>;
  hasGoogleServices(): Promise<boolean>;
  /** The user's languages, the preferred one first. */
  locales(): DeviceLocale[];
  temperatureUnit(): 'celsius' | 'fahrenheit';
}
