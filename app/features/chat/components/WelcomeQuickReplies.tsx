/*
 * Shows the suggested questions of the chat as a titled block of cards, two to a row. A tap sends
 * the card's description as the user's message, not its title. The block's column is exported so
 * that other content can take the same position.
 */
import type { ChatbotCard } from '@tarvo/api/records';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { normalizeImageURL } from '@tarvo/core/text/urls';
import { ImageWithFallback } from '@tarvo/ui/atoms/ImageWithFallback';
import { Picture } from '@tarvo/ui/atoms/Picture';
import { ShadowView } from '@tarvo/ui/atoms/ShadowView';
import { Touchable } from '@tarvo/ui/atoms/Touchable';
import { Typography } from '@tarvo/ui/atoms/Typography';
import { COLORS } from '@tarvo/ui/tokens/colors';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { StyleSheet, View } from 'react-native';

/**
 * At its full 86% with the 10% margin, the block leaves 4% free on the right.
 */
export const WELCOME_BLOCK_COLUMN = { maxWidth: '86%', marginLeft: '10%' } as const;

/**
 * Takes partial cards: without an icon address or a description, that part is left out and the
 * rest still drawn.
 */
function QuickReplyButton({ title, description, icon, onPress }: Partial<ChatbotCard> & { onPress(): void }) {
  return (
    <Touchable activeOpacity={0.8} style={styles.button} onPress={onPress}>
      <ShadowView color={COLORS.darkBlue} style={styles.card}>
        <View style={styles.heading}>
          {!!icon?.url && (
            <ImageWithFallback
              source={{ uri: normalizeImageURL(icon.url) }}
              size={25}
              resizeMode="contain"
              isShowFallback={false}
            />
          )}
          <Typography variant="header9DarkBlue" numberOfLines={1} style={styles.title}>
            {title}
          </Typography>
        </View>
        {!!description && (
          <Typography variant="small3" numberOfLines={2}>
            {description}
          </Typography>
        )}
      </ShadowView>
    </Touchable>
  );
}

interface WelcomeQuickRepliesProps {
  /**
   * The descriptions should differ from one another, since they also serve as React keys.
   */
  cards: Partial<ChatbotCard>[];
  onSendMessage(text: string): void;
}

export function WelcomeQuickReplies({ cards, onSendMessage }: WelcomeQuickRepliesProps) {
  const { t } = useSprintfTranslation();
  return (
    <View style={styles.block}>
      <Typography role="heading" variant="cardStatus">
        {t('chatbot_quick_reply_title')}
      </Typography>
      <Picture
        name="yellowGradientRectangle/yellowGradientRectangle"
        width={232}
        height={5}
        resizeMode="cover"
        style={styles.underline}
      />
      <View style={styles.cards}>
        {cards.map((card) => (
          <QuickReplyButton
            key={card.description}
            {...card}
            onPress={() => onSendMessage(card.description ?? '')}
          />
        ))}
      </View>
    </View>
  );
}

/**
 * Two buttons with their margins take 2 × (43% + 6.5%) = 99% of the row, so a third wraps to the
 * next. The fixed card height keeps rows even whether a description has no lines, one or two. The
 * title may shrink, so a long one is cut short beside the icon.
 */
const styles = StyleSheet.create({
  block: { ...WELCOME_BLOCK_COLUMN, marginTop: SPACINGS.c30, backgroundColor: COLORS.white },
  underline: { marginTop: SPACINGS.c08, marginBottom: SPACINGS.c18 },
  cards: { flexDirection: 'row', flexWrap: 'wrap' },
  button: { width: '43%', marginRight: '6.5%', marginBottom: SPACINGS.c10 },
  card: { height: 78, justifyContent: 'center', paddingHorizontal: SPACINGS.c12, borderRadius: 8 },
  heading: { flexDirection: 'row', alignItems: 'center', gap: SPACINGS.c06, marginBottom: 3 },
  title: { flexShrink: 1 },
});
