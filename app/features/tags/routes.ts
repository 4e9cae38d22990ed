import type { LuggoTag, LuggoTagLocation } from '@tarvo/api/records';
import type { ScreenLoaders } from '@tarvo/core/navigation/routes';

/** The screens that send a known tag through pairing, and get it back connected. */
export type ProMaintenanceRoute = 'LuggoProSoftwareUpdateScreen' | 'LuggoProHealthCheckScreen';

declare module '@tarvo/core/navigation/routes' {
  interface RouteParams {
    LuggoCoordinatorScreen: undefined;
    LuggoCenterLandingScreen: undefined;
    LuggoAccountPendingTransferScreen: undefined;
    LuggoProBluetoothPairingScreen: {
      cachedTime?: number;
      from?: ProMaintenanceRoute;
      targetedLuggo?: LuggoTag;
    };
    LuggoProSoftwareUpdateScreen: undefined;
    LuggoProSoftwareUpdateFailedErrorScreen: { errorMessage?: string };
    LuggoProLastSeenLocationScreen: { location?: LuggoTagLocation | null };
    LuggoProHealthCheckScreen: { targetedLuggo: LuggoTag };
    LuggoProHealthCheckLazyModalScreen: { id: string };
  }
}

export const screens: ScreenLoaders = {};
