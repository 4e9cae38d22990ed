/*
 * Shows one parking booking, found by reference number and e-mail address, and offers to modify or
 * cancel it when the rules for the booking allow that. The query drives what is seen: a loading
 * view, a retry page when a finished fetch brought no booking, or the sections with the details.
 * The edit icon and the cancel button open sheets supplied by useChangeSheets, which lead on to
 * the e-mail check. The data is fetched again on focus, so a return from a change can show the new
 * state.
 */
import { useLogPageEvent } from '@tarvo/core/analytics/useTrackingHelper';
import { useClock } from '@tarvo/core/dates/useClock';
import { useParkingParkingGetBookingLazyQuery } from '@tarvo/core/domains/parking/carParkQueries';
import { allowedParkingChangesOf } from '@tarvo/core/domains/parking/management';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import type { ScreenProps } from '@tarvo/core/navigation/routes';
import { useRefetchOnFocus } from '@tarvo/core/navigation/useRefetchOnFocus';
import { useIsWorthWaiting } from '@tarvo/core/startup/unlessStalled';
import { PillButton } from '@tarvo/ui/atoms/PillButton';
import { Typography } from '@tarvo/ui/atoms/Typography';
import { useFloatingButtonClearance } from '@tarvo/ui/hooks/useCTAButtonStyle';
import { useHeaderNavigationV2 } from '@tarvo/ui/hooks/useHeaderNavigationV2';
import { LoadingContainer } from '@tarvo/ui/molecules/LoadingContainer';
import { CustomBottomSheetModal } from '@tarvo/ui/organisms/CustomBottomSheetModal';
import { useSnackbar } from '@tarvo/ui/providers/snackbar/snackbarContext';
import { ActionPage } from '@tarvo/ui/templates/ActionPage';
import { PageContainer } from '@tarvo/ui/templates/PageContainer';
import { TEST_IDS } from '@tarvo/ui/testIds';
import { COLORS } from '@tarvo/ui/tokens/colors';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { ResultMessage } from '../../../booking/components/ResultMessage';
import {
  ParkingBookingCarParkSection,
  ParkingBookingEntryMethodSection,
  ParkingBookingFlightInformationSection,
  ParkingBookingProductCard,
} from './sections';
import { useChangeSheets } from './useChangeSheets';

const IDS = TEST_IDS.parkingBookDetailPage.landingPage;

export function ParkingBookingDetailsScreen({ route }: ScreenProps<'ParkingBookingDetailsScreen'>) {
  const { bookRefNo, emailAddress, isUpdateSuccess } = route.params;
  const { t } = useSprintfTranslation();
  const { showSnackbar } = useSnackbar();
  const bottom = useFloatingButtonClearance();
  const [booking, { isFetched, isFetching, refetch }] = useParkingParkingGetBookingLazyQuery(
    bookRefNo,
    emailAddress,
  );
  // Decides whether a fetch in progress should hide a booking that is already there; see the
  // condition in the returned markup, where either a missing booking or this flag brings up the
  // loading view.
  const isAwaited = useIsWorthWaiting(isFetching);
  // Both permissions are worked out through the clock hook instead of once per fetch, because what
  // may be changed can depend on the time. They are false until a booking has arrived, so neither
  // action is offered during the first load.
  const canModify = useClock(() => !!booking && allowedParkingChangesOf(booking).canModify);
  const canCancel = useClock(() => !!booking && allowedParkingChangesOf(booking).canCancel);
  const { askToModify, askToCancel, modifySheet, cancelSheet } = useChangeSheets(bookRefNo, booking);

  // The booking may have been altered on a screen opened from here, and this screen can still be
  // mounted underneath with the earlier data.
  useRefetchOnFocus(refetch);
  useLogPageEvent({
    pageName: 'parkingBookingDetail',
    firebase: { eventType: 'screen', eventParams: { bookingReferenceNumber: bookRefNo } },
  });
  // Spreading false adds no properties, so without permission to modify the header gets no right
  // button at all, neither icon nor handler.
  useHeaderNavigationV2({
    headerTitle: t('parking_booking_detail_title'),
    headerLeftButtonTestID: IDS.CLOSE_ICON,
    ...(canModify && {
      headerRightButtonIcon: 'icEdit/icEdit',
      headerRightButtonIconSize: 30,
      headerRightButtonLabel: t('parking_booking_editing_date_selection_title'),
      headerRightButtonTestID: IDS.EDIT_ICON,
      onHeaderRightButtonPress: askToModify,
    }),
  });

  // An effect event reads the current translation and snackbar functions without being a
  // dependency. As plain dependencies they could run the effect again and repeat the message, for
  // example after a change of language.
  const announceUpdate = useEffectEvent(() =>
    showSnackbar({ message: t('parking_booking_detail_complete_editing_pop_up') }),
  );
  // Runs after mounting and when the flag changes, so an ordinary refetch does not announce the
  // update a second time.
  useEffect(() => {
    if (isUpdateSuccess) announceUpdate();
  }, [isUpdateSuccess]);

  // All three conditions matter. Before the first fetch isFetched is false, and during a retry
  // isFetching is true, so both cases fall through to the loading view. With a booking in hand a
  // failed refetch does not bring up this page. The return must stay below the hooks, which have
  // to run in the same order on each render.
  if (!booking && isFetched && !isFetching)
    return (
      <ActionPage action={{ children: t('generic_try_again'), onPress: () => void refetch() }}>
        <ResultMessage
          image="icEmptyCarpark/icEmptyCarpark"
          title={t('parking_booking_generic_error_message')}
        />
      </ActionPage>
    );

  // The sheets sit beside the switch between loading view and page, so a refetch that swaps the
  // two does not unmount an open sheet.
  return (
    <>
      {!booking || isAwaited ? (
        <LoadingContainer isLoading style={styles.loading} testID={IDS.LOADING_VIEW} />
      ) : (
        <PageContainer
          contentContainerStyle={[styles.content, { paddingBottom: bottom }]}
          testID={IDS.SCROLL_VIEW}
        >
          <ParkingBookingProductCard parkingBooking={booking} />
          <ParkingBookingCarParkSection parkingBooking={booking} />
          <ParkingBookingEntryMethodSection parkingBooking={booking} />
          <ParkingBookingFlightInformationSection parkingBooking={booking} />
          {canCancel && (
            <PillButton
              variant="secondaryRed"
              isCompact={false}
              onPress={askToCancel}
              testID={IDS.CANCEL_BUTTON}
            >
              {t('parking_booking_detail_cancel_booking_title')}
            </PillButton>
          )}
          <View style={styles.notes}>
            <Typography role="heading" variant="header3">
              {t('parking_booking_detail_conditions_of_use')}
            </Typography>
            <Typography variant="body1">{t('parking_booking_detail_conditions_description')}</Typography>
          </View>
        </PageContainer>
      )}
      <CustomBottomSheetModal {...cancelSheet} />
      <CustomBottomSheetModal {...modifySheet} />
    </>
  );
}

const styles = StyleSheet.create({
  loading: { backgroundColor: COLORS.white },
  content: { gap: SPACINGS.c40 },
  notes: { gap: SPACINGS.c12 },
});
