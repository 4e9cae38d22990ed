export interface CrashLogPort {
  setUserId(userId: string): Promise<void>;
  /** Adds a line to the trail that goes with the next report. */
  log(message: string): void;
  recordError(error: Error): void;
  crash(): void;
}
