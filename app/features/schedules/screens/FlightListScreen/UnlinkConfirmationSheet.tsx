/*
 * Asks for confirmation before a linked flight is untracked. The parent owns the state: a flightId
 * shows the sheet, and onClose is expected to take it away again. Both buttons go through one
 * handler that logs the press, closes the sheet and untracks only on "Proceed", while dismissing
 * the sheet just closes it without a log entry.
 */
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { logUserAction } from '@tarvo/core/logging/crashLog';
import { CustomBottomSheetModal } from '@tarvo/ui/organisms/CustomBottomSheetModal';
import { useUntrackFlight } from '../../hooks/useUntrackFlight';

interface UnlinkConfirmationSheetProps {
  /** The tracked flight in question. The sheet shows while there is one. */
  flightId?: string;
  onClose(): void;
}

export function UnlinkConfirmationSheet({ flightId, onClose }: UnlinkConfirmationSheetProps) {
  const { t } = useSprintfTranslation();
  const untrack = useUntrackFlight();

  function answer(button: 'Proceed' | 'Cancel') {
    logUserAction(`Pressed "${button}" button in unlink flight bottom sheet`, 'FlightListScreen');
    // Closing first is fine for the next step, since flightId here is the value of this render and
    // stays set after the parent has cleared its own.
    onClose();
    if (button === 'Proceed' && flightId) untrack(flightId, true);
  }

  return (
    <CustomBottomSheetModal
      visible={flightId !== undefined}
      title={t('flight_detail_unlink_and_remove_bookmark_popup_title')}
      message={t('flight_detail_unlink_and_remove_bookmark_popup_message')}
      buttons={[
        {
          children: t('flight_detail_unlink_and_remove_bookmark_popup_proceed'),
          isActiveOpacityDisabled: true,
          onPress: () => answer('Proceed'),
        },
        {
          children: t('generic_cancel'),
          variant: 'secondaryWhite',
          isActiveOpacityDisabled: true,
          onPress: () => answer('Cancel'),
        },
      ]}
      onDismiss={onClose}
    />
  );
}
