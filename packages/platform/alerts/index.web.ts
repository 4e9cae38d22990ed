import { device } from '../device/index.web';
import { simulateCall } from '../simulator/deviceLog';
import { simulatedDialogs } from '../simulator/dialogs';
import { simulatedValue } from '../simulator/simulatedValue';
import { systemText } from '../simulator/systemTexts';
import type { AlertsPort } from './types';

export const latestToast = simulatedValue<{ message: string } | undefined>(undefined);

export const alerts: AlertsPort = {
  show({ title, message, buttons, cancelable, onDismiss }) {
    simulateCall('alerts.show', { title, message });
    simulatedDialogs.show({
      title,
      message,
      buttons: buttons?.length ? buttons : [{ text: systemText('OK') }],
      onDismiss: cancelable && device.os() === 'android' ? () => onDismiss?.() : undefined,
    });
  },
  toast(message) {
    simulateCall('alerts.toast', { message });
    latestToast.set({ message });
  },
};
