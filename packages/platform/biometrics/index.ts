/*
 * Asks the phone about its biometric hardware and enrolment without prompting, and turns the
 * answers into the app's `SensorInfo`.
 */
import {
  AuthenticationType,
  getEnrolledLevelAsync,
  hasHardwareAsync,
  SecurityLevel,
  supportedAuthenticationTypesAsync,
} from 'expo-local-authentication';
import { type SensorState, sensorInfoOf } from './sensorStates';
import type { BiometricsPort } from './types';

const TYPE_NAMES = {
  [AuthenticationType.FINGERPRINT]: 'Fingerprint',
  [AuthenticationType.FACIAL_RECOGNITION]: 'Face',
  [AuthenticationType.IRIS]: 'Iris',
};

async function readState(): Promise<SensorState> {
  if (!(await hasHardwareAsync())) return 'unavailable';
  const level = await getEnrolledLevelAsync();
  if (level === SecurityLevel.BIOMETRIC_STRONG) return 'ready';
  // A device passcode alone or a weak biometric also ends up as "notEnrolled", since only the
  // strong level is ready.
  return level === SecurityLevel.NONE ? 'noPasscode' : 'notEnrolled';
}

export const biometrics: BiometricsPort = {
  async sensorInfo() {
    // Only the first supported type is named; an empty list gives "None".
    const [state, [type]] = await Promise.all([readState(), supportedAuthenticationTypesAsync()]);
    return sensorInfoOf(state, type ? TYPE_NAMES[type] : 'None');
  },
};
