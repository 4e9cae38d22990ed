import { Alert, ToastAndroid } from 'react-native';
import type { AlertsPort } from './types';

export const alerts: AlertsPort = {
  show: ({ title, message, buttons, ...options }) => Alert.alert(title, message, buttons, options),
  toast: (message) => ToastAndroid.show(message, ToastAndroid.LONG),
};
