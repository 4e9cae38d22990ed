import { useIsConnected } from '@tarvo/core/device/useIsConnected';
import type { BookingType } from '@tarvo/core/domains/booking/bookingRecords';
import { useSettledBookings } from '@tarvo/core/domains/booking/useSettledBookings';
import { useRefetchOnFocus } from '@tarvo/core/navigation/useRefetchOnFocus';
import { useFloatingButtonClearance } from '@tarvo/ui/hooks/useCTAButtonStyle';
import { LoadingFadeView } from '@tarvo/ui/molecules/LoadingFadeView';
import { PageContainer } from '@tarvo/ui/templates/PageContainer';
import type { ComponentProps, PropsWithChildren, ReactNode } from 'react';
import { BookingFeedbackSheet } from './BookingFeedbackSheet';

interface LandingPageProps<Booking> extends PropsWithChildren {
  bookingType: BookingType;
  bookings: Booking[] | undefined;
  query: { isFetching: boolean; refetch(options: { cancelRefetch: boolean }): unknown };
  renderBookings(bookings: Booking[]): ReactNode;
  payment: ComponentProps<typeof BookingFeedbackSheet> | undefined;
  testID: string;
}

/** A service's front page: its introduction, then the driver's bookings, which show only while online. */
export function LandingPage<Booking>({
  bookingType,
  bookings,
  query,
  renderBookings,
  payment,
  testID,
  children,
}: LandingPageProps<Booking>) {
  const isOnline = useIsConnected() === true;
  const isSettling = useSettledBookings(bookingType);
  useRefetchOnFocus(query.refetch);

  return (
    <PageContainer
      hasContentPadding={false}
      contentContainerStyle={{ paddingBottom: useFloatingButtonClearance() }}
      testID={testID}
    >
      {children}
      <LoadingFadeView isLoading={isOnline && (query.isFetching || isSettling)}>
        {renderBookings((isOnline && bookings) || [])}
      </LoadingFadeView>
      <BookingFeedbackSheet {...payment} />
    </PageContainer>
  );
}
