import type { ScreenLoaders } from '@tarvo/core/navigation/routes';

declare module '@tarvo/core/navigation/routes' {
  interface RouteParams {
    ValetParkingBookingLandingScreen: { isPaymentSuccess?: boolean; bookRefNo?: string } | undefined;
    ValetParkingBookingSelectionScreen: undefined;
    ValetParkingBookingServiceSelectionScreen: {
      dropOffDate: Date;
      pickUpDate: Date;
      parkingLocation: string;
      isEditBooking?: boolean;
      bookingDetails?: object;
    };
    ValetParkingBookingPersonalDetailsScreen: {
      dropOffDate: Date;
      pickUpDate: Date;
      carWash: boolean;
      holdSpace?: object;
      parkingLocation: string;
      isEditBooking?: boolean;
      bookingDetails?: object;
    };
    ValetParkingBookingConfirmationScreen: { info: object; bookingRefNo: string; onConfirmClose(): void };
    ValetParkingBookingManagementScreen: { bookingDetails: object };
    ValetParkingEmailVerificationScreen: { isEditBooking: boolean; bookingDetails: object };
    ValetParkingEditBookingDateSelectionScreen: { bookingDetails: object };
    ValetParkingEnquiryResultScreen: undefined;
    ValetParkingBookingSearchScreen: undefined;
    ValetParkingBookingCancelOrUpdateResultScreen: { bookingDetails: object; isEditBooking: boolean };
  }
}

export const screens: ScreenLoaders = {};
