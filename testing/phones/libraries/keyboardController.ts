import { keyboard, simulatedKeyboardHeight } from '@tarvo/platform/keyboard/index.web';
import { addNativeModule, SCREEN, sendNativeEvent } from '../nativeModule';

addNativeModule('KeyboardController', {
  getConstants: () => ({ keyboardBorderRadius: 0 }),
  setDefaultMode() {},
  preload() {},
  dismiss: keyboard.dismiss,
});
addNativeModule('StatusBarManagerCompat', {});

simulatedKeyboardHeight.subscribe((height) => {
  const event = { height, duration: 250, timestamp: 0, target: 0, type: 'default', appearance: 'light' };
  const phases =
    height > 0 ? ['keyboardWillShow', 'keyboardDidShow'] : ['keyboardWillHide', 'keyboardDidHide'];
  const endCoordinates = { height, screenX: 0, screenY: SCREEN.height - height, width: SCREEN.width };
  for (const phase of phases) {
    sendNativeEvent(`KeyboardController::${phase}`, event);
    // React Native's own report.
    sendNativeEvent(phase, { endCoordinates, duration: 250, easing: 'keyboard' });
  }
});
