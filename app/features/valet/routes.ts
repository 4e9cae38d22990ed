/*
 * Declares what each valet screen must be given and how its code is fetched. The parameter types
 * are merged into the app's shared route map, so navigation calls elsewhere are checked against
 * them. The loaders use the same names as the routes, so a new screen needs an entry in both.
 */
import type { ValetParkingBooking, ValetParkingHoldSpace, ValetParkingLocation } from '@tarvo/api/records';
import type { ValetParkingBookingConfirmationInfo } from '@tarvo/core/domains/valet/receipt';
import type { ScreenLoaders } from '@tarvo/core/navigation/routes';

/**
 * Interface merging adds these routes to the existing ones. It works as an augmentation because
 * this file has imports and is therefore a module.
 */
declare module '@tarvo/core/navigation/routes' {
  interface RouteParams {
    /**
     * The union with undefined lets the screen be opened with no parameters at all.
     */
    ValetParkingBookingLandingScreen: { isPaymentSuccess?: boolean; bookRefNo?: string } | undefined;
    ValetParkingBookingSelectionScreen: undefined;
    ValetParkingBookingServiceSelectionScreen: {
      dropOffDate: Date;
      pickUpDate: Date;
      parkingLocation: ValetParkingLocation;
      isEditBooking?: boolean;
      bookingDetails?: ValetParkingBooking;
    };
    ValetParkingBookingPersonalDetailsScreen: {
      dropOffDate: Date;
      pickUpDate: Date;
      carWash: boolean;
      /**
       * Required, unlike the booking details below, so a space has to be held before this screen
       * can be opened.
       */
      holdSpace: ValetParkingHoldSpace;
      parkingLocation: ValetParkingLocation;
      isEditBooking?: boolean;
      bookingDetails?: ValetParkingBooking;
    };
    ValetParkingBookingConfirmationScreen: {
      info: ValetParkingBookingConfirmationInfo;
      bookingRefNo: string;
      onConfirmClose?(): void;
    };
    /**
     * The booking itself is passed, not just its reference, so the screen starts from the copy its
     * caller had.
     */
    ValetParkingBookingManagementScreen: { bookingDetails: ValetParkingBooking };
    ValetParkingEmailVerificationScreen: { isEditBooking: boolean; bookingDetails: ValetParkingBooking };
    ValetParkingEditBookingDateSelectionScreen: { bookingDetails: ValetParkingBooking };
    ValetParkingEnquiryResultScreen: undefined;
    ValetParkingBookingSearchScreen: { bookRefNo?: string; emailAddress?: string } | undefined;
    ValetParkingBookingCancelOrUpdateResultScreen: {
      bookingDetails: ValetParkingBooking;
      isEditBooking: boolean;
    };
  }
}

/**
 * The import runs only when a screen is first asked for. All loaders share this one module, so the
 * first brings in the code for every valet screen and later calls reuse it.
 */
const loadScreens = () => import('./screens');

export const publicScreens: ScreenLoaders = {
  ValetParkingBookingLandingScreen: async () => (await loadScreens()).ValetParkingBookingLandingScreen,
  ValetParkingBookingSelectionScreen: async () => (await loadScreens()).ValetParkingBookingSelectionScreen,
  ValetParkingBookingServiceSelectionScreen: async () =>
    (await loadScreens()).ValetParkingBookingServiceSelectionScreen,
  ValetParkingBookingPersonalDetailsScreen: async () =>
    (await loadScreens()).ValetParkingBookingPersonalDetailsScreen,
  ValetParkingBookingConfirmationScreen: async () =>
    (await loadScreens()).ValetParkingBookingConfirmationScreen,
  ValetParkingBookingManagementScreen: async () => (await loadScreens()).ValetParkingBookingManagementScreen,
  ValetParkingEmailVerificationScreen: async () => (await loadScreens()).ValetParkingEmailVerificationScreen,
  ValetParkingEditBookingDateSelectionScreen: async () =>
    (await loadScreens()).ValetParkingEditBookingDateSelectionScreen,
  ValetParkingEnquiryResultScreen: async () => (await loadScreens()).ValetParkingEnquiryResultScreen,
  ValetParkingBookingSearchScreen: async () => (await loadScreens()).ValetParkingBookingSearchScreen,
  ValetParkingBookingCancelOrUpdateResultScreen: async () =>
    (await loadScreens()).ValetParkingBookingCancelOrUpdateResultScreen,
};
