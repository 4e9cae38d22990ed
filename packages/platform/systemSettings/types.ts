export interface SystemSettingsPort {
  /** Leaves the app for its page in the system's settings. */
  open(): Promise<void>;
}
