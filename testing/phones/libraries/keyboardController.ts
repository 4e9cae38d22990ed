import { keyboard, simulatedKeyboardHeight } from '@tarvo/platform/keyboard/index.web';
import { addNativeModule, sendNativeEvent } from '../nativeModule';

addNativeModule('KeyboardController', {
  getConstants: () => ({ keyboardBorderRadius: 0 }),
  setInputMode() {},
  setDefaultMode() {},
  preload() {},
  dismiss: keyboard.dismiss,
});
addNativeModule('StatusBarManagerCompat', {});

simulatedKeyboardHeight.subscribe((height) => {
  const event = { height, duration: 250, timestamp: 0, target: 0, type: 'default', appearance: 'light' };
  const phases =
    height > 0 ? ['keyboardWillShow', 'keyboardDidShow'] : ['keyboardWillHide', 'keyboardDidHide'];
  for (const phase of phases) sendNativeEvent(`KeyboardController::${phase}`, event);
});
