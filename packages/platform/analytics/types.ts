/**
 * What the app may ask of analytics; each call gives a promise, so failures arrive as rejections.
 */
export interface AnalyticsPort {
  logEvent(name: string, parameters: Record<string, unknown>): Promise<void>;
  logAppOpen(): Promise<void>;
  setUserProperty(name: string, value: string): Promise<void>;
  /** The service remembers it. */
  setCollectionEnabled(isEnabled: boolean): Promise<void>;
}
