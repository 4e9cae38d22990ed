import { TextInputField, type TextInputFieldProps } from '@tarvo/ui/molecules/TextInputField';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { type RefObject, useRef } from 'react';
import { StyleSheet, type View } from 'react-native';

export type FieldFocusHandler = (name: string, container: RefObject<View | null>) => void;

interface FormInputProps extends TextInputFieldProps {
  name: string;
  onFieldFocus?: FieldFocusHandler;
}

/** A field that tells the page where it is when it gets the focus. */
export function FormInput({ name, onFieldFocus, style, ...props }: FormInputProps) {
  const container = useRef<View>(null);
  const handleTextInputFieldFocus = () => onFieldFocus?.(name, container);
  return (
    <TextInputField
      {...props}
      containerRef={container}
      onFocus={handleTextInputFieldFocus}
      style={[style, !!props.error && styles.invalid]}
    />
  );
}

const styles = StyleSheet.create({
  // The error stands in the gap to the next field: pressing that one makes it appear, and must not miss.
  invalid: { marginBottom: -SPACINGS.c18 },
});
