/** The four flow screens, by route name. Each loads on first use. */
export const walletFlowLoaders = {
  TravelDocumentsFlow: async () => (await import('./TravelDocumentsFlow')).TravelDocumentsFlow,
  WalletWithTravelDocumentFlow: async () => (await import('./importFlows')).WalletWithTravelDocumentFlow,
  WalletWithoutTravelDocumentFlow: async () =>
    (await import('./importFlows')).WalletWithoutTravelDocumentFlow,
  WalletNotInstalledFlow: async () => (await import('./WalletNotInstalledFlow')).WalletNotInstalledFlow,
};
