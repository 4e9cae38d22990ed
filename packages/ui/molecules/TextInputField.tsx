/*
 * Wraps the system text input with a title and subtitle above it and an error or description
 * below, and settles which clear button it gets. The text belongs to the caller: typing and
 * clearing go out through onChangeText and come back as value. The one piece of state here is the
 * focus, which together with value governs the app's own clear button.
 */
import { device } from '@tarvo/platform/device';
import { SystemTextInput } from '@tarvo/platform/textInput';
import { type ReactNode, type Ref, useState } from 'react';
import {
  type StyleProp,
  StyleSheet,
  type TextInput,
  type TextInputProps,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { ClearButton } from '../atoms/ClearButton';
import { Typography } from '../atoms/Typography';
import { COLORS } from '../tokens/colors';
import { SPACINGS } from '../tokens/spacings';
import { TEXT_STYLES, type TextVariant } from '../tokens/textStyles';

/**
 * What a TextInput takes is accepted here too, but style goes to the outer column; the row and the
 * input have style props of their own.
 */
export interface TextInputFieldProps extends Omit<TextInputProps, 'style'> {
  /**
   * Travels with the rest props to the input, whereas containerRef gets the outer view.
   */
  ref?: Ref<TextInput>;
  containerRef?: Ref<View>;
  title?: string;
  titleVariant?: TextVariant;
  subtitle?: string;
  subtitleVariant?: TextVariant;
  /** Gives way to an error. */
  description?: string;
  descriptionVariant?: TextVariant;
  error?: string;
  errorVariant?: TextVariant;
  textInputVariant?: TextVariant;
  style?: StyleProp<ViewStyle>;
  textInputContainerStyle?: StyleProp<ViewStyle>;
  textInputStyle?: StyleProp<TextStyle>;
  isClearable?: boolean;
  /** The app's own clear button on iOS too, in place of the system's. */
  isCustomClearButton?: boolean;
  clearButtonTestID?: string;
  /** After the app's own clear button has emptied the field. */
  onClear?(): void;
  /** Takes the place of the app's own clear button. */
  suffixElement?: ReactNode;
}

export function TextInputField(fieldProps: TextInputFieldProps) {
  // onFocus and onBlur are taken out because they are wrapped below. Left in inputProps, which is
  // spread last on the input, they would replace the handlers that track the focus. Other props in
  // inputProps do override the presets, for example aria-label or placeholderTextColor.
  const {
    containerRef,
    title,
    titleVariant = 'button2',
    subtitle,
    subtitleVariant = 'small1',
    description,
    descriptionVariant = 'small1',
    error,
    errorVariant = 'small2',
    textInputVariant = 'body6',
    style,
    textInputContainerStyle,
    textInputStyle,
    isClearable,
    isCustomClearButton,
    clearButtonTestID,
    onClear,
    suffixElement,
    onFocus,
    onBlur,
    ...inputProps
    // Spread, not defaulted: a caller's `isClearable={undefined}` means "no".
  } = { isClearable: true, ...fieldProps };
  const [isFocused, setIsFocused] = useState(false);
  // clearButtonMode works on iOS only, so Android needs this button. With isCustomClearButton the
  // system's mode is "never", which prevents two buttons side by side. The button also needs a
  // non-empty value, so a field used without value doesn't show it.
  const usesOwnButton = isClearable && (device.os() === 'android' || isCustomClearButton);

  // Nothing is written to the input directly: the text goes away when the caller answers with an
  // empty value. onClear comes second, after the caller has been handed the empty text.
  function clear() {
    inputProps.onChangeText?.('');
    onClear?.();
  }

  // An empty string counts as no text: with an error of '' the description shows and the line
  // stays gray. For the suffix only null and undefined fall through to the clear button, so a
  // suffixElement of false hides it.
  return (
    <View ref={containerRef} style={[styles.column, style]}>
      {!!title && <Typography variant={titleVariant}>{title}</Typography>}
      {!!subtitle && <Typography variant={subtitleVariant}>{subtitle}</Typography>}
      <View style={[styles.row, !!error && styles.invalidRow, textInputContainerStyle]}>
        <SystemTextInput
          aria-label={title || inputProps.placeholder}
          allowFontScaling={false}
          placeholderTextColor={COLORS.mediumGray}
          clearButtonMode={isClearable && !isCustomClearButton ? 'while-editing' : 'never'}
          style={[TEXT_STYLES[textInputVariant], styles.input, textInputStyle]}
          onFocus={(event) => {
            setIsFocused(true);
            onFocus?.(event);
          }}
          onBlur={(event) => {
            // Takes the app's own clear button away even if there is still text.
            setIsFocused(false);
            onBlur?.(event);
          }}
          {...inputProps}
        />
        {suffixElement ??
          (usesOwnButton && isFocused && !!inputProps.value && (
            <ClearButton testID={clearButtonTestID} onPress={clear} />
          ))}
      </View>
      {!!error && (
        <Typography role="alert" variant={errorVariant} style={styles.error}>
          {error}
        </Typography>
      )}
      {!error && !!description && (
        <Typography variant={descriptionVariant} numberOfLines={2} style={styles.description}>
          {description}
        </Typography>
      )}
    </View>
  );
}

/**
 * The input takes the width that the button or suffix leaves. An invalid row changes only the
 * color of its line, so the row keeps its height.
 */
const styles = StyleSheet.create({
  column: { gap: SPACINGS.c02 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    borderBottomWidth: 1,
    borderBottomColor: COLORS.darkGray,
  },
  invalidRow: { borderBottomColor: COLORS.red },
  input: { flex: 1, minWidth: 0, paddingVertical: SPACINGS.c08 },
  error: { color: COLORS.red },
  description: { color: COLORS.darkBlue },
});
