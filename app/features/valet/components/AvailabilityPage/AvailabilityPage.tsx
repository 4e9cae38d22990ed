/*
 * Lays out the date step of a valet booking: the caller's pickers as children, a continue button
 * below and, when hours are full, a sheet that shows them. The check behind the button lives in
 * useAvailabilityCheck, which navigates on or yields a shortage for QuotaSheet.
 */
import type { ValetParkingBooking } from '@tarvo/api/records';
import type { Stay } from '@tarvo/core/domains/booking/bookingWindow';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { ActionPage } from '@tarvo/ui/templates/ActionPage';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import type { PropsWithChildren } from 'react';
import { StyleSheet } from 'react-native';
import { PARKING_BUTTON_STYLE } from '../../../booking/components/parkingButtonStyle';
import { QuotaSheet } from './QuotaSheet';
import { useAvailabilityCheck } from './useAvailabilityCheck';

interface AvailabilityPageProps extends PropsWithChildren {
  stay: Stay;
  /**
   * Present when an existing booking is being changed; the hook passes it on to the next screen.
   */
  amended?: ValetParkingBooking;
  buttonTestID: string;
}

/** The page of the dates, for a new booking and for an amendment. */
export function AvailabilityPage({ stay, amended, buttonTestID, children }: AvailabilityPageProps) {
  const { t } = useSprintfTranslation();
  // The shortage outlives closeSheet, so the sheet stays mounted and just its open flag changes. A
  // new side or stay alters the sheet's key and remounts it, which resets its chosen side and day.
  const { check, isChecking, shortage, isSheetOpen, closeSheet } = useAvailabilityCheck(stay, amended);

  return (
    <>
      <ActionPage
        contentContainerStyle={styles.content}
        action={{
          children: t('parking_booking_editing_date_selection_continue_button_text'),
          isLoading: isChecking,
          onPress: check,
          style: PARKING_BUTTON_STYLE,
          testID: buttonTestID,
        }}
      >
        {children}
      </ActionPage>
      {shortage && (
        <QuotaSheet
          // The same shortage reopens on the day last viewed.
          key={JSON.stringify([shortage.fullSide, shortage.stay])}
          {...shortage}
          isOpen={isSheetOpen}
          onClose={closeSheet}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({ content: { gap: SPACINGS.c20 } });
