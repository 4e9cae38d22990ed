/*
 * Draws one entry of the chat: a day line if it opens a day, then the message itself, with or
 * without an avatar. The drawing comes from a lookup by message kind, and the guard is put around
 * its result.
 */
import { useClock } from '@tarvo/core/dates/useClock';
import { dayLineText } from '@tarvo/core/domains/chat/messages/dayLine';
import { useLanguage } from '@tarvo/core/language/useLanguage';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { Typography } from '@tarvo/ui/atoms/Typography';
import { ContentGuard } from '@tarvo/ui/molecules/ContentGuard';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { StyleSheet, View } from 'react-native';
import { BotAvatarRow } from '../BotAvatarRow';
import { type MessageContentProps, messageContent } from './messageContent';

interface MessageItemProps extends MessageContentProps {
  /** Given for the first item of each day. */
  itemDate?: string;
}

export function MessageItem({ itemDate, ...props }: MessageItemProps) {
  const { t } = useSprintfTranslation();
  const language = useLanguage();
  // No itemDate gives a falsy value, and then no day line is drawn.
  const day = useClock(() => itemDate && dayLineText(t, itemDate, language));
  // Called as a function and not rendered as a component, so that a null result is known here.
  // Otherwise a kind without a drawing would leave an avatar beside nothing.
  const content = messageContent(props);

  return (
    <View>
      {!!day && (
        <Typography variant="chatBotDate" style={styles.day}>
          {day}
        </Typography>
      )}
      <ContentGuard>
        {content && props.shouldShowChatbotAvatar ? (
          <BotAvatarRow isLiveAgent={props.item.isLiveChat}>{content}</BotAvatarRow>
        ) : (
          content
        )}
      </ContentGuard>
    </View>
  );
}

const styles = StyleSheet.create({ day: { marginVertical: SPACINGS.c08, textAlign: 'center' } });
