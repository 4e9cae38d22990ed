/*
 * A speech-bubble button with an optional icon beside its label. Text and icon fall back to
 * defaults, and the icon's size follows from the button's height.
 */
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { Pressable, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import type { ImageKey } from '../assets/images';
import { COLORS } from '../tokens/colors';
import { SPACINGS } from '../tokens/spacings';
import type { TextVariant } from '../tokens/textStyles';
import { Picture } from './Picture';
import { Typography } from './Typography';

interface ChatbotButtonProps {
  /**
   * Null or undefined gives the translated default; an empty string is kept and shows no words.
   */
  text?: string | null;
  textStyle?: TextVariant;
  /**
   * Left out, it takes the default icon; null or false shows none.
   */
  icon?: ImageKey | null | false;
  /**
   * A minimum, so larger text can still stretch the button. The icon gets this height less
   * `SPACINGS.c10` above and below.
   */
  buttonHeight?: number;
  buttonWidth?: number;
  containerStyle?: StyleProp<ViewStyle>;
  onPress?: () => void;
  testID?: string;
}

export function ChatbotButton({
  text,
  textStyle = 'header4',
  icon = 'Chatbot/icChatbot/icChatbot',
  buttonHeight = 44,
  buttonWidth,
  containerStyle,
  onPress,
  testID,
}: ChatbotButtonProps) {
  // In the style list below, `containerStyle` comes last, so a background given there also hides
  // the pressed colour.
  const { t } = useSprintfTranslation();
  return (
    <Pressable
      role="button"
      testID={testID}
      onPress={() => onPress?.()}
      style={({ pressed }) => [
        styles.speechBubble,
        { minHeight: buttonHeight, minWidth: buttonWidth },
        pressed && styles.pressed,
        containerStyle,
      ]}
    >
      {icon && <Picture name={icon} size={buttonHeight - 2 * SPACINGS.c10} />}
      <Typography variant={textStyle}>{text ?? t('generic_chatbot_button')}</Typography>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  speechBubble: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACINGS.c20,
    paddingHorizontal: SPACINGS.c24,
    borderTopLeftRadius: 35,
    borderTopRightRadius: 99,
    borderBottomRightRadius: 99,
    backgroundColor: COLORS.callToActionColor,
  },
  pressed: { backgroundColor: COLORS.darkYellow },
});
