import type { ScreenLoaders } from '@tarvo/core/navigation/routes';

declare module '@tarvo/core/navigation/routes' {
  interface RouteParams {
    ParkingBookingLandingScreen: { isPaymentSuccess?: boolean; bookRefNo?: string } | undefined;
    ParkingBookingSelectionScreen: undefined;
    ParkingBookingCarParkSelectionScreen: { entryDate: Date; exitDate: Date };
    ParkingBookingPersonalDetailsScreen: {
      from: RouteName;
      holdSpace?: object;
      originalParkingBooking?: object;
      canEdit?: boolean;
    };
    ParkingBookingConfirmationScreen: { info: object; bookingRefNo: string; onConfirmClose(): void };
    ParkingBookingDetailsScreen: { bookRefNo: string; emailAddress: string; isUpdateSuccess?: boolean };
    ParkingBookingEmailVerificationScreen: { isModify: boolean; parkingBooking: object };
    ParkingBookingEditCarParkSelectionScreen: {
      parkingBooking: object;
      entryDate: Date;
      exitDate: Date;
      canEdit: boolean;
    };
    ParkingBookingEditDateSelectionScreen: { parkingBooking: object };
    PaymentResultFailedScreen: {
      bookingType: 'park' | 'valetPark';
      bookingRefNo: string;
      onFailClose(): void;
    };
    ParkingBookingManagementScreen: undefined;
    ParkingBookingRefundScreen: {
      bookRefNo: string;
      emailAddress: string;
      refundCurrency: string;
      refundAmount: number;
      onConfirmPress?(): void;
    };
    ParkingBookingNoExtraPaymentScreen: { bookRefNo: string; emailAddress: string };
    PaymentScreen: {
      paymentInfo: object;
      onPaymentSuccess(): void;
      onPaymentFail(): void;
      onPaymentClose(): void;
    };
  }
}

export const screens: ScreenLoaders = {};
