import type { ScreenLoaders } from '@tarvo/core/navigation/routes';

declare module '@tarvo/core/navigation/routes' {
  interface RouteParams {
    LuggoCoordinatorScreen: undefined;
    LuggoCenterLandingScreen: undefined;
    LuggoAccountPendingTransferScreen: undefined;
    LuggoProBluetoothPairingScreen: { cachedTime?: number; from?: RouteName; targetedLuggo?: object };
    LuggoProSoftwareUpdateScreen: undefined;
    LuggoProSoftwareUpdateFailedErrorScreen: { errorMessage?: string };
    LuggoProLastSeenLocationScreen: { location: object };
    LuggoProHealthCheckScreen: { targetedLuggo: object };
    LuggoProHealthCheckLazyModalScreen: { id: string };
  }
}

export const screens: ScreenLoaders = {};
