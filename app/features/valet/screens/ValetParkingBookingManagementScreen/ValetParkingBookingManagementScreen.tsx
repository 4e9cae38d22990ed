import type { ValetParkingBooking } from '@tarvo/api/records';
import { allowedActionsOf } from '@tarvo/core/domains/valet/management';
import { useCurrentValetBooking } from '@tarvo/core/domains/valet/valetQueries';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import type { ScreenProps } from '@tarvo/core/navigation/routes';
import { Typography } from '@tarvo/ui/atoms/Typography';
import { useFloatingButtonClearance } from '@tarvo/ui/hooks/useCTAButtonStyle';
import { useHeaderNavigationV2 } from '@tarvo/ui/hooks/useHeaderNavigationV2';
import { PageContainer } from '@tarvo/ui/templates/PageContainer';
import { TEST_IDS } from '@tarvo/ui/testIds';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { useState } from 'react';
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
  const booking = useCurrentValetBooking(route.params.bookingDetails);
  const bottom = useFloatingButtonClearance();

  useHeaderNavigationV2({
    headerTitle: t('valet_parking_manage_booking_title'),
    headerLeftButtonTestID: IDS.CLOSE_ICON,
  });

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
      <Actions key={`${booking.bookRefNo} ${booking.status}`} booking={booking} />
    </PageContainer>
  );
}

/** Decided once for each status, so that the page does not change under the driver's hands. */
function Actions({ booking }: { booking: ValetParkingBooking }) {
  const [{ isClose, ...allowed }] = useState(() => allowedActionsOf(booking));
  return isClose ? (
    <ValetParkingAlmostExpireView booking={booking} />
  ) : (
    <ChangeActions bookingDetails={booking} {...allowed} />
  );
}

const styles = StyleSheet.create({ content: { gap: SPACINGS.c20 } });
