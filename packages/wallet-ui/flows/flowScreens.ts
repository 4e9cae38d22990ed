// One chunk for all four: what several chunks share, the web bundler moves into one that loads at start.
export { WalletWithoutTravelDocumentFlow, WalletWithTravelDocumentFlow } from './importFlows';
export { TravelDocumentsFlow } from './TravelDocumentsFlow';
export { WalletNotInstalledFlow } from './WalletNotInstalledFlow';
