export interface ProximityMessage {
  /** Both by language code. */
  titles: Record<string, string>;
  messages: Record<string, string>;
}

export const INDOOR_MAP_EVENTS = [
  'EventType_Back',
  'EventType_OpenShoppingAndDining',
  'EventType_OpenArtAndCulture',
  'EventType_ProximityDetected',
  'EventType_EnterAirport',
  'EventType_ExitAirport',
] as const;

export interface IndoorMapEvent {
  type: (typeof INDOOR_MAP_EVENTS)[number];
  /** Only with "EventType_ProximityDetected". */
  message?: ProximityMessage;
}

/** The optional calls are missing from older builds of the native module. */
export interface IndoorMapPort {
  /** Allows the map to start. Nothing tells when it has. */
  setMapInitEnabled?(isEnabled: boolean): void;
  /** Starts the map, or restarts it in another language. */
  mapInit(language: string, userId: string): void;
  registerUserId(profileId: string): void;
  setEnableMonitoring(isEnabled: boolean, flightId: string, userId: string): void;
  isAtAirportByGps?(): Promise<boolean>;
  /** Android only: releases the map that the view holds. */
  cleanupMapFragment(): Promise<void>;
  /** Both give the JSON text of `{ externalId, walkingDurationInSeconds }[]`, or "null". */
  getKDXPoisWithLocation(placeType: string): Promise<string>;
  getKDXPoisWithFlightGate(placeType: string, gatePlaceId: string): Promise<string>;
}

export interface IndoorMapEvents {
  subscribe(listener: (event: IndoorMapEvent) => void): () => void;
  /** For our own drawn map, whose buttons act as those of the native one. */
  emit(event: IndoorMapEvent): void;
}
