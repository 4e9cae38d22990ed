import { useLogTap } from '@tarvo/core/analytics/useLogTap';
import { PAGE_IDS } from '@tarvo/core/content/ids/pages';
import { useIsConnected } from '@tarvo/core/device/useIsConnected';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { logUserAction } from '@tarvo/core/logging/crashLog';
import type { ScreenProps } from '@tarvo/core/navigation/routes';
import { parkingBookingRecordsAtom } from '@tarvo/core/parking/bookingRecords';
import { useParkingParkingGetBookingsQuery } from '@tarvo/core/parking/carParkQueries';
import { useFloatingButtonClearance } from '@tarvo/ui/hooks/useCTAButtonStyle';
import { useHeaderNavigationV2 } from '@tarvo/ui/hooks/useHeaderNavigationV2';
import { LoadingFadeView } from '@tarvo/ui/molecules/LoadingFadeView';
import { PageContainer } from '@tarvo/ui/templates/PageContainer';
import { TEST_IDS } from '@tarvo/ui/testIds';
import { useAtomValue } from 'jotai';
import { BookingFeedbackSheet } from '../../components/BookingFeedbackSheet';
import { EntryLinks } from '../../components/EntryLinks';
import { HowItWorks } from '../../components/HowItWorks';
import { useRefetchOnFocus } from '../../hooks/useRefetchOnFocus';
import { ParkingBookingLists } from './ParkingBookingLists';

const IDS = TEST_IDS.parkingBookPage.landingPage;

const STEPS = [
  ['icCarpark40/icCarpark40', 'book_and_pay_online'],
  ['icDeparture/ic_departure', 'park_and_fly'],
  ['icArrival/ic_arrival', 'pick_up_and_leave'],
] as const;

export function ParkingBookingLandingScreen({
  route,
  navigation,
}: ScreenProps<'ParkingBookingLandingScreen'>) {
  const { t } = useSprintfTranslation();
  const logTap = useLogTap();
  const isOnline = useIsConnected() === true;
  const [answer, { isFetching, refetch }] = useParkingParkingGetBookingsQuery(
    useAtomValue(parkingBookingRecordsAtom),
  );

  useRefetchOnFocus(refetch);
  useHeaderNavigationV2({
    headerTitle: t('parking_index_page_title'),
    headerLeftButtonTestID: IDS.BACK_ICON,
    infoButtonContentfulPageId: PAGE_IDS.CAR_PARK_BOOKING_GENERAL_INFO,
    infoButtonFirebaseTrackingName: 'parkingBookingPaymentInfo',
    infoButtonTestID: IDS.FAQ_ICON,
  });

  function book() {
    logUserAction('Pressed "New Booking" button', route.name);
    navigation.navigate('ParkingBookingSelectionScreen');
    logTap('makeNewBooking');
  }

  function manage() {
    logUserAction('Pressed "Manage Booking" button', route.name);
    navigation.navigate('ParkingBookingManagementScreen');
    logTap('parkingManagement');
  }

  return (
    <PageContainer
      hasContentPadding={false}
      contentContainerStyle={{ paddingBottom: useFloatingButtonClearance() }}
      testID={IDS.PAGE_VIEW}
    >
      <HowItWorks
        title={t('parking_index_page_link_book_parking_at_zumo')}
        items={STEPS.map(([iconName, step]) => ({
          iconName,
          title: t(`parking_index_info_card_${step}_title`),
          description: t(`parking_index_info_card_${step}_body`),
        }))}
      />
      <EntryLinks
        book={{
          icon: 'ic_newBooking/ic_newBooking',
          text: t('parking_index_page_link_new_booking'),
          onPress: book,
          testID: IDS.BOOK_PARKING_BUTTON,
        }}
        manage={{
          icon: 'icAdd/icAdd',
          text: t('parking_index_page_link_add_existing_booking'),
          onPress: manage,
          testID: IDS.MANAGE_BOOKING_BUTTON,
        }}
      />
      <LoadingFadeView isLoading={isOnline && isFetching}>
        <ParkingBookingLists parkingBookings={(isOnline && answer?.bookings) || []} />
      </LoadingFadeView>
      <BookingFeedbackSheet {...route.params} />
    </PageContainer>
  );
}
