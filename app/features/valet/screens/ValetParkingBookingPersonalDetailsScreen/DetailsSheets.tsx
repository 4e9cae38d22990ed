/*
 * Draws the three bottom sheets of the valet details step: a note to confirm before the details
 * are stored, the choice to continue or exit once a hold is renewed, and a closing message when
 * the booking can't go on. The parent decides through `open` which one shows, so no state is held
 * here. A button press is logged and then handed to a callback of the parent, while a dismissal
 * goes back through `onClose`. Just the note depends on `storing`, because its failure message
 * appears inside the sheet.
 */
import { noteParagraphsOf } from '@tarvo/core/domains/valet/paragraphs';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { logUserAction } from '@tarvo/core/logging/crashLog';
import { Snackbar } from '@tarvo/ui/molecules/Snackbar';
import { CustomBottomSheetModal } from '@tarvo/ui/organisms/CustomBottomSheetModal';
import { TEST_IDS } from '@tarvo/ui/testIds';
import { StyleSheet } from 'react-native';
import { SheetParagraphs } from '../../../booking/components/SheetParagraphs';
import type { useStoreDetail } from './useStoreDetail';

const IDS = TEST_IDS.valetParkingBookPersonalDetailPage.landingPage;

export type DetailsSheet = 'note' | 'available' | 'full';

interface DetailsSheetsProps {
  /**
   * Undefined matches none of the three names, so all sheets are hidden.
   */
  open?: DetailsSheet;
  /**
   * Takes the name of the sheet that closes, so that the parent can ignore a dismissal that
   * arrives after another sheet has opened.
   */
  onClose(sheet: DetailsSheet): void;
  /**
   * While `isStoring` is true, the note's Confirm shows as loading, Cancel is disabled and a press
   * on the backdrop does nothing.
   */
  storing: ReturnType<typeof useStoreDetail> & { isStoring: boolean };
  onConfirm(): void;
  onContinue(): void;
  onExit(): void;
}

/**
 * The note is one translated text, which is turned into paragraphs here instead of being passed as
 * the sheet's `message`.
 */
function ProccedMessage() {
  const { t } = useSprintfTranslation();
  return (
    <SheetParagraphs paragraphs={noteParagraphsOf(t('valet_parking_personal_info_dialog_note_content'))} />
  );
}

export function DetailsSheets({ open, onClose, storing, onConfirm, onContinue, onExit }: DetailsSheetsProps) {
  const { t } = useSprintfTranslation();
  // Ties a sheet's visibility and its dismissal to the same name: with `open` at 'note',
  // `sheet('note')` is visible and the other two are not.
  const sheet = (name: DetailsSheet) => ({ visible: open === name, onDismiss: () => onClose(name) });
  // Returns a handler and runs nothing during render. The press is logged before `act`, so the
  // breadcrumb is there even if the action navigates away or throws.
  const logged = (button: string, sheetName: string, act: () => void) => () => {
    logUserAction(
      `Pressed "${button}" button in ${sheetName} bottom sheet`,
      'ValetParkingBookingPersonalDetailsScreen',
    );
    act();
  };

  return (
    <>
      <CustomBottomSheetModal
        {...sheet('available')}
        title={t('valet_parking_continue_booking_success_dialog_title')}
        message={t('parking_personal_details_available_message_subtitle')}
        buttons={[
          {
            children: t('valet_parking_continue_booking_dialog_continue_button'),
            onPress: logged('Continue', 'timeout', onContinue),
            testID: IDS.TIMEOUT_CONTINUE_BUTTON,
          },
          {
            children: t('valet_parking_continue_booking_dialog_exit_button'),
            variant: 'secondaryWhite',
            onPress: logged('Exit', 'timeout', onExit),
            testID: IDS.TIMEOUT_EXIT_BUTTON,
          },
        ]}
      />
      <CustomBottomSheetModal
        {...sheet('note')}
        enableContentPanningGesture={false}
        // A refusal shows inside the sheet, so it stays until the answer is in.
        backdropProps={{ pressBehavior: storing.isStoring ? 'none' : 'close' }}
        title={t('valet_parking_personal_info_dialog_note_title')}
        buttons={[
          {
            children: t('valet_parking_manage_booking_bottom_sheet_button_confirm'),
            isLoading: storing.isStoring,
            onPress: logged('Confirm', 'proceed note', onConfirm),
            testID: IDS.CONFIRM_BUTTON,
          },
          {
            children: t('valet_parking_manage_booking_bottom_sheet_button_cancel'),
            variant: 'secondaryWhite',
            disabled: storing.isStoring,
            onPress: logged('Cancel', 'proceed note', () => onClose('note')),
            testID: IDS.CANCEL_BUTTON,
          },
        ]}
      >
        <ProccedMessage />
        <Snackbar
          type="error"
          visible={!!storing.errorMessage}
          message={storing.errorMessage ?? ''}
          onDismiss={storing.clearErrorMessage}
          style={styles.notice}
        />
      </CustomBottomSheetModal>
      <CustomBottomSheetModal
        {...sheet('full')}
        title={t('valet_parking_continue_booking_failed_dialog_title')}
        message={t('valet_parking_continue_booking_failed_dialog_desc')}
        buttons={[
          {
            children: t('valet_parking_continue_booking_dialog_confirm_button'),
            onPress: logged('Confirm', 'booking failed', onExit),
          },
        ]}
      />
    </>
  );
}

/**
 * Lifts the error notice above its siblings in the note sheet.
 */
const styles = StyleSheet.create({ notice: { zIndex: 1 } });
