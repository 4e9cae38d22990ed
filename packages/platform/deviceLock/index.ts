/*
 * Has the system check the phone's owner and reduces the outcome to three results.
 */
import { authenticateAsync, getEnrolledLevelAsync, SecurityLevel } from 'expo-local-authentication';
import type { DeviceLockPort } from './types';

export const deviceLock: DeviceLockPort = {
  hasPasscode: async () => (await getEnrolledLevelAsync()) !== SecurityLevel.NONE,
  async authenticate({ message, passcodeLabel, cancelLabel }) {
    const result = await authenticateAsync({
      promptMessage: message,
      fallbackLabel: passcodeLabel,
      cancelLabel,
    });
    if (result.success) return 'approved';
    // Errors such as "user_cancel" and "system_cancel" count as cancelled, others such as
    // "lockout" as failed.
    return result.error.endsWith('_cancel') ? 'cancelled' : 'failed';
  },
};
