import type { OperatingFlightSegment } from '@tarvo/api/records';
import type { ScreenLoaders } from '@tarvo/core/navigation/routes';

declare module '@tarvo/core/navigation/routes' {
  interface RouteParams {
    LuggoRegisterCoordinatorScreen: { isLuggoPro?: boolean; isAccountReconnect?: boolean } | undefined;
    LuggoRegisterScanIntroductionScreen: undefined;
    LuggoRegisterScanQRCodeScreen: undefined;
    LuggoRegisterNamingScreen: { id: string };
    LuggoProOnboardingScreen: undefined;
    LuggoProRegistrationScreen: { from?: RouteName; targetedLuggo?: object } | undefined;
    LuggoProNamingAndTrackingScreen: { tagId: string; tagDeviceName: string; cachedTime?: number };
    LuggoTrackMyBaggageScreen: undefined;
    LuggoTrackBaggageScreen:
      | {
          preselectedLuggoId?: string;
          selectedLuggoId?: string;
          flightInfo?: OperatingFlightSegment;
          /** Called after the screen has gone back. */
          onBackButtonPress?(): void;
          /** The screen stays: the caller decides where to go. */
          onTrackBaggageSuccess?(hasProTag: boolean): void;
        }
      | undefined;
    LuggoDetailScreen: { luggo: object };
    LuggoDetailModalScreen: RouteParams['LuggoDetailScreen'];
    LuggoDetailLazyModalScreen: { id: string };
    LuggoProLinkedUpsellingScreen: undefined;
  }
}

export const screens: ScreenLoaders = {};
