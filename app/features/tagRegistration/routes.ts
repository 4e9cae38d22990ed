/*
 * Declares which parameters the tag screens take and how their components are loaded. The
 * parameter types are merged into the app's shared route map, so navigation calls elsewhere are
 * checked against them. The two loader tables keep screens for everyone apart from those for
 * members, and both fetch components through a single dynamic import.
 */
import type { LuggoTag, OperatingFlightSegment } from '@tarvo/api/records';
import type { ScreenLoaders } from '@tarvo/core/navigation/routes';
import type { ProMaintenanceRoute } from '../tags/routes';

/**
 * Adds to the existing `RouteParams` interface instead of replacing it. This works because the
 * file is itself a module, which its imports make it.
 */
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
          /** Where the bags of that flight are followed to, if it was chosen before. */
          viaAirport?: string;
          /** Called after the screen has gone back. */
          onBackButtonPress?(): void;
          /** The screen stays: the caller decides where to go. */
          onTrackBaggageSuccess?(hasProTag: boolean): void;
          /** Without it a failure shows the generic error alert. */
          onTrackBaggageError?(): void;
        }
      | undefined;
    LuggoDetailScreen: { luggo: LuggoTag };
    /**
     * Tied to the plain detail route because both show the same component.
     */
    LuggoDetailModalScreen: RouteParams['LuggoDetailScreen'];
    /**
     * Needs just the id, as a link has no tag record to pass on.
     */
    LuggoDetailLazyModalScreen: { id: string };
    LuggoProLinkedUpsellingScreen: undefined;
  }
}

/**
 * May run once per screen, but the module is evaluated a single time and then reused, so the first
 * screen opened loads the code of the others too.
 */
const loadScreens = () => import('./screens');

export const publicScreens: ScreenLoaders = {
  LuggoProOnboardingScreen: async () => (await loadScreens()).LuggoProOnboardingScreen,
  LuggoTrackMyBaggageScreen: async () => (await loadScreens()).LuggoTrackMyBaggageScreen,
  LuggoProLinkedUpsellingScreen: async () => (await loadScreens()).LuggoProLinkedUpsellingScreen,
};

/**
 * Keys are route names and need not match the component: `LuggoDetailModalScreen` loads
 * `LuggoDetailScreen`, and `LuggoDetailLazyModalScreen` loads `LuggoDetailLazyScreen`.
 */
export const memberScreens: ScreenLoaders = {
  LuggoRegisterCoordinatorScreen: async () => (await loadScreens()).LuggoRegisterCoordinatorScreen,
  LuggoRegisterScanIntroductionScreen: async () => (await loadScreens()).LuggoRegisterScanIntroductionScreen,
  LuggoRegisterScanQRCodeScreen: async () => (await loadScreens()).LuggoRegisterScanQRCodeScreen,
  LuggoRegisterNamingScreen: async () => (await loadScreens()).LuggoRegisterNamingScreen,
  LuggoProRegistrationScreen: async () => (await loadScreens()).LuggoProRegistrationScreen,
  LuggoProNamingAndTrackingScreen: async () => (await loadScreens()).LuggoProNamingAndTrackingScreen,
  LuggoTrackBaggageScreen: async () => (await loadScreens()).LuggoTrackBaggageScreen,
  LuggoDetailScreen: async () => (await loadScreens()).LuggoDetailScreen,
  LuggoDetailModalScreen: async () => (await loadScreens()).LuggoDetailScreen,
  LuggoDetailLazyModalScreen: async () => (await loadScreens()).LuggoDetailLazyScreen,
};
