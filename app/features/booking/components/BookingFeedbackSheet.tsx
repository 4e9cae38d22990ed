/*
 * Opens a feedback sheet once the landing screen reports a successful payment, and sends the
 * rating for that booking. Visibility comes from the bottom sheet hook, while the sending,
 * submitted and instant feedback states come from the submission hook and are passed straight to
 * the modal. Closing and dismissing both end in `hide`.
 */
import { FEEDBACK_ITEM_IDS } from '@tarvo/core/domains/content/ids/feedbackItems';
import { FEEDBACK_CATEGORIES } from '@tarvo/core/domains/feedback/categories';
import { useFeedbackSubmission } from '@tarvo/core/domains/feedback/useFeedbackSubmission';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { useCustomBottomSheetModal } from '@tarvo/ui/hooks/useCustomBottomSheetModal';
import { FeedbackBottomSheetModal } from '@tarvo/ui/organisms/FeedbackBottomSheetModal/FeedbackBottomSheetModal';
import { useEffect } from 'react';

/** Asks for a rating, on a landing screen that was opened right after a payment. */
export function BookingFeedbackSheet({
  isPaymentSuccess,
  bookRefNo,
}: {
  isPaymentSuccess?: boolean;
  bookRefNo?: string;
}) {
  const { t } = useSprintfTranslation();
  const [isVisible, show, hide] = useCustomBottomSheetModal();
  const feedback = useFeedbackSubmission(FEEDBACK_ITEM_IDS.SPECIAL);

  // Runs when the flag turns true, not on each render, so a sheet that the user has closed stays
  // closed while the flag and `show` remain the same.
  useEffect(() => {
    if (isPaymentSuccess) show();
  }, [isPaymentSuccess, show]);

  // The booking reference goes along as `item`, which ties the rating to one booking; it is
  // undefined when the screen has none.
  const submit = (scaleRating: number, message?: string) =>
    feedback.submitFeedback({
      category: FEEDBACK_CATEGORIES.CAR_PARK_BOOKING,
      item: bookRefNo,
      scaleRating,
      message,
    });

  return (
    <FeedbackBottomSheetModal
      visible={isVisible}
      title={t('feedback_car_park_booking_title')}
      message={t('feedback_car_park_booking_body')}
      feedbackModalTrackingName="carParkBookingFeedbackModal"
      isSubmitting={feedback.isSubmittingFeedback}
      isSubmitted={feedback.feedbackSubmitFeedbackMutation.isSuccess}
      instantFeedback={feedback.instantFeedback}
      onSubmit={submit}
      onClose={hide}
      onDismiss={hide}
    />
  );
}
