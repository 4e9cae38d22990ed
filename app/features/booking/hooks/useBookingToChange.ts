import { useQueryClient } from '@tanstack/react-query';
import { type BookingAnswer, forgetBooking } from '@tarvo/core/domains/booking/bookingAnswers';
import type { ParkingBookingRecord } from '@tarvo/core/domains/booking/bookingRecords';
import type { allowedChangesOf } from '@tarvo/core/domains/booking/changes';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { useSnackbar } from '@tarvo/ui/providers/snackbar/snackbarContext';

interface ChangeCheck<Booking> {
  change: 'modify' | 'cancel';
  /** Past any cache. */
  reading: { mutateAsync(record: ParkingBookingRecord): Promise<Booking | undefined>; isPending: boolean };
  allowedChangesOf(booking: Booking): ReturnType<typeof allowedChangesOf>;
  /** Leads back to the booking, as it is now. */
  showBooking(booking: Booking): void;
}

/**
 * Reads a booking afresh before its change. Since its page was opened it may have been changed or cancelled elsewhere, or
 * by a request whose answer was lost. A payment may have begun, or its time may have come.
 */
export function useBookingToChange<Booking extends BookingAnswer>(check: ChangeCheck<Booking>) {
  const { t } = useSprintfTranslation();
  const { showSnackbar } = useSnackbar();
  const queryClient = useQueryClient();

  /** Gives nothing when it cannot be changed any more, and says so. */
  async function readBooking(record: ParkingBookingRecord) {
    const booking = await check.reading.mutateAsync(record);
    if (!booking) throw new Error('The booking is not known under this address');
    const { canModify, canCancel } = check.allowedChangesOf(booking);
    if (check.change === 'modify' ? canModify : canCancel) return booking;
    forgetBooking(queryClient, booking.bookRefNo);
    check.showBooking(booking);
    showSnackbar({ message: t('parking_booking_changed_meanwhile_message'), type: 'error' });
  }

  return { readBooking, isReading: check.reading.isPending };
}
