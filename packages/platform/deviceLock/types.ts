export type AuthenticationResult = 'approved' | 'failed' | 'cancelled';

export interface AuthenticationPrompt {
  message: string;
  passcodeLabel: string;
  cancelLabel: string;
}

export interface DeviceLockPort {
  hasPasscode(): Promise<boolean>;
  /** Has the system check the owner: by biometrics where they are set up, else by passcode. */
  authenticate(prompt: AuthenticationPrompt): Promise<AuthenticationResult>;
}
