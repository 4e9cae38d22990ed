import { Alert, Platform, ToastAndroid } from 'react-native';
import { showInTurn } from './turns';
import type { AlertsPort } from './types';

/** Android drops an alert that is asked for just as the app leaves, and tells nobody. A second one takes its place. */
const outlastsBackground = Platform.OS === 'ios';

export const alerts: AlertsPort = {
  show: ({ title, message, buttons = [], cancelable, onDismiss, isStillWanted }) =>
    showInTurn({
      outlastsBackground,
      isStillWanted,
      open(close) {
        // A button without a text is the system's "OK".
        const shown = (buttons.length > 0 ? buttons : [{ onPress: undefined }]).map((button) => ({
          ...button,
          onPress: () => close(button.onPress),
        }));
        Alert.alert(title, message, shown, { cancelable, onDismiss: () => close(onDismiss) });
      },
    }),
  toast: (message) => ToastAndroid.show(message, ToastAndroid.LONG),
};
