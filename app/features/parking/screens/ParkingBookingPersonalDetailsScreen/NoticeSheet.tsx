/*
 * Asks the user to confirm a notice before the parking booking is stored. The parent owns both
 * flags and all outcomes; the sheet logs the chosen answer and calls the matching callback.
 */
import { TAP_TAGGING_PARAMS_MAPPING } from '@tarvo/core/analytics/labels/taps';
import { useLogTap } from '@tarvo/core/analytics/useLogTap';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { CustomBottomSheetModal } from '@tarvo/ui/organisms/CustomBottomSheetModal';
import { TEST_IDS } from '@tarvo/ui/testIds';
import { SheetParagraphs } from '../../../booking/components/SheetParagraphs';

const IDS = TEST_IDS.parkingBookPersonalDetailPage.landingPage;

interface NoticeSheetProps {
  isOpen: boolean;
  isStoring: boolean;
  onConfirm(): void;
  onCancel(): void;
  onDismiss(): void;
}

export function NoticeSheet({ isOpen, isStoring, onConfirm, onCancel, onDismiss }: NoticeSheetProps) {
  const { t } = useSprintfTranslation();
  const logTap = useLogTap();
  // Returns a handler instead of running at once, because it is called during render to build the
  // buttons.
  const answer = (selected: string, act: () => void) => () => {
    logTap('parkingBookingPaymentConfirm', { selected });
    act();
  };

  // The sheet stays up while storing even if isOpen has turned false, so the confirm button can
  // show its progress. During that time cancel is disabled. The notice text is one translation,
  // split at line breaks into paragraphs.
  return (
    <CustomBottomSheetModal
      visible={isOpen || isStoring}
      title={t('parking_booking_warning_alert_title')}
      onDismiss={onDismiss}
      buttons={[
        {
          children: t('generic_confirm'),
          isLoading: isStoring,
          onPress: answer(TAP_TAGGING_PARAMS_MAPPING.parkingBookingPaymentConfirm, onConfirm),
          testID: IDS.CONFIRM_BUTTON,
        },
        {
          children: t('generic_cancel'),
          variant: 'secondaryWhite',
          disabled: isStoring,
          onPress: answer(TAP_TAGGING_PARAMS_MAPPING.parkingBookingPaymentCancel, onCancel),
          testID: IDS.CANCEL_BUTTON,
        },
      ]}
    >
      <SheetParagraphs paragraphs={t('parking_booking_warning_alert_subtitle').split('\n')} />
    </CustomBottomSheetModal>
  );
}
