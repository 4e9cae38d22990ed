/*
 * Shows a simulated dialog in place of the share sheet. The promise stays pending until a button
 * or a dismissal closes it.
 */
import { clipboard } from '../clipboard/index.web';
import { simulateCall } from '../simulator/deviceLog';
import { simulatedDialogs } from '../simulator/dialogs';
import type { SharePort } from './types';

export const shareSheet: SharePort = {
  share: ({ message, title }) =>
    new Promise((resolve) => {
      // If this throws, the promise rejects and no dialog opens.
      simulateCall('share.share', { message, title });
      simulatedDialogs.show({
        title: title ?? 'Share',
        message,
        buttons: [
          { text: 'Close', style: 'cancel', onPress: resolve },
          { text: 'Copy', onPress: () => resolve(clipboard.copy(message)) },
        ],
        onDismiss: resolve,
      });
    }),
};
