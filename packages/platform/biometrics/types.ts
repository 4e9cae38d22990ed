export interface SensorInfo {
  available: boolean;
  /** "None" when the phone has no sensor. */
  biometryType: string;
  /** Why it is not available, in the system's own words. */
  errorCode?: string;
}

export interface BiometricsPort {
  /** Never prompts. On Android only the strong class counts. */
  sensorInfo(): Promise<SensorInfo>;
}
