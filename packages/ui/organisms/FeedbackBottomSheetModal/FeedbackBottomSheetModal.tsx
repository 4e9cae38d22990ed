/*
 * Asks for a star rating and an optional comment in a bottom sheet, then thanks the user in the
 * same sheet. The rating and the comment are held here, while the host owns the progress: `submit`
 * hands both to `onSubmit`, and the host answers by changing `isSubmitting` and `isSubmitted`.
 * After that, `instantFeedback` and the rating decide the heading, the button text and the link,
 * and the bottom button closes instead of submitting.
 */
import type { FeedbackConfigItem } from '@tarvo/api/records';
import {
  CUSTOM_BOTTOM_SHEET_MODAL_MAPPING,
  type SheetTrackingName,
} from '@tarvo/core/analytics/labels/bottomSheets';
import { useLogTap } from '@tarvo/core/analytics/useLogTap';
import { feedbackOutcome } from '@tarvo/core/domains/feedback/feedbackOutcome';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { keyboard } from '@tarvo/platform/keyboard';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { FadeInDown } from 'react-native-reanimated';
import { Picture } from '../../atoms/Picture';
import { PillButton } from '../../atoms/PillButton';
import { Typography } from '../../atoms/Typography';
import { useContentfulQuickLinkItem } from '../../hooks/useContentfulQuickLinkItem';
import { useKeyboardVisibility } from '../../hooks/useKeyboardVisibility';
import { TEST_IDS } from '../../testIds';
import { COLORS } from '../../tokens/colors';
import { SPACINGS } from '../../tokens/spacings';
import { CustomBottomSheetModal, type CustomBottomSheetModalProps } from '../CustomBottomSheetModal';
import { StarRating } from '../StarRating/StarRating';
import { CommentField } from './CommentField';
import { useSheetKeyboard } from './useSheetKeyboard';

/** A drag that fails at its first step. */
const NO_DRAG: [up: number, down: number] = [0, 0];

interface FeedbackSheetProps extends Omit<CustomBottomSheetModalProps, 'children'> {
  isSubmitting?: boolean;
  /**
   * Wins over `isSubmitting` when both are set: the button stops loading and closes.
   */
  isSubmitted?: boolean;
  /** Texts and links for after the submission. */
  instantFeedback?: FeedbackConfigItem;
  /**
   * Without it a submission still goes out, but its tap is not logged.
   */
  feedbackModalTrackingName?: SheetTrackingName;
  /** The host sends the feedback, and reports back through `isSubmitting` and `isSubmitted`. */
  onSubmit?(rating: number, comment?: string): void;
  /** The button under the thank-you was pressed. */
  onClose?(): void;
}

export function FeedbackBottomSheetModal({
  title,
  titleVariant = 'header5',
  message,
  messageVariant = 'small3',
  hasCloseButton = true,
  isSubmitting = false,
  isSubmitted = false,
  instantFeedback,
  feedbackModalTrackingName,
  onSubmit,
  onClose,
  ...sheetProps
}: FeedbackSheetProps) {
  const { t } = useSprintfTranslation();
  const logTap = useLogTap();
  const { onPress: openLink } = useContentfulQuickLinkItem();
  const onAnimate = useSheetKeyboard();
  // Small phones have no room for the picture between the keyboard and the top.
  const { isKeyboardHidden } = useKeyboardVisibility(['android', 'ios']);
  // Undefined until a star is picked; until then the comment field and the button are not
  // rendered.
  const [rating, setRating] = useState<number>();
  const [comment, setComment] = useState('');
  // Stays undefined before the submission, and after it when the host gives no `instantFeedback`.
  // The heading then falls back to `title` and the button to the general submit text.
  const outcome = isSubmitted && instantFeedback ? feedbackOutcome(instantFeedback, rating ?? 0) : undefined;
  const heading = outcome?.title ?? title;

  function submit() {
    // The send key of the comment field calls this too, whatever the button looks like, so a
    // second submission has to be stopped here.
    if (isSubmitting) return;
    // A comment of spaces only becomes `undefined`, and "  good  " becomes "good". The 0 is a
    // fallback for the type: the controls that lead here appear only once there is a rating.
    onSubmit?.(rating ?? 0, comment.trim() || undefined);
    if (!feedbackModalTrackingName) return;
    const { description } = CUSTOM_BOTTOM_SHEET_MODAL_MAPPING[feedbackModalTrackingName];
    logTap('feedbackSubmit', { screen_name: description });
  }

  // Runs only from the button after the submission. The host hears of the closing before the link
  // is opened; without an outcome the link is `undefined`, and the tests expect nothing to open.
  function close() {
    onClose?.();
    openLink(outcome?.link);
  }

  // `sheetProps` is spread last, so an `onAnimate` or `failOffsetY` from the host replaces the one
  // set here.
  return (
    <CustomBottomSheetModal
      label={heading}
      modalTrackingName={feedbackModalTrackingName}
      hasCloseButton={hasCloseButton}
      closeButtonTintColor={COLORS.darkBlue}
      closeButtonTestID={TEST_IDS.feedbackPage.CLOSE_BUTTON}
      backgroundStyle={styles.background}
      onAnimate={onAnimate}
      // The finger that sends the keyboard away drags nothing: let go above where it began, it would close the sheet.
      failOffsetY={isKeyboardHidden ? undefined : NO_DRAG}
      {...sheetProps}
    >
      <View testID={TEST_IDS.feedbackPage.LANDING_PAGE} style={styles.column} onTouchMove={keyboard.dismiss}>
        {isKeyboardHidden && (
          <Picture
            size={100}
            name={
              isSubmitted
                ? 'Feedback/feedbackThankYou/feedbackThankYou'
                : 'Feedback/feedbackHeader/feedbackHeader'
            }
          />
        )}
        <Typography role="heading" variant={titleVariant} style={styles.centred}>
          {heading}
        </Typography>
        {!isSubmitted && (
          <>
            <Typography variant={messageVariant} style={styles.centred}>
              {message}
            </Typography>
            <StarRating
              defaultValue={rating}
              emptyStarTintColor={COLORS.mediumGray}
              style={styles.stars}
              onRatingChange={setRating}
            />
          </>
        )}
        {rating !== undefined && (
          <Animated.View entering={FadeInDown} style={styles.form}>
            {!isSubmitted && (
              <CommentField
                value={comment}
                readOnly={isSubmitting}
                onChangeText={setComment}
                onSubmitEditing={submit}
              />
            )}
            <PillButton
              // A button of its own after the submission, so that it does not inherit the loading look.
              key={isSubmitted ? 'close' : 'submit'}
              variant="primaryBlue"
              isCompact={false}
              isLoading={isSubmitting && !isSubmitted}
              testID={TEST_IDS.feedbackPage.BOTTOM_BUTTON}
              onPress={isSubmitted ? close : submit}
            >
              {outcome ? (outcome.buttonTitle ?? t('close_button')) : t('generic_submit')}
            </PillButton>
          </Animated.View>
        )}
      </View>
    </CustomBottomSheetModal>
  );
}

/**
 * The column centres its children and lets them shrink to their content; `stars` and `form`
 * stretch themselves to get the full width back.
 */
const styles = StyleSheet.create({
  background: { backgroundColor: COLORS.white },
  column: { alignSelf: 'stretch', alignItems: 'center', gap: SPACINGS.c12 },
  centred: { textAlign: 'center' },
  stars: { alignSelf: 'stretch' },
  form: { alignSelf: 'stretch', gap: SPACINGS.c16, paddingTop: SPACINGS.c04 },
});
