export interface PushToStartToken {
  token?: string;
}

/** The app's own iOS module, which draws tracked flights on the lock screen. */
export interface FlightLiveActivityModule {
  getPushToStartToken(): Promise<PushToStartToken | null | undefined>;
  updateAllLiveActivitiesForLanguage(language: string): void;
  endLiveActivityForFlight(flightId: string): void;
  seedLiveActivityLanguage(language: string): void;
}

export interface LiveActivitiesPort {
  /** Nothing in a build that does not hold the module. */
  nativeModule(): FlightLiveActivityModule | undefined;
}
