/*
 * Draws the chat's texts that stand outside a speech bubble: a centred tip, an indented statement,
 * and a notice between two rules. Each takes the fields of a message as its props.
 */
import type { ChatRoomMessage } from '@tarvo/core/domains/chat/messages/chatRoomMessage';
import { Typography } from '@tarvo/ui/atoms/Typography';
import { COLORS } from '@tarvo/ui/tokens/colors';
import { SAFE_HAIRLINE_WIDTH } from '@tarvo/ui/tokens/hairline';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { StyleSheet, View } from 'react-native';
import { AVATAR_WIDTH } from '../BotAvatarRow';
import { BUBBLE_WIDTH } from '../bubbles/bubbleStyles';

export function Tip({ text }: ChatRoomMessage) {
  return (
    <Typography variant="button4" style={styles.tip}>
      {text}
    </Typography>
  );
}

/**
 * The message's own style comes last, so it can override the indent.
 */
export function AiStatement({ text, style }: ChatRoomMessage) {
  return (
    <View style={[styles.statement, style]}>
      <Typography variant="chatbotAIStatementMessage">{text}</Typography>
    </View>
  );
}

/**
 * The rules take 25% of the row each, which leaves half of it, less two gaps, for the text.
 */
export function StopGenerationTip({ text }: ChatRoomMessage) {
  return (
    <View style={styles.ruledRow}>
      <View style={styles.rule} />
      <Typography variant="chatbotStopGenerationTipMessage">{text}</Typography>
      <View style={styles.rule} />
    </View>
  );
}

/**
 * The statement's left margin adds the avatar row's own c20 margin to the avatar's width, so its
 * text starts where the bot's messages do. Change both together.
 */
const styles = StyleSheet.create({
  tip: { alignSelf: 'center', maxWidth: BUBBLE_WIDTH, marginTop: SPACINGS.c22, textAlign: 'center' },
  statement: { marginLeft: SPACINGS.c20 + AVATAR_WIDTH, marginRight: SPACINGS.c20 },
  ruledRow: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: SPACINGS.c10,
    marginVertical: SPACINGS.c08,
  },
  rule: { width: '25%', height: SAFE_HAIRLINE_WIDTH, backgroundColor: COLORS.darkGray },
});
