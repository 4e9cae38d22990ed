import type { ComponentType, Ref } from 'react';
import type { TextInput, TextInputProps } from 'react-native';

/** A text input with iOS's own clear button (`clearButtonMode`). It belongs in a row. */
export type SystemTextInputComponent = ComponentType<TextInputProps & { ref?: Ref<TextInput> }>;
