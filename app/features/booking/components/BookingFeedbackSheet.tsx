import { FEEDBACK_ITEM_IDS } from '@tarvo/core/domains/content/ids/feedbackItems';
import {
  useMetaFeedbackConfigLazyQuery,
  useMetaFeedbackSubmitFeedbackMutation,
} from '@tarvo/core/domains/content/queries/feedback';
import { FEEDBACK_CATEGORIES } from '@tarvo/core/domains/feedback/categories';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { unlessStalled, useIsWorthWaiting } from '@tarvo/core/startup/unlessStalled';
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
  const [config, configQuery] = useMetaFeedbackConfigLazyQuery();
  const isConfigAwaited = useIsWorthWaiting(configQuery.isFetching);
  const [, submission] = useMetaFeedbackSubmitFeedbackMutation();

  useEffect(() => {
    if (isPaymentSuccess) show();
  }, [isPaymentSuccess, show]);

  async function submit(scaleRating: number, message?: string) {
    // First, so that the thank-you finds its texts.
    await unlessStalled(configQuery.refetch());
    submission.mutate({
      body: { category: FEEDBACK_CATEGORIES.CAR_PARK_BOOKING, item: bookRefNo, scaleRating, message },
    });
  }

  return (
    <FeedbackBottomSheetModal
      visible={isVisible}
      title={t('feedback_car_park_booking_title')}
      message={t('feedback_car_park_booking_body')}
      feedbackModalTrackingName="carParkBookingFeedbackModal"
      isSubmitting={isConfigAwaited || submission.isPending}
      isSubmitted={submission.isSuccess}
      instantFeedback={config?.feedbackList?.find(
        ({ identifier }) => identifier === FEEDBACK_ITEM_IDS.SPECIAL,
      )}
      onSubmit={submit}
      onClose={hide}
      onDismiss={hide}
    />
  );
}
