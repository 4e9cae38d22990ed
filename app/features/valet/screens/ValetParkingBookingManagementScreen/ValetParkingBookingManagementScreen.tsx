/*
 * Shows one valet booking with its status history and, beneath it, what the user can do about it.
 * As long as isCloseToTime is false, that is amending or cancelling; once it is true, the enquiry
 * form takes their place. The sections all read the same booking record.
 */
import { useClock } from '@tarvo/core/dates/useClock';
import { allowedChangesOf } from '@tarvo/core/domains/booking/changes';
import { isCloseToTime } from '@tarvo/core/domains/valet/management';
import { useCurrentValetBooking } from '@tarvo/core/domains/valet/valetQueries';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import type { ScreenProps } from '@tarvo/core/navigation/routes';
import { Typography } from '@tarvo/ui/atoms/Typography';
import { useFloatingButtonClearance } from '@tarvo/ui/hooks/useCTAButtonStyle';
import { useHeaderNavigationV2 } from '@tarvo/ui/hooks/useHeaderNavigationV2';
import { PageContainer } from '@tarvo/ui/templates/PageContainer';
import { TEST_IDS } from '@tarvo/ui/testIds';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { StyleSheet } from 'react-native';
import { ValetParkingBookingRecordCard } from '../../components/ValetParkingBookingRecordCard';
import { ChangeActions } from './ChangeActions';
import { StatusRecordSection } from './StatusRecordSection';
import { ValetParkingAlmostExpireView } from './ValetParkingAlmostExpireView';

const IDS = TEST_IDS.valetParkingBookDetailPage.landingPage;

export function ValetParkingBookingManagementScreen({
  route,
}: ScreenProps<'ValetParkingBookingManagementScreen'>) {
  const { t } = useSprintfTranslation();
  // The route param is only what the hook starts from. Sections should use its result and not
  // route.params, or they could show different states of the same booking.
  const booking = useCurrentValetBooking(route.params.bookingDetails);
  // The check is passed as a function, not as a finished value, so that it can be evaluated again
  // while the screen stays open.
  const isClose = useClock(() => isCloseToTime(booking));
  const bottom = useFloatingButtonClearance();

  useHeaderNavigationV2({
    headerTitle: t('valet_parking_manage_booking_title'),
    headerLeftButtonTestID: IDS.CLOSE_ICON,
  });

  // The key remounts the enquiry view when the reference number changes, so a subject, text or
  // times entered for one booking do not carry over to another. In the other branch, the spread of
  // allowedChangesOf supplies canModify and canCancel.
  return (
    <PageContainer
      contentContainerStyle={[styles.content, { paddingBottom: bottom }]}
      testID={IDS.SCROLL_VIEW}
    >
      <ValetParkingBookingRecordCard bookingDetails={booking} />
      <Typography role="heading" variant="header3">
        {t('valet_parking_manage_booking_status_update_title')}
      </Typography>
      <StatusRecordSection statusRecord={booking.statusRecord} />
      {isClose ? (
        <ValetParkingAlmostExpireView key={booking.bookRefNo} booking={booking} />
      ) : (
        <ChangeActions bookingDetails={booking} {...allowedChangesOf(booking, true)} />
      )}
    </PageContainer>
  );
}

const styles = StyleSheet.create({ content: { gap: SPACINGS.c20 } });
