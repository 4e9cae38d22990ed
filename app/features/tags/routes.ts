/*
 * Declares the tag screens to the navigation: which parameters they take, and how they are loaded.
 * The screens sit behind a dynamic import, so their code is first loaded when one of them is
 * opened. They are split in two lists, one public and one for members.
 */
import type { LuggoTag, LuggoTagLocation } from '@tarvo/api/records';
import type { ScreenLoaders } from '@tarvo/core/navigation/routes';

/** The screens that send a known tag through pairing, and get it back connected. */
export type ProMaintenanceRoute = 'LuggoProSoftwareUpdateScreen' | 'LuggoProHealthCheckScreen';

/**
 * Merges these names into the shared RouteParams, so that navigation calls are type-checked
 * without the core importing this feature. A union with undefined means that the screen can be
 * opened without parameters; the health check cannot, as it needs a tag.
 */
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

/**
 * The module system caches the import, so the loaders below share one copy of the screens however
 * often they run.
 */
const loadScreens = () => import('./screens');

export const publicScreens: ScreenLoaders = {
  LuggoCoordinatorScreen: async () => (await loadScreens()).LuggoCoordinatorScreen,
};

export const memberScreens: ScreenLoaders = {
  LuggoAccountPendingTransferScreen: async () => (await loadScreens()).LuggoAccountPendingTransferScreen,
  LuggoCenterLandingScreen: async () => (await loadScreens()).LuggoCenterLandingScreen,
  LuggoProBluetoothPairingScreen: async () => (await loadScreens()).LuggoProBluetoothPairingScreen,
  LuggoProHealthCheckScreen: async () => (await loadScreens()).LuggoProHealthCheckScreen,
  LuggoProLastSeenLocationScreen: async () => (await loadScreens()).LuggoProLastSeenLocationScreen,
  LuggoProSoftwareUpdateFailedErrorScreen: async () =>
    (await loadScreens()).LuggoProSoftwareUpdateFailedErrorScreen,
  LuggoProSoftwareUpdateScreen: async () => (await loadScreens()).LuggoProSoftwareUpdateScreen,
  // The exported component has a shorter name than the route, so the two cannot be matched by name
  // here.
  LuggoProHealthCheckLazyModalScreen: async () => (await loadScreens()).LuggoProHealthCheckLazyScreen,
};
