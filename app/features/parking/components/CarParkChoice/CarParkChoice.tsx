/*
 * Asks which car parks are free for a stay and lets the user pick one and book it. The stay's
 * times are the query's arguments, and the answer is flattened into one list of options for the
 * radio list. The choice is held here, while the booking itself is left to the caller through
 * onBook. One floating button serves both outcomes: it books the choice, or asks again when
 * nothing was offered.
 */
import type { ParkingLocation } from '@tarvo/api/records';
import { type Stay, wireTimesOf } from '@tarvo/core/domains/booking/bookingWindow';
import { useParkingParkingCheckAvailabilityQuery } from '@tarvo/core/domains/parking/carParkQueries';
import { isUnanswered } from '@tarvo/core/http/question';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { LoadingSpinner } from '@tarvo/ui/atoms/LoadingSpinner';
import { Answered } from '@tarvo/ui/molecules/Answered';
import { ActionPage } from '@tarvo/ui/templates/ActionPage';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { type PropsWithChildren, useState } from 'react';
import { StyleSheet } from 'react-native';
import type { BookingType } from '../../hooks/useBookingStepHeader';
import { ParkingBookingCarParkOptionList } from './ParkingBookingCarParkOptionList';

interface CarParkChoiceProps extends PropsWithChildren {
  stay: Stay;
  type: BookingType;
  /**
   * Shows the button as loading while the caller's booking is under way.
   */
  isBooking: boolean;
  /**
   * Told of a choice, but not when the choice is cleared.
   */
  onSelect?(carPark: ParkingLocation): void;
  onBook(carPark: ParkingLocation): void;
  testIDs: { PAGE_VIEW: string; BOOK_NOW_BUTTON: string };
}

/** The page that offers the car parks of a period, under the card that it is given. */
export function CarParkChoice({
  stay,
  type,
  isBooking,
  onSelect,
  onBook,
  testIDs,
  children,
}: CarParkChoiceProps) {
  const { t } = useSprintfTranslation();
  const [selected, setSelected] = useState<ParkingLocation>();
  const { entryDateTime, exitDateTime } = wireTimesOf(stay);
  const [offer, availability] = useParkingParkingCheckAvailabilityQuery(entryDateTime, exitDateTime);
  // Free car parks come first and full ones follow, disabled. Until an offer exists both parts are
  // empty.
  const options = [
    ...(offer?.availableParkingLocations ?? []).map((parkingLocation) => ({
      parkingLocation,
      isDisabled: false,
    })),
    ...(offer?.unavailableParkingLocations ?? []).map((parkingLocation) => ({
      parkingLocation,
      isDisabled: true,
    })),
  ];

  function select(carPark?: ParkingLocation) {
    setSelected(carPark);
    if (carPark) onSelect?.(carPark);
  }

  // Full car parks count as options: with none free and two full the length is 2, so the button
  // stays the booking one, disabled, and no refresh is offered. Only a list with nothing at all
  // turns it into refresh.
  const action =
    options.length === 0
      ? { children: t('parking_options_list_refresh_button'), onPress: () => void availability.refetch() }
      : {
          children: t('parking_options_list_select_product_button'),
          disabled: !selected,
          isLoading: isBooking,
          onPress: () => selected && onBook(selected),
          testID: testIDs.BOOK_NOW_BUTTON,
        };

  // Without an answer the options are empty too, which would bring up the refresh button; hiding
  // the action while fetching or unanswered prevents that. The spinner also replaces the list
  // during a refetch.
  return (
    <ActionPage
      action={availability.isFetching || isUnanswered(availability) ? undefined : action}
      contentContainerStyle={styles.content}
      testID={testIDs.PAGE_VIEW}
    >
      {children}
      {availability.isFetching ? (
        <LoadingSpinner />
      ) : (
        <Answered by={[availability]}>
          <ParkingBookingCarParkOptionList
            title={t('parking_options_list_header')}
            parkingLocationOptions={options}
            selectedParkingLocation={selected}
            onSelect={select}
            parkingBookingProductType={type}
          />
        </Answered>
      )}
    </ActionPage>
  );
}

const styles = StyleSheet.create({ content: { gap: SPACINGS.c50 } });
