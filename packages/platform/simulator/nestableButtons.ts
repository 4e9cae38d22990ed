import AccessibilityUtil from 'react-native-web/dist/modules/AccessibilityUtil';

/**
 * On a phone a pressable card may hold buttons, but HTML forbids one `<button>` in another. So buttons are
 * drawn as plain elements that keep the role, and with it their keys.
 */
export function allowNestedButtons() {
  const elementFor = AccessibilityUtil.propsToAccessibilityComponent;
  AccessibilityUtil.propsToAccessibilityComponent = (props) => {
    const element = elementFor(props);
    return element === 'button' ? undefined : element;
  };
}
