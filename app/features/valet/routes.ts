import type { ValetParkingBooking, ValetParkingHoldSpace, ValetParkingLocation } from '@tarvo/api/records';
import type { ScreenLoaders } from '@tarvo/core/navigation/routes';
import type { ValetParkingBookingConfirmationInfo } from '@tarvo/core/valet/receipt';

declare module '@tarvo/core/navigation/routes' {
  interface RouteParams {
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

export const screens: ScreenLoaders = {
  ValetParkingBookingLandingScreen: async () =>
    (await import('./screens/ValetParkingBookingLandingScreen/ValetParkingBookingLandingScreen'))
      .ValetParkingBookingLandingScreen,
  ValetParkingBookingSelectionScreen: async () =>
    (await import('./screens/ValetParkingBookingSelectionScreen/ValetParkingBookingSelectionScreen'))
      .ValetParkingBookingSelectionScreen,
  ValetParkingBookingServiceSelectionScreen: async () =>
    (
      await import(
        './screens/ValetParkingBookingServiceSelectionScreen/ValetParkingBookingServiceSelectionScreen'
      )
    ).ValetParkingBookingServiceSelectionScreen,
  ValetParkingBookingPersonalDetailsScreen: async () =>
    (
      await import(
        './screens/ValetParkingBookingPersonalDetailsScreen/ValetParkingBookingPersonalDetailsScreen'
      )
    ).ValetParkingBookingPersonalDetailsScreen,
  ValetParkingBookingConfirmationScreen: async () =>
    (await import('./screens/ValetParkingBookingConfirmationScreen/ValetParkingBookingConfirmationScreen'))
      .ValetParkingBookingConfirmationScreen,
  ValetParkingBookingManagementScreen: async () =>
    (await import('./screens/ValetParkingBookingManagementScreen/ValetParkingBookingManagementScreen'))
      .ValetParkingBookingManagementScreen,
  ValetParkingEmailVerificationScreen: async () =>
    (await import('./screens/ValetParkingEmailVerificationScreen/ValetParkingEmailVerificationScreen'))
      .ValetParkingEmailVerificationScreen,
  ValetParkingEditBookingDateSelectionScreen: async () =>
    (
      await import(
        './screens/ValetParkingEditBookingDateSelectionScreen/ValetParkingEditBookingDateSelectionScreen'
      )
    ).ValetParkingEditBookingDateSelectionScreen,
  ValetParkingEnquiryResultScreen: async () =>
    (await import('./screens/ValetParkingEnquiryResultScreen/ValetParkingEnquiryResultScreen'))
      .ValetParkingEnquiryResultScreen,
  ValetParkingBookingSearchScreen: async () =>
    (await import('./screens/ValetParkingBookingSearchScreen/ValetParkingBookingSearchScreen'))
      .ValetParkingBookingSearchScreen,
  ValetParkingBookingCancelOrUpdateResultScreen: async () =>
    (
      await import(
        './screens/ValetParkingBookingCancelOrUpdateResultScreen/ValetParkingBookingCancelOrUpdateResultScreen'
      )
    ).ValetParkingBookingCancelOrUpdateResultScreen,
};
