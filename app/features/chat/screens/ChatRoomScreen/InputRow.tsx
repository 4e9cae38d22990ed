/*
 * Renders the chat's text field with either a send button beside it or a stop button inside it,
 * depending on `isStopOffered`. The text belongs to the caller, and `conversation` both tells what
 * is allowed and does the sending, stopping and reconnecting. The two buttons share one
 * `isFirstPress` guard, so a press on one counts for the other.
 */
import type { Conversation } from '@tarvo/core/domains/chat/conversation/useConversation';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { logUserAction } from '@tarvo/core/logging/crashLog';
import { keyboard } from '@tarvo/platform/keyboard';
import { PillButton } from '@tarvo/ui/atoms/PillButton';
import { Touchable } from '@tarvo/ui/atoms/Touchable';
import { useIsFirstPress } from '@tarvo/ui/hooks/useIsFirstPress';
import { TextInputField } from '@tarvo/ui/molecules/TextInputField';
import { COLORS } from '@tarvo/ui/tokens/colors';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import CircleStop from 'lucide-react-native/icons/circle-stop';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

/** Below this width the hint only fits in smaller type. */
const NARROW_SCREEN = 390;

/** A disabled pill has the bar's own grey, so it needs an outline here. */
export const DISABLED_ON_BAR = { borderColor: COLORS.black25 };

/**
 * `text` and `onChangeText` make the field a controlled one: the caller has to pass each change
 * back in as `text`, or it will not show.
 */
export interface InputRowProps {
  conversation: Conversation;
  text: string;
  onChangeText(text: string): void;
  onFocus(): void;
}

export function InputRow({ conversation, text, onChangeText, onFocus }: InputRowProps) {
  const { t } = useSprintfTranslation();
  const { canSend, canType, isStopOffered, reconnectIfNeeded, sendUserMessage, stopGenerating } =
    conversation;
  const { width } = useWindowDimensions();
  // Spaces alone do not enable the button, since they trim to nothing. The trimming is for this
  // check only, and `pressSend` passes the text on as typed.
  const isSendDisabled = !canSend || !text.trim();
  const isFirstPress = useIsFirstPress();

  // The guard's answer is ignored because sending goes ahead anyway; the call just uses up the
  // first press. Of two quick taps the first sends, and the second finds the stop button but gets
  // `false` from the guard.
  function pressSend() {
    // The stop button takes this one's place, under the second press of two.
    isFirstPress();
    logUserAction('Pressed "Send" button', 'ChatRoomScreen');
    sendUserMessage(text);
    keyboard.dismiss();
  }

  // Sits in the field as its suffix while a stop is offered. The send button is gone then, and the
  // field is not clearable.
  const stopButton = (
    <Touchable
      aria-label={t('chatbot_stop_generation_label')}
      hitSlop={SPACINGS.c08}
      onPress={() => isFirstPress() && stopGenerating()}
    >
      <CircleStop size={30} color={COLORS.softBlack} />
    </Touchable>
  );

  // The smaller type applies only while the field is empty, so typed text has its usual size. On a
  // screen 375 wide the hint is set in 12, and from 390 upwards it is not.
  return (
    <View style={styles.row}>
      <TextInputField
        value={text}
        textInputVariant="universalSearchInput"
        placeholder={t('chatbot_text_field_hint')}
        returnKeyType="send"
        editable={canType}
        isClearable={!isStopOffered}
        suffixElement={isStopOffered ? stopButton : undefined}
        style={styles.field}
        textInputContainerStyle={styles.box}
        textInputStyle={!text && width < NARROW_SCREEN && styles.smallHint}
        onChangeText={(changed) => {
          // Asked on every change as well as on focus, because a connection lost while the user is
          // typing brings no new focus event.
          reconnectIfNeeded();
          onChangeText(changed);
        }}
        onFocus={() => {
          reconnectIfNeeded();
          onFocus();
        }}
        onSubmitEditing={() => canSend && sendUserMessage(text)}
      />
      {!isStopOffered && (
        <PillButton
          variant="primaryBlue"
          disabled={isSendDisabled}
          style={isSendDisabled && DISABLED_ON_BAR}
          onPress={pressSend}
        >
          {t('generic_send')}
        </PillButton>
      )}
    </View>
  );
}

/**
 * The radius of 21 is half the minimum height of 42, which makes the ends of the box fully round
 * at that height.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: SPACINGS.c08 },
  smallHint: { fontSize: 12 },
  field: { flex: 1 },
  box: {
    minHeight: 42,
    paddingLeft: SPACINGS.c12,
    paddingRight: SPACINGS.c06,
    borderBottomWidth: 0,
    borderRadius: 21,
    backgroundColor: COLORS.white,
  },
});
