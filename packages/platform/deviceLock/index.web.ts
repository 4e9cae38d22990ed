/*
 * Puts a simulated dialog in place of the system's check of the owner, with a button for each
 * result. The simulated biometric sensor decides both the title and whether there is a passcode.
 */
import { simulatedSensor } from '../biometrics/index.web';
import { simulateCall } from '../simulator/deviceLog';
import { simulatedDialogs } from '../simulator/dialogs';
import type { DeviceLockPort } from './types';

export const deviceLock: DeviceLockPort = {
  hasPasscode: async () => simulatedSensor.get() !== 'noPasscode',
  authenticate: ({ message, cancelLabel }) =>
    new Promise((resolve) => {
      simulateCall('deviceLock.authenticate');
      simulatedDialogs.show({
        title: simulatedSensor.get() === 'ready' ? 'Face unlock' : 'Passcode',
        message,
        buttons: [
          { text: 'Approve', onPress: () => resolve('approved') },
          { text: 'Fail', style: 'destructive', onPress: () => resolve('failed') },
          { text: cancelLabel, style: 'cancel', onPress: () => resolve('cancelled') },
        ],
        // Closing the dialog without a button must settle the promise too, or the caller would
        // wait forever.
        onDismiss: () => resolve('cancelled'),
      });
    }),
};
