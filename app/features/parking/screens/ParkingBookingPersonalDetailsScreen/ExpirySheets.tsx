/*
 * Shows one of two blocking sheets when the hold on a parking booking changes stage. The 'renewed'
 * stage offers a choice between continuing and leaving, while 'refused' leaves only the exit.
 * Visibility follows the stage prop alone, so the sheets keep no state and close when the parent
 * moves to another stage.
 */
import { TAP_TAGGING_PARAMS_MAPPING } from '@tarvo/core/analytics/labels/taps';
import { useLogTap } from '@tarvo/core/analytics/useLogTap';
import type { HoldStage } from '@tarvo/core/domains/booking/holdStage';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { CustomBottomSheetModal } from '@tarvo/ui/organisms/CustomBottomSheetModal';
import { TEST_IDS } from '@tarvo/ui/testIds';

const IDS = TEST_IDS.parkingBookPersonalDetailPage.landingPage;
/**
 * Turns off both the swipe and the backdrop press, so the sheet can't be waved away without
 * choosing a button.
 */
const UNDISMISSIBLE = { enablePanDownToClose: false, backdropProps: { pressBehavior: 'none' } } as const;

interface ExpirySheetsProps {
  stage: HoldStage;
  onContinue(): void;
  onExit(): void;
}

export function ExpirySheets({ stage, onContinue, onExit }: ExpirySheetsProps) {
  const { t } = useSprintfTranslation();
  const logTap = useLogTap();
  // Builds a press handler that logs the choice before acting on it, so the tap is recorded even
  // when the action leaves the screen. The refused sheet passes onExit directly and logs no
  // answer.
  const answer = (selected: string, act: () => void) => () => {
    logTap('parkingBookingPersonalDetailsScreenTimeoutToast', { selected });
    act();
  };

  return (
    <>
      <CustomBottomSheetModal
        {...UNDISMISSIBLE}
        visible={stage === 'renewed'}
        title={t('parking_personal_details_available_message_title')}
        message={t('parking_personal_details_available_message_subtitle')}
        buttons={[
          {
            children: t('parking_personal_details_available_button_proceed'),
            onPress: answer(TAP_TAGGING_PARAMS_MAPPING.carParkTimeoutToastContinue, onContinue),
            testID: IDS.LUCKY_MESSAGE_PAYMENT_METHOD_BUTTON,
          },
          {
            children: t('parking_personal_details_available_button_exit'),
            variant: 'secondaryWhite',
            onPress: answer(TAP_TAGGING_PARAMS_MAPPING.carParkTimeoutToastExit, onExit),
            testID: IDS.LUCKY_MESSAGE_EXIT_BOOKING_BUTTON,
          },
        ]}
      />
      <CustomBottomSheetModal
        {...UNDISMISSIBLE}
        visible={stage === 'refused'}
        title={t('parking_personal_details_unavailable_message_title')}
        message={t('parking_personal_details_unavailable_message_subtitle')}
        buttons={[{ children: t('parking_personal_details_unavailable_button_text'), onPress: onExit }]}
      />
    </>
  );
}
