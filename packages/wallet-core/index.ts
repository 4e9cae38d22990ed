export { AppLogger } from './AppLogger';
export { initializeWalletCore, type StorageAdapter } from './configuration';
export { hasTravelDocument } from './documents/documentStore';
export { isIdvOfferExpired } from './services/addresses';
