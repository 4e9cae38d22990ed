/*
 * Sets a message beside the picture of its speaker, the bot or a live agent. The exported width
 * lets content without an avatar line up with messages that have one.
 */
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { Picture } from '@tarvo/ui/atoms/Picture';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';

/**
 * The avatar's right margin below must stay equal to the gap counted in AVATAR_WIDTH, or that
 * content no longer lines up.
 */
const AVATAR_SIZE = 45;

/** What the avatar and its gap take of a row. */
export const AVATAR_WIDTH = AVATAR_SIZE + SPACINGS.c12;

const SPEAKERS = {
  bot: { picture: 'Chatbot/avatar/avatar', label: 'chatbot_bot_avatar_label' },
  agent: { picture: 'Chatbot/avatar/avatar_live_chat', label: 'chatbot_agent_avatar_label' },
} as const;

export function BotAvatarRow({ isLiveAgent, children }: PropsWithChildren<{ isLiveAgent?: boolean }>) {
  const { t } = useSprintfTranslation();
  // A message that does not say who speaks is given the bot's picture.
  const { picture, label } = isLiveAgent ? SPEAKERS.agent : SPEAKERS.bot;
  return (
    <View style={styles.row}>
      <Picture name={picture} label={t(label)} size={AVATAR_SIZE} style={styles.avatar} />
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-end', marginLeft: SPACINGS.c20 },
  avatar: { marginRight: SPACINGS.c12, marginBottom: SPACINGS.c08 },
});
