import { simulatedSensor } from '@tarvo/platform/biometrics/index.web';
import { deviceLock } from '@tarvo/platform/deviceLock/index.web';
import { addExpoModule } from '../nativeModule';

/** Of the best protection that the user has set up: none, a passcode, weak and strong biometrics. */
const LEVELS = { noPasscode: 0, notEnrolled: 1, unavailable: 1, ready: 3 };
const FACIAL_RECOGNITION = 2;

const ERRORS = { cancelled: 'user_cancel', failed: 'authentication_failed' };

addExpoModule('ExpoLocalAuthentication', {
  hasHardwareAsync: async () => simulatedSensor.get() !== 'unavailable',
  getEnrolledLevelAsync: async () => LEVELS[simulatedSensor.get()],
  supportedAuthenticationTypesAsync: async () => [FACIAL_RECOGNITION],
  async authenticateAsync(options: { promptMessage: string; fallbackLabel: string; cancelLabel: string }) {
    const outcome = await deviceLock.authenticate({
      message: options.promptMessage,
      passcodeLabel: options.fallbackLabel,
      cancelLabel: options.cancelLabel,
    });
    return outcome === 'approved' ? { success: true } : { success: false, error: ERRORS[outcome] };
  },
});
