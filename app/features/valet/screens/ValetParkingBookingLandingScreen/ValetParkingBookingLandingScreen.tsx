/*
 * Builds the entry page of valet parking from the bookings query, a three-step explanation and two
 * links, one to book and one to look up a booking. The query result and the route params are
 * handed on to LandingPage, together with a callback that draws the bookings.
 */
import { PAGE_IDS } from '@tarvo/core/domains/content/ids/pages';
import { useParkingValetParkingGetBookingsQuery } from '@tarvo/core/domains/valet/valetQueries';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import type { ScreenProps } from '@tarvo/core/navigation/routes';
import { useTypedNavigation } from '@tarvo/core/navigation/useTypedNavigation';
import { useHeaderNavigationV2 } from '@tarvo/ui/hooks/useHeaderNavigationV2';
import { TEST_IDS } from '@tarvo/ui/testIds';
import { EntryLinks } from '../../../booking/components/EntryLinks';
import { HowItWorks } from '../../../booking/components/HowItWorks';
import { LandingPage } from '../../../booking/components/LandingPage';
import { ValetBookingList } from './ValetBookingList';

const IDS = TEST_IDS.valetParkingBookPage.landingPage;

/**
 * Each pair holds an icon name and the middle part of two text keys: 'pick_up' becomes
 * valet_parking_index_info_card_pick_up_title and valet_parking_index_info_card_pick_up_details.
 * Renaming a step therefore means renaming both texts. The const assertion keeps the parts as
 * literal types instead of widening them to string.
 */
const STEPS = [
  ['Valet_Parking/icValetStepOne/ValetG_80', 'book_and_pay_online'],
  ['Valet_Parking/icValetStepTwo/ValetH_80_55', 'leave_your_car'],
  ['Valet_Parking/icValetStepThree/ValetI_80_55', 'pick_up'],
] as const;

export function ValetParkingBookingLandingScreen({ route }: ScreenProps<'ValetParkingBookingLandingScreen'>) {
  const navigation = useTypedNavigation();
  const { t } = useSprintfTranslation();
  // Passed on as a whole rather than unpacked, so this component has no branches of its own for
  // loading or failure.
  const list = useParkingValetParkingGetBookingsQuery();

  useHeaderNavigationV2({
    headerTitle: t('valet_parking_page_title'),
    headerLeftButtonTestID: IDS.BACK_ICON,
    infoButtonContentfulPageId: PAGE_IDS.VALET_PARKING_BOOKING_GENERAL_INFO,
    infoButtonTestID: IDS.FAQ_ICON,
  });

  return (
    <LandingPage
      list={list}
      renderBookings={(bookings) => <ValetBookingList bookings={bookings} />}
      payment={route.params}
      testID={IDS.PAGE_VIEW}
    >
      <HowItWorks
        title={t('valet_parking_page_link_valet_parking_at_zumo')}
        items={STEPS.map(([iconName, step]) => ({
          iconName,
          iconSize: { width: 50, height: 50 },
          title: t(`valet_parking_index_info_card_${step}_title`),
          description: t(`valet_parking_index_info_card_${step}_details`),
        }))}
      />
      <EntryLinks
        book={{
          icon: 'Valet_Parking/icMoreItemValetParking/ValetIconblue_80_55',
          text: t('valet_parking_page_link_valet_parking_booking'),
          onPress: () => navigation.navigate('ValetParkingBookingSelectionScreen'),
          testID: IDS.BOOK_VALET_PARKING_BUTTON,
        }}
        manage={{
          icon: 'Valet_Parking/icSearchValetParking40/ValetD_40',
          text: t('valet_parking_manage_booking_title'),
          // This route is given an empty params object, while the selection route above is opened
          // without params.
          onPress: () => navigation.navigate('ValetParkingBookingSearchScreen', {}),
          testID: IDS.MANAGE_BOOKING_BUTTON,
        }}
      />
    </LandingPage>
  );
}
