import { keyboard } from '@tarvo/platform/keyboard';

let isEnabled = true;

/** Switches the app's avoidance of the soft keyboard, for screens that handle it themselves. */
export const softAvoidManager = {
  isEnabled: () => isEnabled,
  setDisabled() {
    keyboard.setAvoidance(false);
    isEnabled = false;
  },
  setEnabled() {
    keyboard.setAvoidance(true);
    isEnabled = true;
  },
};
