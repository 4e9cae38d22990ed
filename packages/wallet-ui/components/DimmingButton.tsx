/*
 * Dims its content to 70% while pressed; a `role` from the caller replaces the default one.
 */
import { Pressable, type PressableProps, type StyleProp, type ViewStyle } from 'react-native';

export function DimmingButton({
  style,
  ...props
}: Omit<PressableProps, 'style'> & { style?: StyleProp<ViewStyle> }) {
  return <Pressable role="button" {...props} style={({ pressed }) => [style, pressed && { opacity: 0.7 }]} />;
}
