import { screenReader } from '@tarvo/platform/screenReader';
import type { Ref } from 'react';
import { Pressable, type PressableProps, type StyleProp, type View, type ViewStyle } from 'react-native';

export interface TouchableProps extends Omit<PressableProps, 'style'> {
  ref?: Ref<View>;
  style?: StyleProp<ViewStyle>;
  /** The opacity while a finger is on it. */
  activeOpacity?: number;
  isActiveOpacityDisabled?: boolean;
}

/** A button without a look of its own, which dims while it is pressed. */
export function Touchable({
  style,
  activeOpacity = 0.2,
  isActiveOpacityDisabled,
  role = 'button',
  onPress,
  ...props
}: TouchableProps) {
  return (
    <Pressable
      {...props}
      role={screenReader.knownRole(role)}
      // A press ends at once, however long the work that it starts may take.
      onPress={onPress && ((event) => void onPress(event))}
      style={({ pressed }) => [style, pressed && !isActiveOpacityDisabled && { opacity: activeOpacity }]}
    />
  );
}
