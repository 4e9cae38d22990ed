/*
 * Registers the parking booking screens with the app's navigation, once for the type checker and
 * once at run time. The module augmentation adds the parameters that a caller must pass for a
 * route, and the loader table maps the same route names to the components that show them. The
 * loaders share one dynamic import, so the screen code stays unloaded until a first parking route
 * is opened.
 */
import type { ParkingBooking, ParkingHoldSpace } from '@tarvo/api/records';
import type { ParkingBookingConfirmationInfo } from '@tarvo/core/domains/parking/receipt';
import type { ScreenLoaders } from '@tarvo/core/navigation/routes';

/**
 * Interface merging adds these keys to the existing RouteParams, and RouteName below resolves
 * inside the augmented module without an import. A new route needs an entry here and in
 * publicScreens.
 */
declare module '@tarvo/core/navigation/routes' {
  interface RouteParams {
    ParkingBookingLandingScreen: { isPaymentSuccess?: boolean; bookRefNo?: string } | undefined;
    ParkingBookingSelectionScreen: undefined;
    ParkingBookingCarParkSelectionScreen: { entryDate: Date; exitDate: Date };
    ParkingBookingPersonalDetailsScreen: {
      from: RouteName;
      holdSpace?: ParkingHoldSpace;
      /**
       * Filled in by the edit flow, which passes canEdit as false when neither car park nor dates
       * have changed.
       */
      originalParkingBooking?: ParkingBooking;
      canEdit?: boolean;
    };
    ParkingBookingConfirmationScreen: {
      info: ParkingBookingConfirmationInfo;
      bookingRefNo: string;
      onConfirmClose?(): void;
    };
    ParkingBookingDetailsScreen: { bookRefNo: string; emailAddress: string; isUpdateSuccess?: boolean };
    /**
     * isModify is true on the way to a modification and false on the way to a cancellation.
     */
    ParkingBookingEmailVerificationScreen: { isModify: boolean; parkingBooking: ParkingBooking };
    ParkingBookingEditCarParkSelectionScreen: {
      parkingBooking: ParkingBooking;
      entryDate: Date;
      exitDate: Date;
      canEdit?: boolean;
    };
    ParkingBookingEditDateSelectionScreen: { parkingBooking: ParkingBooking };
    ParkingBookingManagementScreen: undefined;
    ParkingBookingRefundScreen: {
      bookRefNo: string;
      emailAddress: string;
      refundCurrency: string;
      refundAmount: number;
      onConfirmPress?(): void;
    };
    ParkingBookingNoExtraPaymentScreen: { bookRefNo: string; emailAddress: string };
  }
}

/**
 * Kept as a function so that import() runs on demand; later calls resolve to the module already
 * loaded.
 */
const loadScreens = () => import('./screens');

export const publicScreens: ScreenLoaders = {
  ParkingBookingLandingScreen: async () => (await loadScreens()).ParkingBookingLandingScreen,
  ParkingBookingSelectionScreen: async () => (await loadScreens()).ParkingBookingSelectionScreen,
  ParkingBookingCarParkSelectionScreen: async () =>
    (await loadScreens()).ParkingBookingCarParkSelectionScreen,
  ParkingBookingPersonalDetailsScreen: async () => (await loadScreens()).ParkingBookingPersonalDetailsScreen,
  ParkingBookingManagementScreen: async () => (await loadScreens()).ParkingBookingManagementScreen,
  ParkingBookingDetailsScreen: async () => (await loadScreens()).ParkingBookingDetailsScreen,
  ParkingBookingEmailVerificationScreen: async () =>
    (await loadScreens()).ParkingBookingEmailVerificationScreen,
  ParkingBookingEditDateSelectionScreen: async () =>
    (await loadScreens()).ParkingBookingEditDateSelectionScreen,
  ParkingBookingEditCarParkSelectionScreen: async () =>
    (await loadScreens()).ParkingBookingEditCarParkSelectionScreen,
  ParkingBookingConfirmationScreen: async () => (await loadScreens()).ParkingBookingConfirmationScreen,
  ParkingBookingRefundScreen: async () => (await loadScreens()).ParkingBookingRefundScreen,
  ParkingBookingNoExtraPaymentScreen: async () => (await loadScreens()).ParkingBookingNoExtraPaymentScreen,
};
