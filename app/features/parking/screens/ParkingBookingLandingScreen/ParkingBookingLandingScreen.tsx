/*
 * Serves as the entry page for parking bookings, combining the user's booking list, a three-step
 * explanation and links for making or adding a booking. The bookings query is handed whole to
 * LandingPage, which calls back with the bookings to render them through ParkingBookingLists. The
 * route params are passed on as the payment prop, so whoever navigates here decides what that prop
 * holds.
 */
import { useLogTap } from '@tarvo/core/analytics/useLogTap';
import { PAGE_IDS } from '@tarvo/core/domains/content/ids/pages';
import { useParkingParkingGetBookingsQuery } from '@tarvo/core/domains/parking/carParkQueries';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { logUserAction } from '@tarvo/core/logging/crashLog';
import type { ScreenProps } from '@tarvo/core/navigation/routes';
import { useTypedNavigation } from '@tarvo/core/navigation/useTypedNavigation';
import { useHeaderNavigationV2 } from '@tarvo/ui/hooks/useHeaderNavigationV2';
import { TEST_IDS } from '@tarvo/ui/testIds';
import { EntryLinks } from '../../../booking/components/EntryLinks';
import { HowItWorks } from '../../../booking/components/HowItWorks';
import { LandingPage } from '../../../booking/components/LandingPage';
import { ParkingBookingLists } from './ParkingBookingLists';

const IDS = TEST_IDS.parkingBookPage.landingPage;

/**
 * Pairs an icon with the middle part of its translation keys. The step 'park_and_fly', for
 * instance, resolves to parking_index_info_card_park_and_fly_title and the matching _body key, so
 * a new step needs both texts. The array order is the display order, and as const keeps each pair
 * a fixed tuple of literals.
 */
const STEPS = [
  ['icCarpark40/icCarpark40', 'book_and_pay_online'],
  ['icDeparture/ic_departure', 'park_and_fly'],
  ['icArrival/ic_arrival', 'pick_up_and_leave'],
] as const;

export function ParkingBookingLandingScreen({ route }: ScreenProps<'ParkingBookingLandingScreen'>) {
  const navigation = useTypedNavigation();
  const { t } = useSprintfTranslation();
  const logTap = useLogTap();
  const list = useParkingParkingGetBookingsQuery();

  useHeaderNavigationV2({
    headerTitle: t('parking_index_page_title'),
    headerLeftButtonTestID: IDS.BACK_ICON,
    infoButtonContentfulPageId: PAGE_IDS.CAR_PARK_BOOKING_GENERAL_INFO,
    infoButtonFirebaseTrackingName: 'parkingBookingPaymentInfo',
    infoButtonTestID: IDS.FAQ_ICON,
  });

  // Leaves a trace in the crash log before navigating, so the press is already recorded if opening
  // the next screen fails.
  function book() {
    logUserAction('Pressed "New Booking" button', route.name);
    navigation.navigate('ParkingBookingSelectionScreen');
    logTap('makeNewBooking');
  }

  // Follows the same order as book: crash log entry, navigation, then the analytics tap.
  function manage() {
    logUserAction('Pressed "Manage Booking" button', route.name);
    navigation.navigate('ParkingBookingManagementScreen');
    logTap('parkingManagement');
  }

  return (
    <LandingPage
      list={list}
      renderBookings={(bookings) => <ParkingBookingLists parkingBookings={bookings} />}
      payment={route.params}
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
    </LandingPage>
  );
}
