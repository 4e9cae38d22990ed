/*
 * Guards wallet actions behind the phone's own lock. A passcode must exist before the system's
 * prompt is shown, and an answer other than `approved` becomes a `WalletError`.
 */
import { biometrics } from '@tarvo/platform/biometrics';
import { deviceLock } from '@tarvo/platform/deviceLock';
import type { AuthenticationPrompt } from '@tarvo/platform/deviceLock/types';
import { withTimeout } from 'es-toolkit';
import { configuration } from './configuration';
import { WalletError } from './WalletError';

/**
 * Limits only the passcode query. Running out is not a `WalletError`, so `errorCodeOf` gives
 * `failed` and not `noPasscode`.
 */
const PATIENCE_MS = 4000;

async function requirePasscode() {
  if (!(await withTimeout(deviceLock.hasPasscode, PATIENCE_MS))) throw new WalletError('noPasscode');
}

async function tellPreference() {
  const sensor = await biometrics.sensorInfo().catch(() => undefined);
  configuration().onBiometricPreferenceChanged?.(sensor?.available ?? false);
}

export const BiometricAuthentication = {
  requirePasscode,
  /** Resolves only once the phone's owner has been recognised. */
  async authenticate(prompt: AuthenticationPrompt) {
    await requirePasscode();
    const result = await deviceLock.authenticate(prompt);
    // Not awaited, so a sensor that never answers cannot hold up the result.
    void tellPreference();
    if (result !== 'approved')
      throw new WalletError(result === 'cancelled' ? 'cancelled' : 'authenticationFailed');
  },
};
