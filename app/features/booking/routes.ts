/*
 * Adds the parameters of the two payment screens to the app's route types and maps each screen's
 * name to a function that imports its module on demand.
 */
import type { PaymentInfo } from '@tarvo/core/domains/booking/payment';
import type { ScreenLoaders } from '@tarvo/core/navigation/routes';

declare module '@tarvo/core/navigation/routes' {
  interface RouteParams {
    PaymentScreen: {
      paymentInfo: PaymentInfo;
      onPaymentSuccess?(): void;
      /**
       * Called for a canceled payment as well as a failed one.
       */
      onPaymentFail?(): void;
      /** The gateway can no longer say what became of the payment. */
      onPaymentLost?(): void;
      /**
       * Called by the header's left button, outside the rule that only one outcome is reported.
       */
      onPaymentClose?(): void;
    };
    PaymentResultFailedScreen: {
      bookingType: 'park' | 'valetPark';
      bookingRefNo: string;
      onFailClose?(): void;
    };
  }
}

export const publicScreens: ScreenLoaders = {
  PaymentScreen: async () => (await import('./screens/PaymentScreen/PaymentScreen')).PaymentScreen,
  PaymentResultFailedScreen: async () =>
    (await import('./screens/PaymentResultFailedScreen/PaymentResultFailedScreen')).PaymentResultFailedScreen,
};
