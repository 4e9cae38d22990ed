/** Both follow the system's haptics setting, and never fail. */
export interface HapticsPort {
  selection(): void;
  /** Falls back to the plain vibration motor. */
  lightImpact(): void;
}
