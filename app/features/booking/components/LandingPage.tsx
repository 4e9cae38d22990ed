/*
 * Puts together a scrolling page from the caller's introduction, the notices, the bookings and a
 * feedback sheet. The list from the booking hook decides which of these appear: bookings whose
 * payment or change is still unread become notices, and the rest go to the caller's render
 * function. The bottom padding keeps the end of the page clear of a floating button.
 */
import type { BookingAnswer } from '@tarvo/core/domains/booking/bookingAnswers';
import type { ChangeableBooking } from '@tarvo/core/domains/booking/changes';
import type { useBookingList } from '@tarvo/core/domains/booking/useBookingList';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { useFloatingButtonClearance } from '@tarvo/ui/hooks/useCTAButtonStyle';
import { LoadingFadeView } from '@tarvo/ui/molecules/LoadingFadeView';
import { MessageBanner } from '@tarvo/ui/molecules/MessageBanner';
import { PageContainer } from '@tarvo/ui/templates/PageContainer';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import type { ComponentProps, PropsWithChildren, ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { BookingFeedbackSheet } from './BookingFeedbackSheet';

interface LandingPageProps<Booking extends BookingAnswer & ChangeableBooking> extends PropsWithChildren {
  list: ReturnType<typeof useBookingList<Booking>>;
  /**
   * Is also called with an empty array, when there is neither a booking nor a notice, so it has to
   * draw the empty state as well.
   */
  renderBookings(bookings: Booking[]): ReactNode;
  payment: ComponentProps<typeof BookingFeedbackSheet> | undefined;
  testID: string;
}

/** A service's front page: its introduction, then the driver's bookings. */
export function LandingPage<Booking extends BookingAnswer & ChangeableBooking>({
  list: { bookings, unconfirmed, awaitedChanges, isFetching, isWhole },
  renderBookings,
  payment,
  testID,
  children,
}: LandingPageProps<Booking>) {
  const { t } = useSprintfTranslation();
  // Turns off the loading state during a refetch once there is something to show and no payment is
  // in doubt. Awaited changes do not count here.
  const hasAll = bookings.length > 0 && unconfirmed.length === 0;
  // Someone who has paid must never read that there is no booking.
  const notices = [
    ...unconfirmed.map(({ bookRefNo }) => t('payment_result_unread_message', bookRefNo)),
    ...awaitedChanges.map(({ bookRefNo }) => t('payment_change_unread_message', bookRefNo)),
  ];
  // Nothing found in a list that is not whole proves nothing, so a notice takes the place of the
  // empty state. With 0 bookings, 0 notices and isWhole false, one notice is added and
  // renderBookings is not called.
  if (notices.length + bookings.length === 0 && !isWhole) notices.push(t('parking_options_list_empty_body'));

  return (
    <PageContainer
      hasContentPadding={false}
      contentContainerStyle={{ paddingBottom: useFloatingButtonClearance() }}
      testID={testID}
    >
      {children}
      <LoadingFadeView isLoading={isFetching && !hasAll}>
        {notices.map((notice) => (
          <MessageBanner key={notice} message={notice} style={styles.notice} />
        ))}
        {(bookings.length > 0 || notices.length === 0) && renderBookings(bookings)}
      </LoadingFadeView>
      <BookingFeedbackSheet {...payment} />
    </PageContainer>
  );
}

const styles = StyleSheet.create({
  notice: { marginTop: SPACINGS.c20, marginHorizontal: SPACINGS.c20, borderRadius: 8 },
});
