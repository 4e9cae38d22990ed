import 'react-native-get-random-values';
import { Appearance, type TextInputProps, type TextProps } from 'react-native';
import type { RuntimePort } from './types';

export const runtime: RuntimePort = {
  disableFontScaling() {
    // React no longer reads `defaultProps`, so the exports themselves are replaced. That reaches libraries too.
    const toolkit: typeof import('react-native') = require('react-native');
    const { Text, TextInput } = toolkit;
    const FixedText = (props: TextProps) => <Text {...props} allowFontScaling={false} />;
    const FixedTextInput = (props: TextInputProps) => <TextInput {...props} allowFontScaling={false} />;
    Object.defineProperties(toolkit, {
      Text: { value: FixedText },
      TextInput: { value: Object.assign(FixedTextInput, { State: TextInput.State }) },
    });
  },
  forceLightScheme: () => Appearance.setColorScheme('light'),
  // A phone goes by its system's language.
  declareLanguage() {},
};
