import type { LuggoTag, LuggoTagLocation } from '@tarvo/api/records';
import type { ScreenLoaders } from '@tarvo/core/navigation/routes';

/** The screens that send a known tag through pairing, and get it back connected. */
export type ProMaintenanceRoute = 'LuggoProSoftwareUpdateScreen' | 'LuggoProHealthCheckScreen';

declare module '@tarvo/core/navigation/routes' {
  interface RouteParams {
    LuggoCoordinatorScreen: undefined;
    LuggoCenterLandingScreen: undefined;
    LuggoAccountPendingTransferScreen: undefined;
    LuggoProBluetoothPairingScreen:
      | { cachedTime?: number; from?: ProMaintenanceRoute; targetedLuggo?: LuggoTag }
      | undefined;
    /** Pairing hands the tag back, but this screen lists them all. */
    LuggoProSoftwareUpdateScreen: { targetedLuggo?: LuggoTag } | undefined;
    LuggoProSoftwareUpdateFailedErrorScreen: { errorMessage?: string } | undefined;
    LuggoProLastSeenLocationScreen: { location?: LuggoTagLocation | null } | undefined;
    LuggoProHealthCheckScreen: { targetedLuggo: LuggoTag };
    LuggoProHealthCheckLazyModalScreen: { id: string };
  }
}

export const screens: ScreenLoaders = {
  LuggoAccountPendingTransferScreen: async () =>
    (await import('./screens/LuggoAccountPendingTransferScreen/LuggoAccountPendingTransferScreen'))
      .LuggoAccountPendingTransferScreen,
  LuggoCenterLandingScreen: async () =>
    (await import('./screens/LuggoCenterLandingScreen/LuggoCenterLandingScreen')).LuggoCenterLandingScreen,
  LuggoCoordinatorScreen: async () =>
    (await import('./screens/LuggoCoordinatorScreen/LuggoCoordinatorScreen')).LuggoCoordinatorScreen,
  LuggoProBluetoothPairingScreen: async () =>
    (await import('./screens/LuggoProBluetoothPairingScreen/LuggoProBluetoothPairingScreen'))
      .LuggoProBluetoothPairingScreen,
  LuggoProHealthCheckScreen: async () =>
    (await import('./screens/LuggoProHealthCheckScreen/LuggoProHealthCheckScreen')).LuggoProHealthCheckScreen,
  LuggoProLastSeenLocationScreen: async () =>
    (await import('./screens/LuggoProLastSeenLocationScreen/LuggoProLastSeenLocationScreen'))
      .LuggoProLastSeenLocationScreen,
  LuggoProSoftwareUpdateFailedErrorScreen: async () =>
    (
      await import(
        './screens/LuggoProSoftwareUpdateFailedErrorScreen/LuggoProSoftwareUpdateFailedErrorScreen'
      )
    ).LuggoProSoftwareUpdateFailedErrorScreen,
  LuggoProSoftwareUpdateScreen: async () =>
    (await import('./screens/LuggoProSoftwareUpdateScreen/LuggoProSoftwareUpdateScreen'))
      .LuggoProSoftwareUpdateScreen,
  LuggoProHealthCheckLazyModalScreen: async () =>
    (await import('./screens/LuggoProHealthCheckScreen/LuggoProHealthCheckLazyScreen'))
      .LuggoProHealthCheckLazyScreen,
};
