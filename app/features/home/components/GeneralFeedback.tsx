/*
 * Checks on each focus of the surrounding screen whether the feedback sheet is due, and connects
 * that sheet to the submission of the answer. The hook useGeneralFeedback says whether to ask and
 * takes note of each request, while the component itself holds only the open state of the sheet.
 */
import { useFocusEffect } from '@react-navigation/native';
import { FEEDBACK_CATEGORIES } from '@tarvo/core/domains/feedback/categories';
import { useGeneralFeedback } from '@tarvo/core/domains/feedback/useGeneralFeedback';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { useCustomBottomSheetModal } from '@tarvo/ui/hooks/useCustomBottomSheetModal';
import { FeedbackBottomSheetModal } from '@tarvo/ui/organisms/FeedbackBottomSheetModal/FeedbackBottomSheetModal';
import { useCallback } from 'react';

/** Now and then asks the traveller to rate the app. */
export function GeneralFeedback() {
  const { t } = useSprintfTranslation();
  const [isVisible, show, hide] = useCustomBottomSheetModal();
  const { shouldTriggerGeneralFeedbackPopup, updateLastGeneralFeedbackRequestDate, ...feedback } =
    useGeneralFeedback();

  useFocusEffect(
    useCallback(() => {
      // The effect also runs again while the screen stays focused if a dependency changes, so
      // closing the sheet puts the question once more. An open sheet ends it here.
      if (isVisible || !shouldTriggerGeneralFeedbackPopup()) return;
      // Noted as the sheet opens and not on submit, so a dismissed request counts like an answered
      // one.
      updateLastGeneralFeedbackRequestDate();
      show();
    }, [isVisible, shouldTriggerGeneralFeedbackPopup, updateLastGeneralFeedbackRequestDate, show]),
  );

  const submit = (scaleRating: number, message?: string) =>
    feedback.submitFeedback({ category: FEEDBACK_CATEGORIES.GENERAL_FEEDBACK, scaleRating, message });

  return (
    <FeedbackBottomSheetModal
      visible={isVisible}
      title={t('feedback_general_title')}
      message={t('feedback_general_body')}
      feedbackModalTrackingName="generalFeedbackModal"
      isSubmitting={feedback.isSubmittingFeedback}
      isSubmitted={feedback.feedbackSubmitFeedbackMutation.isSuccess}
      instantFeedback={feedback.generalInstantFeedback}
      onSubmit={submit}
      onClose={hide}
      onDismiss={hide}
    />
  );
}
