import type { ParkingBooking, ParkingHoldSpace } from '@tarvo/api/records';
import type { ScreenLoaders } from '@tarvo/core/navigation/routes';
import type { PaymentInfo } from '@tarvo/core/parking/payment';
import type { ParkingBookingConfirmationInfo } from '@tarvo/core/parking/receipt';

declare module '@tarvo/core/navigation/routes' {
  interface RouteParams {
    ParkingBookingLandingScreen: { isPaymentSuccess?: boolean; bookRefNo?: string } | undefined;
    ParkingBookingSelectionScreen: undefined;
    ParkingBookingCarParkSelectionScreen: { entryDate: Date; exitDate: Date };
    ParkingBookingPersonalDetailsScreen: {
      from: RouteName;
      holdSpace?: ParkingHoldSpace;
      originalParkingBooking?: ParkingBooking;
      canEdit?: boolean;
    };
    ParkingBookingConfirmationScreen: {
      info: ParkingBookingConfirmationInfo;
      bookingRefNo: string;
      onConfirmClose?(): void;
    };
    ParkingBookingDetailsScreen: { bookRefNo: string; emailAddress: string; isUpdateSuccess?: boolean };
    ParkingBookingEmailVerificationScreen: { isModify: boolean; parkingBooking: ParkingBooking };
    ParkingBookingEditCarParkSelectionScreen: {
      parkingBooking: ParkingBooking;
      entryDate: Date;
      exitDate: Date;
      canEdit?: boolean;
    };
    ParkingBookingEditDateSelectionScreen: { parkingBooking: ParkingBooking };
    PaymentResultFailedScreen: {
      bookingType: 'park' | 'valetPark';
      bookingRefNo: string;
      onFailClose?(): void;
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
      paymentInfo: PaymentInfo;
      onPaymentSuccess?(): void;
      onPaymentFail?(): void;
      onPaymentClose?(): void;
    };
  }
}

export const screens: ScreenLoaders = {
  ParkingBookingLandingScreen: async () =>
    (await import('./screens/ParkingBookingLandingScreen/ParkingBookingLandingScreen'))
      .ParkingBookingLandingScreen,
  ParkingBookingSelectionScreen: async () =>
    (await import('./screens/ParkingBookingSelectionScreen/ParkingBookingSelectionScreen'))
      .ParkingBookingSelectionScreen,
  ParkingBookingCarParkSelectionScreen: async () =>
    (await import('./screens/ParkingBookingCarParkSelectionScreen/ParkingBookingCarParkSelectionScreen'))
      .ParkingBookingCarParkSelectionScreen,
  ParkingBookingPersonalDetailsScreen: async () =>
    (await import('./screens/ParkingBookingPersonalDetailsScreen/ParkingBookingPersonalDetailsScreen'))
      .ParkingBookingPersonalDetailsScreen,
  ParkingBookingManagementScreen: async () =>
    (await import('./screens/ParkingBookingManagementScreen/ParkingBookingManagementScreen'))
      .ParkingBookingManagementScreen,
  ParkingBookingDetailsScreen: async () =>
    (await import('./screens/ParkingBookingDetailsScreen/ParkingBookingDetailsScreen'))
      .ParkingBookingDetailsScreen,
  ParkingBookingEmailVerificationScreen: async () =>
    (await import('./screens/ParkingBookingEmailVerificationScreen/ParkingBookingEmailVerificationScreen'))
      .ParkingBookingEmailVerificationScreen,
  ParkingBookingEditDateSelectionScreen: async () =>
    (await import('./screens/ParkingBookingEditDateSelectionScreen/ParkingBookingEditDateSelectionScreen'))
      .ParkingBookingEditDateSelectionScreen,
  ParkingBookingEditCarParkSelectionScreen: async () =>
    (
      await import(
        './screens/ParkingBookingEditCarParkSelectionScreen/ParkingBookingEditCarParkSelectionScreen'
      )
    ).ParkingBookingEditCarParkSelectionScreen,
  PaymentScreen: async () => (await import('./screens/PaymentScreen/PaymentScreen')).PaymentScreen,
  PaymentResultFailedScreen: async () =>
    (await import('./screens/PaymentResultFailedScreen/PaymentResultFailedScreen')).PaymentResultFailedScreen,
  ParkingBookingConfirmationScreen: async () =>
    (await import('./screens/ParkingBookingConfirmationScreen/ParkingBookingConfirmationScreen'))
      .ParkingBookingConfirmationScreen,
  ParkingBookingRefundScreen: async () =>
    (await import('./screens/ParkingBookingRefundScreen/ParkingBookingRefundScreen'))
      .ParkingBookingRefundScreen,
  ParkingBookingNoExtraPaymentScreen: async () =>
    (await import('./screens/ParkingBookingNoExtraPaymentScreen/ParkingBookingNoExtraPaymentScreen'))
      .ParkingBookingNoExtraPaymentScreen,
};
