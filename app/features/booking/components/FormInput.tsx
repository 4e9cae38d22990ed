import { TextInputField, type TextInputFieldProps } from '@tarvo/ui/molecules/TextInputField';
import { type RefObject, useRef } from 'react';
import type { View } from 'react-native';

export type FieldFocusHandler = (name: string, container: RefObject<View | null>) => void;

interface FormInputProps extends TextInputFieldProps {
  name: string;
  onFieldFocus?: FieldFocusHandler;
}

/** A field that tells the page where it is when it gets the focus. */
export function FormInput({ name, onFieldFocus, ...props }: FormInputProps) {
  const container = useRef<View>(null);
  const handleTextInputFieldFocus = () => onFieldFocus?.(name, container);
  return <TextInputField {...props} containerRef={container} onFocus={handleTextInputFieldFocus} />;
}
