/*
 * Draws the comment box of the feedback form. It keeps no text of its own: the value, the
 * read-only flag and the change and submit handlers come from the caller, while looks and
 * labelling are fixed here.
 */
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { StyleSheet, TextInput, type TextInputProps } from 'react-native';
import { TEST_IDS } from '../../testIds';
import { COLORS } from '../../tokens/colors';
import { SPACINGS } from '../../tokens/spacings';
import { TEXT_STYLES } from '../../tokens/textStyles';

export function CommentField(
  props: Pick<TextInputProps, 'value' | 'readOnly' | 'onChangeText' | 'onSubmitEditing'>,
) {
  const { t } = useSprintfTranslation();
  // One text serves as placeholder and accessible name, so the field still has a name once typing
  // hides the placeholder.
  const placeholder = t('feedback_comment_placeholder');
  return (
    <TextInput
      {...props}
      testID={TEST_IDS.feedbackPage.COMMENT_INPUT}
      aria-label={placeholder}
      placeholder={placeholder}
      placeholderTextColor={COLORS.darkGray}
      enterKeyHint="send"
      allowFontScaling={false}
      style={[TEXT_STYLES.small3, styles.field]}
    />
  );
}

const styles = StyleSheet.create({
  field: {
    height: 90,
    paddingHorizontal: SPACINGS.c12,
    paddingTop: SPACINGS.c12,
    // Only Android can align a single line to the top; elsewhere the padding puts it there.
    paddingBottom: SPACINGS.c50,
    borderWidth: 1,
    borderRadius: SPACINGS.c08,
    borderColor: COLORS.softGray,
    textAlignVertical: 'top',
  },
});
