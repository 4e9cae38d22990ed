import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { ClearButton } from './ClearButton';

interface TextInputClearButtonProps {
  onPress: () => void;
  buttonStyle?: StyleProp<ViewStyle>;
}

/** A clear button to lay over a form's own input, in the same container. */
export function TextInputClearButton({ onPress, buttonStyle }: TextInputClearButtonProps) {
  return <ClearButton style={[styles.overInput, buttonStyle]} onPress={() => onPress()} />;
}

const styles = StyleSheet.create({ overInput: { position: 'absolute', top: 14, right: 10 } });
