/*
 * Makes the wallet's routes known to the app: declaration merging adds their params to the shared
 * RouteParams, and publicScreens joins the wallet package's loaders with one for the confirmation
 * screen.
 */
import type { ScreenLoaders } from '@tarvo/core/navigation/routes';
import { walletFlowLoaders } from '@tarvo/wallet-ui';

declare module '@tarvo/core/navigation/routes' {
  interface RouteParams {
    DigitalWalletSaveTravelDocumentConfirmationScreen: {
      idvOfferURL: string;
      airline: { iata: string } | { icao: string };
    };
    TravelDocumentsFlow: { exitWithConfirmation?: boolean } | undefined;
    WalletWithTravelDocumentFlow: {
      url: string;
      followRedirectUri: boolean | string;
      callbackId: string;
      exitWithConfirmation: boolean;
    };
    WalletWithoutTravelDocumentFlow: {
      url: string;
      /**
       * Null is allowed here but not in the route above, for which the import flow fills in the
       * default airline scheme.
       */
      followRedirectUri: boolean | string | null;
      callbackId: string;
    };
    WalletNotInstalledFlow: { idvOffer: string; callbackId: string };
  }
}

export const publicScreens: ScreenLoaders = {
  ...walletFlowLoaders,
  // The module is imported when the loader is called, not along with this one.
  DigitalWalletSaveTravelDocumentConfirmationScreen: async () =>
    (
      await import(
        './screens/DigitalWalletSaveTravelDocumentConfirmationScreen/DigitalWalletSaveTravelDocumentConfirmationScreen'
      )
    ).DigitalWalletSaveTravelDocumentConfirmationScreen,
};
