/*
 * Turns a sensor state into the answer that both biometrics ports give, with an error code for
 * each state but "ready".
 */
import { device } from '../device';
import type { SensorInfo } from './types';

export type SensorState = 'ready' | 'notEnrolled' | 'noPasscode' | 'unavailable';

/**
 * Android has one code for the first two: "noPasscode" reads `PASSCODE_NOT_SET` on iOS, but the
 * same as "notEnrolled" on Android.
 */
const ERROR_CODES = {
  notEnrolled: { ios: 'BIOMETRY_NOT_ENROLLED', android: 'BiometricErrorNoneEnrolled' },
  noPasscode: { ios: 'PASSCODE_NOT_SET', android: 'BiometricErrorNoneEnrolled' },
  unavailable: { ios: 'BIOMETRY_NOT_AVAILABLE', android: 'BiometricErrorNoHardware' },
};

export const sensorInfoOf = (state: SensorState, biometryType: string): SensorInfo =>
  state === 'ready'
    ? { available: true, biometryType }
    : { available: false, biometryType, errorCode: ERROR_CODES[state][device.os()] };
