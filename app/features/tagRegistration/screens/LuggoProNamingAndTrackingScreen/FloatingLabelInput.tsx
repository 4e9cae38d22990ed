/*
 * Draws a controlled text field with a label that rests in the field while it is empty and moves
 * up when it is focused or filled. Focus is held here, while the text belongs to the caller, and
 * the two together decide the label's position and whether the clear button shows. A press
 * anywhere on the field focuses the input.
 */
import { ClearButton } from '@tarvo/ui/atoms/ClearButton';
import { COLORS } from '@tarvo/ui/tokens/colors';
import { useRef, useState } from 'react';
import type { StyleProp, TextInputProps, TextStyle } from 'react-native';
import { Pressable, StyleSheet, TextInput } from 'react-native';
import Animated, { Easing, useAnimatedStyle, withTiming } from 'react-native-reanimated';

/**
 * Shared by the label's font size and its movement, so both finish together.
 */
const FLOAT_MS = 300;

interface FloatingLabelInputProps extends Omit<TextInputProps, 'style'> {
  label: string;
  value: string;
  nomalLabelSize?: number;
  smallLabelSize?: number;
  labelInputGap?: number;
  inputFontSzie?: number;
  paddingHorizontal?: number;
  paddingVertical?: number;
  hasError?: boolean;
  labelStyle?: StyleProp<TextStyle>;
  inputStyle?: StyleProp<TextStyle>;
  /** The clear icon, which shows while there is text under the cursor. */
  onClosePress(): void;
}

/** An underlined field whose label moves up to make room for the text. */
export function FloatingLabelInput(props: FloatingLabelInputProps) {
  const {
    label,
    nomalLabelSize = 20,
    smallLabelSize = 15,
    labelInputGap = 2,
    inputFontSzie = 16,
    ...rest
  } = props;
  // What remains in input is spread onto the TextInput after the field's own props. A caller that
  // passes onFocus or onBlur therefore replaces the handlers that keep isFocused up to date.
  const {
    paddingHorizontal = 8,
    paddingVertical = 6,
    hasError,
    labelStyle,
    inputStyle,
    onClosePress,
    ...input
  } = rest;
  const field = useRef<TextInput>(null);
  const [isFocused, setIsFocused] = useState(false);
  // Leaving editable out counts as editable, as it does for TextInput itself.
  const isEditable = input.editable !== false;
  const isFloated = isFocused || input.value !== '';
  // With the defaults this is 20 + 16 + 2 * 6 + 2 = 50. It uses the resting label size, so the
  // field does not change height when the label shrinks.
  const height = nomalLabelSize + inputFontSzie + 2 * paddingVertical + labelInputGap;

  // A disabled field is grey even with an error, and an error outranks focus. The underline and
  // the label share the result.
  const restingColor = isFocused ? COLORS.darkBlue : COLORS.mediumGray;
  const activeColor = hasError ? COLORS.red : restingColor;
  const color = isEditable ? activeColor : COLORS.luggoDisabledGray;

  const movement = useAnimatedStyle(() => {
    const timing = { duration: FLOAT_MS, easing: Easing.linear };
    // The label starts at the field's middle and is moved up by half of this value. With the
    // defaults a floated label gets 6 + 2 - 50 = -42, so 21 up, and a resting one gets -(20 + 2 +
    // 4) = -26, so 13 up.
    const shift = isFloated
      ? paddingVertical + labelInputGap - height
      : -(nomalLabelSize + labelInputGap + 4);
    return {
      fontSize: withTiming(isFloated ? smallLabelSize : nomalLabelSize, timing),
      transform: [{ translateY: withTiming(shift / 2, timing) }],
    };
  });

  return (
    <Pressable
      accessible={false}
      tabIndex={-1}
      onPress={() => field.current?.focus()}
      style={[
        styles.field,
        { height, paddingHorizontal, paddingBottom: paddingVertical, borderBottomColor: color },
      ]}
    >
      <Animated.Text
        aria-hidden
        style={[styles.label, { color, left: paddingHorizontal }, movement, labelStyle]}
      >
        {label}
      </Animated.Text>
      <TextInput
        ref={field}
        aria-label={label}
        allowFontScaling={false}
        placeholderTextColor={COLORS.mediumGray}
        onFocus={() => setIsFocused(true)}
        onBlur={() => setIsFocused(false)}
        style={[styles.input, { fontSize: inputFontSzie }, inputStyle]}
        {...input}
      />
      {isEditable && isFocused && input.value !== '' && <ClearButton onPress={onClosePress} />}
    </Pressable>
  );
}

/**
 * The label's top of 50% is the starting point that the animated shift counts from; changing one
 * means reworking the other.
 */
const styles = StyleSheet.create({
  field: { flexDirection: 'row', alignItems: 'flex-end', borderBottomWidth: 1 },
  label: { position: 'absolute', top: '50%' },
  input: { flex: 1, padding: 0, color: COLORS.softBlack, outlineWidth: 0, outlineStyle: 'solid' },
});
