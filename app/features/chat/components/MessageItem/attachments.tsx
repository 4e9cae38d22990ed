/*
 * Draws two kinds of chat message: a single image that can be enlarged, and a prompt with a column
 * of buttons. A tap on a button goes back to the chat through onSendMessage.
 */
import type { ChatRoomMessage } from '@tarvo/core/domains/chat/messages/chatRoomMessage';
import { normalizeImageURL } from '@tarvo/core/text/urls';
import { Typography } from '@tarvo/ui/atoms/Typography';
import { EnlargeableImage } from '@tarvo/ui/organisms/EnlargeableImage';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { StyleSheet, View } from 'react-native';
import { BUBBLE_WIDTH, bubbleStyles } from '../bubbles/bubbleStyles';
import { GenericActionButton } from '../cards/GenericActionButton';

export function ImageMessage({ uri }: { uri: string }) {
  // The bubble needs a width of its own, because the image takes 100% of it.
  return (
    <View style={[bubbleStyles.bot, styles.wide]}>
      <EnlargeableImage uri={normalizeImageURL(uri)} style={styles.image} />
    </View>
  );
}

interface ButtonMessageProps {
  item: ChatRoomMessage;
  onSendMessage(payload: string, shownText?: string): void;
}

export function ButtonMessage({ item, onSendMessage }: ButtonMessageProps) {
  // A button with title 'Yes' and payload 'CONFIRM' sends 'CONFIRM' and shows 'Yes'. If the
  // payload is missing or empty, the title is sent as well as shown.
  return (
    <View style={[styles.wide, styles.column]}>
      {!!item.text && (
        <View style={[bubbleStyles.bot, styles.prompt]}>
          <Typography>{item.text}</Typography>
        </View>
      )}
      {item.elements?.map(({ title = '', payload }, index) => (
        <GenericActionButton
          key={index}
          title={title}
          onPress={() => onSendMessage(payload || title, title)}
        />
      ))}
    </View>
  );
}

/**
 * The prompt's zero margin overrides the bubble's, leaving the column's gap to space it from the
 * buttons.
 */
const styles = StyleSheet.create({
  wide: { width: BUBBLE_WIDTH },
  image: { width: '100%', height: 220 },
  column: { gap: SPACINGS.c10, marginVertical: SPACINGS.c08 },
  prompt: { maxWidth: '100%', marginVertical: 0 },
});
