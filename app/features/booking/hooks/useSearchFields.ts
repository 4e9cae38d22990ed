import { useAuth } from '@tarvo/core/auth/authContext';
import type { ParkingBookingRecord } from '@tarvo/core/domains/booking/bookingRecords';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { useCheckedField } from './useCheckedField';

/** The reference and address by which a booking is looked up. A member's own address is filled in. */
export function useSearchFields(
  acceptsEmail: (text: string) => boolean,
  prefill?: Partial<ParkingBookingRecord>,
) {
  const { t } = useSprintfTranslation();
  const memberEmail = useAuth().userProfile?.decryptedProfileEmail;
  const bookingReferenceNo = useCheckedField(
    (value) => value.length > 0,
    t('parking_add_existing_booking_error_reference_no_invalid'),
    { initialValue: prefill?.bookRefNo },
  );
  const email = useCheckedField(acceptsEmail, t('parking_email_error_invalid'), {
    initialValue: prefill?.emailAddress ?? memberEmail,
  });
  return { bookingReferenceNo, email };
}
