/*
 * Asks the platform about its biometric sensor and sorts the error code it may give into two
 * flags. The codes differ between the systems, so each flag comes from a predicate that holds a
 * list for both. The result is a tuple that useBiometric reads by position, so its order must not
 * change.
 */
import { biometrics } from '@tarvo/platform/biometrics';
import { device } from '@tarvo/platform/device';
import type { OperatingSystem } from '@tarvo/platform/device/types';
import { debugLogger } from '../../logging/debugLogger';

const debug = debugLogger('tarvo:core:utils:biometric');

/**
 * The system is read at each call, not when the predicate is made. A missing error code becomes
 * '', which is in neither system's list, so a sensor without an error gives false for both flags.
 */
const errorCodesFactory =
  (codes: Record<OperatingSystem, string[]>) =>
  (errorCode = '') =>
    codes[device.os()].includes(errorCode);

const isBiometricSensorNotAvailableError = errorCodesFactory({
  ios: ['BIOMETRY_NOT_AVAILABLE', 'PASSCODE_NOT_SET'],
  android: ['BiometricErrorNoHardware', 'BiometricErrorHwUnavailable'],
});

const isBiometricSensorNotEnrolledError = errorCodesFactory({
  ios: ['BIOMETRY_NOT_ENROLLED'],
  android: ['BiometricErrorNoneEnrolled'],
});

type Availability = [
  available: boolean,
  biometryType: string,
  isNotAvailable: boolean,
  isNotEnrolled: boolean,
];

/** Never rejects. */
export async function checkBiometricAvailability(): Promise<Availability> {
  try {
    const sensorInfo = await biometrics.sensorInfo();
    debug('checkBiometricAvailability: sensorInfo=%O', sensorInfo);
    const { available, biometryType, errorCode } = sensorInfo;
    return [
      available,
      biometryType,
      isBiometricSensorNotAvailableError(errorCode),
      isBiometricSensorNotEnrolledError(errorCode),
    ];
  } catch (error) {
    debug('checkBiometricAvailability error', error);
    return [false, 'None', false, false];
  }
}
