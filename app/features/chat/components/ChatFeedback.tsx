/*
 * Asks the user to rate a chat with stars and sends the rating to the survey service. A tap is
 * first kept in local state, which locks the stars, then checked, sent, and reported to the
 * parent. A rating that comes in through the props takes precedence over the local one.
 */
import type { ChatRoomMessage } from '@tarvo/core/domains/chat/messages/chatRoomMessage';
import { useChatbotSurveySubmitMutation } from '@tarvo/core/domains/chat/survey/chatbotApiService';
import { useLanguage } from '@tarvo/core/language/useLanguage';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { debugLogger } from '@tarvo/core/logging/debugLogger';
import { Typography } from '@tarvo/ui/atoms/Typography';
import { StarRating } from '@tarvo/ui/organisms/StarRating/StarRating';
import { COLORS } from '@tarvo/ui/tokens/colors';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

const debug = debugLogger('tarvo:app:screens:ChatFeedback');

/**
 * Field names match those of the chat message, so a survey message can be spread straight into the
 * props.
 */
type Survey = Pick<
  ChatRoomMessage,
  'surveyQuestion' | 'surveyRequestId' | 'conversationId' | 'traceId' | 'traceparent'
>;

interface ChatFeedbackProps extends Survey {
  userId: string;
  /** A rating given earlier. */
  initialRating?: number;
  onSurveySubmitted?(rating: number): void;
}

/** Takes one rating, once. */
export function ChatFeedback(props: ChatFeedbackProps) {
  const {
    userId,
    surveyRequestId: requestId,
    conversationId,
    traceId,
    traceparent,
    initialRating = 0,
  } = props;
  const { t } = useSprintfTranslation();
  const language = useLanguage();
  const [, { mutate, isPending }] = useChatbotSurveySubmitMutation();
  const [givenRating, setGivenRating] = useState(0);
  // Zero means not rated yet. With initialRating 0 and a tap on the fourth star this becomes 4,
  // and any value above 0 makes the stars read-only.
  const shownRating = initialRating || givenRating;
  // A question that is missing or only spaces is replaced by the standard prompt. The text shown
  // is also the text sent with the rating.
  const surveyQuestion = props.surveyQuestion?.trim() || t('chatbot_feedback_prompt');

  function rate(rating: number) {
    // Kept before the checks below, so the stars lock even when nothing is sent.
    setGivenRating(rating);
    if (isPending || rating < 1) return;
    if (!userId) return debug('skip survey submit: userId is empty');
    // The request needs all four ids to tie the rating to its conversation. If one is missing, the
    // parent is not told of the rating either.
    if (!requestId || !conversationId || !traceId || !traceparent)
      return debug(
        'skip survey submit: surveyRequestId or conversation_id or trace_id or traceparent is empty',
      );

    mutate(
      { rating, userId, language, requestId, surveyQuestion, conversationId, traceId, traceparent },
      {
        onSuccess: () => debug('survey submitted'),
        onError: (error) => debug('survey submit failed: %O', error),
      },
    );
    // Runs as soon as the request has been started, without waiting for its result.
    props.onSurveySubmitted?.(rating);
  }

  // The key remounts the stars when initialRating changes, say from 0 to 4, so that they start
  // again from the new default.
  return (
    <View style={styles.card}>
      <Typography variant="body6" style={styles.question}>
        {surveyQuestion}
      </Typography>
      <StarRating
        key={initialRating}
        defaultValue={shownRating}
        isReadOnly={shownRating > 0 || isPending}
        starSize={32}
        emptyStarImageName="Feedback/black_star_empty/black_star_empty"
        emptyStarTintColor={COLORS.black}
        style={styles.stars}
        onRatingChange={rate}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    width: '80%',
    alignItems: 'center',
    marginVertical: SPACINGS.c10,
    padding: SPACINGS.c20,
    paddingTop: 13,
    borderRadius: 20,
    backgroundColor: COLORS.lightGray,
  },
  question: { minHeight: 55, paddingTop: SPACINGS.c10, textAlign: 'center' },
  stars: {
    width: 249,
    maxWidth: '100%',
    marginTop: SPACINGS.c10,
    borderRadius: 6,
    backgroundColor: COLORS.white,
  },
});
