import type { LuggoTag, OperatingFlightSegment } from '@tarvo/api/records';
import type { ScreenLoaders } from '@tarvo/core/navigation/routes';
import type { ProMaintenanceRoute } from '../tags/routes';

declare module '@tarvo/core/navigation/routes' {
  interface RouteParams {
    LuggoRegisterCoordinatorScreen: { isLuggoPro?: boolean; isAccountReconnect?: boolean } | undefined;
    LuggoRegisterScanIntroductionScreen: undefined;
    LuggoRegisterScanQRCodeScreen: undefined;
    LuggoRegisterNamingScreen: { id: string };
    LuggoProOnboardingScreen: undefined;
    LuggoProRegistrationScreen: { from?: ProMaintenanceRoute; targetedLuggo?: LuggoTag } | undefined;
    LuggoProNamingAndTrackingScreen: { tagId: string; tagDeviceName: string; cachedTime?: number };
    LuggoTrackMyBaggageScreen: undefined;
    LuggoTrackBaggageScreen:
      | {
          preselectedLuggoId?: string;
          flightInfo?: OperatingFlightSegment;
          /** Called after the screen has gone back. */
          onBackButtonPress?(): void;
          /** The screen stays: the caller decides where to go. */
          onTrackBaggageSuccess?(hasProTag: boolean): void;
          /** Without it a failure shows the generic error alert. */
          onTrackBaggageError?(): void;
        }
      | undefined;
    LuggoDetailScreen: { luggo: LuggoTag };
    LuggoDetailModalScreen: RouteParams['LuggoDetailScreen'];
    LuggoDetailLazyModalScreen: { id: string };
    LuggoProLinkedUpsellingScreen: undefined;
  }
}

const loadDetail = async () =>
  (await import('./screens/LuggoDetailScreen/LuggoDetailScreen')).LuggoDetailScreen;

export const screens: ScreenLoaders = {
  LuggoRegisterCoordinatorScreen: async () =>
    (await import('./screens/LuggoRegisterCoordinatorScreen/LuggoRegisterCoordinatorScreen'))
      .LuggoRegisterCoordinatorScreen,
  LuggoRegisterScanIntroductionScreen: async () =>
    (await import('./screens/LuggoRegisterScanIntroductionScreen/LuggoRegisterScanIntroductionScreen'))
      .LuggoRegisterScanIntroductionScreen,
  LuggoRegisterScanQRCodeScreen: async () =>
    (await import('./screens/LuggoRegisterScanQRCodeScreen/LuggoRegisterScanQRCodeScreen'))
      .LuggoRegisterScanQRCodeScreen,
  LuggoRegisterNamingScreen: async () =>
    (await import('./screens/LuggoRegisterNamingScreen/LuggoRegisterNamingScreen')).LuggoRegisterNamingScreen,
  LuggoProOnboardingScreen: async () =>
    (await import('./screens/LuggoProOnboardingScreen/LuggoProOnboardingScreen')).LuggoProOnboardingScreen,
  LuggoProRegistrationScreen: async () =>
    (await import('./screens/LuggoProRegistrationScreen/LuggoProRegistrationScreen'))
      .LuggoProRegistrationScreen,
  LuggoProNamingAndTrackingScreen: async () =>
    (await import('./screens/LuggoProNamingAndTrackingScreen/LuggoProNamingAndTrackingScreen'))
      .LuggoProNamingAndTrackingScreen,
  LuggoTrackMyBaggageScreen: async () =>
    (await import('./screens/LuggoTrackMyBaggageScreen/LuggoTrackMyBaggageScreen')).LuggoTrackMyBaggageScreen,
  LuggoTrackBaggageScreen: async () =>
    (await import('./screens/LuggoTrackBaggageScreen/LuggoTrackBaggageScreen')).LuggoTrackBaggageScreen,
  LuggoProLinkedUpsellingScreen: async () =>
    (await import('./screens/LuggoProLinkedUpsellingScreen/LuggoProLinkedUpsellingScreen'))
      .LuggoProLinkedUpsellingScreen,
  LuggoDetailScreen: loadDetail,
  LuggoDetailModalScreen: loadDetail,
  LuggoDetailLazyModalScreen: async () =>
    (await import('./screens/LuggoDetailScreen/LuggoDetailLazyScreen')).LuggoDetailLazyScreen,
};
