/*
 * Draws the search field of the filter list: an icon, a text input and, on Android, a button that
 * empties it. The caller holds the text, and typing and clearing both reach it through
 * `onChangeText`.
 */
import { isAndroid } from '@tarvo/core/device/platform';
import { SystemTextInput } from '@tarvo/platform/textInput';
import type { Ref } from 'react';
import { StyleSheet, type TextInput, type TextInputProps, View } from 'react-native';
import { ClearButton } from '../../atoms/ClearButton';
import { Picture } from '../../atoms/Picture';
import { COLORS } from '../../tokens/colors';
import { SPACINGS } from '../../tokens/spacings';
import { TEXT_STYLES } from '../../tokens/textStyles';

interface FilterListSearchBarProps
  extends Pick<TextInputProps, 'placeholder' | 'onSubmitEditing' | 'onFocus'> {
  /**
   * Travels in the props spread, so it ends up on the input and not on the view around it.
   */
  ref?: Ref<TextInput>;
  value: string;
  onChangeText(text: string): void;
}

export function FilterListSearchBar(props: FilterListSearchBarProps) {
  // May run twice for one touch, on press-in and again on press; both calls send the same empty
  // text.
  const clear = () => props.onChangeText('');

  // `clearButtonMode` works on iOS only, so Android gets its own button and the two never show
  // together.
  return (
    <View style={styles.bar}>
      <Picture name="icSearch/icSearch" size={30} />
      <SystemTextInput
        {...props}
        role="searchbox"
        aria-label={props.placeholder}
        allowFontScaling={false}
        autoCorrect={false}
        clearButtonMode="while-editing"
        placeholderTextColor={COLORS.darkGray}
        returnKeyType="search"
        style={[TEXT_STYLES.small1, styles.input]}
      />
      {/* A screen reader presses without touching. */}
      {isAndroid() && props.value !== '' && <ClearButton size={16} onPressIn={clear} onPress={clear} />}
    </View>
  );
}

/**
 * The input stretches over the bar's fixed height, so a tap above or below the text still lands on
 * it.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACINGS.c04,
    height: 46,
    marginHorizontal: SPACINGS.c16,
    marginBottom: SPACINGS.c04,
    paddingLeft: SPACINGS.c08,
    paddingRight: SPACINGS.c16,
    borderWidth: 1,
    borderRadius: 24,
    borderColor: COLORS.separatorGray,
  },
  input: { flex: 1, alignSelf: 'stretch', minWidth: 0, padding: 0 },
});
