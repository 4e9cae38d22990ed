/*
 * Confirms that a flight is now tracked and offers the next steps. The flight is looked up in the
 * shared store by the id in the route params, and its direction decides which steps there are and
 * what they preset. Ways to a flight list go through `back`, while going home resets the list
 * here. Recommendations for the flight follow below, and a sheet appears on top if notifications
 * are off.
 */
import { flightsAtom } from '@tarvo/core/domains/flights/flightAtoms';
import { useIsNotificationPermissionGranted } from '@tarvo/core/domains/notifications/useIsNotificationPermissionGranted';
import { getTransportDataAtoms } from '@tarvo/core/domains/schedules/listAtoms';
import { resetListState } from '@tarvo/core/domains/schedules/searchActions';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import type { ScreenProps } from '@tarvo/core/navigation/routes';
import { useTypedNavigation } from '@tarvo/core/navigation/useTypedNavigation';
import { globalStore } from '@tarvo/core/storage/globalStore';
import { Divider } from '@tarvo/ui/atoms/Divider';
import { Picture } from '@tarvo/ui/atoms/Picture';
import { Typography } from '@tarvo/ui/atoms/Typography';
import { useHeaderNavigationV2 } from '@tarvo/ui/hooks/useHeaderNavigationV2';
import { CustomBottomSheetModal } from '@tarvo/ui/organisms/CustomBottomSheetModal';
import { ActionPage } from '@tarvo/ui/templates/ActionPage';
import { COLORS } from '@tarvo/ui/tokens/colors';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { useAtomValue } from 'jotai';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { pushPermissionSheet } from '../../components/pushPermissionSheet';
import { useFlightNavigation } from '../../hooks/useFlightNavigation';
import { ExclusiveForYou } from './ExclusiveForYou';
import { NextStepButtons } from './NextStepButtons';

export function FlightBookmarkSuccessScreen({ route }: ScreenProps<'FlightBookmarkSuccessScreen'>) {
  const navigation = useTypedNavigation();
  const { t } = useSprintfTranslation();
  // Undefined when the store has no such flight. The message then gets an empty flight number and
  // no connecting flight is offered.
  const flight = useAtomValue(flightsAtom).idMap?.[route.params.flightId];
  const { back } = useFlightNavigation(flight);
  // Wrapped so that nothing the header passes to its handler can be taken for `isReturning`; a
  // plain back must preset nothing.
  useHeaderNavigationV2({ headerTitle: '', onHeaderLeftButtonPress: () => back() });

  function goHome() {
    navigation.navigate('BottomTab', { screen: 'Home', params: { scrollToTop: true } });
    // Puts the flight list back to the airport's today and drops the search, so that the settings
    // used to find this flight don't linger for the next visit.
    resetListState('flight');
    globalStore.set(getTransportDataAtoms('flight').isLoadingAtom, true);
  }

  // The way back is in the other direction: after a departure `back` gets true and looks for
  // arrivals, after an arrival it gets false and looks for departures. Connecting passes false
  // only because `back` presets nothing while the first argument is undefined.
  return (
    <ActionPage
      hasContentPadding={false}
      foot={
        <NextStepButtons
          onHome={goHome}
          onReturning={() => back(!flight?.arrival)}
          onConnecting={flight?.arrival ? () => back(false, true) : undefined}
        />
      }
    >
      <View style={styles.success}>
        <Picture name="icSuccess/icSuccess" size={56} />
        <Typography role="heading" variant="header3" style={styles.message}>
          {t('tracked_flight_message_with_flight_number', flight?.operatingAirlineFlightNumber ?? '')}
        </Typography>
      </View>
      <Divider color={COLORS.separatorGray} style={styles.divider} />
      <ExclusiveForYou flight={flight} />
      <MissingPermissionSheet />
    </ActionPage>
  );
}

/** Without notifications nobody would hear of the flight that they have just tracked. */
function MissingPermissionSheet() {
  const { t } = useSprintfTranslation();
  const isPushGranted = useIsNotificationPermissionGranted();
  // Kept in the component, so a dismissal lasts as long as this screen is mounted.
  const [isDismissed, setIsDismissed] = useState(false);
  // Compared with false itself, so that an undefined permission state does not open the sheet.
  return (
    <CustomBottomSheetModal
      {...pushPermissionSheet(t)}
      visible={isPushGranted === false && !isDismissed}
      onDismiss={() => setIsDismissed(true)}
    />
  );
}

const styles = StyleSheet.create({
  success: { alignItems: 'center', gap: SPACINGS.c16, padding: SPACINGS.c24 },
  message: { textAlign: 'center' },
  divider: { marginHorizontal: SPACINGS.c20 },
});
