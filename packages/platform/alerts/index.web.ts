/*
 * Gives the simulator the same alerts port as the phone, with dialogs drawn by the page. Alerts go
 * through the shared queue, while a toast goes straight into `latestToast`, where a newer one
 * replaces it.
 */
import { device } from '../device/index.web';
import { simulateCall } from '../simulator/deviceLog';
import { simulatedDialogs } from '../simulator/dialogs';
import { simulatedValue } from '../simulator/simulatedValue';
import { systemText } from '../simulator/systemTexts';
import { showInTurn } from './turns';
import type { AlertButton, AlertsPort } from './types';

export const latestToast = simulatedValue<{ message: string } | undefined>(undefined);

export const alerts: AlertsPort = {
  show({ title, message, buttons, cancelable, onDismiss, isStillWanted }) {
    simulateCall('alerts.show', { title, message });
    // An empty list counts as none, since a dialog without buttons could not be answered.
    const shown: AlertButton[] = buttons?.length ? buttons : [{ text: systemText('OK') }];
    showInTurn({
      outlastsBackground: true,
      isStillWanted,
      // Every way out goes through `close`, or the queue would stay blocked behind this alert.
      open: (close) =>
        simulatedDialogs.show({
          title,
          message,
          buttons: shown.map((button) => ({ ...button, onPress: () => close(button.onPress) })),
          onDismiss: cancelable && device.os() === 'android' ? () => close(onDismiss) : undefined,
        }),
    });
  },
  toast(message) {
    simulateCall('alerts.toast', { message });
    latestToast.set({ message });
  },
};
