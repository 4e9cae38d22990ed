const loadScreens = () => import('./flowScreens');

/** The four flow screens, by route name. They load on first use. */
export const walletFlowLoaders = {
  TravelDocumentsFlow: async () => (await loadScreens()).TravelDocumentsFlow,
  WalletWithTravelDocumentFlow: async () => (await loadScreens()).WalletWithTravelDocumentFlow,
  WalletWithoutTravelDocumentFlow: async () => (await loadScreens()).WalletWithoutTravelDocumentFlow,
  WalletNotInstalledFlow: async () => (await loadScreens()).WalletNotInstalledFlow,
};
