/*
 * Draws a text message in the colours of its sender, as Markdown for rich text and as plain text
 * otherwise. Copying is handled differently on each platform.
 */
import { isAndroid, isIOS } from '@tarvo/core/device/platform';
import { type ChatRoomMessage, MessageType } from '@tarvo/core/domains/chat/messages/chatRoomMessage';
import { logError } from '@tarvo/core/logging/crashLog';
import { convertHtmlAnchorsToMarkdown } from '@tarvo/core/text/htmlText';
import { convertSpecialCharacters, removeHTMLTags } from '@tarvo/core/text/markup';
import { clipboard } from '@tarvo/platform/clipboard';
import { Typography } from '@tarvo/ui/atoms/Typography';
import { Markdown } from '@tarvo/ui/organisms/Markdown/Markdown';
import { TEXT_STYLES } from '@tarvo/ui/tokens/textStyles';
import { Pressable } from 'react-native';
import { bubbleStyles } from './bubbleStyles';

const { fontSize = 0 } = TEXT_STYLES.body1;

/**
 * The transparent background lets the bubble's own colour show through, also while it is pressed.
 */
const RICH_TEXT_STYLE = {
  body: { backgroundColor: 'transparent', fontSize },
  paragraph: { fontSize, lineHeight: fontSize * 1.2, marginTop: 0, marginBottom: 0 },
};

function copyMessageText(text: string) {
  const plainText = convertSpecialCharacters(removeHTMLTags(text)).trim();
  // If nothing is left of the text, the clipboard keeps what it had. Nobody waits for the copy, so
  // a failure is logged here.
  if (plainText) clipboard.copy(plainText).catch(logError);
}

/** Android copies on a long press. On iOS the text is selectable instead. */
export function SpeechBubble({ item: { respondType, text = '', isUserInput } }: { item: ChatRoomMessage }) {
  const [look, pressedLook] = isUserInput
    ? [bubbleStyles.user, bubbleStyles.userPressed]
    : [bubbleStyles.bot, bubbleStyles.botPressed];

  // The bubble is neither a single accessible element nor a tab stop, so a screen reader reaches
  // the text and links inside it one by one.
  return (
    <Pressable
      accessible={false}
      tabIndex={-1}
      style={({ pressed }) => [look, pressed && pressedLook]}
      onLongPress={isAndroid() ? () => copyMessageText(text) : undefined}
    >
      {respondType === MessageType.RICH_TEXT ? (
        <Markdown selectable={isIOS()} style={RICH_TEXT_STYLE}>
          {convertHtmlAnchorsToMarkdown(text)}
        </Markdown>
      ) : (
        <Typography selectable={isIOS()}>{text}</Typography>
      )}
    </Pressable>
  );
}
